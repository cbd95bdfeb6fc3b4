// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { exists, type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'
import {
  type UserDto,
  UserDtoFromJSON,
  UserDtoToJSON,
  type OnboardingUserInfo,
  OnboardingUserInfoFromJSON,
  OnboardingUserInfoToJSON,
  type ImageDto,
  ImageDtoFromJSON,
  ImageDtoToJSON,
  type AdvancementLevel,
  type Gender,
  type OperatingMode,
  type TrainerServices,
  TrainerServicesFromJSON,
  TrainerServicesToJSON,
  type WorkoutType,
} from './account'

/** The relation between a coach and a pupil. A pupil's copy lacks what the coach keeps for themselves. */
export interface CooperationDto {
  /**
   * Names the relation, not a person. The invitation methods take this id, while the methods under
   * /trainer/pupil/{pupilId} take the pupil's user id; both are strings, so a mix-up compiles.
   */
  id: string
  /** The pupil's user id. */
  pupilId: string
  /** The coach's user id. */
  trainerId: string
  /**
   * Required, while trainer beside it is optional: code can read the pupil's account without a
   * test, but has to be ready for a missing coach.
   */
  pupil: PupilDto
  trainer?: TrainerDto | null
  /** What the coach calls the pupil. */
  pupilName?: string | null
  /**
   * Null is read as undefined, but a price of 0 is kept, so test for absence and not for truth.
   */
  price?: number | null
  /** The next contact that the coach plans, ISO 8601. */
  contactDate?: string | null
  /** When the next payment is due, ISO 8601. */
  paymentDate?: string | null
  /** injuriesAndPostureDefects in the command. */
  injuries?: string | null
  notes?: string | null
  /** ISO 8601. */
  invitedAt: string
  /** ISO 8601. */
  declinedAt?: string | null
  invitationStatus: TrainerInvitationStatus
  /**
   * Separate from invitationStatus, which has no value for the archive. An accepted relation can
   * thus be archived and still say InvitationAccepted.
   */
  isArchived: boolean
  /** ISO 8601. */
  archivedAt?: string | null
  archiveCount: number
}

export function CooperationDtoFromJSON(json: Json): CooperationDto {
  if (json === null || json === undefined) return json
  // pupil goes to its converter directly, so a null there stays null; trainer is turned from null
  // into undefined first. The dates remain strings, unlike in
  // UpdateTrainerPupilInfoCommandFromJSON, which makes Date objects of contactDate and
  // paymentDate.
  return {
    id: json.id,
    pupilId: json.pupilId,
    trainerId: json.trainerId,
    pupil: PupilDtoFromJSON(json.pupil),
    trainer: TrainerDtoFromJSON(json.trainer ?? undefined),
    pupilName: json.pupilName ?? undefined,
    price: json.price ?? undefined,
    contactDate: json.contactDate ?? undefined,
    paymentDate: json.paymentDate ?? undefined,
    injuries: json.injuries ?? undefined,
    notes: json.notes ?? undefined,
    invitedAt: json.invitedAt,
    declinedAt: json.declinedAt ?? undefined,
    invitationStatus: json.invitationStatus,
    isArchived: json.isArchived,
    archivedAt: json.archivedAt ?? undefined,
    archiveCount: json.archiveCount,
  }
}

/**
 * A second name for the same conversion; the flag is accepted and dropped.
 */
export function CooperationDtoFromJSONTyped(json: Json, _ignored: boolean): CooperationDto {
  return CooperationDtoFromJSON(json)
}

export function CooperationDtoToJSON(value?: CooperationDto | null): Json {
  if (value === null || value === undefined) return value
  // The two nested accounts go through their own converters, which accept undefined. A relation
  // without a coach therefore keeps trainer undefined and does not fail.
  return {
    id: value.id,
    pupilId: value.pupilId,
    trainerId: value.trainerId,
    pupil: PupilDtoToJSON(value.pupil),
    trainer: TrainerDtoToJSON(value.trainer),
    pupilName: value.pupilName,
    price: value.price,
    contactDate: value.contactDate,
    paymentDate: value.paymentDate,
    injuries: value.injuries,
    notes: value.notes,
    invitedAt: value.invitedAt,
    declinedAt: value.declinedAt,
    invitationStatus: value.invitationStatus,
    isArchived: value.isArchived,
    archivedAt: value.archivedAt,
    archiveCount: value.archiveCount,
  }
}

/** A pupil's account, as the coach sees it. */
export interface PupilDto {
  /**
   * The user id of the account. It matches what the methods call pupilId, not the id of the
   * surrounding CooperationDto.
   */
  id: string
  displayName?: string | null
  createdAt: number
  bio?: string | null
  role: string
  isPublicProfile: boolean
  workoutCount: number
  weeklyStreak: number
  userName: string
  /**
   * No unit is given and no conversion takes place; the number is passed through as received.
   */
  height?: number | null
  email?: string | null
  phoneNumber?: string | null
  /** False: created by the coach, and nobody has registered yet. */
  passedOnboarding?: boolean | null
  /** ISO 8601. */
  dateBirth?: string | null
  gender?: Gender | null
  profilePhoto?: ImageDto | null
  advancementLevel?: AdvancementLevel | null
  preferredWorkout?: WorkoutType | null
  /**
   * A free map from name to text. The converters hand over the same object without a copy, so
   * changing it in one place changes it in the other.
   */
  socialLinks?: Record<string, string> | null
  cooperationPlace?: string | null
}

export function PupilDtoFromJSON(json: Json): PupilDto {
  if (json === null || json === undefined) return json
  // Optional members fold null into undefined, so readers have one form of absence to expect.
  // passedOnboarding keeps its false, because ?? lets false through; with || the mark of a pupil
  // without a login would be lost.
  return {
    id: json.id,
    displayName: json.displayName ?? undefined,
    createdAt: json.createdAt,
    bio: json.bio ?? undefined,
    role: json.role,
    isPublicProfile: json.isPublicProfile,
    workoutCount: json.workoutCount,
    weeklyStreak: json.weeklyStreak,
    userName: json.userName,
    height: json.height ?? undefined,
    email: json.email ?? undefined,
    phoneNumber: json.phoneNumber ?? undefined,
    passedOnboarding: json.passedOnboarding ?? undefined,
    dateBirth: json.dateBirth ?? undefined,
    gender: json.gender ?? undefined,
    profilePhoto: ImageDtoFromJSON(json.profilePhoto ?? undefined),
    advancementLevel: json.advancementLevel ?? undefined,
    preferredWorkout: json.preferredWorkout ?? undefined,
    socialLinks: json.socialLinks ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
  }
}

export function PupilDtoFromJSONTyped(json: Json, _ignored: boolean): PupilDto {
  return PupilDtoFromJSON(json)
}

export function PupilDtoToJSON(value?: PupilDto | null): Json {
  if (value === null || value === undefined) return value
  // Only profilePhoto needs a converter of its own. The remaining members are numbers, strings,
  // flags or the plain socialLinks map and are copied as they are.
  return {
    id: value.id,
    displayName: value.displayName,
    createdAt: value.createdAt,
    bio: value.bio,
    role: value.role,
    isPublicProfile: value.isPublicProfile,
    workoutCount: value.workoutCount,
    weeklyStreak: value.weeklyStreak,
    userName: value.userName,
    height: value.height,
    email: value.email,
    phoneNumber: value.phoneNumber,
    passedOnboarding: value.passedOnboarding,
    dateBirth: value.dateBirth,
    gender: value.gender,
    profilePhoto: ImageDtoToJSON(value.profilePhoto),
    advancementLevel: value.advancementLevel,
    preferredWorkout: value.preferredWorkout,
    socialLinks: value.socialLinks,
    cooperationPlace: value.cooperationPlace,
  }
}

/** A coach's account, as the pupil sees it. */
export interface TrainerDto {
  id: string
  displayName?: string | null
  createdAt: number
  bio?: string | null
  role: string
  isPublicProfile: boolean
  workoutCount: number
  weeklyStreak: number
  userName: string
  height?: number | null
  email?: string | null
  phoneNumber?: string | null
  passedOnboarding?: boolean | null
  /** ISO 8601. */
  dateBirth?: string | null
  gender?: Gender | null
  profilePhoto?: ImageDto | null
  advancementLevel?: AdvancementLevel | null
  preferredWorkout?: WorkoutType | null
  socialLinks?: Record<string, string> | null
  /** Where the coach meets pupils. */
  cooperationPlace?: string | null
  /**
   * Together with services this is what a coach's account has beyond PupilDto; the other members
   * have the same names and types, but the two interfaces are independent, so a change to one must
   * be repeated in the other.
   */
  operatingMode: OperatingMode
  services: TrainerServices[]
}

export function TrainerDtoFromJSON(json: Json): TrainerDto {
  if (json === null || json === undefined) return json
  // services must be an array even when the coach offers none: an empty one gives an empty one, a
  // missing one throws a TypeError. Through CooperationDtoFromJSON such a failure would stop the
  // whole relation from being read.
  return {
    id: json.id,
    displayName: json.displayName ?? undefined,
    createdAt: json.createdAt,
    bio: json.bio ?? undefined,
    role: json.role,
    isPublicProfile: json.isPublicProfile,
    workoutCount: json.workoutCount,
    weeklyStreak: json.weeklyStreak,
    userName: json.userName,
    height: json.height ?? undefined,
    email: json.email ?? undefined,
    phoneNumber: json.phoneNumber ?? undefined,
    passedOnboarding: json.passedOnboarding ?? undefined,
    dateBirth: json.dateBirth ?? undefined,
    gender: json.gender ?? undefined,
    profilePhoto: ImageDtoFromJSON(json.profilePhoto ?? undefined),
    advancementLevel: json.advancementLevel ?? undefined,
    preferredWorkout: json.preferredWorkout ?? undefined,
    socialLinks: json.socialLinks ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
    operatingMode: json.operatingMode,
    services: json.services.map(TrainerServicesFromJSON),
  }
}

export function TrainerDtoFromJSONTyped(json: Json, _ignored: boolean): TrainerDto {
  return TrainerDtoFromJSON(json)
}

export function TrainerDtoToJSON(value?: TrainerDto | null): Json {
  if (value === null || value === undefined) return value
  // Mirrors the reading direction, except that null members are not changed into undefined.
  // services is mapped item by item into a new array.
  return {
    id: value.id,
    displayName: value.displayName,
    createdAt: value.createdAt,
    bio: value.bio,
    role: value.role,
    isPublicProfile: value.isPublicProfile,
    workoutCount: value.workoutCount,
    weeklyStreak: value.weeklyStreak,
    userName: value.userName,
    height: value.height,
    email: value.email,
    phoneNumber: value.phoneNumber,
    passedOnboarding: value.passedOnboarding,
    dateBirth: value.dateBirth,
    gender: value.gender,
    profilePhoto: ImageDtoToJSON(value.profilePhoto),
    advancementLevel: value.advancementLevel,
    preferredWorkout: value.preferredWorkout,
    socialLinks: value.socialLinks,
    cooperationPlace: value.cooperationPlace,
    operatingMode: value.operatingMode,
    services: value.services.map(TrainerServicesToJSON),
  }
}

export interface InvitePupilCommand {
  /**
   * A user id of an existing account. It is optional in the type, so the compiler accepts a
   * command that names nobody.
   */
  pupilId?: string | null
}

export function InvitePupilCommandFromJSON(json: Json): InvitePupilCommand {
  if (json === null || json === undefined) return json
  // Null and missing both end as undefined.
  return {
    pupilId: json.pupilId ?? undefined,
  }
}

export function InvitePupilCommandFromJSONTyped(json: Json, _ignored: boolean): InvitePupilCommand {
  return InvitePupilCommandFromJSON(json)
}

export function InvitePupilCommandToJSON(value?: InvitePupilCommand | null): Json {
  if (value === null || value === undefined) return value
  // Copies the id without a test, so an undefined one yields an object with an undefined member,
  // not undefined as a whole.
  return {
    pupilId: value.pupilId,
  }
}

/**
 * Splits the data in two: userInfo describes the account, trainerPupilInfo what the coach keeps on
 * the relation.
 */
export interface CreatePupilCommand {
  userInfo?: OnboardingUserInfo | null
  trainerPupilInfo?: UpdateTrainerPupilInfoCommand | null
}

export function CreatePupilCommandFromJSON(json: Json): CreatePupilCommand {
  if (json === null || json === undefined) return json
  // Either half may be absent. ?? undefined removes null before the nested converter runs, and
  // UpdateTrainerPupilInfoCommandFromJSON then gives undefined back.
  return {
    userInfo: OnboardingUserInfoFromJSON(json.userInfo ?? undefined),
    trainerPupilInfo: UpdateTrainerPupilInfoCommandFromJSON(json.trainerPupilInfo ?? undefined),
  }
}

export function CreatePupilCommandFromJSONTyped(json: Json, _ignored: boolean): CreatePupilCommand {
  return CreatePupilCommandFromJSON(json)
}

export function CreatePupilCommandToJSON(value?: CreatePupilCommand | null): Json {
  if (value === null || value === undefined) return value
  // Needed in depth because of the dates: trainerPupilInfo holds Date objects, which its own
  // converter writes as ISO text. An absent half is passed through as null or undefined.
  return {
    userInfo: OnboardingUserInfoToJSON(value.userInfo),
    trainerPupilInfo: UpdateTrainerPupilInfoCommandToJSON(value.trainerPupilInfo),
  }
}

/**
 * Has the same members as CreatePupilCommand, so an object of one type fits the other. The effect
 * differs with the method: this one goes to trainerPupilPupilIdPut, where a member left out is
 * cleared.
 */
export interface UpdatePupilCommand {
  userInfo?: OnboardingUserInfo | null
  trainerPupilInfo?: UpdateTrainerPupilInfoCommand | null
}

export function UpdatePupilCommandFromJSON(json: Json): UpdatePupilCommand {
  if (json === null || json === undefined) return json
  // Dates inside trainerPupilInfo come out as Date objects, so the result can be given to
  // UpdatePupilCommandToJSON again without further work.
  return {
    userInfo: OnboardingUserInfoFromJSON(json.userInfo ?? undefined),
    trainerPupilInfo: UpdateTrainerPupilInfoCommandFromJSON(json.trainerPupilInfo ?? undefined),
  }
}

export function UpdatePupilCommandFromJSONTyped(json: Json, _ignored: boolean): UpdatePupilCommand {
  return UpdatePupilCommandFromJSON(json)
}

export function UpdatePupilCommandToJSON(value?: UpdatePupilCommand | null): Json {
  if (value === null || value === undefined) return value
  // Null and undefined are kept apart for each half, as no ?? is applied on the way out.
  return {
    userInfo: OnboardingUserInfoToJSON(value.userInfo),
    trainerPupilInfo: UpdateTrainerPupilInfoCommandToJSON(value.trainerPupilInfo),
  }
}

/** What the coach keeps about a pupil. */
export interface UpdateTrainerPupilInfoCommand {
  price?: number | null
  /**
   * A Date here but a string in CooperationDto. To send an unchanged value back, wrap it first, as
   * in new Date(cooperation.contactDate), and only if it is present.
   */
  contactDate?: Date | null
  paymentDate?: Date | null
  /**
   * The coach's own name for the pupil, which CooperationDto shows under the same name.
   */
  pupilName?: string | null
  email?: string | null
  /** injuries in CooperationDto. */
  injuriesAndPostureDefects?: string | null
  notes?: string | null
}

export function UpdateTrainerPupilInfoCommandFromJSON(json: Json): UpdateTrainerPupilInfoCommand {
  if (json === null || json === undefined) return json
  // The two dates are tested before they are built, because new Date would turn an absent value
  // into an Invalid Date or the start of the epoch and not into undefined. A text that cannot be
  // parsed still gives an Invalid Date, without an error at this point.
  return {
    price: json.price ?? undefined,
    contactDate: exists(json, 'contactDate') ? new Date(json.contactDate) : undefined,
    paymentDate: exists(json, 'paymentDate') ? new Date(json.paymentDate) : undefined,
    pupilName: json.pupilName ?? undefined,
    email: json.email ?? undefined,
    injuriesAndPostureDefects: json.injuriesAndPostureDefects ?? undefined,
    notes: json.notes ?? undefined,
  }
}

export function UpdateTrainerPupilInfoCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateTrainerPupilInfoCommand {
  return UpdateTrainerPupilInfoCommandFromJSON(json)
}

/**
 * Reached only through the create and update commands for a pupil in this module; no method sends
 * it on its own.
 */
export function UpdateTrainerPupilInfoCommandToJSON(
  value?: UpdateTrainerPupilInfoCommand | null,
): Json {
  if (value === null || value === undefined) return value
  // Each date has three outcomes: undefined and null are handed on unchanged, a Date becomes ISO
  // text in UTC. Local midnight one hour ahead of UTC is thus written as 23:00 of the day before,
  // which matters to code that reads only the day.
  return {
    price: value.price,
    contactDate: value.contactDate == null ? value.contactDate : value.contactDate.toISOString(),
    paymentDate: value.paymentDate == null ? value.paymentDate : value.paymentDate.toISOString(),
    pupilName: value.pupilName,
    email: value.email,
    injuriesAndPostureDefects: value.injuriesAndPostureDefects,
    notes: value.notes,
  }
}

/** A coach's plan in the hands of a pupil. */
export interface WorkoutPlanAssignmentDto {
  /**
   * The assignment's own id. The methods for notes and for taking a plan back do not ask for it;
   * they find the assignment by pupil and plan.
   */
  id: string
  trainerId: string
  /** The pupil. */
  userId: string
  /**
   * A number, whereas the points in time of CooperationDto are ISO strings; the two cannot be
   * compared without a conversion.
   */
  assignedAt: number
  /** The plan. */
  workoutProgramId: string
  notes?: string | null
  /** Left out by the backend. */
  trainer?: TrainerDto | null
  /** Left out by the backend. */
  user?: UserDto | null
}

export function WorkoutPlanAssignmentDtoFromJSON(json: Json): WorkoutPlanAssignmentDto {
  if (json === null || json === undefined) return json
  // trainer and user end as undefined when absent, without their converters failing. Use trainerId
  // and userId to find out who is meant, since those are copied from the assignment itself.
  return {
    id: json.id,
    trainerId: json.trainerId,
    userId: json.userId,
    assignedAt: json.assignedAt,
    workoutProgramId: json.workoutProgramId,
    notes: json.notes ?? undefined,
    trainer: TrainerDtoFromJSON(json.trainer ?? undefined),
    user: UserDtoFromJSON(json.user ?? undefined),
  }
}

export function WorkoutPlanAssignmentDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutPlanAssignmentDto {
  return WorkoutPlanAssignmentDtoFromJSON(json)
}

export function WorkoutPlanAssignmentDtoToJSON(value?: WorkoutPlanAssignmentDto | null): Json {
  if (value === null || value === undefined) return value
  // Writes the nested accounts too if they are set, each through its own converter.
  return {
    id: value.id,
    trainerId: value.trainerId,
    userId: value.userId,
    assignedAt: value.assignedAt,
    workoutProgramId: value.workoutProgramId,
    notes: value.notes,
    trainer: TrainerDtoToJSON(value.trainer),
    user: UserDtoToJSON(value.user),
  }
}

/**
 * Names the same things differently from the answer: pupilId here is userId in
 * WorkoutPlanAssignmentDto, and workoutPlanId is workoutProgramId.
 */
export interface AssignWorkoutPlanCommand {
  pupilId: string
  workoutPlanId: string
  notes?: string | null
}

export function AssignWorkoutPlanCommandFromJSON(json: Json): AssignWorkoutPlanCommand {
  if (json === null || json === undefined) return json
  // The two ids are copied without a check; only notes is treated as optional and folded from null
  // to undefined.
  return {
    pupilId: json.pupilId,
    workoutPlanId: json.workoutPlanId,
    notes: json.notes ?? undefined,
  }
}

export function AssignWorkoutPlanCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): AssignWorkoutPlanCommand {
  return AssignWorkoutPlanCommandFromJSON(json)
}

export function AssignWorkoutPlanCommandToJSON(value?: AssignWorkoutPlanCommand | null): Json {
  if (value === null || value === undefined) return value
  // notes keeps the difference between null and undefined, though JSON.stringify would leave an
  // undefined one out of the text.
  return {
    pupilId: value.pupilId,
    workoutPlanId: value.workoutPlanId,
    notes: value.notes,
  }
}

/**
 * Pupil and plan together identify what to take back, as the command has no assignment id.
 */
export interface UnassignWorkoutPlanCommand {
  pupilId: string
  workoutPlanId: string
}

export function UnassignWorkoutPlanCommandFromJSON(json: Json): UnassignWorkoutPlanCommand {
  if (json === null || json === undefined) return json
  // Both members are required by the type, but a missing one is not noticed here and becomes
  // undefined.
  return {
    pupilId: json.pupilId,
    workoutPlanId: json.workoutPlanId,
  }
}

export function UnassignWorkoutPlanCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UnassignWorkoutPlanCommand {
  return UnassignWorkoutPlanCommandFromJSON(json)
}

export function UnassignWorkoutPlanCommandToJSON(value?: UnassignWorkoutPlanCommand | null): Json {
  if (value === null || value === undefined) return value
  // The result is sent as the body of a DELETE, so the ids do not appear in path or query.
  return {
    pupilId: value.pupilId,
    workoutPlanId: value.workoutPlanId,
  }
}

/**
 * Has the same shape as AssignWorkoutPlanCommand, so the compiler accepts one for the other; the
 * method called decides whether a plan is assigned or only its notes change.
 */
export interface UpdateAssignedPlanNotes {
  pupilId: string
  workoutPlanId: string
  notes?: string | null
}

export function UpdateAssignedPlanNotesFromJSON(json: Json): UpdateAssignedPlanNotes {
  if (json === null || json === undefined) return json
  // An empty note stays an empty string, because ?? replaces only null and undefined.
  return {
    pupilId: json.pupilId,
    workoutPlanId: json.workoutPlanId,
    notes: json.notes ?? undefined,
  }
}

export function UpdateAssignedPlanNotesFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateAssignedPlanNotes {
  return UpdateAssignedPlanNotesFromJSON(json)
}

export function UpdateAssignedPlanNotesToJSON(value?: UpdateAssignedPlanNotes | null): Json {
  if (value === null || value === undefined) return value
  // Copies notes even when undefined, so the object has the key in any case.
  return {
    pupilId: value.pupilId,
    workoutPlanId: value.workoutPlanId,
    notes: value.notes,
  }
}

/** PupilRequestReceived: a user asked the coach. All others begin with the coach. */
export const TrainerInvitationStatus = {
  InvitationSent: 'InvitationSent',
  InvitationAccepted: 'InvitationAccepted',
  InvitationDeclined: 'InvitationDeclined',
  PupilRequestReceived: 'PupilRequestReceived',
} as const
/**
 * Follows the constant above, which is the single place to add a status. Relations read from JSON
 * carry the string unchecked.
 */
export type TrainerInvitationStatus =
  (typeof TrainerInvitationStatus)[keyof typeof TrainerInvitationStatus]
/**
 * The three aliases below create no new functions. CooperationDtoFromJSON does not use them, so
 * changing one would not alter how a relation is read.
 */
export const TrainerInvitationStatusFromJSON = same<TrainerInvitationStatus>
export const TrainerInvitationStatusFromJSONTyped = sameTyped<TrainerInvitationStatus>
export const TrainerInvitationStatusToJSON = same<TrainerInvitationStatus>

/** Relations between coaches and pupils, in this document also called cooperations */
export class TrainerPupilApi extends BaseAPI {
  /**
   * Answers a link with which a pupil without a login registers.
   * @param trainerPupilId The relation's id.
   */
  async trainerGenerateInvitationLinkPost(trainerPupilId?: string): Promise<string> {
    return (await this.trainerGenerateInvitationLinkPostRaw({ trainerPupilId })).value()
  }

  async trainerGenerateInvitationLinkPostRaw(args: { trainerPupilId?: string }) {
    // The id is sent in the query and is optional, hence no entry under required and no
    // placeholder in the path.
    const response = await this.send({
      name: 'trainerGenerateInvitationLinkPost',
      method: 'POST',
      path: '/trainer/generate-invitation-link',
      query: { trainerPupilId: args.trainerPupilId },
    })
    // The link is the whole text of the answer. Reading it as JSON would fail on a bare address
    // without quotes.
    return new TextApiResponse(response)
  }

  /** The caller's coaches. */
  async trainerGet(): Promise<CooperationDto[]> {
    // The relations come from the pupil's side here; trainerPupilGet gives those in which the
    // caller is the coach. Both return the same type.
    return (await this.trainerGetRaw()).value()
  }

  async trainerGetRaw() {
    // Needs neither path value nor query: the request itself does not say whose coaches are
    // wanted.
    const response = await this.send({ name: 'trainerGet', method: 'GET', path: '/trainer' })
    return new JSONApiResponse<CooperationDto[]>(response, listOf(CooperationDtoFromJSON))
  }

  /** Creates an account for a pupil who has none, and the relation to it. */
  async trainerPost(createPupilCommand?: CreatePupilCommand): Promise<CooperationDto> {
    return (await this.trainerPostRaw({ createPupilCommand })).value()
  }

  async trainerPostRaw(args: { createPupilCommand?: CreatePupilCommand }) {
    // The nested converters run while this object is built, so a broken date in the command
    // rejects the promise before send is called.
    const response = await this.send({
      name: 'trainerPost',
      method: 'POST',
      path: '/trainer',
      json: CreatePupilCommandToJSON(args.createPupilCommand),
    })
    // The answer holds the relation and the new account in it: its id is the relation's, pupilId
    // the one for the methods under /trainer/pupil.
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Accepts the invitation. */
  async trainerInvitationRelationIdAcceptPost(relationId: string): Promise<CooperationDto> {
    return (await this.trainerInvitationRelationIdAcceptPostRaw({ relationId })).value()
  }

  async trainerInvitationRelationIdAcceptPostRaw(args: { relationId: string }) {
    // Takes the id of a relation that exists already. The key relationId repeats the name in the
    // path's braces.
    const response = await this.send({
      name: 'trainerInvitationRelationIdAcceptPost',
      method: 'POST',
      path: '/trainer/invitation/{relationId}/accept',
      required: { relationId: args.relationId },
    })
    // Returns the relation after the change, so the caller can replace its old copy and need not
    // load it again.
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Declines the invitation. */
  async trainerInvitationRelationIdDeclinePost(relationId: string): Promise<CooperationDto> {
    return (await this.trainerInvitationRelationIdDeclinePostRaw({ relationId })).value()
  }

  async trainerInvitationRelationIdDeclinePostRaw(args: { relationId: string }) {
    // Same input as accepting; only the end of the path differs. The answer is a relation too,
    // from which invitationStatus and declinedAt can be read.
    const response = await this.send({
      name: 'trainerInvitationRelationIdDeclinePost',
      method: 'POST',
      path: '/trainer/invitation/{relationId}/decline',
      required: { relationId: args.relationId },
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** The relation that a coach offers. */
  async trainerInvitationRelationIdGet(relationId: string): Promise<CooperationDto> {
    return (await this.trainerInvitationRelationIdGetRaw({ relationId })).value()
  }

  async trainerInvitationRelationIdGetRaw(args: { relationId: string }) {
    // Shares the start of its path with accept, decline and resend but adds no action at the end;
    // the method GET makes it a plain read.
    const response = await this.send({
      name: 'trainerInvitationRelationIdGet',
      method: 'GET',
      path: '/trainer/invitation/{relationId}',
      required: { relationId: args.relationId },
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Invites a pupil who declined once more. */
  async trainerInvitationRelationIdResendPut(relationId: string): Promise<CooperationDto> {
    return (await this.trainerInvitationRelationIdResendPutRaw({ relationId })).value()
  }

  async trainerInvitationRelationIdResendPutRaw(args: { relationId: string }) {
    // A PUT, unlike accept and decline, which are POSTs. It works on the old relation through its
    // id, so no second one has to be named.
    const response = await this.send({
      name: 'trainerInvitationRelationIdResendPut',
      method: 'PUT',
      path: '/trainer/invitation/{relationId}/resend',
      required: { relationId: args.relationId },
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** The caller's pupils, in every state of the relation. */
  async trainerPupilGet(): Promise<CooperationDto[]> {
    return (await this.trainerPupilGetRaw()).value()
  }

  async trainerPupilGetRaw() {
    // Offers no filter. Since open, declined and archived relations can all be in the list,
    // callers have to sort them by invitationStatus and isArchived.
    const response = await this.send({
      name: 'trainerPupilGet',
      method: 'GET',
      path: '/trainer/pupil',
    })
    return new JSONApiResponse<CooperationDto[]>(response, listOf(CooperationDtoFromJSON))
  }

  /** Invites an existing account. */
  async trainerPupilInvitePost(invitePupilCommand?: InvitePupilCommand): Promise<CooperationDto> {
    return (await this.trainerPupilInvitePostRaw({ invitePupilCommand })).value()
  }

  async trainerPupilInvitePostRaw(args: { invitePupilCommand?: InvitePupilCommand }) {
    // The id goes into the body, in contrast to the request of a user to a coach, where it is part
    // of the path.
    const response = await this.send({
      name: 'trainerPupilInvitePost',
      method: 'POST',
      path: '/trainer/pupil/invite',
      json: InvitePupilCommandToJSON(args.invitePupilCommand),
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Moves a pupil to the archive. */
  async trainerPupilPupilIdArchivePut(pupilId: string): Promise<CooperationDto> {
    return (await this.trainerPupilPupilIdArchivePutRaw({ pupilId })).value()
  }

  async trainerPupilPupilIdArchivePutRaw(args: { pupilId: string }) {
    // Expects the pupil's user id. Passing the relation's id would compile, as both are strings.
    const response = await this.send({
      name: 'trainerPupilPupilIdArchivePut',
      method: 'PUT',
      path: '/trainer/pupil/{pupilId}/archive',
      required: { pupilId: args.pupilId },
    })
    // The answer carries isArchived, archivedAt and archiveCount, so the caller need not work them
    // out.
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** The relation to one pupil. */
  async trainerPupilPupilIdGet(pupilId: string): Promise<CooperationDto> {
    return (await this.trainerPupilPupilIdGetRaw({ pupilId })).value()
  }

  async trainerPupilPupilIdGetRaw(args: { pupilId: string }) {
    // Gives one relation where trainerPupilGetRaw gives the list, so the converter is used without
    // listOf.
    const response = await this.send({
      name: 'trainerPupilPupilIdGet',
      method: 'GET',
      path: '/trainer/pupil/{pupilId}',
      required: { pupilId: args.pupilId },
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /**
   * Changes what the coach keeps about a pupil. A member left out is cleared.
   * @param pupilId The pupil's user id, not the relation's.
   */
  async trainerPupilPupilIdPut(
    pupilId: string,
    updatePupilCommand?: UpdatePupilCommand,
  ): Promise<CooperationDto> {
    return (await this.trainerPupilPupilIdPutRaw({ pupilId, updatePupilCommand })).value()
  }

  async trainerPupilPupilIdPutRaw(args: {
    pupilId: string
    updatePupilCommand?: UpdatePupilCommand
  }) {
    // pupilId is required and fills the path, the command is optional and fills the body. As
    // omitted members are cleared, build the command from the current relation: to change a price
    // from 50 to 60 and keep the notes, send both the 60 and the old notes.
    const response = await this.send({
      name: 'trainerPupilPupilIdPut',
      method: 'PUT',
      path: '/trainer/pupil/{pupilId}',
      required: { pupilId: args.pupilId },
      json: UpdatePupilCommandToJSON(args.updatePupilCommand),
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Ends the relation. A pupil without a login is deleted. */
  async trainerPupilPupilIdDelete(pupilId: string): Promise<void> {
    return (await this.trainerPupilPupilIdDeleteRaw({ pupilId })).value()
  }

  async trainerPupilPupilIdDeleteRaw(args: { pupilId: string }) {
    // Has the same path as reading and changing; the HTTP method alone makes it a deletion, so a
    // slip there changes the effect completely.
    const response = await this.send({
      name: 'trainerPupilPupilIdDelete',
      method: 'DELETE',
      path: '/trainer/pupil/{pupilId}',
      required: { pupilId: args.pupilId },
    })
    // No relation is returned, so the caller has to remove its own copy.
    return new VoidApiResponse(response)
  }

  /** Brings a pupil back from the archive. */
  async trainerPupilPupilIdUnarchivePut(pupilId: string): Promise<CooperationDto> {
    return (await this.trainerPupilPupilIdUnarchivePutRaw({ pupilId })).value()
  }

  async trainerPupilPupilIdUnarchivePutRaw(args: { pupilId: string }) {
    // The counterpart of archiving, with the same id and the same type of answer.
    const response = await this.send({
      name: 'trainerPupilPupilIdUnarchivePut',
      method: 'PUT',
      path: '/trainer/pupil/{pupilId}/unarchive',
      required: { pupilId: args.pupilId },
    })
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Assigns one of the coach's plans to a pupil. */
  async trainerPupilWorkoutPlanAssignPut(
    assignWorkoutPlanCommand?: AssignWorkoutPlanCommand,
  ): Promise<WorkoutPlanAssignmentDto> {
    return (await this.trainerPupilWorkoutPlanAssignPutRaw({ assignWorkoutPlanCommand })).value()
  }

  async trainerPupilWorkoutPlanAssignPutRaw(args: {
    assignWorkoutPlanCommand?: AssignWorkoutPlanCommand
  }) {
    // Both ids travel in the body, so the path is fixed and no entry under required is given, even
    // though the command's members are required by its type.
    const response = await this.send({
      name: 'trainerPupilWorkoutPlanAssignPut',
      method: 'PUT',
      path: '/trainer/pupil/workout-plan/assign',
      json: AssignWorkoutPlanCommandToJSON(args.assignWorkoutPlanCommand),
    })
    // Returns the assignment, not the relation. Its nested trainer and user may be undefined, so
    // names have to come from elsewhere.
    return new JSONApiResponse<WorkoutPlanAssignmentDto>(response, WorkoutPlanAssignmentDtoFromJSON)
  }

  /** Takes an assigned plan back. */
  async trainerPupilWorkoutPlanAssignDelete(
    unassignWorkoutPlanCommand?: UnassignWorkoutPlanCommand,
  ): Promise<void> {
    // The call is broken over lines, but the order is as elsewhere: await the wrapper first, then
    // ask it for its value.
    return (
      await this.trainerPupilWorkoutPlanAssignDeleteRaw({ unassignWorkoutPlanCommand })
    ).value()
  }

  async trainerPupilWorkoutPlanAssignDeleteRaw(args: {
    unassignWorkoutPlanCommand?: UnassignWorkoutPlanCommand
  }) {
    // Shares its path with assigning and differs by the method. A DELETE with a body is less
    // common, and whatever passes the request on has to keep that body, because the ids are
    // nowhere else.
    const response = await this.send({
      name: 'trainerPupilWorkoutPlanAssignDelete',
      method: 'DELETE',
      path: '/trainer/pupil/workout-plan/assign',
      json: UnassignWorkoutPlanCommandToJSON(args.unassignWorkoutPlanCommand),
    })
    return new VoidApiResponse(response)
  }

  /** Changes the coach's notes on an assigned plan. */
  async trainerPupilWorkoutPlanNotesPut(
    updateAssignedPlanNotes?: UpdateAssignedPlanNotes,
  ): Promise<WorkoutPlanAssignmentDto> {
    return (await this.trainerPupilWorkoutPlanNotesPutRaw({ updateAssignedPlanNotes })).value()
  }

  async trainerPupilWorkoutPlanNotesPutRaw(args: {
    updateAssignedPlanNotes?: UpdateAssignedPlanNotes
  }) {
    // Finds the assignment by the pupil and plan in the body. Leaving notes out and setting it to
    // null differ in the object passed here.
    const response = await this.send({
      name: 'trainerPupilWorkoutPlanNotesPut',
      method: 'PUT',
      path: '/trainer/pupil/workout-plan/notes',
      json: UpdateAssignedPlanNotesToJSON(args.updateAssignedPlanNotes),
    })
    // The same converter as for assigning, so callers can treat both answers alike.
    return new JSONApiResponse<WorkoutPlanAssignmentDto>(response, WorkoutPlanAssignmentDtoFromJSON)
  }

  /** Accepts a user's request. */
  async trainerTrainerRequestCoopIdAcceptPut(coopId: string): Promise<void> {
    return (await this.trainerTrainerRequestCoopIdAcceptPutRaw({ coopId })).value()
  }

  async trainerTrainerRequestCoopIdAcceptPutRaw(args: { coopId: string }) {
    // coopId stands at the place in the path where the two methods below have trainerId. Both are
    // strings, so the compiler does not object if the wrong one is passed.
    const response = await this.send({
      name: 'trainerTrainerRequestCoopIdAcceptPut',
      method: 'PUT',
      path: '/trainer/trainer/request/{coopId}/accept',
      required: { coopId: args.coopId },
    })
    // Without a relation in the answer, a caller who needs the new state has to read it again, for
    // example with trainerPupilGet.
    return new VoidApiResponse(response)
  }

  /** Asks a coach for coaching. */
  async trainerTrainerRequestTrainerIdPost(trainerId: string): Promise<CooperationDto> {
    return (await this.trainerTrainerRequestTrainerIdPostRaw({ trainerId })).value()
  }

  async trainerTrainerRequestTrainerIdPostRaw(args: { trainerId: string }) {
    // The coach is named in the path and there is no body, so no message can be sent along with
    // the request.
    const response = await this.send({
      name: 'trainerTrainerRequestTrainerIdPost',
      method: 'POST',
      path: '/trainer/trainer/request/{trainerId}',
      required: { trainerId: args.trainerId },
    })
    // The relation returned has an id of its own, yet withdrawing the request takes the coach's id
    // again and not this one.
    return new JSONApiResponse<CooperationDto>(response, CooperationDtoFromJSON)
  }

  /** Withdraws this request. */
  async trainerTrainerRequestTrainerIdDelete(trainerId: string): Promise<void> {
    return (await this.trainerTrainerRequestTrainerIdDeleteRaw({ trainerId })).value()
  }

  async trainerTrainerRequestTrainerIdDeleteRaw(args: { trainerId: string }) {
    // Uses the path of the request itself with DELETE, so the caller needs to remember only whom
    // they asked.
    const response = await this.send({
      name: 'trainerTrainerRequestTrainerIdDelete',
      method: 'DELETE',
      path: '/trainer/trainer/request/{trainerId}',
      required: { trainerId: args.trainerId },
    })
    return new VoidApiResponse(response)
  }
}
