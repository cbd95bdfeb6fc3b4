import { addMonths } from '#/utils/dates'

/** Routines and plans are called new for two months. */
export function isNew(createdAt: number, now: number): boolean {
  return now < addMonths(new Date(createdAt), 2).getTime()
}
