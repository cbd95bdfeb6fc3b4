import type { WorkoutProgramDto } from '#/api'
import { withoutRecord, withRecord } from '#/services/records'
import { canEditWorkoutProgram, isPlanFromCoach } from './ownership'

type Plan = WorkoutProgramDto

export interface PlanLists {
  /** The user's own, and those that a coach has assigned. */
  myWorkoutPlans: Plan[]
  featuredWorkoutPlans: Plan[]
  /** Other people's, opened from a link or a chat. They can be followed, but no list shows them. */
  visitedPlans: Plan[]
}

const MOST_VISITED = 10

export const planSelector =
  (id: string) =>
  ({ myWorkoutPlans, featuredWorkoutPlans, visitedPlans }: PlanLists) =>
    [...myWorkoutPlans, ...featuredWorkoutPlans, ...visitedPlans].find((plan) => plan.id === id)

export const eachList =
  (change: (plans: Plan[], list: keyof PlanLists) => Plan[]) =>
  (lists: PlanLists): PlanLists => ({
    myWorkoutPlans: change(lists.myWorkoutPlans, 'myWorkoutPlans'),
    featuredWorkoutPlans: change(lists.featuredWorkoutPlans, 'featuredWorkoutPlans'),
    visitedPlans: change(lists.visitedPlans, 'visitedPlans').slice(0, MOST_VISITED),
  })

/** The plan stands in the one list that it belongs in: in its old place, else first. */
export function withPlan(lists: PlanLists, plan: Plan): PlanLists {
  const home = listOf(plan)
  return eachList((plans, list) =>
    list === home ? withRecord(plans, plan, 'first') : withoutRecord(plans, plan.id),
  )(lists)
}

function listOf(plan: Plan): keyof PlanLists {
  if (plan.isFeatured) return 'featuredWorkoutPlans'
  return canEditWorkoutProgram(plan) || isPlanFromCoach(plan) ? 'myWorkoutPlans' : 'visitedPlans'
}
