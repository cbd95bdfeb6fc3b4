// Two people, or two devices, may correct the same record without knowing of each other. Both keep
// their corrections; only of the same value or the same set the newer one counts.
import type { RoutineDto, RoutineExerciseDto } from '#/api/generated/routines'
import type { WorkoutDto, WorkoutExerciseDto } from '#/api/generated/workouts'
import { min } from '#/utils/lists'
import { renumber, repairSupersets } from '#/workout/arithmetic/supersets'

export interface Versions<T> {
  /** The copy that the edit was made from. */
  base: T
  edit: T
  /** What the edit finds. */
  stored: T
}

type Row = WorkoutExerciseDto | RoutineExerciseDto

export const joinWorkouts = (versions: Versions<WorkoutDto>): WorkoutDto => ({
  ...joinFields(versions),
  workoutExercises: joinRows(each(versions, ({ workoutExercises }) => workoutExercises)),
})

export const joinRoutines = (versions: Versions<RoutineDto>): RoutineDto => ({
  ...joinFields(versions),
  exercises: joinRows(each(versions, ({ exercises }) => exercises)),
})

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

function joinSets<T extends { sequence: number }>(versions: Versions<T[]>): T[] {
  const { base, edit, stored } = versions
  // Nobody trains like that, and comparing so many takes its time.
  if (base.length + edit.length + stored.length > 200) return edit
  return joinLists(
    each(versions, (sets) => byOrigin(sets, base)),
    (set) => (isSame(set.base, set.edit) ? set.stored : set.edit),
  )
}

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

/** An exercise may occur more than once. */
function byExercise<T extends Row>(rows: T[]): Map<string, T> {
  const named = new Map<string, T>()
  for (const row of rows) named.set(freeName(named, row.exerciseId), row)
  return named
}

/**
 * Each set by the place in `base` of the one that it comes from. Its id doesn't tell, since each edit
 * gives new ones: it takes the fewest changes that lead from one list to the other.
 */
function byOrigin<T extends object>(sets: T[], base: T[]): Map<string, T> {
  const [before, now] = [base.map(valuesOf), sets.map(valuesOf)]
  /** From so many sets of `base` to so many of `sets`. */
  const ways: Way[][] = []
  for (let from = 0; from <= base.length; from++) {
    ways[from] = []
    for (let to = 0; to <= sets.length; to++) {
      // Rather the same set with other values than one that went while another came.
      const changes = Math.min(countChanges(before[from - 1], now[to - 1]), 1.5)
      const all = [
        ...stepOn(ways[from]![to - 1], 1, `${from}+`),
        ...stepOn(ways[from - 1]?.[to], 1),
        ...stepOn(ways[from - 1]?.[to - 1], changes, `${from - 1}`),
      ]
      ways[from]![to] = min(all, (way) => way.changes) ?? { changes: 0, names: [] }
    }
  }
  const { names } = ways[base.length]![sets.length]!
  const named = new Map<string, T>()
  for (const [place, set] of sets.entries()) named.set(freeName(named, names[place]!), set)
  return named
}

interface Way {
  changes: number
  /** Those of the sets that it has come by. */
  names: string[]
}

const stepOn = (way: Way | undefined, changes: number, ...names: string[]): Way[] =>
  way ? [{ changes: way.changes + changes, names: [...way.names, ...names] }] : []

const freeName = (named: Map<string, unknown>, name: string): string =>
  named.has(name) ? freeName(named, `${name}+`) : name

/** Values that have changed are missing on both sides. */
const countChanges = (before: string[] = [], now: string[] = []) =>
  Math.max(
    before.filter((value) => !now.includes(value)).length,
    now.filter((value) => !before.includes(value)).length,
  )

const isSame = (a: object, b: object) => countChanges(valuesOf(a), valuesOf(b)) === 0

const valuesOf = (item: object) =>
  Object.entries(item)
    .filter(([name, value]) => isEntered(name, value))
    .map(contentOf)

/** Records, the only yes or no of a set, are the backend's. An empty note is a missing one. */
const isEntered = (name: string, value: unknown) =>
  Boolean(value) && value !== true && name !== 'id' && name !== 'sequence'

const contentOf = (value: unknown) =>
  JSON.stringify(value, (name, member) =>
    (name ? isEntered(name, member) : member) ? member : undefined,
  )

const each = <T, Part>({ base, edit, stored }: Versions<T>, read: (version: T) => Part) => ({
  base: read(base),
  edit: read(edit),
  stored: read(stored),
})
