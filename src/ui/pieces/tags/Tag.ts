import { AwardTag } from './AwardTag'
import { FeatureTag } from './FeatureTag'
import { NewTag } from './NewTag'
import { OneRepMaxTag } from './OneRepMaxTag'
import { RoundedTag } from './RoundedTag'

/** The small labels that mark levels, goals, records and what is new. */
export const Tag = Object.assign(RoundedTag, {
  Rounded: RoundedTag,
  Feature: FeatureTag,
  Award: AwardTag,
  OneRepMax: OneRepMaxTag,
  New: NewTag,
})
