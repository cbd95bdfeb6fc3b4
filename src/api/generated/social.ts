// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { type Json, listOf, readDate, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'
import {
  type ImageDto,
  ImageDtoFromJSON,
  ImageDtoToJSON,
  type OperatingMode,
  type TrainerServices,
  TrainerServicesFromJSON,
  TrainerServicesToJSON,
} from './account'
import { type WorkoutDto, WorkoutDtoFromJSON, WorkoutDtoToJSON } from './workouts'

/** What others may see of a user. */
export interface PublicProfileBaseDto {
  id: string
  /**
   * Stays the raw number from the wire, unlike `createdAt` of posts and comments, which is turned
   * into a `Date`. Wrap it yourself before calling any date method on it.
   */
  createdAt: number
  userName: string
  displayName?: string | null
  bio?: string | null
  isPublicProfile: boolean
  profilePhoto?: ImageDto | null
  /**
   * A count sent along with the profile. The workouts themselves are not part of this record.
   */
  workoutCount: number
  /** Weeks in a row with a workout. */
  weeklyStreak: number
  /** A two-letter code. */
  country?: string | null
  /** A role that contains "coach" marks a coach. */
  role: string
  /**
   * Optional fields are typed with both undefined and null because the two directions differ: the
   * reader below yields undefined for a missing value, while code that builds a record to send may
   * set null on purpose.
   */
  operatingMode?: OperatingMode | null
  services?: TrainerServices[] | null
  /** As in UserDto. */
  socialLinks?: Record<string, string> | null
  /** Where a coach meets pupils. */
  cooperationPlace?: string | null
}

/**
 * Rebuilds the record field by field, so a property that the contract does not name is dropped
 * here and never reaches the caller. A field must stand in the interface, in this reader and in
 * the writer below to survive both directions.
 */
export function PublicProfileBaseDtoFromJSON(json: Json): PublicProfileBaseDto {
  // Null and undefined come back as they are, although the return type does not say so. This lets
  // nested and optional records go through without a check at each call, but a caller that may get
  // an empty answer has to test for it.
  if (json === null || json === undefined) return json
  // Required fields are copied without a check, so a missing `id` would become undefined
  // unnoticed. Optional ones use `??`, which folds null into undefined but keeps other falsy
  // values: a `bio` of '' stays ''. `services` uses `?.` to the same end: null gives undefined, []
  // gives [].
  return {
    id: json.id,
    createdAt: json.createdAt,
    userName: json.userName,
    displayName: json.displayName ?? undefined,
    bio: json.bio ?? undefined,
    isPublicProfile: json.isPublicProfile,
    profilePhoto: ImageDtoFromJSON(json.profilePhoto ?? undefined),
    workoutCount: json.workoutCount,
    weeklyStreak: json.weeklyStreak,
    country: json.country ?? undefined,
    role: json.role,
    operatingMode: json.operatingMode ?? undefined,
    services: json.services?.map(TrainerServicesFromJSON),
    socialLinks: json.socialLinks ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
  }
}

/**
 * The second argument has no effect; the result is that of the plain reader.
 */
export function PublicProfileBaseDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): PublicProfileBaseDto {
  return PublicProfileBaseDtoFromJSON(json)
}

/**
 * Takes the record back to its wire shape. No `?? undefined` is applied here, so null and
 * undefined stay distinct: JSON.stringify writes a null field as null and leaves an undefined one
 * out.
 */
export function PublicProfileBaseDtoToJSON(value?: PublicProfileBaseDto | null): Json {
  if (value === null || value === undefined) return value
  // Reading and then writing is not an exact round trip. A `displayName` of null is read as
  // undefined, written as undefined, and so vanishes from the JSON text. For `services`, the `&&`
  // hands null or undefined through, while an empty list is truthy and is mapped to a new empty
  // list.
  return {
    id: value.id,
    createdAt: value.createdAt,
    userName: value.userName,
    displayName: value.displayName,
    bio: value.bio,
    isPublicProfile: value.isPublicProfile,
    profilePhoto: ImageDtoToJSON(value.profilePhoto),
    workoutCount: value.workoutCount,
    weeklyStreak: value.weeklyStreak,
    country: value.country,
    role: value.role,
    operatingMode: value.operatingMode,
    services: value.services && value.services.map(TrainerServicesToJSON),
    socialLinks: value.socialLinks,
    cooperationPlace: value.cooperationPlace,
  }
}

/** A logged workout, shared with others. */
export interface WorkoutPostDto {
  id: string
  userId: string
  /**
   * The full public profile of the user, embedded, so a list of posts can be shown without asking
   * ProfileApi for each one.
   */
  user: PublicProfileBaseDto
  content: string
  /**
   * A `Date` in memory but text on the wire; the reader and the writer below do the conversion.
   */
  createdAt: Date
  workoutId: string
  /**
   * The whole workout is embedded beside its id. Nothing here checks that `workoutId` and
   * `workout` belong together.
   */
  workout: WorkoutDto
  /**
   * Only the number comes with the post. The comments themselves are fetched page by page through
   * PostsCommentApi.
   */
  commentsCount: number
  imageUri?: string | null
  /**
   * Read from its own wire field and not worked out from `likes`. Code that adds or removes a like
   * locally has to change both.
   */
  likesCount: number
  likes: LikeDto[]
}

/**
 * Converts a post and all that hangs on it. A post with two likes runs the profile reader once,
 * the workout reader once and LikeDtoFromJSON twice.
 */
export function WorkoutPostDtoFromJSON(json: Json): WorkoutPostDto {
  if (json === null || json === undefined) return json
  // `likes` must be present: there is no `?.` before `map`, so a post without the list throws a
  // TypeError, while an empty list is fine. `map` also passes an index to LikeDtoFromJSON, which
  // takes one parameter and ignores it.
  return {
    id: json.id,
    userId: json.userId,
    user: PublicProfileBaseDtoFromJSON(json.user),
    content: json.content,
    createdAt: readDate(json.createdAt),
    workoutId: json.workoutId,
    workout: WorkoutDtoFromJSON(json.workout),
    commentsCount: json.commentsCount,
    imageUri: json.imageUri ?? undefined,
    likesCount: json.likesCount,
    likes: json.likes.map(LikeDtoFromJSON),
  }
}

/**
 * Same result as WorkoutPostDtoFromJSON, whatever the flag is.
 */
export function WorkoutPostDtoFromJSONTyped(json: Json, _ignored: boolean): WorkoutPostDto {
  return WorkoutPostDtoFromJSON(json)
}

/**
 * Writes the nested profile, workout and likes with their own writers, so each record's wire shape
 * is defined in one place.
 */
export function WorkoutPostDtoToJSON(value?: WorkoutPostDto | null): Json {
  if (value === null || value === undefined) return value
  // `createdAt` must be null or a valid `Date`: toISOString throws a RangeError for an invalid
  // one. Its text is in UTC, ends in Z and has milliseconds, so it can differ in form from the
  // text that was received while naming the same moment.
  return {
    id: value.id,
    userId: value.userId,
    user: PublicProfileBaseDtoToJSON(value.user),
    content: value.content,
    createdAt: value.createdAt === null ? null : value.createdAt.toISOString(),
    workoutId: value.workoutId,
    workout: WorkoutDtoToJSON(value.workout),
    commentsCount: value.commentsCount,
    imageUri: value.imageUri,
    likesCount: value.likesCount,
    likes: value.likes.map(LikeDtoToJSON),
  }
}

/** A comment on a post. */
export interface CommentDto {
  id: string
  /** The post. */
  socialPostId: string
  /**
   * The same profile shape as on a post, so both can share the code that displays a user.
   */
  user: PublicProfileBaseDto
  content: string
  createdAt: Date
  /**
   * A field of its own, as on a post, and not the length of `likes`.
   */
  likesCount: number
  likes: LikeDto[]
}

/**
 * Follows the pattern of the post reader, with `socialPostId` as the only link back to the post;
 * the post itself is not embedded.
 */
export function CommentDtoFromJSON(json: Json): CommentDto {
  if (json === null || json === undefined) return json
  // `likes` has to be a list here too. One comment without it makes the whole page fail, since
  // CommentDtoPagedFromJSON maps its items through this function.
  return {
    id: json.id,
    socialPostId: json.socialPostId,
    user: PublicProfileBaseDtoFromJSON(json.user),
    content: json.content,
    createdAt: readDate(json.createdAt),
    likesCount: json.likesCount,
    likes: json.likes.map(LikeDtoFromJSON),
  }
}

/**
 * Ignores its flag and leaves the work to CommentDtoFromJSON.
 */
export function CommentDtoFromJSONTyped(json: Json, _ignored: boolean): CommentDto {
  return CommentDtoFromJSON(json)
}

/**
 * Expects a complete record: `likes` is mapped without a check, so a half-filled comment throws
 * instead of being sent with gaps.
 */
export function CommentDtoToJSON(value?: CommentDto | null): Json {
  if (value === null || value === undefined) return value
  // The nested user is written in full, not reduced to an id.
  return {
    id: value.id,
    socialPostId: value.socialPostId,
    user: PublicProfileBaseDtoToJSON(value.user),
    content: value.content,
    createdAt: value.createdAt === null ? null : value.createdAt.toISOString(),
    likesCount: value.likesCount,
    likes: value.likes.map(LikeDtoToJSON),
  }
}

/**
 * One page of comments together with its position in the whole. The numbers may be missing, so
 * code that computes a next page must handle undefined; `items` is the one required field.
 */
export interface CommentDtoPaged {
  currentPage?: number | null
  resultsPerPage?: number | null
  totalPages?: number | null
  totalResults?: number | null
  /**
   * An empty page has to carry [], because the reader calls `map` on it directly.
   */
  items: CommentDto[]
  empty?: boolean | null
}

/**
 * Converts the envelope and then each comment, which in turn converts its user and likes. The
 * order of the items is kept.
 */
export function CommentDtoPagedFromJSON(json: Json): CommentDtoPaged {
  if (json === null || json === undefined) return json
  // `??` matters for the numbers: a `totalResults` of 0 stays 0, where `||` would have made it
  // undefined. In the same way an `empty` of false stays false.
  return {
    currentPage: json.currentPage ?? undefined,
    resultsPerPage: json.resultsPerPage ?? undefined,
    totalPages: json.totalPages ?? undefined,
    totalResults: json.totalResults ?? undefined,
    items: json.items.map(CommentDtoFromJSON),
    empty: json.empty ?? undefined,
  }
}

/**
 * Ignores its flag like the other Typed readers.
 */
export function CommentDtoPagedFromJSONTyped(json: Json, _ignored: boolean): CommentDtoPaged {
  return CommentDtoPagedFromJSON(json)
}

export function CommentDtoPagedToJSON(value?: CommentDtoPaged | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentPage: value.currentPage,
    resultsPerPage: value.resultsPerPage,
    totalPages: value.totalPages,
    totalResults: value.totalResults,
    items: value.items.map(CommentDtoToJSON),
  }
}

/** One like of a post or a comment. */
export interface LikeDto {
  /**
   * The only thing known of a like. To show a name, look the user up, for instance by passing the
   * collected ids to profileBatchGet.
   */
  userId: string
}

/**
 * Declared below the post and comment readers that use it. That works because function
 * declarations are hoisted.
 */
export function LikeDtoFromJSON(json: Json): LikeDto {
  if (json === null || json === undefined) return json
  return {
    userId: json.userId,
  }
}

/**
 * Must not be handed to `map` in a way that gives the second argument a meaning: `map` would fill
 * it with the index, and it is ignored.
 */
export function LikeDtoFromJSONTyped(json: Json, _ignored: boolean): LikeDto {
  return LikeDtoFromJSON(json)
}

/**
 * Called once per entry by the post and comment writers.
 */
export function LikeDtoToJSON(value?: LikeDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    userId: value.userId,
  }
}

/** Another user, and whether one follows them. */
export interface FriendDto {
  id: string
  userName: string
  /**
   * Takes one of the FriendStatus values below. The follow operations that answer a FriendDto
   * return the record with its status, so a caller can update its view from the answer.
   */
  status: FriendStatus
  profilePhoto?: ImageDto | null
}

/**
 * Converts the answer of the FollowApi operations that change a relation, apart from removing a
 * follower, which answers nothing.
 */
export function FriendDtoFromJSON(json: Json): FriendDto {
  if (json === null || json === undefined) return json
  // `status` is copied unchecked. A value outside FriendStatus would arrive as that plain string,
  // so a `switch` over it needs a default branch. A null photo becomes undefined before
  // ImageDtoFromJSON is called.
  return {
    id: json.id,
    userName: json.userName,
    status: json.status,
    profilePhoto: ImageDtoFromJSON(json.profilePhoto ?? undefined),
  }
}

/**
 * The flag plays no part here either.
 */
export function FriendDtoFromJSONTyped(json: Json, _ignored: boolean): FriendDto {
  return FriendDtoFromJSON(json)
}

/**
 * Here a null photo is handed to ImageDtoToJSON as null; only the reader folds null into
 * undefined.
 */
export function FriendDtoToJSON(value?: FriendDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    userName: value.userName,
    status: value.status,
    profilePhoto: ImageDtoToJSON(value.profilePhoto),
  }
}

/**
 * The constant and the type below share one name: FriendStatus.ACCEPTED is a value, while `status:
 * FriendStatus` uses the type. `as const` keeps the exact strings; without it the type would widen
 * to string and typing errors in a status would compile.
 */
export const FriendStatus = {
  ACCEPTED: 'ACCEPTED',
  REQUESTED: 'REQUESTED',
  NOT_SENT: 'NOT_SENT',
} as const
/**
 * Built from the object above, so it is 'ACCEPTED' | 'REQUESTED' | 'NOT_SENT' and follows any
 * entry added there.
 */
export type FriendStatus = (typeof FriendStatus)[keyof typeof FriendStatus]
/**
 * Fixes the type argument without calling `same`, so this is the shared function itself under
 * another name. At run time it is the same function object as FriendStatusToJSON.
 */
export const FriendStatusFromJSON = same<FriendStatus>
export const FriendStatusFromJSONTyped = sameTyped<FriendStatus>
export const FriendStatusToJSON = same<FriendStatus>

/** What users may see of each other */
export class ProfileApi extends BaseAPI {
  /** The profiles of these users. Unknown ids are left out. */
  async profileBatchGet(ids?: string[]): Promise<PublicProfileBaseDto[]> {
    // Each operation comes as such a pair. The Raw method sends the request and returns the
    // response wrapper; this one awaits it and then takes the converted value. An error from
    // either step rejects the promise, as nothing is caught here.
    return (await this.profileBatchGetRaw({ ids })).value()
  }

  /**
   * Use the Raw form when the response wrapper is needed and not just the value. Its arguments are
   * named, so their order does not matter.
   */
  async profileBatchGetRaw(args: { ids?: string[] }) {
    // `ids` is optional and goes out as a query value. When it is left out, `send` gets the key
    // with undefined.
    const response = await this.send({
      name: 'profileBatchGet',
      method: 'GET',
      path: '/profile/batch',
      query: { ids: args.ids },
    })
    // The reader passed in handles one profile; `listOf` turns it into a reader for the whole
    // array.
    return new JSONApiResponse<PublicProfileBaseDto[]>(
      response,
      listOf(PublicProfileBaseDtoFromJSON),
    )
  }

  /** The same record as under /profile/{targetId}. */
  async profileDetailedTargetIdGet(targetId: string): Promise<PublicProfileBaseDto> {
    return (await this.profileDetailedTargetIdGetRaw({ targetId })).value()
  }

  async profileDetailedTargetIdGetRaw(args: { targetId: string }) {
    // The key in `required` has the same name as the placeholder in `path`. The two have to be
    // kept alike in every operation with a path parameter.
    const response = await this.send({
      name: 'profileDetailedTargetIdGet',
      method: 'GET',
      path: '/profile/detailed/{targetId}',
      required: { targetId: args.targetId },
    })
    // Uses the same reader as profileTargetIdGetRaw, so any extra fields in this answer would be
    // dropped.
    return new JSONApiResponse<PublicProfileBaseDto>(response, PublicProfileBaseDtoFromJSON)
  }

  /** One profile by user name, in any letter case. */
  async profileFindUsernameGet(username: string): Promise<PublicProfileBaseDto> {
    // Answers a single profile, not a list, unlike the searches.
    return (await this.profileFindUsernameGetRaw({ username })).value()
  }

  async profileFindUsernameGetRaw(args: { username: string }) {
    const response = await this.send({
      name: 'profileFindUsernameGet',
      method: 'GET',
      path: '/profile/find/{username}',
      required: { username: args.username },
    })
    return new JSONApiResponse<PublicProfileBaseDto>(response, PublicProfileBaseDtoFromJSON)
  }

  /** Users whose name matches, or whose e-mail address is exactly this. */
  async profileSearchMatchGet(searchQuery?: string): Promise<PublicProfileBaseDto[]> {
    return (await this.profileSearchMatchGetRaw({ searchQuery })).value()
  }

  /**
   * The text is passed on as given, without trimming or a minimum length. A search box that calls
   * this on each key press has to limit the calls itself.
   */
  async profileSearchMatchGetRaw(args: { searchQuery?: string }) {
    const response = await this.send({
      name: 'profileSearchMatchGet',
      method: 'GET',
      path: '/profile/search-match',
      query: { searchQuery: args.searchQuery },
    })
    return new JSONApiResponse<PublicProfileBaseDto[]>(
      response,
      listOf(PublicProfileBaseDtoFromJSON),
    )
  }

  /** One profile by user id. */
  async profileTargetIdGet(targetId: string): Promise<PublicProfileBaseDto> {
    return (await this.profileTargetIdGetRaw({ targetId })).value()
  }

  /**
   * Takes a user id, where profileFindUsernameGetRaw takes a name. Both are plain strings, so the
   * compiler does not notice a mix-up.
   */
  async profileTargetIdGetRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'profileTargetIdGet',
      method: 'GET',
      path: '/profile/{targetId}',
      required: { targetId: args.targetId },
    })
    return new JSONApiResponse<PublicProfileBaseDto>(response, PublicProfileBaseDtoFromJSON)
  }

  /** Coaches whose name matches; all for an empty text. */
  async profileTrainersGet(searchQuery?: string): Promise<PublicProfileBaseDto[]> {
    return (await this.profileTrainersGetRaw({ searchQuery })).value()
  }

  /**
   * Answers ordinary public profiles; the coach fields such as `services` and `cooperationPlace`
   * are optional on them and may be undefined.
   */
  async profileTrainersGetRaw(args: { searchQuery?: string }) {
    const response = await this.send({
      name: 'profileTrainersGet',
      method: 'GET',
      path: '/profile/trainers',
      query: { searchQuery: args.searchQuery },
    })
    return new JSONApiResponse<PublicProfileBaseDto[]>(
      response,
      listOf(PublicProfileBaseDtoFromJSON),
    )
  }
}

/** Logged workouts shared with others */
export class PostsApi extends BaseAPI {
  /** The newest posts that the caller may see. */
  async postsFeedGet(): Promise<WorkoutPostDto[]> {
    return (await this.postsFeedGetRaw()).value()
  }

  /**
   * Takes no arguments, so there is no paging: one call yields one list.
   */
  async postsFeedGetRaw() {
    const response = await this.send({ name: 'postsFeedGet', method: 'GET', path: '/posts/feed' })
    return new JSONApiResponse<WorkoutPostDto[]>(response, listOf(WorkoutPostDtoFromJSON))
  }

  /** One post. */
  async postsPostIdGet(postId: string): Promise<WorkoutPostDto> {
    return (await this.postsPostIdGetRaw({ postId })).value()
  }

  async postsPostIdGetRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdGet',
      method: 'GET',
      path: '/posts/{postId}',
      required: { postId: args.postId },
    })
    return new JSONApiResponse<WorkoutPostDto>(response, WorkoutPostDtoFromJSON)
  }

  /** Shares a logged workout; `workoutId` stands where the other operations have a post. */
  async postsWorkoutIdPost(workoutId: string): Promise<WorkoutPostDto> {
    return (await this.postsWorkoutIdPostRaw({ workoutId })).value()
  }

  /**
   * Has the same path shape as the calls with a post id and differs by its method, POST. A post id
   * passed by mistake would compile, since both ids are strings.
   */
  async postsWorkoutIdPostRaw(args: { workoutId: string }) {
    const response = await this.send({
      name: 'postsWorkoutIdPost',
      method: 'POST',
      path: '/posts/{workoutId}',
      required: { workoutId: args.workoutId },
    })
    // Answers the new post, whose own `id` is the one to use for likes, comments and deletion from
    // then on.
    return new JSONApiResponse<WorkoutPostDto>(response, WorkoutPostDtoFromJSON)
  }

  /** Changes nothing and answers the post. */
  async postsPostIdPut(postId: string): Promise<WorkoutPostDto> {
    return (await this.postsPostIdPutRaw({ postId })).value()
  }

  /**
   * Sends only the id and no body, so there is no way to pass new content through it.
   */
  async postsPostIdPutRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdPut',
      method: 'PUT',
      path: '/posts/{postId}',
      required: { postId: args.postId },
    })
    return new JSONApiResponse<WorkoutPostDto>(response, WorkoutPostDtoFromJSON)
  }

  /** Deletes a post. */
  async postsPostIdDelete(postId: string): Promise<void> {
    return (await this.postsPostIdDeleteRaw({ postId })).value()
  }

  async postsPostIdDeleteRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdDelete',
      method: 'DELETE',
      path: '/posts/{postId}',
      required: { postId: args.postId },
    })
    // No reader is passed, because there is no value to convert; the plain method resolves to
    // nothing.
    return new VoidApiResponse(response)
  }

  /** Replaces a post's picture and answers its address. */
  async postsPostIdImagePut(postId: string, image?: Blob | FileReference): Promise<string> {
    return (await this.postsPostIdImagePutRaw({ postId, image })).value()
  }

  /**
   * `image` is optional to the compiler because it travels under `form`, not under `required`. The
   * form field is spelled `Image` with a capital, unlike the argument.
   */
  async postsPostIdImagePutRaw(args: { postId: string; image?: Blob | FileReference }) {
    const response = await this.send({
      name: 'postsPostIdImagePut',
      method: 'PUT',
      path: '/posts/{postId}/image',
      required: { postId: args.postId },
      form: { Image: args.image },
    })
    // The answer is read as bare text and not as a JSON record, hence a different wrapper from
    // that of the other post operations.
    return new TextApiResponse(response)
  }

  /** Who likes the post. */
  async postsPostIdLikesGet(postId: string): Promise<LikeDto[]> {
    return (await this.postsPostIdLikesGetRaw({ postId })).value()
  }

  /**
   * The three operations on likes share one path and differ only in GET, POST and DELETE.
   */
  async postsPostIdLikesGetRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdLikesGet',
      method: 'GET',
      path: '/posts/{postId}/likes',
      required: { postId: args.postId },
    })
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /** Likes the post and answers all its likes. */
  async postsPostIdLikesPost(postId: string): Promise<LikeDto[]> {
    return (await this.postsPostIdLikesPostRaw({ postId })).value()
  }

  async postsPostIdLikesPostRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdLikesPost',
      method: 'POST',
      path: '/posts/{postId}/likes',
      required: { postId: args.postId },
    })
    // The answer is the full list after the change, so a caller can replace its `likes` with it
    // and set `likesCount` to its length, with no need to load the post again.
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /** Takes the like back and answers those that remain. */
  async postsPostIdLikesDelete(postId: string): Promise<LikeDto[]> {
    return (await this.postsPostIdLikesDeleteRaw({ postId })).value()
  }

  /**
   * Names only the post, not a user: no argument says whose like is meant.
   */
  async postsPostIdLikesDeleteRaw(args: { postId: string }) {
    const response = await this.send({
      name: 'postsPostIdLikesDelete',
      method: 'DELETE',
      path: '/posts/{postId}/likes',
      required: { postId: args.postId },
    })
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /** One user's posts. */
  async postsUserUserIdGet(userId: string): Promise<WorkoutPostDto[]> {
    return (await this.postsUserUserIdGetRaw({ userId })).value()
  }

  /**
   * The id here is that of a user, and the answer holds full posts with their workouts, as the
   * feed does.
   */
  async postsUserUserIdGetRaw(args: { userId: string }) {
    const response = await this.send({
      name: 'postsUserUserIdGet',
      method: 'GET',
      path: '/posts/user/{userId}',
      required: { userId: args.userId },
    })
    return new JSONApiResponse<WorkoutPostDto[]>(response, listOf(WorkoutPostDtoFromJSON))
  }
}

/** Comments on posts */
export class PostsCommentApi extends BaseAPI {
  /** Changes the text of a comment. */
  async postsPostIdCommentsCommentIdPut(
    commentId: string,
    postId: string,
    body?: string,
  ): Promise<CommentDto> {
    // The comment id comes first, though the post comes first in the path. Both are strings, so
    // swapped arguments compile and address the wrong thing; the Raw form avoids this with named
    // arguments.
    return (await this.postsPostIdCommentsCommentIdPutRaw({ commentId, postId, body })).value()
  }

  async postsPostIdCommentsCommentIdPutRaw(args: {
    commentId: string
    postId: string
    body?: string
  }) {
    // The new text is itself the JSON value and is not wrapped in an object such as { content: ...
    // }. Both ids are needed to fill the path.
    const response = await this.send({
      name: 'postsPostIdCommentsCommentIdPut',
      method: 'PUT',
      path: '/posts/{postId}/comments/{commentId}',
      required: { commentId: args.commentId, postId: args.postId },
      json: args.body,
    })
    return new JSONApiResponse<CommentDto>(response, CommentDtoFromJSON)
  }

  /** Deletes a comment. */
  async postsPostIdCommentsCommentIdDelete(commentId: string, postId: string): Promise<void> {
    return (await this.postsPostIdCommentsCommentIdDeleteRaw({ commentId, postId })).value()
  }

  /**
   * The post id is required even though the comment has its own id, because the path nests
   * comments under their post.
   */
  async postsPostIdCommentsCommentIdDeleteRaw(args: { commentId: string; postId: string }) {
    const response = await this.send({
      name: 'postsPostIdCommentsCommentIdDelete',
      method: 'DELETE',
      path: '/posts/{postId}/comments/{commentId}',
      required: { commentId: args.commentId, postId: args.postId },
    })
    return new VoidApiResponse(response)
  }

  /** Who likes the comment. */
  async postsPostIdCommentsCommentIdLikesGet(
    commentId: string,
    postId: string,
  ): Promise<LikeDto[]> {
    return (await this.postsPostIdCommentsCommentIdLikesGetRaw({ commentId, postId })).value()
  }

  /**
   * Same scheme as the likes of a post, one level deeper. The entries are the same LikeDto, so
   * code that shows likes can serve both.
   */
  async postsPostIdCommentsCommentIdLikesGetRaw(args: { commentId: string; postId: string }) {
    const response = await this.send({
      name: 'postsPostIdCommentsCommentIdLikesGet',
      method: 'GET',
      path: '/posts/{postId}/comments/{commentId}/likes',
      required: { commentId: args.commentId, postId: args.postId },
    })
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /** Likes the comment and answers all its likes. */
  async postsPostIdCommentsCommentIdLikesPost(
    commentId: string,
    postId: string,
  ): Promise<LikeDto[]> {
    return (await this.postsPostIdCommentsCommentIdLikesPostRaw({ commentId, postId })).value()
  }

  async postsPostIdCommentsCommentIdLikesPostRaw(args: { commentId: string; postId: string }) {
    const response = await this.send({
      name: 'postsPostIdCommentsCommentIdLikesPost',
      method: 'POST',
      path: '/posts/{postId}/comments/{commentId}/likes',
      required: { commentId: args.commentId, postId: args.postId },
    })
    // Holds the likes of this comment alone; those of the post are not touched by the answer.
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /** Takes the like back and answers those that remain. */
  async postsPostIdCommentsCommentIdLikesDelete(
    commentId: string,
    postId: string,
  ): Promise<LikeDto[]> {
    return (await this.postsPostIdCommentsCommentIdLikesDeleteRaw({ commentId, postId })).value()
  }

  /**
   * As with a post, no user is named in the request, only the comment and its post.
   */
  async postsPostIdCommentsCommentIdLikesDeleteRaw(args: { commentId: string; postId: string }) {
    const response = await this.send({
      name: 'postsPostIdCommentsCommentIdLikesDelete',
      method: 'DELETE',
      path: '/posts/{postId}/comments/{commentId}/likes',
      required: { commentId: args.commentId, postId: args.postId },
    })
    return new JSONApiResponse<LikeDto[]>(response, listOf(LikeDtoFromJSON))
  }

  /**
   * One page of comments, newest first.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  async postsPostIdCommentsGet(
    postId: string,
    orderBy?: string,
    sortOrder?: string,
    page?: number,
    results?: number,
  ): Promise<CommentDtoPaged> {
    // The positional arguments are gathered into one object here. To ask for the second page of 20
    // with the default order, call with (postId, undefined, undefined, 2, 20): the query then
    // holds Page 2 and Results 20, with OrderBy and SortOrder undefined.
    return (
      await this.postsPostIdCommentsGetRaw({ postId, orderBy, sortOrder, page, results })
    ).value()
  }

  async postsPostIdCommentsGetRaw(args: {
    postId: string
    orderBy?: string
    sortOrder?: string
    page?: number
    results?: number
  }) {
    // The query names start with a capital while the arguments do not, so this mapping is needed
    // and the object cannot be passed on as it is. No defaults are filled in on this side.
    const response = await this.send({
      name: 'postsPostIdCommentsGet',
      method: 'GET',
      path: '/posts/{postId}/comments',
      required: { postId: args.postId },
      query: {
        OrderBy: args.orderBy,
        SortOrder: args.sortOrder,
        Page: args.page,
        Results: args.results,
      },
    })
    // The reader for the page envelope is used directly, without `listOf`, because the answer is
    // one object that contains the list.
    return new JSONApiResponse<CommentDtoPaged>(response, CommentDtoPagedFromJSON)
  }

  /** Adds a comment. The body is its bare text. */
  async postsPostIdCommentsPost(postId: string, body?: string): Promise<CommentDto> {
    return (await this.postsPostIdCommentsPostRaw({ postId, body })).value()
  }

  /**
   * Answers the stored comment with its id and time, which a caller needs before it can edit, like
   * or delete it.
   */
  async postsPostIdCommentsPostRaw(args: { postId: string; body?: string }) {
    const response = await this.send({
      name: 'postsPostIdCommentsPost',
      method: 'POST',
      path: '/posts/{postId}/comments',
      required: { postId: args.postId },
      json: args.body,
    })
    return new JSONApiResponse<CommentDto>(response, CommentDtoFromJSON)
  }
}

/** Who follows whom */
export class FollowApi extends BaseAPI {
  /** Users whose name matches. */
  async followSearchGet(searchQuery?: string): Promise<PublicProfileBaseDto[]> {
    return (await this.followSearchGetRaw({ searchQuery })).value()
  }

  /**
   * Yields profiles, which carry no follow status. That is found in FriendDto, as answered by the
   * operations that change a relation.
   */
  async followSearchGetRaw(args: { searchQuery?: string }) {
    const response = await this.send({
      name: 'followSearchGet',
      method: 'GET',
      path: '/follow/search',
      query: { searchQuery: args.searchQuery },
    })
    return new JSONApiResponse<PublicProfileBaseDto[]>(
      response,
      listOf(PublicProfileBaseDtoFromJSON),
    )
  }

  /** Refuses a user's request to follow. */
  async followTargetIdFollowersCancelRequestPut(targetId: string): Promise<FriendDto> {
    return (await this.followTargetIdFollowersCancelRequestPutRaw({ targetId })).value()
  }

  /**
   * `targetId` is the user who asked, not the caller. Accepting goes through a path under
   * `following`, this one through `followers`, so neither path can be derived from the other.
   */
  async followTargetIdFollowersCancelRequestPutRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowersCancelRequestPut',
      method: 'PUT',
      path: '/follow/{targetId}/followers/cancel-request',
      required: { targetId: args.targetId },
    })
    return new JSONApiResponse<FriendDto>(response, FriendDtoFromJSON)
  }

  /** The user's followers. */
  async followTargetIdFollowersGet(targetId: string): Promise<unknown> {
    // Typed `unknown`, so the compiler forces callers to check or cast the value before they use
    // it.
    return (await this.followTargetIdFollowersGetRaw({ targetId })).value()
  }

  async followTargetIdFollowersGetRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowersGet',
      method: 'GET',
      path: '/follow/{targetId}/followers',
      required: { targetId: args.targetId },
    })
    // No reader is passed, so none of the converters above runs on this answer; do not assume
    // FriendDto objects.
    return new JSONApiResponse<unknown>(response)
  }

  /** Removes a follower. */
  async followTargetIdFollowersDelete(targetId: string): Promise<void> {
    return (await this.followTargetIdFollowersDeleteRaw({ targetId })).value()
  }

  /**
   * Acts on someone who follows the caller. To end one's own following, use
   * followTargetIdFollowingDelete, whose path differs in one word.
   */
  async followTargetIdFollowersDeleteRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowersDelete',
      method: 'DELETE',
      path: '/follow/{targetId}/followers',
      required: { targetId: args.targetId },
    })
    return new VoidApiResponse(response)
  }

  /** Accepts a user's request to follow. */
  async followTargetIdFollowingAcceptRequestPut(targetId: string): Promise<FriendDto> {
    return (await this.followTargetIdFollowingAcceptRequestPutRaw({ targetId })).value()
  }

  /**
   * The counterpart of the refusal above. Both answer a FriendDto, so the status shown for that
   * user can be taken from the result.
   */
  async followTargetIdFollowingAcceptRequestPutRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowingAcceptRequestPut',
      method: 'PUT',
      path: '/follow/{targetId}/following/accept-request',
      required: { targetId: args.targetId },
    })
    return new JSONApiResponse<FriendDto>(response, FriendDtoFromJSON)
  }

  /** Whom the user follows. */
  async followTargetIdFollowingGet(targetId: string): Promise<unknown> {
    return (await this.followTargetIdFollowingGetRaw({ targetId })).value()
  }

  /**
   * Like the list of followers, this goes without a reader and leaves the shape of the answer
   * open.
   */
  async followTargetIdFollowingGetRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowingGet',
      method: 'GET',
      path: '/follow/{targetId}/following',
      required: { targetId: args.targetId },
    })
    return new JSONApiResponse<unknown>(response)
  }

  /** Stops following a user. */
  async followTargetIdFollowingDelete(targetId: string): Promise<FriendDto> {
    return (await this.followTargetIdFollowingDeleteRaw({ targetId })).value()
  }

  async followTargetIdFollowingDeleteRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowingDelete',
      method: 'DELETE',
      path: '/follow/{targetId}/following',
      required: { targetId: args.targetId },
    })
    // Unlike the removal of a follower, this DELETE answers a record, so it needs the JSON wrapper
    // and not the void one.
    return new JSONApiResponse<FriendDto>(response, FriendDtoFromJSON)
  }

  /** Asks to follow a user. */
  async followTargetIdFollowingRequestPost(targetId: string): Promise<FriendDto> {
    return (await this.followTargetIdFollowingRequestPostRaw({ targetId })).value()
  }

  async followTargetIdFollowingRequestPostRaw(args: { targetId: string }) {
    const response = await this.send({
      name: 'followTargetIdFollowingRequestPost',
      method: 'POST',
      path: '/follow/{targetId}/following/request',
      required: { targetId: args.targetId },
    })
    // Read the `status` of the answer to see where the request stands instead of assuming
    // REQUESTED; the type allows ACCEPTED as well.
    return new JSONApiResponse<FriendDto>(response, FriendDtoFromJSON)
  }
}
