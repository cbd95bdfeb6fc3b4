// Two people, or two devices, may correct the same record without knowing of each other. Both keep
// their corrections; only of the same value or the same set the newer one counts.
import type { RoutineDto, RoutineExerciseDto } from '#/api/generated/routines'
import type { WorkoutDto, WorkoutExerciseDto } from '#/api/generated/workouts'
import { renumber, repairSupersets } from './supersets'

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
export function joinResults(versions: Versions<RoutineDto>): RoutineDto {
  const rows = each(versions, ({ exercises }) => byExercise(exercises))
  const exercises = joinLists(withoutRemoved(rows), (row) => {
    const sets = each(row, ({ sets }) => byTargets(sets, row.base.sets))
    return { ...joinFields(row), sets: joinLists(withoutRemoved(sets), joinFields) }
  })
  repairSupersets(exercises)
  return { ...joinFields(versions), exercises }
}

function withoutRemoved<T>({ base, edit, stored }: Versions<Map<string, T>>) {
  const left = [...edit].filter(([name]) => stored.has(name) || !base.has(name))
  return { base, edit: new Map(left), stored }
}

/**
 * Names each set by its place in the base. A routine's sets have no ids: when some have come or gone, what
 * they ask for tells which.
 */
function byTargets(sets: RoutineSet[], base: RoutineSet[]) {
  const [known, present] = [base.map(targetsOf), sets.map(targetsOf)]
  let next = 0
  const names = present.map((targets, place) => {
    // How many more sets are left here than in the base.
    const added = present.length - place - (known.length - next)
    const removed = known.slice(next, next + 1 + Math.max(0, -added)).indexOf(targets)
    const following = present.slice(place + 1, place + 1 + Math.max(0, added))
    // One that asks for something else was only changed, unless the one of the base follows it.
    const isNew = next === known.length || (removed < 0 && following.includes(known[next]!))
    if (isNew) return `${next}+${targets}`
    next += 1 + Math.max(0, removed)
    return String(next)
  })
  return byName(sets, names)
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
    const left = isRemoved ? undefined : (edit ?? stored)
    // What the stores of the app hold must not be changed.
    return left ? { ...left } : []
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
