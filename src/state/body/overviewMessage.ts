/*
 * Chooses one remark on the user's body measurements. An empty history gets a fixed message;
 * otherwise the entries of visible sites are grouped by site, up to three remarks are built from
 * them, and one of those that apply is drawn with the given fraction. The input has to be newest
 * first: the first entry is taken as the latest, and the first two of a site as its last change.
 */
import type { BodyMeasurementDto, MeasureMuscleGroup } from '#/api'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import { toSentence } from '#/localization/sentence'
import { timeAgo, timeSince } from '#/localization/timeAgo'
import { addMonths } from '#/utils/dates'
import { arrGroupBy, min, random } from '#/utils/lists'
import { paragraphFormatting } from '#/utils/texts'
import { roundTo } from '#/workout/arithmetic/numbers'
import type { MeasureBodyPartSetting } from './measurementStore'

export interface MeasurementOverviewMessage {
  message: string
  footer?: { left: string; right: string }
}

interface Measured {
  /** Newest first. */
  measurementHistory: BodyMeasurementDto[]
  measureBodyParts: MeasureBodyPartSetting[]
}

export const siteName = (site: MeasureMuscleGroup) => i18n.t(`enums.mesure_muscle_group.${site}`)

/** One remark on the user's measurements, drawn from those that apply. */
export function getOverviewMessage(
  { measurementHistory, measureBodyParts }: Measured,
  { now = new Date(), fraction = Math.random } = {},
): MeasurementOverviewMessage | undefined {
  if (measurementHistory.length === 0) {
    return { message: i18n.t('overview.measurements.no_measurements_message') }
  }
  const shown = new Set(measureBodyParts.filter(({ visible }) => visible).map(({ name }) => name))
  const entries = measurementHistory.filter(({ bodyPart }) => shown.has(bodyPart))
  const sites = arrGroupBy(entries, ({ bodyPart }) => bodyPart).map(({ value }) => value)
  // A change needs two entries of the same site.
  const measuredTwice = sites.filter((site) => site.length > 1)
  const remarks = [
    nothingLately(entries[0], now),
    forgottenSite(sites, now),
    lastChange(random(measuredTwice, fraction) ?? []),
  ]
  // With entries for hidden sites only, no remark applies and the result is undefined, unlike the
  // message for an empty history.
  return random(
    remarks.filter((remark) => remark !== undefined),
    fraction,
  )
}

function nothingLately(newest: BodyMeasurementDto | undefined, now: Date) {
  // An entry exactly three months old still counts as recent.
  if (!newest || newest.createdAt >= addMonths(now, -3).getTime()) return undefined
  const months = timeSince(newest.createdAt, now)
  return { message: i18n.t('overview.measurements.no_measurements_since', { months }) }
}

function forgottenSite(sites: BodyMeasurementDto[][], now: Date) {
  // A site that was never measured has no group here, so it can't be the forgotten one.
  const newestOfEach = sites.flatMap(([newest]) => newest ?? [])
  const oldest = min(newestOfEach, ({ createdAt }) => createdAt)
  if (!oldest || oldest.createdAt >= addMonths(now, -2).getTime()) return undefined
  const bodyPart = siteName(oldest.bodyPart)
  return {
    message: i18n.t('overview.measurements.forgotten_measurement', { bodyPart }),
    footer: {
      left: i18n.t('bodyweight.last_measurement'),
      right: paragraphFormatting(timeAgo(oldest.createdAt, now)),
    },
  }
}

function lastChange([newest, before]: BodyMeasurementDto[]) {
  if (!newest || !before) return undefined
  // Rounded before it is compared with 0: 90.1 after 91.3 gives -1.2 and reads as 1.2 lower, while
  // a change of 0.04 becomes 0 and reads as unchanged.
  const difference = roundTo(newest.circumference - before.circumference, 1)
  const bodyPart = siteName(newest.bodyPart)
  const change = i18n.t('overview.measurements.last_measurement_diff', {
    bodyPart,
    diff: Math.abs(difference),
    isHigher: i18n.t(difference > 0 ? 'overview.higher' : 'overview.lower'),
  })
  const noChange = toSentence(labelled(bodyPart, i18n.t('overview.not_changed')))
  return {
    message: difference === 0 ? noChange : change,
    footer: { left: i18n.t('overview.bodypart'), right: bodyPart },
  }
}
