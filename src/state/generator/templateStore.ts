/*
 * Keeps the saved templates as a persisted list, in the order in which they were added. Its
 * actions replace the list instead of changing it, and `storedTemplate` reads it outside React.
 */
import { create } from 'zustand'
import { changeRecord, withoutRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { type CycleTemplate, type CycleUnit, unitsShape } from './records'

interface TemplatesState {
  templates: CycleTemplate[]
  addTemplate(template: CycleTemplate): void
  remove(template: Pick<CycleTemplate, 'id'>): void
  /** `loadIndicator` is the scale on which the units are held. */
  updateTemplate(template: Pick<CycleTemplate, 'id' | 'loadIndicator'>, units: CycleUnit[]): void
}

/** Saved microcycles. They belong to the device, for whoever signs in on it. */
export const usePlanCycleTemplates = create<TemplatesState>()((set, get) => ({
  templates: [],
  // Doesn't look for the id in the list: the caller has to bring a new one, as `storedTemplate`
  // returns the first match.
  addTemplate: (template) => set({ templates: [...get().templates, template] }),
  remove: ({ id }) => set({ templates: withoutRecord(get().templates, id) }),
  // Units and scale are replaced together, because an intensity means nothing without its scale.
  // Name and creation time stay.
  updateTemplate: ({ id, loadIndicator }, schema) =>
    set({
      templates: changeRecord(get().templates, id, (held) => ({ ...held, schema, loadIndicator })),
    }),
}))

export const storedTemplate = (id: string | undefined) =>
  usePlanCycleTemplates.getState().templates.find((stored) => stored.id === id)

persist(usePlanCycleTemplates, {
  name: 'plan-cycles-templates-storage-5',
  fields: ['templates'],
  shapes: { templates: [{ id: '', name: '', createdAt: 0, schema: unitsShape }] },
})
