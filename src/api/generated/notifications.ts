// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { type Json, readDate } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'
import type { OSType } from './account'
import {
  type CooperationDto,
  CooperationDtoFromJSON,
  CooperationDtoToJSON,
  type WorkoutPlanAssignmentDto,
  WorkoutPlanAssignmentDtoFromJSON,
  WorkoutPlanAssignmentDtoToJSON,
} from './coaching'
import {
  type PublicProfileBaseDto,
  PublicProfileBaseDtoFromJSON,
  PublicProfileBaseDtoToJSON,
  type CommentDto,
  CommentDtoFromJSON,
  CommentDtoToJSON,
  type FriendStatus,
} from './social'

/** All notifications, in one list per kind. */
export interface UserNotificationsDto {
  /** The order in which all of them are shown. */
  orderedNotificationIds: string[]
  /** Kinds without a record of their own. */
  otherNotifications: UserNotificationBaseDto[]
  /**
   * From here on come the kinds that have a record of their own. An id in orderedNotificationIds
   * can belong to any of these lists or to otherNotifications, so showing the notifications in
   * order means looking an id up across all eight.
   */
  followNotifications: FollowNotificationDto[]
  commentNotifications: CommentNotificationDto[]
  postNotifications: PostNotificationDto[]
  trainerPupilNotifications: TrainerPupilNotificationDto[]
  planAssignmentNotifications: PlanAssignmentNotificationDto[]
  pupilWorkoutNotifications: PupilWorkoutNotificationDto[]
  trainerWorkoutNotifications: TrainerWorkoutNotificationDto[]
}

/**
 * Builds the lists one by one, each with the converter of its kind, and keeps the order within
 * each list. An empty list stays empty, but a list that is null or absent throws a TypeError at
 * `.map`: unlike the dates further down, the lists have no fallback. Nothing here checks that the
 * ordered ids and the records match.
 */
export function UserNotificationsDtoFromJSON(json: Json): UserNotificationsDto {
  // Has to come first, since reading a property of null or undefined throws. The value goes back
  // as it came, so a caller can get null or undefined in spite of the declared return type.
  if (json === null || json === undefined) return json
  // The converters passed to `.map` are declared further down. That works because function
  // declarations are hoisted. They take one parameter, so the index and the array that `.map` also
  // passes are ignored.
  return {
    orderedNotificationIds: json.orderedNotificationIds,
    otherNotifications: json.otherNotifications.map(UserNotificationBaseDtoFromJSON),
    followNotifications: json.followNotifications.map(FollowNotificationDtoFromJSON),
    commentNotifications: json.commentNotifications.map(CommentNotificationDtoFromJSON),
    postNotifications: json.postNotifications.map(PostNotificationDtoFromJSON),
    trainerPupilNotifications: json.trainerPupilNotifications.map(
      TrainerPupilNotificationDtoFromJSON,
    ),
    planAssignmentNotifications: json.planAssignmentNotifications.map(
      PlanAssignmentNotificationDtoFromJSON,
    ),
    pupilWorkoutNotifications: json.pupilWorkoutNotifications.map(
      PupilWorkoutNotificationDtoFromJSON,
    ),
    trainerWorkoutNotifications: json.trainerWorkoutNotifications.map(
      TrainerWorkoutNotificationDtoFromJSON,
    ),
  }
}

/**
 * Same result as the plain converter, whatever the second argument is.
 */
export function UserNotificationsDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UserNotificationsDto {
  return UserNotificationsDtoFromJSON(json)
}

/**
 * The way back: takes each list through the ToJSON converter of its kind. Null and undefined are
 * passed through, but a value that is present must have all eight lists, or `.map` throws.
 */
export function UserNotificationsDtoToJSON(value?: UserNotificationsDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    orderedNotificationIds: value.orderedNotificationIds,
    otherNotifications: value.otherNotifications.map(UserNotificationBaseDtoToJSON),
    followNotifications: value.followNotifications.map(FollowNotificationDtoToJSON),
    commentNotifications: value.commentNotifications.map(CommentNotificationDtoToJSON),
    postNotifications: value.postNotifications.map(PostNotificationDtoToJSON),
    trainerPupilNotifications: value.trainerPupilNotifications.map(
      TrainerPupilNotificationDtoToJSON,
    ),
    planAssignmentNotifications: value.planAssignmentNotifications.map(
      PlanAssignmentNotificationDtoToJSON,
    ),
    pupilWorkoutNotifications: value.pupilWorkoutNotifications.map(
      PupilWorkoutNotificationDtoToJSON,
    ),
    trainerWorkoutNotifications: value.trainerWorkoutNotifications.map(
      TrainerWorkoutNotificationDtoToJSON,
    ),
  }
}

/** What all notifications have. On its own: one of a kind without a record. */
export interface UserNotificationBaseDto {
  /** Follow, Comment, Post, TrainerPupil, PlanAssignment, PupilWorkout, TrainerWorkout; others may come. */
  notificationType: string
  /**
   * The id that orderedNotificationIds refers to, and the one to pass to the methods of
   * NotificationApi that change a single notification.
   */
  id: string
  /** Who caused it. */
  sender: PublicProfileBaseDto
  content: string
  /**
   * Copied independently of readDate, as isDeleted and isSent are of their dates. The converters
   * neither derive a flag from a date nor check that the two agree.
   */
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  /**
   * A plain number in both directions; no Date object is made. After reading, a missing date is
   * undefined, while null is still accepted in a value built by hand.
   */
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
}

/**
 * Copies only the keys named here, so anything else in the answer is dropped. An added field
 * therefore has to go into the interface and both converters. The compiler notices a required
 * field missing from this literal, but not an optional one. The sender is converted by its own
 * function; the other values are taken as they are, without a check of their type.
 */
export function UserNotificationBaseDtoFromJSON(json: Json): UserNotificationBaseDto {
  if (json === null || json === undefined) return json
  // The dates use `??` and not `||`, so only null and undefined become undefined. For example,
  // sentDate null turns into undefined, while sentDate 0 stays 0.
  return {
    notificationType: json.notificationType,
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
  }
}

/**
 * Ignores its second argument and leaves the null handling to the function it calls.
 */
export function UserNotificationBaseDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UserNotificationBaseDto {
  return UserNotificationBaseDtoFromJSON(json)
}

/**
 * Writes the fields common to all kinds and no others. The records of the other kinds also fit
 * this parameter type, so the compiler accepts a FollowNotificationDto here, but its status would
 * be lost. Use the converter of the record's own kind.
 */
export function UserNotificationBaseDtoToJSON(value?: UserNotificationBaseDto | null): Json {
  if (value === null || value === undefined) return value
  // Dates are copied without `??`, so null stays null and undefined stays undefined. The
  // difference shows once the object is serialised: JSON.stringify writes a null but leaves out a
  // key whose value is undefined. A date that arrived as null and was read by the FromJSON
  // function is thus absent when written again.
  return {
    notificationType: value.notificationType,
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
  }
}

/**
 * Repeats the base fields instead of extending UserNotificationBaseDto. TypeScript compares types
 * by shape, so it can still be used wherever the base is expected, as long as the two sets of
 * fields stay in step.
 */
export interface FollowNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  /**
   * A plain string and not a literal type, so comparing it does not narrow a union of notification
   * records. Code that handles several kinds together needs a cast or a check for a field such as
   * status.
   */
  notificationType: string
  /**
   * The one field that this kind adds to the base.
   */
  status: FriendStatus
}

/**
 * Takes status over as it is, so a value outside FriendStatus gets through without an error. The
 * rest is handled as in the base converter, with null dates becoming undefined.
 */
export function FollowNotificationDtoFromJSON(json: Json): FollowNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    status: json.status,
  }
}

/**
 * Adds no handling of its own; a change to the plain converter takes effect here too.
 */
export function FollowNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): FollowNotificationDto {
  return FollowNotificationDtoFromJSON(json)
}

/**
 * Counterpart of the reader above, with status included. The result is typed as Json, so the
 * compiler does not point out a field that is left out of the literal.
 */
export function FollowNotificationDtoToJSON(value?: FollowNotificationDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    status: value.status,
  }
}

/**
 * Has both the comment's id and the comment itself, so the text can be shown without another
 * request.
 */
export interface CommentNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  commentId: string
  comment: CommentDto
}

/**
 * Reads two nested records, the sender and the comment, with the converters from the social
 * module. commentId is copied separately and is not compared with the id inside the comment.
 */
export function CommentNotificationDtoFromJSON(json: Json): CommentNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    commentId: json.commentId,
    comment: CommentDtoFromJSON(json.comment),
  }
}

/**
 * Passes the JSON on alone; the flag has no influence on how the nested comment is read.
 */
export function CommentNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CommentNotificationDto {
  return CommentNotificationDtoFromJSON(json)
}

/**
 * Converts the nested comment as well as the sender. Copying either one directly would skip the
 * rules of its own converter.
 */
export function CommentNotificationDtoToJSON(value?: CommentNotificationDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    commentId: value.commentId,
    comment: CommentDtoToJSON(value.comment),
  }
}

/**
 * Has only the id of the post. Whoever shows more than content has to get the post separately.
 */
export interface PostNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  /**
   * Required, and without a fallback in the reader: if the answer lacks it, the field is undefined
   * at run time although its type says string.
   */
  socialPostId: string
}

/**
 * Differs from the base converter only by socialPostId, which is copied unchanged.
 */
export function PostNotificationDtoFromJSON(json: Json): PostNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    socialPostId: json.socialPostId,
  }
}

/**
 * Same outcome as calling the plain converter, including null for null.
 */
export function PostNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): PostNotificationDto {
  return PostNotificationDtoFromJSON(json)
}

/**
 * Writes socialPostId beside the base fields; the sender is the only nested record here.
 */
export function PostNotificationDtoToJSON(value?: PostNotificationDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    socialPostId: value.socialPostId,
  }
}

/**
 * Names the relation by its id and also contains it as a whole, in trainerPupil.
 */
export interface TrainerPupilNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  trainerPupilId: string
  /** The relation in its present state. */
  trainerPupil: CooperationDto
}

/**
 * The relation goes through CooperationDtoFromJSON from the coaching module, so a change to the
 * shape of CooperationDto reaches these notifications too.
 */
export function TrainerPupilNotificationDtoFromJSON(json: Json): TrainerPupilNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    trainerPupilId: json.trainerPupilId,
    trainerPupil: CooperationDtoFromJSON(json.trainerPupil),
  }
}

/**
 * Only forwards the JSON; the relation is read by the function it calls.
 */
export function TrainerPupilNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): TrainerPupilNotificationDto {
  return TrainerPupilNotificationDtoFromJSON(json)
}

/**
 * Uses the ToJSON converters for both nested records, the sender and the relation, and copies
 * trainerPupilId without comparing it with the relation.
 */
export function TrainerPupilNotificationDtoToJSON(
  value?: TrainerPupilNotificationDto | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    trainerPupilId: value.trainerPupilId,
    trainerPupil: CooperationDtoToJSON(value.trainerPupil),
  }
}

/**
 * Here the field names say workoutProgramAssignment while the type says WorkoutPlanAssignmentDto.
 * The field names are the JSON keys, so renaming them to match the type would break reading and
 * writing.
 */
export interface PlanAssignmentNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  workoutProgramAssignmentId: string
  workoutProgramAssignment: WorkoutPlanAssignmentDto
}

/**
 * Reads the assignment under its JSON key with the converter from the coaching module. The id
 * beside it is copied on its own.
 */
export function PlanAssignmentNotificationDtoFromJSON(json: Json): PlanAssignmentNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    workoutProgramAssignmentId: json.workoutProgramAssignmentId,
    workoutProgramAssignment: WorkoutPlanAssignmentDtoFromJSON(json.workoutProgramAssignment),
  }
}

/**
 * The flag is dropped, so true and false give equal results.
 */
export function PlanAssignmentNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): PlanAssignmentNotificationDto {
  return PlanAssignmentNotificationDtoFromJSON(json)
}

/**
 * Writes the assignment back under the same key from which it was read, so the two converters must
 * change together.
 */
export function PlanAssignmentNotificationDtoToJSON(
  value?: PlanAssignmentNotificationDto | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    workoutProgramAssignmentId: value.workoutProgramAssignmentId,
    workoutProgramAssignment: WorkoutPlanAssignmentDtoToJSON(value.workoutProgramAssignment),
  }
}

/**
 * Has the same fields as TrainerWorkoutNotificationDto, so the compiler cannot tell the two apart
 * and accepts one for the other. Only notificationType and the list that holds the record show
 * which kind it is.
 */
export interface PupilWorkoutNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  /**
   * The workout is given by id only; its contents are not part of the notification.
   */
  workoutId: string
}

/**
 * Does not look at notificationType, so JSON of the trainer kind would be read without an error.
 * The caller picks the converter by the list that the record came from.
 */
export function PupilWorkoutNotificationDtoFromJSON(json: Json): PupilWorkoutNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    workoutId: json.workoutId,
  }
}

/**
 * Gives what the plain converter gives, for null and undefined too.
 */
export function PupilWorkoutNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): PupilWorkoutNotificationDto {
  return PupilWorkoutNotificationDtoFromJSON(json)
}

/**
 * Writes notificationType from the value and does not set it to a fixed kind, so a record keeps
 * the kind that it came with.
 */
export function PupilWorkoutNotificationDtoToJSON(
  value?: PupilWorkoutNotificationDto | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    workoutId: value.workoutId,
  }
}

/**
 * Equal in shape to PupilWorkoutNotificationDto but kept as a type of its own, so either kind can
 * gain fields without touching the other.
 */
export interface TrainerWorkoutNotificationDto {
  id: string
  sender: PublicProfileBaseDto
  content: string
  isRead: boolean
  isDeleted: boolean
  isSent: boolean
  sentDate?: number | null
  readDate?: number | null
  deletedDate?: number | null
  notificationType: string
  workoutId: string
}

/**
 * Same steps as for the pupil kind. A field added to one of the two is not picked up by the other.
 */
export function TrainerWorkoutNotificationDtoFromJSON(json: Json): TrainerWorkoutNotificationDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    sender: PublicProfileBaseDtoFromJSON(json.sender),
    content: json.content,
    isRead: json.isRead,
    isDeleted: json.isDeleted,
    isSent: json.isSent,
    sentDate: json.sentDate ?? undefined,
    readDate: json.readDate ?? undefined,
    deletedDate: json.deletedDate ?? undefined,
    notificationType: json.notificationType,
    workoutId: json.workoutId,
  }
}

/**
 * Leaves all the work, null handling included, to the plain converter.
 */
export function TrainerWorkoutNotificationDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): TrainerWorkoutNotificationDto {
  return TrainerWorkoutNotificationDtoFromJSON(json)
}

/**
 * Accepts a missing value and returns it unchanged, so null and undefined remain distinct in the
 * result.
 */
export function TrainerWorkoutNotificationDtoToJSON(
  value?: TrainerWorkoutNotificationDto | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    sender: PublicProfileBaseDtoToJSON(value.sender),
    content: value.content,
    isRead: value.isRead,
    isDeleted: value.isDeleted,
    isSent: value.isSent,
    sentDate: value.sentDate,
    readDate: value.readDate,
    deletedDate: value.deletedDate,
    notificationType: value.notificationType,
    workoutId: value.workoutId,
  }
}

/** Where push messages go. */
export interface PushSingleNotificationCommand {
  /**
   * Both fields are optional, so the compiler accepts an empty command. A caller that means to
   * register a device has to see to it that the token is set.
   */
  deviceToken?: string | null
  osType?: OSType | null
}

/**
 * Null in either field becomes undefined: `{ deviceToken: null, osType: null }` is read as an
 * object whose two values are both undefined.
 */
export function PushSingleNotificationCommandFromJSON(json: Json): PushSingleNotificationCommand {
  if (json === null || json === undefined) return json
  return {
    deviceToken: json.deviceToken ?? undefined,
    osType: json.osType ?? undefined,
  }
}

/**
 * Second argument unused, as in the other functions of this form.
 */
export function PushSingleNotificationCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): PushSingleNotificationCommand {
  return PushSingleNotificationCommandFromJSON(json)
}

/**
 * Prepares the body for notificationTokenPostRaw. A null token or osType is kept as null and not
 * turned into undefined, unlike in the reader above.
 */
export function PushSingleNotificationCommandToJSON(
  value?: PushSingleNotificationCommand | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    deviceToken: value.deviceToken,
    osType: value.osType,
  }
}

/** The user's list of in-app notifications, and push messages */
export class NotificationApi extends BaseAPI {
  /** The whole list. */
  async notificationGet(): Promise<UserNotificationsDto> {
    // The pattern of the whole class: the plain method calls its Raw partner, waits for the
    // response wrapper and returns what value() gives. The request itself is described only in the
    // Raw method, so that is the place to change it.
    return (await this.notificationGetRaw()).value()
  }

  /**
   * For callers that want the response wrapper and not just the decoded list.
   */
  async notificationGetRaw() {
    const response = await this.send({
      name: 'notificationGet',
      method: 'GET',
      path: '/Notification',
    })
    // The converter is handed over as a function, not called here. It turns the JSON into the
    // record with all eight lists.
    return new JSONApiResponse<UserNotificationsDto>(response, UserNotificationsDtoFromJSON)
  }

  /**
   * Sends a push message to one user. Answers the text "true" if it arrived.
   * @param link What a tap opens.
   */
  async notificationPost(
    body?: string,
    title?: string,
    link?: string,
    deviceToken?: string,
    userId?: string,
  ): Promise<string> {
    // All five parameters are optional strings, with body before title, so the compiler does not
    // notice two swapped arguments. The answer is a string too: test it against 'true', because
    // the text "false" would also count as true in a condition.
    return (await this.notificationPostRaw({ body, title, link, deviceToken, userId })).value()
  }

  /**
   * Takes the arguments by name, which avoids mixing up their order.
   */
  async notificationPostRaw(args: {
    body?: string
    title?: string
    link?: string
    deviceToken?: string
    userId?: string
  }) {
    // The texts travel as query parameters and there is no JSON body. None of the five is listed
    // under `required`, so leaving out both userId and deviceToken is not caught in this method.
    const response = await this.send({
      name: 'notificationPost',
      method: 'POST',
      path: '/Notification',
      query: {
        body: args.body,
        title: args.title,
        link: args.link,
        deviceToken: args.deviceToken,
        userId: args.userId,
      },
    })
    return new TextApiResponse(response)
  }

  /** Marks everything as read. */
  async notificationPut(): Promise<void> {
    return (await this.notificationPutRaw()).value()
  }

  /**
   * Has the same verb as marking a single notification; only the missing id in the path makes it
   * apply to the whole list. It takes no arguments, so nothing narrows it down.
   */
  async notificationPutRaw() {
    const response = await this.send({
      name: 'notificationPut',
      method: 'PUT',
      path: '/Notification',
    })
    return new VoidApiResponse(response)
  }

  /** Marks one notification as read. */
  async notificationNotificationIdPut(notificationId: string): Promise<void> {
    return (await this.notificationNotificationIdPutRaw({ notificationId })).value()
  }

  async notificationNotificationIdPutRaw(args: { notificationId: string }) {
    // The key under `required` has the same name as the placeholder in the path. The two have to
    // be renamed together.
    const response = await this.send({
      name: 'notificationNotificationIdPut',
      method: 'PUT',
      path: '/Notification/{notificationId}',
      required: { notificationId: args.notificationId },
    })
    return new VoidApiResponse(response)
  }

  /** Deletes one notification. */
  async notificationNotificationIdDelete(notificationId: string): Promise<void> {
    return (await this.notificationNotificationIdDeleteRaw({ notificationId })).value()
  }

  async notificationNotificationIdDeleteRaw(args: { notificationId: string }) {
    // Shares its path with the method that marks as read; only the verb decides between reading
    // and deleting.
    const response = await this.send({
      name: 'notificationNotificationIdDelete',
      method: 'DELETE',
      path: '/Notification/{notificationId}',
      required: { notificationId: args.notificationId },
    })
    return new VoidApiResponse(response)
  }

  /** Marks one notification as unread. */
  async notificationNotificationIdUnreadPut(notificationId: string): Promise<void> {
    // The opposite of notificationNotificationIdPut. It answers nothing, so a list loaded earlier
    // keeps its old isRead until it is changed locally or loaded again.
    return (await this.notificationNotificationIdUnreadPutRaw({ notificationId })).value()
  }

  async notificationNotificationIdUnreadPutRaw(args: { notificationId: string }) {
    // Also a PUT with the id in the path: the ending `/unread` is what separates it from marking
    // as read.
    const response = await this.send({
      name: 'notificationNotificationIdUnreadPut',
      method: 'PUT',
      path: '/Notification/{notificationId}/unread',
      required: { notificationId: args.notificationId },
    })
    return new VoidApiResponse(response)
  }

  /** Registers the device for push messages. */
  async notificationTokenPost(
    pushSingleNotificationCommand: PushSingleNotificationCommand,
  ): Promise<void> {
    return (await this.notificationTokenPostRaw({ pushSingleNotificationCommand })).value()
  }

  async notificationTokenPostRaw(args: {
    pushSingleNotificationCommand: PushSingleNotificationCommand
  }) {
    // The command appears twice: under `required` as the caller gave it, and under `json` in
    // converted form. Since the converter returns undefined for undefined, the entry under
    // `required` is what names the argument that must be there.
    const response = await this.send({
      name: 'notificationTokenPost',
      method: 'POST',
      path: '/Notification/token',
      required: { pushSingleNotificationCommand: args.pushSingleNotificationCommand },
      json: PushSingleNotificationCommandToJSON(args.pushSingleNotificationCommand),
    })
    return new VoidApiResponse(response)
  }

  /**
   * Ends push messages to the device.
   * @param deviceToken Leaves the messages to any other device alone.
   */
  async notificationTokenDelete(deviceToken?: string): Promise<void> {
    return (await this.notificationTokenDeleteRaw({ deviceToken })).value()
  }

  /**
   * The token is optional and goes into the query, not into the path or a body. It is not listed
   * under `required`, so a call without it is still passed to send.
   */
  async notificationTokenDeleteRaw(args: { deviceToken?: string }) {
    const response = await this.send({
      name: 'notificationTokenDelete',
      method: 'DELETE',
      path: '/Notification/token',
      query: { deviceToken: args.deviceToken },
    })
    return new VoidApiResponse(response)
  }
}
