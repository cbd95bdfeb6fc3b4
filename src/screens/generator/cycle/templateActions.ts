/*
 * Saves the held microcycle as a template and decides what happens to it when the user leaves. The
 * options menu and the leaving dialogs share one prompt for a new name; the units come from the
 * microcycle store, while the templates are kept in a store of their own. On leaving, the stored
 * template is compared with the units: with a match the generator closes, otherwise the way leads
 * back to the first step, as a rule by way of a question.
 */
import type { ProgramLoadIndicator } from '#/api'
import { i18n } from '#/localization/i18n'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { Toast } from '#/services/feedback/toast'
import { matchesTemplate } from '#/state/generator/intensities'
import { useMicrocycleStore } from '#/state/generator/microcycleStore'
import type { CycleTemplate } from '#/state/generator/records'
import { storedTemplate, usePlanCycleTemplates } from '#/state/generator/templateStore'
import { AlertPrompt, type ContextMenuAction } from '#/ui'
import { randomId } from '#/utils/ids'

/** The plan's load indicator, in which the units give their intensities. */
type Scale = ProgramLoadIndicator | undefined

/**
 * A function, not a snapshot: each call reads the state of that moment.
 */
const held = useMicrocycleStore.getState
const { addTemplate, updateTemplate } = usePlanCycleTemplates.getState()

function saveMicrocycleAsTemplate(
  { defaultName, loadIndicator }: { defaultName?: string; loadIndicator: Scale },
  onSaved: (template: CycleTemplate) => void,
) {
  // Runs when the prompt is confirmed, and reads the units only then. A name of nothing but spaces
  // is trimmed away and falls back to the text for unnamed.
  function save(name?: string) {
    const template: CycleTemplate = {
      id: randomId(),
      name: name?.trim() || i18n.t('common.unnamed'),
      schema: held().units,
      schemaType: 'microcycle',
      createdAt: Date.now(),
      loadIndicator,
    }
    addTemplate(template)
    onSaved(template)
  }
  AlertPrompt(
    i18n.t('cycles_gen.enter_template_name'),
    undefined,
    [
      { text: i18n.t('common.button.cancel'), style: 'cancel' },
      { text: i18n.t('common.button.save'), isPreferred: true, onPress: save },
    ],
    'plain-text',
    defaultName,
  )
}

/** The entries of the options menu that save the microcycle. */
export function templateMenu(
  template: CycleTemplate | undefined,
  loadIndicator: Scale,
): ContextMenuAction[] {
  const saveNew = () =>
    saveMicrocycleAsTemplate({ defaultName: template?.name, loadIndicator }, (saved) => {
      // Makes the copy the held template, so that later changes are compared with it and not with
      // the one it came from.
      held().load(saved, loadIndicator)
      Toast.success({ text: i18n.t('cycles_gen.tab_bar.template_saved_toast') })
    })
  if (!template) {
    const title = i18n.t('cycles_gen.tab_bar.save_as_template')
    return [{ title, systemIcon: 'doc.badge.plus', onPress: saveNew }]
  }
  return [
    {
      title: i18n.t('common.button.save_template_changes'),
      systemIcon: 'square.and.arrow.down',
      onPress() {
        updateTemplate({ id: template.id, loadIndicator }, held().units)
        Toast.success({ text: i18n.t('cycles_gen.tab_bar.template_updated_toast') })
      },
    },
    {
      title: i18n.t('common.button.save_as_new_template'),
      systemIcon: 'doc.on.doc',
      onPress: saveNew,
    },
  ]
}

interface Leaving {
  loadIndicator: Scale
  /** To the first step. */
  goBack(): void
  /** To the plan. */
  closeGenerator(): void
}

/** Asks what becomes of the microcycle, unless nothing would be lost with it. */
export function leaveMicrocycle(leaving: Leaving) {
  const { units, template } = held()
  // The comparison needs the template as it is stored now. One that isn't stored any more is
  // treated like a microcycle that was never saved.
  const stored = storedTemplate(template?.id)
  if (!stored) saveTemplateActionSheet(leaving)
  else if (matchesTemplate(units, stored, leaving.loadIndicator)) leaving.closeGenerator()
  else microcycleTemplateChanged(stored, leaving)
}

function saveTemplateActionSheet({ loadIndicator, goBack }: Leaving) {
  // A single name or exercise in one of the units is enough to ask; three units without either
  // lead straight back.
  if (!held().units.some(({ name, exercises }) => name || exercises.length > 0)) return goBack()
  const save = {
    title: i18n.t('cycles_gen.save_as_template_button'),
    onPress: () => saveMicrocycleAsTemplate({ loadIndicator }, goBack),
  }
  askToSave(i18n.t('cycles_gen.save_as_template_description'), [save], goBack)
}

function microcycleTemplateChanged(
  { id, name }: CycleTemplate,
  { loadIndicator, goBack }: Leaving,
) {
  // After saving, this loads the new template; after discarding, the stored one, which replaces
  // the changed units in the store. If the stored one is gone by then, the load is skipped and
  // only the step back remains.
  function leaveWith(template: CycleTemplate | undefined) {
    if (template?.schemaType === 'microcycle') held().load(template, loadIndicator)
    goBack()
  }
  const update = {
    title: i18n.t('common.button.update'),
    onPress() {
      updateTemplate({ id, loadIndicator }, held().units)
      goBack()
    },
  }
  const saveNew = {
    title: i18n.t('common.button.save_as_new_template'),
    onPress: () => saveMicrocycleAsTemplate({ defaultName: name, loadIndicator }, leaveWith),
  }
  askToSave(i18n.t('cycles_gen.microcycle_template_changed', { name }), [update, saveNew], () =>
    leaveWith(storedTemplate(id)),
  )
}

function askToSave(title: string, ways: { title: string; onPress(): void }[], discard: () => void) {
  // The discard option comes last, so the number of ways is its index: 2 with update and save as
  // new, 1 with save alone.
  ThemedActionSheet({
    title,
    options: [...ways, { title: i18n.t('common.button.discard_changes'), onPress: discard }],
    destructiveButtonIndex: ways.length,
  })
}
