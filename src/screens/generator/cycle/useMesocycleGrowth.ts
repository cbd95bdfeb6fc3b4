import { useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { useMesocycleGeneratorStore } from '#/state/generator/mesocycleStore'
import type { MesocycleSchema } from '#/state/generator/records'
import { isEqualWith } from '#/utils/records'

const { getState } = useMesocycleGeneratorStore

type Seed = Parameters<ReturnType<typeof getState>['load']>[0]

/** Grows a microcycle to a mesocycle, whose weeks can then be changed one by one. */
export function useMesocycleGrowth() {
  const { t } = useLocalize()
  const grown = useRef<{ seed: Seed; schema: MesocycleSchema }>(undefined)

  /** Goes on at once if no week was changed. */
  function afterQuestion(goOn: () => void) {
    if (!grown.current || isEqualWith(getState().schema, grown.current.schema)) return goOn()
    confirmDestructive({
      title: t('cycles_gen.define_mesocycle.title'),
      button: t('common.button.discard_changes'),
      onConfirm: goOn,
    })
  }

  function grow(seed: Seed, goOn: () => void) {
    // The user has come back from the weeks, and finds them as they were.
    if (isEqualWith(seed, grown.current?.seed)) return goOn()
    afterQuestion(() => {
      getState().load(seed)
      grown.current = { seed, schema: getState().schema }
      goOn()
    })
  }

  return { grow, afterQuestion }
}
