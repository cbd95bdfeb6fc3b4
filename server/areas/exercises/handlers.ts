/*
 * Answers the requests about exercises: the library and single entries of it, images, likes,
 * merges and alternatives. What a person sends becomes a StoredExercise in newExercise,
 * changedExercise or bringBack, passes checkExercise and goes to saveExercise; the answer is then
 * built anew from the id by exerciseDto. Changes by administrators and by others take the same
 * path, but some fields that others send are ignored.
 */
import type { CreateExercise, ExerciseDto } from '#/api/generated/exercises'
import { isTimeExercise } from '#/workout/arithmetic/exerciseUnits'
import { isAdministrator, requireAdministrator } from '../../context/access'
import type { Context } from '../../context/context'
import { type ServerHandlers, StoredList } from '../../sync/storedList'
import { isBlank } from '../../utils/blank'
import { found, Refusal } from '../../utils/refusal'
import { deleteImage, saveImage } from '../images/images'
import { reviewExercise } from '../workouts/records'
import {
  exerciseDto,
  findExercise,
  isLocked,
  isLogged,
  keptExerciseId,
  library,
  type StoredExercise,
  saveExercise,
} from './exercises'
import { allMerges, groupAlternatives, mergeExercises, undoMerge } from './merges'
import { checkExercise } from './rules'

export const exerciseHandlers = {
  exerciseGet(_, context) {
    const { user } = context
    // Administrators edit the entries, so they get every language and the exact counts.
    if (isAdministrator(user)) return StoredList.of(library(context, { isWhole: true }))
    const exercises = library(context, { isWhole: false }).map(roundCount)
    return StoredList.of(user.language ? exercises.map(readIn(user.language)) : exercises)
  },

  /** Old logs name a merged exercise as it was, but it counts as the one that stayed. */
  exerciseIdGet({ id }, context) {
    // This also covers the lookup of the kept exercise below: the id is known to exist by then.
    const exercise = found(exerciseDto(context, id))
    const keptId = keptExerciseId(context.database, id)
    if (keptId === id) return exercise
    return { ...exerciseDto(context, keptId)!, id, translations: exercise.translations }
  },

  exercisePost({ createExercise }, context) {
    // The type, the languages and the flags are put in stored form first, because checkExercise
    // reads translations and units from there.
    const exercise = newExercise(context, createExercise)
    checkExercise(context, exercise)
    // What a form stores again after a lost answer can be in use by now.
    if (isLogged(context.database, exercise.id)) return updateExercise(context, exercise)
    saveExercise(context, exercise)
    return exerciseDto(context, exercise.id)!
  },

  // The three fields taken out are part of the answer, not of what is stored, so a client's own
  // usedCount goes nowhere.
  exercisePut: ({ exerciseDto: { usedCount, searchWords, isLocked, ...exercise } }, context) =>
    updateExercise(context, exercise),

  exerciseIdImagePut({ id, image }, context) {
    requireAdministrator(context)
    const before = found(findExercise(context.database, id))
    // The row points to the new image before the old one goes. If saving fails, the exercise keeps
    // the image that it had.
    saveExercise(context, { ...before, image: saveImage(context, image) })
    deleteImage(context, before.image)
    return exerciseDto(context, id)!
  },

  exerciseIdLikeLikePut({ id, like }, { database, user }) {
    found(findExercise(database, id))
    // A second answer from the same person replaces the first, which needs a unique key over
    // exerciseId and userId.
    database.run`INSERT INTO exerciseLikes (exerciseId, userId, isLiked)
      VALUES (${id}, ${user.id}, ${like})
      ON CONFLICT DO UPDATE SET isLiked = excluded.isLiked`
  },

  mergeGet: (_, { database }) => allMerges(database),

  mergePost({ mergeExerciseCommand }, context) {
    requireAdministrator(context)
    mergeExercises(context, mergeExerciseCommand)
  },

  mergeIdDelete({ id }, context) {
    requireAdministrator(context)
    undoMerge(context, id)
  },

  alternativesPut({ requestBody }, context) {
    requireAdministrator(context)
    // The answer is the group without repetitions: a, b, a comes back as a and b.
    return groupAlternatives(context, requestBody)
  },
} satisfies Partial<ServerHandlers>

/**
 * Images come only through exerciseIdImagePut, so no other request carries one.
 */
type SentExercise = Omit<StoredExercise, 'image'>

/**
 * Every refusal comes before saveExercise, so a refused change leaves the stored exercise as it
 * was.
 */
function updateExercise(context: Context, sent: SentExercise) {
  const { database, user } = context
  const before = findExercise(database, sent.id)
  if (!before) return bringBack(context, sent)
  if (before.addedBy !== user.id && !isAdministrator(user)) throw new Refusal('forbidden')
  const after = changedExercise(context, before, sent)
  checkExercise(context, after)
  // This holds for administrators too. A logged minute would otherwise turn into 60,000
  // repetitions.
  if (isTimeExercise(before) !== isTimeExercise(after) && isLogged(database, sent.id)) {
    throw new Refusal(
      'invalid_request',
      'Logged repetitions and times do not turn into each other.',
    )
  }
  // Only names and load rules are locked once others have logged the exercise. Its author can
  // still change the muscles, for example.
  const countsAnew = loadRules(after) !== loadRules(before)
  if ((countsAnew || names(after) !== names(before)) && isLocked(context, before)) {
    throw new Refusal('forbidden', 'Others have logged this exercise.')
  }
  saveExercise(context, after)
  // Has to follow the save: it is given only the id, so it depends on the stored rules. A new name
  // alone changes no record.
  if (countsAnew) reviewExercise(context, sent.id)
  return exerciseDto(context, sent.id)!
}

/** For an exercise that a restored backup lacks, and its author's device still has. */
function bringBack(context: Context, sent: SentExercise) {
  const { database, user } = context
  const { id } = sent
  // What the device says about verification and descriptions counts only from an administrator.
  const curated = isAdministrator(user) ? {} : { isVerified: false, descriptions: undefined }
  // The sender becomes the author, whatever the sent exercise says, and the image is dropped.
  const exercise = { ...sent, ...curated, image: undefined, addedBy: user.id }
  checkExercise(context, exercise)
  saveExercise(context, exercise)
  // Other people's devices may have brought back their logs of it before.
  database.run`UPDATE exercises SET workoutCount =
    (SELECT count(*) FROM exerciseLogs WHERE exerciseId = ${id}) WHERE id = ${id}`
  reviewExercise(context, id)
  return exerciseDto(context, id)!
}

/**
 * Turns the list of muscles into an object: chest with 100 and triceps with 50 become { chest:
 * 100, triceps: 50 }. Of a muscle that is listed twice, the last involvement stays.
 */
function newExercise({ now, user, newId }: Context, command: CreateExercise): StoredExercise {
  const {
    lang,
    exerciseMuscles,
    doubledVolume,
    isVerified,
    isPublic,
    units,
    descriptions,
    ...details
  } = command
  // Someone else who asks for a verified exercise gets an unverified one, not a refusal. A
  // verified exercise is public, even if isPublic was not sent.
  const isCurated = Boolean(isVerified) && isAdministrator(user)
  return {
    ...details,
    descriptions: isAdministrator(user) ? descriptions : undefined,
    id: newId(),
    translations: lang,
    exerciseMuscles: Object.fromEntries(
      (exerciseMuscles ?? []).map(({ muscle, involvement }) => [muscle, involvement]),
    ),
    doubledVolume: doubledVolume ?? false,
    units: units ?? [],
    isVerified: isCurated,
    isPublic: isPublic || isCurated,
    addedBy: user.id,
    createdAt: now,
  }
}

/** Only administrators need the other languages, which would be most of the library. */
function readIn(language: string) {
  // A Spanish reader gets es and en out of en, de and es.
  function read(texts: ExerciseDto['descriptions']) {
    const known = Object.entries(texts ?? {}).filter(([code]) => code === language || code === 'en')
    // With neither language there, all the texts stay, since a foreign one is better than none.
    return known.length > 0 ? Object.fromEntries(known) : texts
  }
  return (exercise: ExerciseDto): ExerciseDto => ({
    ...exercise,
    descriptions: read(exercise.descriptions),
    searchWords: read(exercise.searchWords),
  })
}

/** Exact, the counts would send half the library anew after each day of everybody's workouts. */
const roundCount = (exercise: ExerciseDto): ExerciseDto => ({
  ...exercise,
  usedCount: Number(exercise.usedCount.toPrecision(2)),
})

function changedExercise(
  { now, user }: Context,
  before: StoredExercise,
  sent: SentExercise,
): StoredExercise {
  // These stay as stored whatever is sent, because images and alternatives have handlers of their
  // own.
  const { image, addedBy, createdAt, alternativeExerciseIds } = before
  const after = { ...sent, image, addedBy, createdAt, alternativeExerciseIds, updatedAt: now }
  if (isAdministrator(user)) return { ...after, isPublic: sent.isPublic || sent.isVerified }
  // Others may use the exercise already, and rely on what it is.
  const { isVerified, units, descriptions } = before
  // Public is a one-way step for the author: true stays true, even when false is sent.
  return { ...after, isVerified, units, descriptions, isPublic: before.isPublic || sent.isPublic }
}

/** What decides how much a set of the exercise counts. */
function loadRules(exercise: StoredExercise): string {
  // Gives a text, so that two versions compare with a plain !==. A missing percentage equals 0,
  // but the order of the units matters.
  const { units, weightType, weightInvolvementPercent, doubledVolume } = exercise
  return JSON.stringify([units, weightType, weightInvolvementPercent || 0, doubledVolume])
}

/** In any order, and without the empty ones that forms send along. */
const names = ({ translations }: StoredExercise) =>
  JSON.stringify(
    Object.entries(translations)
      .filter(([, name]) => !isBlank(name))
      .sort(),
  )
