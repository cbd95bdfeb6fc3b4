import type { StoredPlan } from '../../areas/plans/plans'
import { toBlocks } from './plan'
import { strengthPeak } from './strengthPeak'
import { ultimateBeginner } from './ultimateBeginner'
import { upperLower } from './upperLower'

type FeaturedPlan = Omit<StoredPlan, 'id' | 'createdAt' | 'userId'>

export function featuredPlans(): FeaturedPlan[] {
  return [ultimateBeginner, upperLower, strengthPeak].map((plan) => ({
    ...plan,
    name: { en: plan.name },
    description: { en: plan.description },
    blocks: toBlocks(plan),
    isFeatured: true,
  }))
}
