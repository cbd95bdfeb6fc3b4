/*
 * Checks the date labels, the hour breaks between messages and the emoji pattern, with English
 * texts loaded first and a fixed "now" of 18:00 on 20 May.
 */
import { expect, it } from 'vitest'
import type { MessageDto } from '#/api'
import { i18nInit } from '#/localization/i18n'
import { ChatUtils, singleEmojiRegex } from './chatUtils'

await i18nInit()
/**
 * Months count from zero, so 4 is May, as the label 12.05 shows.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2025, 4, day, hour, minute).getTime()

it.each([
  { time: at(20, 9, 5), withTime: true, label: /^09:05$/ },
  { time: at(19, 23, 59), withTime: false, label: /^yesterday$/i },
  { time: at(19, 0), withTime: false, label: /^a day ago$/ },
  { time: at(17, 2), withTime: true, label: /^3 days ago at 02:00$/ },
  { time: at(12, 8), withTime: true, label: /^12\.05.+08:00$/ },
])('labels a time as $label', ({ time, withTime, label }) => {
  expect(ChatUtils.formatChatDate(time, withTime, at(20, 18))).toMatch(label)
})

it('opens each hour with a date', () => {
  const times = [at(20, 11, 58), at(20, 11, 1), at(20, 10, 59), at(19, 10, 59)]
  const list = times.map((timestamp) => ({ timestamp }) as MessageDto)
  const rows = list.map((message, index) => ChatUtils.shouldShowMessageDate(index, list, message))
  // 11:58 shares its hour with the older 11:01. The two 10:59 are a day apart, and the last
  // message has none before it.
  expect(rows).toEqual([false, true, true, true])
})

it('knows a single emoji', () => {
  const single = ['🔥', '💪🏽', '🏋️‍♀️', '👨‍👩‍👧']
  const others = ['🔥🔥', '🇵🇱', '1️⃣', '5', 'a🔥', '']
  expect([...single, ...others].filter((text) => singleEmojiRegex.test(text))).toEqual(single)
})
