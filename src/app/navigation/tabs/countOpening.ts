import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'

const OPENING_FOR_REVIEW = 3

export function countOpening() {
  const count = (globalMMKV.getNumber(MMKVKeys.OPEN_COUNT) ?? 0) + 1
  globalMMKV.set(MMKVKeys.OPEN_COUNT, count)
  logger.log(`App opened, count: ${count}`)
  if (count !== OPENING_FOR_REVIEW) return
  import('#/features/support/review')
    .then(({ tryAskForReview }) => tryAskForReview())
    .catch(errorReporter.capture)
}
