// Two people, or two devices, may correct the same record without knowing of each other. Both keep
// their corrections; only of the same value or the same set the newer one counts.
import type { RoutineDto, RoutineExerciseDto } from '#/api/generated/routines'
import type { WorkoutDto, WorkoutExerciseDto } from '#/api/generated/workouts'
import { renumber, repairSupersets } from '#/workout/arithmetic/supersets'

export interface Versions<T> {
  /** The copy that the edit was made from. */
  base: T
  edit: T
  /** What the edit finds. */
  stored: T
}

type Row = WorkoutExerciseDto | RoutineExerciseDto
type WorkoutSet = WorkoutExerciseDto['sets'][number]
type RoutineSet = RoutineExerciseDto['sets'][number]

export const joinWorkouts = (versions: Versions<WorkoutDto>): WorkoutDto => ({
  ...joinFields(versions),
  workoutExercises: joinRows(each(versions, ({ workoutExercises }) => workoutExercises)),
})

export const joinRoutines = (versions: Versions<RoutineDto>): RoutineDto => ({
  ...joinFields(versions),
  exercises: joinRows(each(versions, ({ exercises }) => exercises)),
})

/**
 * An edit by hand wins over a deletion. The results of a workout change only what is still there, and
 * what was added meanwhile stays.
 */
export function joinResults({ base, edit, stored }: Versions<RoutineDto>): RoutineDto {
  const [before, now] = [byExercise(base.exercises), byExercise(stored.exercises)]
  const exercises = [...byExercise(edit.exercises)].flatMap(([name, row]) => {
    const [known, left] = [before.get(name), now.get(name)]
    if (!known) return row
    return left ? { ...row, sets: resultsLeft(known.sets, row.sets, left.sets) } : []
  })
  return joinRoutines({ base, edit: { ...edit, exercises }, stored })
}

/** A routine's sets have no ids. When one has come or gone, what they ask for tells which. */
function resultsLeft(base: RoutineSet[], results: RoutineSet[], stored: RoutineSet[]) {
  if (base.length === stored.length) return results
  const known = base.map(targetsOf)
  let next = 0
  return stored.map((set) => {
    const place = known.indexOf(targetsOf(set), next)
    if (place < 0) return set
    next = place + 1
    return results[place] ?? set
  })
}

const targetsOf = (set: RoutineSet) => contentOf(Object.fromEntries(Object.entries(set).toSorted()))

function joinFields<T extends object>({ base, edit, stored }: Versions<T>): T {
  const names = Object.keys({ ...stored, ...edit }) as (keyof T)[]
  const fields = names.map((name) => {
    const isChanged = contentOf(edit[name]) !== contentOf(base[name])
    return [name, (isChanged ? edit : stored)[name]]
  })
  return Object.fromEntries(fields)
}

function joinRows<T extends Row>(versions: Versions<T[]>): T[] {
  const rows = joinLists(each(versions, byExercise), (row) => ({
    ...joinFields(row),
    sets: joinSets<T['sets'][number]>(each(row, ({ sets }) => sets)),
  }))
  repairSupersets(rows)
  return rows
}

function joinSets<T extends WorkoutSet | RoutineSet>(versions: Versions<T[]>): T[] {
  const { base, edit, stored } = versions
  const known = new Set(base.map(originOf))
  const areKnown = (sets: T[]) => sets.map(originOf).some((origin) => known.has(origin))
  if (contentOf(edit) === contentOf(base)) return stored
  // Apps of earlier versions forget where their sets come from.
  if (!areKnown(edit) || !areKnown(stored)) return edit
  return joinLists(
    each(versions, (sets) => byOrigin(sets, known)),
    (set) => (isSame(set.base, set.edit) ? set.stored : { ...addedTo(set), ...set.edit }),
  )
}

/** What the base lacks, such as values that an app of an earlier version does not know. */
const addedTo = <T extends object>({ base, stored }: Versions<T>) =>
  Object.fromEntries(Object.entries(stored).filter(([name]) => !(name in base)))

/** What has the same name in two versions is the same exercise, or the same set. */
function joinLists<T extends { sequence: number }>(
  versions: Versions<Map<string, T>>,
  join: (versions: Versions<T>) => T,
): T[] {
  const names = joinNames(each(versions, (named) => [...named.keys()]))
  const list = names.flatMap((name) => {
    const { base, edit, stored } = each(versions, (named) => named.get(name))
    if (base && edit && stored) return join({ base, edit, stored })
    // What the other side has removed comes back with a newer correction.
    const isRemoved = base && (!edit || isSame(base, edit))
    return isRemoved ? [] : (edit ?? stored ?? [])
  })
  renumber(list)
  return list
}

/** All names, in the order of what is stored, unless the edit has moved something. */
function joinNames({ base, edit, stored }: Versions<string[]>): string[] {
  const isMoved = String(edit.filter(isIn(base))) !== String(base.filter(isIn(edit)))
  const [names, others] = isMoved ? [[...edit], stored] : [[...stored], edit]
  let place = names.length
  for (const name of others.toReversed()) {
    if (names.includes(name)) place = names.indexOf(name)
    else names.splice(place, 0, name)
  }
  return names
}

const isIn = (names: string[]) => (name: string) => names.includes(name)

const byExercise = <T extends Row>(rows: T[]) =>
  byName(
    rows,
    rows.map(({ exerciseId }) => exerciseId),
  )

/** Two who have each added a set in one place mean the same one. */
function byOrigin<T extends WorkoutSet | RoutineSet>(sets: T[], known: Set<string>) {
  let last = ''
  const names = sets.map(originOf).map((origin) => {
    if (!known.has(origin)) return `${last}+`
    last = origin
    return origin
  })
  return byName(sets, names)
}

/** An exercise may occur more than once, and more than one set be added in a place. */
function byName<T>(list: T[], names: string[]): Map<string, T> {
  const counts = new Map<string, number>()
  return new Map(
    list.map((item, place) => {
      const name = names[place]!
      const count = (counts.get(name) ?? 0) + 1
      counts.set(name, count)
      return [`${name} ${count}`, item]
    }),
  )
}

/** A routine's sets have no ids, and their places tell them apart only until one comes or goes. */
const originOf = (set: WorkoutSet | RoutineSet, _: number, { length }: readonly unknown[]) =>
  'id' in set ? (set.origin ?? set.id) : `${set.sequence} of ${length}`

function isSame<T extends object>(a: T, b: T) {
  const names = Object.keys({ ...a, ...b }) as (keyof T)[]
  return names.every((name) => contentOf({ [name]: a[name] }) === contentOf({ [name]: b[name] }))
}

/** An empty note is a missing one. */
const contentOf = (value: unknown) =>
  JSON.stringify(value, (name, member) =>
    unseen.includes(name) || member === '' || member === null ? undefined : member,
  )

/** Whoever changes none of a row's or a set's other values has not corrected it. */
const unseen: string[] = [
  'id',
  'origin',
  'sequence',
  // Removing the other member of a superset changes them, too.
  'isSuperset',
  'supersetStarts',
  // The backend finds the records.
  'isProgress',
  'isRepMaxBest',
  'isVolumeBest',
  'isWeightBest',
  'isRepsBest',
] satisfies (keyof WorkoutSet | keyof WorkoutExerciseDto)[]

const each = <T, Part>({ base, edit, stored }: Versions<T>, read: (version: T) => Part) => ({
  base: read(base),
  edit: read(edit),
  stored: read(stored),
})
