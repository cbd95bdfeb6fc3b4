/*
 * Describes the screens that generate training plans, in two families: those over the plan editor
 * and the questionnaire in the modal. Shared fields are spread into an entry first, so what the
 * entry states after them wins. The questionnaire's steps live in two modules, from which step()
 * picks one screen by name.
 */
import type { GeneratorParams } from '#/navigation/params/generator'
import { StaticNav } from '#/navigation/presentations'
import type { Route, Routes } from './route'

/** Over the plan editor, whose draft it fills. */
const overPlan = {
  groups: ['workoutPrograms'],
  address: null,
  header: 'formEditHeader',
  options: StaticNav.slideFromBottom,
  hidesTabBar: true,
} satisfies Partial<Route>

/**
 * satisfies checks these fields here and keeps their literal types for the entries that spread
 * them.
 */
const inModal = { groups: ['modal'], address: null } satisfies Partial<Route>

const choiceSteps = () => import('#/screens/generator/questionnaire/choiceSteps')
const wheelSteps = () => import('#/screens/generator/questionnaire/wheelSteps')

/**
 * Name must be an export of the given module, so a misspelt screen does not compile.
 */
const step = <Steps, Name extends keyof Steps>(steps: () => Promise<Steps>, name: Name) => ({
  ...inModal,
  // Wraps a named export in the shape of a module with a default export. For TRHeight, load()
  // gives { default: TRHeightScreen } out of wheelSteps.
  load: async () => ({ default: (await steps())[name] }),
})

export const generatorRoutes = {
  PlanCycleGenerator: {
    ...overPlan,
    load: () => import('#/screens/generator/cycle/PlanCycleGeneratorScreen'),
  },
  PlanCycleTemplates: {
    ...overPlan,
    // The undefined below takes away the slide from the bottom that overPlan brings.
    load: () => import('#/screens/generator/cycle/PlanCycleTemplatesScreen'),
    title: 'common.templates',
    options: undefined,
  },
  MicrocycleDetails: {
    ...overPlan,
    load: () => import('#/screens/generator/cycle/MicrocycleDetailsScreen'),
  },
  MesocycleDetails: {
    ...overPlan,
    load: () => import('#/screens/generator/cycle/MesocycleDetailsScreen'),
  },
  ParametersList: {
    ...inModal,
    load: () => import('#/screens/generator/cycle/ParametersListScreen'),
    title: 'cycles_gen.workout_parameters',
  },
  UnitGeneratorWorkoutType: {
    ...overPlan,
    load: () => import('#/screens/generator/unit/UnitGeneratorWorkoutTypeScreen'),
    title: 'new_workout_sheet.generate_schema',
  },
  UnitGenerator: {
    ...overPlan,
    load: () => import('#/screens/generator/unit/UnitGeneratorScreen'),
  },
  SinglePlanUnit: {
    // Shares group, header and hidden tab bar with overPlan, but not its null address or its
    // slide, so it does not spread it.
    load: () => import('#/screens/generator/single/SinglePlanUnitScreen'),
    groups: ['workoutPrograms'],
    title: 'exercise.exercises',
    header: 'formEditHeader',
    hidesTabBar: true,
  },
  TROverallGoal: step(choiceSteps, 'TROverallGoalScreen'),
  TRSpecificGoal: step(choiceSteps, 'TRSpecificGoalScreen'),
  TRFocus: step(choiceSteps, 'TRFocusScreen'),
  TRHeight: step(wheelSteps, 'TRHeightScreen'),
  TRWeight: step(wheelSteps, 'TRWeightScreen'),
  TRAge: step(wheelSteps, 'TRAgeScreen'),
  TRTrainingPlace: step(choiceSteps, 'TRTrainingPlaceScreen'),
  TRDaysPerWeek: step(wheelSteps, 'TRDaysPerWeekScreen'),
  TRSummary: {
    ...inModal,
    load: () => import('#/screens/generator/questionnaire/TRSummaryScreen'),
  },
} satisfies Routes<GeneratorParams>
