/*
 * Checks that shares are cut to one decimal, so 2 of 3 is 66.6, and that no installs give 0
 * instead of NaN.
 */
import { expect, it } from 'vitest'
import { deviceShares } from './figures'

it.each([
  { installsIOS: 3, installsAndroid: 1, shares: [75, 25] },
  { installsIOS: 1, installsAndroid: 2, shares: [33.3, 66.6] },
  { installsIOS: 0, installsAndroid: 0, shares: [0, 0] },
])('shares $installsIOS and $installsAndroid installs', ({ shares, ...day }) => {
  const { ios, android } = deviceShares([day])
  expect([ios.share, android.share]).toEqual(shares)
})
