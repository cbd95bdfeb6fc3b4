/*
 * Makes the device an 844 by 390 phone before the lazily imported `isTablet` is first read.
 */
import { expect, test } from '@jest/globals'
import { isTablet } from '#/platform/flags'
import { setDevice } from './device/size'

setDevice('phoneOnItsSide')

test('a phone that starts on its side is no tablet', () => expect(isTablet).toBe(false))
