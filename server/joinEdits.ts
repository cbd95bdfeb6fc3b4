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
  const { base, edit, stored } = each(versions, byExercise)
  const names = joinNames(each({ base, edit, stored }, (rows) => [...rows.keys()]))
  const rows = names.map((name): T => {
    const [before, edited, present] = [base, edit, stored].map((rows) => rows.get(name))
    if (!before || !edited || !present) return (edited ?? present)!
    const row = { base: before, edit: edited, stored: present }
    return { ...joinFields(row), sets: joinSets<T['sets'][number]>(each(row, ({ sets }) => sets)) }
  })
  renumber(rows)
  repairSupersets(rows)
  return rows
}

/** In the order of the edit, unless only the other side has moved something. */
function joinNames({ base, edit, stored }: Versions<string[]>): string[] {
  const isMoved = String(edit.filter(isIn(base))) !== String(base.filter(isIn(edit)))
  const [first, second] =
    isMoved || String(stored) === String(base) ? [edit, stored] : [stored, edit]
  const isAdded = (name: string) => !base.includes(name)
  return [
    ...first.filter((name) => isAdded(name) || second.includes(name)),
    ...second.filter((name) => isAdded(name) && !first.includes(name)),
  ]
}

const isIn = (names: string[]) => (name: string) => names.includes(name)

/** Each by its exercise, which may occur more than once. */
function byExercise<T extends Row>(rows: T[]): Map<string, T> {
  const named = new Map<string, T>()
  for (const row of rows) {
    let name = row.exerciseId
    while (named.has(name)) name += '+'
    named.set(name, row)
  }
  return named
}

function joinSets<T extends { sequence: number }>({ base, edit, stored }: Versions<T[]>): T[] {
  const [own, other] = [changedPart(base, edit), changedPart(base, stored)]
  const isApart = own.end <= other.start || other.end <= own.start
  // Whoever adds the forgotten set means the same one.
  const isSameAddition = own.sets.length > 0 && own.start === other.end && own.end === other.start
  let sets = edit
  if (edit.length === base.length && stored.length === base.length) {
    sets = edit.map((set, place) => (isSame(set, base[place]!) ? stored[place]! : set))
  } else if (isApart && !isSameAddition) {
    const shift = own.end <= other.start ? 0 : stored.length - base.length
    sets = stored.toSpliced(own.start + shift, own.end - own.start, ...own.sets)
  }
  renumber(sets)
  return sets
}

/** The stretch of `base` outside of which the sets are the same, and what stands there now. */
function changedPart<T extends object>(base: T[], sets: T[]) {
  const length = Math.min(base.length, sets.length)
  let start = 0
  while (start < length && isSame(base[start]!, sets[start]!)) start++
  let rest = 0
  while (rest < length - start && isSame(base.at(-1 - rest)!, sets.at(-1 - rest)!)) rest++
  return { start, end: base.length - rest, sets: sets.slice(start, sets.length - rest) }
}

/** Each edit gives the sets new ids. Their records, the only yes or no, are found by the backend. */
function isSame<T extends object>(a: T, b: T) {
  const names = Object.keys({ ...a, ...b }) as (keyof T)[]
  const isEntered = (name: keyof T) =>
    name !== 'id' && name !== 'sequence' && typeof (a[name] ?? b[name]) !== 'boolean'
  return names.filter(isEntered).every((name) => contentOf(a[name]) === contentOf(b[name]))
}

/** An empty note is a missing one, and a rest of 0 is none. */
const contentOf = (value: unknown) => JSON.stringify(value, (_, member) => member || undefined)

const each = <T, Part>({ base, edit, stored }: Versions<T>, read: (version: T) => Part) => ({
  base: read(base),
  edit: read(edit),
  stored: read(stored),
})
