/*
 * Checks that releasesOf orders by number rather than by text, for releases and features alike.
 */
import { expect, it } from 'vitest'
import { releasesOf } from './releases'

it('puts releases and features in the order of their numbers', () => {
  const texts = { '10_title': 'Ten', '2_description': 'Second', '2_title': 'Two', note: 'None' }
  // The list gives 4.0 and 4.1 by position, while the object names 3.10 and 3.9 by key.
  const releases = releasesOf({ 4: [{}, texts], 3: { 10: {}, 9: {} } })

  expect(releases.map(({ versionNumber }) => versionNumber).join()).toBe('4.1.0,4.0.0,3.10.0,3.9.0')
  // As text, 10 would come before 2. The note has no number and is dropped.
  expect(releases[0]?.features).toEqual([{ title: 'Two', description: 'Second' }, { title: 'Ten' }])
})
