/*
 * Pairs each of the starting plans with a picture and has toBlocks number its weeks and days; the
 * catalogue's order is kept, and the caller turns it round when saving.
 */
import type { StoredPlan } from '../../areas/plans/plans'
import type { Picture } from '../pictures'
import { toBlocks } from './plan'
import { strengthPeak } from './strengthPeak'
import { ultimateBeginner } from './ultimateBeginner'
import { upperLower } from './upperLower'

type FeaturedPlan = Omit<StoredPlan, 'id' | 'createdAt' | 'userId'> & { picture: Picture }

const catalogue = [
  { ...ultimateBeginner, picture: 'dumbbells' },
  { ...upperLower, picture: 'plates' },
  { ...strengthPeak, picture: 'pyramid' },
] as const

export function featuredPlans(): FeaturedPlan[] {
  return catalogue.map((plan) => ({
    ...plan,
    blocks: toBlocks(plan),
    isFeatured: true,
  }))
}
