/*
 * Merges the areas' route tables into one and answers two questions from it: which route belongs
 * to a name, and which screens belong to a group. Both read the same map, built once when the
 * module loads.
 */
import type { ScreenName } from '#/navigation/params/all'
import { chatRoutes } from './chat'
import { coachRoutes } from './coach'
import { developerRoutes } from './developer'
import { exerciseRoutes } from './exercises'
import { generalRoutes } from './general'
import { generatorRoutes } from './generator'
import { historyRoutes } from './history'
import { onboardingRoutes } from './onboarding'
import { planRoutes } from './plans'
import { progressRoutes } from './progress'
import type { Group, Route } from './route'
import { routineRoutes } from './routines'
import { settingsRoutes } from './settings'
import { socialRoutes } from './social'
import { workoutRoutes } from './workout'

/**
 * Names must differ between areas: for a name that occurs twice, the later spread would win
 * without an error.
 */
const routes = {
  ...chatRoutes,
  ...coachRoutes,
  ...developerRoutes,
  ...exerciseRoutes,
  ...generalRoutes,
  ...generatorRoutes,
  ...historyRoutes,
  ...onboardingRoutes,
  ...planRoutes,
  ...progressRoutes,
  ...routineRoutes,
  ...settingsRoutes,
  ...socialRoutes,
  ...workoutRoutes,
}

export type RouteTable = typeof routes

// Each area's table has checked its screens against their parameters.
const table = new Map(Object.entries(routes as Record<string, unknown>) as [string, Route][])

/** Undefined for the navigators, which are routes but no screens. */
export const routeOf = (name: string) => table.get(name)

const names = [...table.keys()] as ScreenName[]

/**
 * The names come in the order of the spreads above, so 'developer' gives the screens of
 * developerRoutes before those of exerciseRoutes.
 */
export const screensIn = (group: Group) =>
  names.filter((name) => table.get(name)!.groups.includes(group))
