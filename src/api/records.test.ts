/*
 * Checks the converters between JSON documents and records through the public index. Three tables
 * drive it: documents to read, records to write, and conversions that must throw. The first
 * compares with toEqual, for which a member set to undefined equals an absent one. The second
 * compares only after asText, so that it sees what would stand in a request body.
 */
import { expect, it } from 'vitest'
import * as api from './index'

/**
 * The round trip drops members that are undefined and turns a Date into its ISO text, while null
 * survives. That is how the rows below can tell null from absence.
 */
const asText = (json: unknown) => JSON.parse(JSON.stringify(json))

// In the date-time row 09:05 at +01:00 is the instant 08:05 UTC, whereas the number 5 in sentDate
// must stay a number.
it.each([
  {
    state: 'null of an optional member counts as absent',
    read: api.CreateExerciseFromJSON,
    json: { bodyPart: 'CHEST', descriptions: null, exerciseMuscles: null, units: null },
    record: { bodyPart: 'CHEST' },
  },
  {
    state: 'null and absence of a required member stay, unknown members and values too',
    read: api.WeightMeasurementDtoFromJSON,
    json: { id: 'w1', goal: null, undeclared: 1 },
    record: { id: 'w1', goal: null },
  },
  {
    state: 'a value outside an enumeration is kept',
    read: api.RoutineSetDtoFromJSON,
    json: { sequence: 1, type: 'GIANT_SET' },
    record: { sequence: 1, type: 'GIANT_SET' },
  },
  {
    state: 'no birth date is invented',
    read: api.UserDtoFromJSON,
    json: { dateBirth: null },
    record: { dateBirth: null },
  },
  {
    state: 'a date-time is a date, any other time what it was',
    read: api.CommentNotificationDtoFromJSON,
    json: { sentDate: 5, comment: { createdAt: '2024-01-31T09:05:00+01:00', likes: [] } },
    record: { sentDate: 5, comment: { createdAt: new Date('2024-01-31T08:05:00Z'), likes: [] } },
  },
  {
    state: 'a map of records keeps its keys',
    read: api.SocialAuthDtoFromJSON,
    json: { trainingBands: { red: { id: 'b1', description: null } } },
    record: { trainingBands: { red: { id: 'b1' } } },
  },
  {
    state: 'members can have other names in code',
    read: api.IAuthenticationDataFromJSON,
    json: { auth: 'a', channel_data: 'c' },
    record: { auth: 'a', channelData: 'c' },
  },
  { state: 'a missing document', read: api.VersionInfoDtoFromJSON, json: null, record: null },
])('reads: $state', ({ read, json, record }) => expect(read(json)).toEqual(record))

const at = new Date('2024-01-31T08:05:00Z')

// These conversions run while the table is being built, not inside a test: one that throws here
// breaks the loading of the whole file instead of failing its own row.
it.each([
  {
    state: 'null is written, absence is left out',
    json: api.UpdateTrainerPupilInfoCommandToJSON({ contactDate: null, notes: null }),
    text: { contactDate: null, notes: null },
  },
  {
    state: 'a list can be null, absent or empty',
    json: [{ services: null }, {}, { services: [] }].map(api.OnboardingUserInfoToJSON),
    text: [{ services: null }, {}, { services: [] }],
  },
  {
    state: 'dates are ISO 8601 texts in UTC',
    json: api.CreateWeightMeasurementToJSON({ weight: 80, createdAt: at }),
    text: { weight: 80, createdAt: '2024-01-31T08:05:00.000Z' },
  },
  {
    state: 'an unknown birth date stays unknown',
    json: api.UserDtoToJSON(api.UserDtoFromJSON({ dateBirth: null })),
    text: { dateBirth: null },
  },
  {
    state: 'what only the backend sets is left out',
    json: api.WorkoutDtoPagedToJSON({ items: [], totalPages: 1, empty: true }),
    text: { items: [], totalPages: 1 },
  },
])('writes: $state', ({ json, text }) => expect(asText(json)).toEqual(text))

// Each conversion is wrapped in a function, so that it throws inside expect. The user row is the
// counterpart of the unknown birth date above: null survives reading and writing, a missing member
// must not. The cast only gets null past the type checker.
it.each([
  ['a page without items', () => api.WorkoutDtoPagedFromJSON({ totalPages: 1 })],
  ['a user without a birth date member', () => api.UserDtoToJSON(api.UserDtoFromJSON({}))],
  [
    'null where the backend takes none',
    () => api.CreateWeightMeasurementToJSON({ weight: 80, createdAt: null as unknown as Date }),
  ],
])('fails: %s', (_, convert) => expect(convert).toThrow())
