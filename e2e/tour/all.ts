/*
 * Merges the stops of fourteen areas into one record, keyed by the name of the screen.
 */
import { chatTour } from './chat'
import { coachTour } from './coach'
import { developerTour } from './developer'
import { exerciseTour } from './exercises'
import { generalTour } from './general'
import { generatorTour } from './generator'
import { historyTour } from './history'
import { onboardingTour } from './onboarding'
import { planTour } from './plans'
import { progressTour } from './progress'
import { routineTour } from './routines'
import { settingsTour } from './settings'
import { socialTour } from './social'
import type { Stop } from './stop'
import { workoutTour } from './workout'

/**
 * Should two areas use the same name, the later spread replaces the earlier one without an error.
 * Any string is accepted as a key here, so the compiler won't catch a misspelt name.
 */
export const tour: Record<string, Stop> = {
  ...chatTour,
  ...coachTour,
  ...developerTour,
  ...exerciseTour,
  ...generalTour,
  ...generatorTour,
  ...historyTour,
  ...onboardingTour,
  ...planTour,
  ...progressTour,
  ...routineTour,
  ...settingsTour,
  ...socialTour,
  ...workoutTour,
}
