// Written by `npm run generate` from the contract. Change it there.
import type { Wire } from '../../runtime/json'
import type {
  JsonWebToken,
  SocialAuthDto,
  UserDto,
  UpdateUserCommand,
  UserConsentDto,
  OnboardingUserInfo,
  OnboardingResponse,
  NotificationSettingsDto,
  ImageDto,
  AuthAction,
  NotificationPeriod,
  NotificationSettingsType,
  UserConsentType,
} from '../account'
import type {
  UserAnalyticsDetailsDto,
  TotalSummaryAnalyticsDto,
  UserCounterSummaryDto,
} from '../admin'
import type {
  BodyMeasurementDto,
  CreateBodyMeasurement,
  ChangeBodyMeasurement,
  WeightMeasurementDto,
  WeightMeasurementDtoPaged,
  CreateWeightMeasurement,
  ChangeWeightMeasurement,
} from '../body'
import type { ChatDto, MessageDto, CreateChatCommand, SendMessageCommand } from '../chat'
import type {
  CooperationDto,
  InvitePupilCommand,
  CreatePupilCommand,
  UpdatePupilCommand,
  WorkoutPlanAssignmentDto,
  AssignWorkoutPlanCommand,
  UnassignWorkoutPlanCommand,
  UpdateAssignedPlanNotes,
} from '../coaching'
import type {
  MetadataCommand,
  AssignUserCommand,
  UpdateDeviceInfoCommand,
  VersionInfoDto,
  CreateVersionInfoCommand,
  UpdateVersionInfoCommand,
  DeleteVersionInfoCommand,
} from '../devices'
import type { ExerciseDto, CreateExercise, MergeExerciseCommand, Locale } from '../exercises'
import type { UserNotificationsDto, PushSingleNotificationCommand } from '../notifications'
import type {
  WorkoutProgramDto,
  CreateWorkoutProgram,
  UpdateWorkoutProgram,
  WorkoutProgramSessionDtoV2,
} from '../plans'
import type {
  RoutineDto,
  RoutineEdit,
  FolderDto,
  CreateFolderCommand,
  UpdateFolderCommand,
  DeleteFolderCommand,
  MoveRoutineToFolderCommand,
  MoveToFolderCommand,
  FeaturedRoutineDto,
  CreateFeaturedRoutine,
  UpdateFeaturedRoutine,
} from '../routines'
import type {
  PublicProfileBaseDto,
  WorkoutPostDto,
  CommentDto,
  CommentDtoPaged,
  LikeDto,
  FriendDto,
} from '../social'
import type {
  TrainingBandDto,
  CreateBand,
  UpdateBand,
  TrainingSettingsDto,
  UpdateTrainingSettingsCommand,
} from '../training'
import type { WorkoutDto, WorkoutEdit, WorkoutDtoPaged } from '../workouts'

type Handler<Args, Result, Context> = (
  args: Wire<Args>,
  context: Context,
) => Wire<Result> | Promise<Wire<Result>>

/** What the backend does for each operation. `Context` says who calls. */
export interface Handlers<Context> {
  /**
   * Signs in with an identity token of Apple.
   * @param action What to do without an account; AUTO when left out.
   * @param waitingFor Users for whom something waits on the device.
   */
  accountAuthApplePost: Handler<
    { token: string; action?: AuthAction; waitingFor?: string[] },
    SocialAuthDto,
    Context
  >
  /**
   * Signs in with an identity token of Google.
   * @param action What to do without an account; AUTO when left out.
   * @param waitingFor Users for whom something waits on the device.
   */
  accountAuthGooglePost: Handler<
    { token: string; action?: AuthAction; waitingFor?: string[] },
    SocialAuthDto,
    Context
  >
  /**
   * Changes the one reminder or switch that `type` names.
   * @param date When the reminder comes; only the time of day counts.
   */
  accountNotificationPut: Handler<
    { type: NotificationSettingsType; enabled: boolean; period?: NotificationPeriod; date?: Date },
    NotificationSettingsDto,
    Context
  >
  /** Stores the answers of the onboarding and ends it. */
  accountOnboardingPut: Handler<
    { onboardingUserInfo: OnboardingUserInfo },
    OnboardingResponse,
    Context
  >
  /** Makes the profile public or private. */
  accountSettingsPublicProfilePut: Handler<{ value: boolean }, UserDto, Context>
  /** Exchanges a refresh token for a new pair of tokens. */
  accountTokenRefreshPost: Handler<{ refreshToken: string }, JsonWebToken, Context>
  /** Ends a login. Always succeeds. */
  accountTokenRevokePost: Handler<{ refreshToken: string }, void, Context>
  /** Gives or withdraws one consent. */
  userConsentPut: Handler<{ type: UserConsentType; value: boolean }, UserConsentDto, Context>
  /** The signed-in user. */
  userGet: Handler<object, UserDto, Context>
  /** Changes account details. A member left out keeps its value. */
  userPut: Handler<{ updateUserCommand: UpdateUserCommand }, UserDto, Context>
  /** Replaces the profile photo. */
  userImageUploadPut: Handler<{ file: Uint8Array }, UserDto, Context>
  /** Answers the text "true" when the name is free. */
  userUsernameAvailableGet: Handler<{ username: string }, string, Context>
  /** Deletes the caller's account for good, with all its records. */
  userUsernameDelete: Handler<{ username: string }, void, Context>
  /** Totals since the beginning. */
  adminAnalyticsTotalGet: Handler<object, TotalSummaryAnalyticsDto, Context>
  /** One record per day, oldest first. */
  adminUsersAnalyticsGet: Handler<object, UserAnalyticsDetailsDto[], Context>
  /** New coaches to whom the caller has not written yet. */
  adminUsersCoachWelcomeGet: Handler<object, PublicProfileBaseDto[], Context>
  /** Live counters, asked every few seconds. */
  adminUsersCounterSummaryGet: Handler<object, UserCounterSummaryDto, Context>
  /** The caller's measurements, newest first. */
  bodyMeasurementGet: Handler<object, BodyMeasurementDto[], Context>
  /**
   * Adds a measurement, taken now.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  bodyMeasurementPost: Handler<
    { createBodyMeasurement: CreateBodyMeasurement; targetUserId?: string },
    BodyMeasurementDto,
    Context
  >
  /** Changes a measurement. */
  bodyMeasurementPut: Handler<
    { changeBodyMeasurement: ChangeBodyMeasurement },
    BodyMeasurementDto,
    Context
  >
  /** Deletes a measurement. */
  bodyMeasurementDelete: Handler<{ id: string }, void, Context>
  /** A pupil's measurements. */
  bodyMeasurementUserIdGet: Handler<{ userId: string }, BodyMeasurementDto[], Context>
  /** A pupil's measurements, the same list as under /BodyMeasurement. */
  v2MeasurementsUserIdGet: Handler<{ userId: string }, BodyMeasurementDto[], Context>
  /**
   * One page of a user's entries, newest first.
   * @param userId A pupil of the caller; the caller when left out.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  weightMeasurementBrowseGet: Handler<
    { userId?: string; orderBy?: string; sortOrder?: string; page?: number; results?: number },
    WeightMeasurementDtoPaged,
    Context
  >
  /** The caller's entries, newest first. */
  weightMeasurementGet: Handler<object, WeightMeasurementDto[], Context>
  /**
   * Adds an entry.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  weightMeasurementPost: Handler<
    { createWeightMeasurement: CreateWeightMeasurement; targetUserId?: string },
    WeightMeasurementDto,
    Context
  >
  /**
   * Changes an entry but not its date. A value left out is cleared.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  weightMeasurementPut: Handler<
    { changeWeightMeasurement: ChangeWeightMeasurement; targetUserId?: string },
    WeightMeasurementDto,
    Context
  >
  /**
   * Deletes an entry.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  weightMeasurementDelete: Handler<{ id: string; targetUserId?: string }, void, Context>
  /** Hides a chat until the next message. */
  chatChatIdDelete: Handler<{ chatId: string }, void, Context>
  /** Takes back the caller's own message. */
  chatChatIdMessageMessageIdDeletePut: Handler<{ chatId: string; messageId: string }, void, Context>
  /** Confirms that the other side's message arrived. */
  chatChatIdMessageMessageIdDeliveredPut: Handler<
    { chatId: string; messageId: string },
    void,
    Context
  >
  /** Marks the other side's message as read. */
  chatChatIdMessageMessageIdReadPut: Handler<{ chatId: string; messageId: string }, void, Context>
  /** All messages, newest first. */
  chatChatIdMessagesGet: Handler<{ chatId: string }, MessageDto[], Context>
  /** Marks several messages as read. */
  chatChatIdMessagesReadPut: Handler<{ chatId: string; messageId?: string[] }, void, Context>
  /** Tells whether the caller has the chat open. Who has it open gets no push. */
  chatChatIdParticipantActivePut: Handler<{ chatId: string; isActive?: boolean }, void, Context>
  /** Sends a message. */
  chatChatIdSendMessagePost: Handler<
    { chatId: string; sendMessageCommand: SendMessageCommand },
    MessageDto,
    Context
  >
  /** Opens a chat, or answers the one that exists. */
  chatCreatePost: Handler<{ createChatCommand: CreateChatCommand }, ChatDto, Context>
  /** Authorises a subscription to a private realtime channel. */
  chatPusherAuthPost: Handler<
    { channelName?: string; socketId?: string },
    { auth?: string; channel_data?: string; shared_secret?: string },
    Context
  >
  /** The caller's chats, each with its newest messages. */
  chatUserChatsUserIdGet: Handler<{ userId: string }, ChatDto[], Context>
  /** Stores a picture and answers its address. */
  assetImagePost: Handler<{ image: Uint8Array }, string, Context>
  /**
   * Answers a link with which a pupil without a login registers.
   * @param trainerPupilId The relation's id.
   */
  trainerGenerateInvitationLinkPost: Handler<{ trainerPupilId?: string }, string, Context>
  /** The caller's coaches. */
  trainerGet: Handler<object, CooperationDto[], Context>
  /** Creates an account for a pupil who has none, and the relation to it. */
  trainerPost: Handler<{ createPupilCommand: CreatePupilCommand }, CooperationDto, Context>
  /** Accepts the invitation. */
  trainerInvitationRelationIdAcceptPost: Handler<{ relationId: string }, CooperationDto, Context>
  /** Declines the invitation. */
  trainerInvitationRelationIdDeclinePost: Handler<{ relationId: string }, CooperationDto, Context>
  /** The relation that a coach offers. */
  trainerInvitationRelationIdGet: Handler<{ relationId: string }, CooperationDto, Context>
  /** Invites a pupil who declined once more. */
  trainerInvitationRelationIdResendPut: Handler<{ relationId: string }, CooperationDto, Context>
  /** The caller's pupils, in every state of the relation. */
  trainerPupilGet: Handler<object, CooperationDto[], Context>
  /** Invites an existing account. */
  trainerPupilInvitePost: Handler<
    { invitePupilCommand: InvitePupilCommand },
    CooperationDto,
    Context
  >
  /** Moves a pupil to the archive. */
  trainerPupilPupilIdArchivePut: Handler<{ pupilId: string }, CooperationDto, Context>
  /** The relation to one pupil. */
  trainerPupilPupilIdGet: Handler<{ pupilId: string }, CooperationDto, Context>
  /**
   * Changes what the coach keeps about a pupil. A member left out is cleared.
   * @param pupilId The pupil's user id, not the relation's.
   */
  trainerPupilPupilIdPut: Handler<
    { pupilId: string; updatePupilCommand: UpdatePupilCommand },
    CooperationDto,
    Context
  >
  /** Ends the relation. A pupil without a login is deleted. */
  trainerPupilPupilIdDelete: Handler<{ pupilId: string }, void, Context>
  /** Brings a pupil back from the archive. */
  trainerPupilPupilIdUnarchivePut: Handler<{ pupilId: string }, CooperationDto, Context>
  /** Assigns one of the coach's plans to a pupil. */
  trainerPupilWorkoutPlanAssignPut: Handler<
    { assignWorkoutPlanCommand: AssignWorkoutPlanCommand },
    WorkoutPlanAssignmentDto,
    Context
  >
  /** Takes an assigned plan back. */
  trainerPupilWorkoutPlanAssignDelete: Handler<
    { unassignWorkoutPlanCommand: UnassignWorkoutPlanCommand },
    void,
    Context
  >
  /** Changes the coach's notes on an assigned plan. */
  trainerPupilWorkoutPlanNotesPut: Handler<
    { updateAssignedPlanNotes: UpdateAssignedPlanNotes },
    WorkoutPlanAssignmentDto,
    Context
  >
  /** Accepts a user's request. */
  trainerTrainerRequestCoopIdAcceptPut: Handler<{ coopId: string }, void, Context>
  /** Asks a coach for coaching. */
  trainerTrainerRequestTrainerIdPost: Handler<{ trainerId: string }, CooperationDto, Context>
  /** Withdraws this request. */
  trainerTrainerRequestTrainerIdDelete: Handler<{ trainerId: string }, void, Context>
  /** Registers the device. */
  deviceInfoPost: Handler<{ metadataCommand: MetadataCommand }, void, Context>
  /** Ties a registered device to the caller. */
  deviceInfoPut: Handler<{ assignUserCommand: AssignUserCommand }, void, Context>
  /** Reports the app version, system and country in use. */
  infoDeviceInfoPost: Handler<{ updateDeviceInfoCommand: UpdateDeviceInfoCommand }, void, Context>
  /** All version records, newest first. */
  versionInfoGet: Handler<object, VersionInfoDto[], Context>
  /** Adds a version record. */
  versionInfoPost: Handler<
    { createVersionInfoCommand: CreateVersionInfoCommand },
    VersionInfoDto,
    Context
  >
  /** Changes the record of a version. */
  versionInfoPut: Handler<
    { updateVersionInfoCommand: UpdateVersionInfoCommand },
    VersionInfoDto,
    Context
  >
  /** Deletes the record of a version. */
  versionInfoDelete: Handler<{ deleteVersionInfoCommand: DeleteVersionInfoCommand }, void, Context>
  /** The newest version record, or null. */
  versionInfoLatestGet: Handler<object, VersionInfoDto | null, Context>
  /** Stores the device's advertising identifier. */
  privacyMaidPut: Handler<{ maid: string }, void, Context>
  /** Makes these exercises alternatives of each other and answers the group. */
  alternativesPut: Handler<{ requestBody: string[] }, string[], Context>
  /**
   * The whole library: public exercises and the caller's own.
   * @param lang Changes nothing: names come in every language.
   */
  exerciseGet: Handler<{ lang?: Locale }, ExerciseDto[], Context>
  /** Adds an exercise. */
  exercisePost: Handler<{ createExercise: CreateExercise }, ExerciseDto, Context>
  /**
   * Changes an exercise. Its picture, author and counts stay.
   * One that a restored backup lacks is the caller's, and comes back without its picture.
   */
  exercisePut: Handler<{ exerciseDto: ExerciseDto }, ExerciseDto, Context>
  /** One exercise, also one that the library no longer lists. */
  exerciseIdGet: Handler<{ id: string }, ExerciseDto, Context>
  /** Replaces an exercise's picture. */
  exerciseIdImagePut: Handler<{ id: string; image: Uint8Array }, ExerciseDto, Context>
  /** Sets or clears the caller's like. */
  exerciseIdLikeLikePut: Handler<{ id: string; like: boolean }, void, Context>
  /** The id of every merged exercise, with the id of the one that took its place. */
  mergeGet: Handler<object, Record<string, string>, Context>
  /** Replaces duplicates by one exercise. */
  mergePost: Handler<{ mergeExerciseCommand: MergeExerciseCommand }, void, Context>
  /** Brings a merged exercise back. */
  mergeIdDelete: Handler<{ id: string }, void, Context>
  /** The whole list. */
  notificationGet: Handler<object, UserNotificationsDto, Context>
  /**
   * Sends a push message to one user. Answers the text "true" if it arrived.
   * @param link What a tap opens.
   */
  notificationPost: Handler<
    { body?: string; title?: string; link?: string; deviceToken?: string; userId?: string },
    string,
    Context
  >
  /** Marks everything as read. */
  notificationPut: Handler<object, void, Context>
  /** Marks one notification as read. */
  notificationNotificationIdPut: Handler<{ notificationId: string }, void, Context>
  /** Deletes one notification. */
  notificationNotificationIdDelete: Handler<{ notificationId: string }, void, Context>
  /** Marks one notification as unread. */
  notificationNotificationIdUnreadPut: Handler<{ notificationId: string }, void, Context>
  /** Registers the device for push messages. */
  notificationTokenPost: Handler<
    { pushSingleNotificationCommand: PushSingleNotificationCommand },
    void,
    Context
  >
  /**
   * Ends push messages to the device.
   * @param deviceToken Leaves the messages to any other device alone.
   */
  notificationTokenDelete: Handler<{ deviceToken?: string }, void, Context>
  /** The caller's own, the featured and the assigned plans, in one list. */
  workoutProgramGet: Handler<object, WorkoutProgramDto[], Context>
  /** Adds a plan. */
  workoutProgramPost: Handler<
    { createWorkoutProgram: CreateWorkoutProgram },
    WorkoutProgramDto,
    Context
  >
  /** Replaces the content of a plan. Picture, owner and assignments stay. */
  workoutProgramPut: Handler<
    { updateWorkoutProgram: UpdateWorkoutProgram },
    WorkoutProgramDto,
    Context
  >
  /** Deletes a plan. */
  workoutProgramDelete: Handler<{ id?: string }, void, Context>
  /** The ids of the favourite plans. */
  workoutProgramFavoritesGet: Handler<object, string[], Context>
  /** Adds a folder. */
  workoutProgramFolderPost: Handler<
    { createFolderCommand: CreateFolderCommand },
    FolderDto,
    Context
  >
  /** Renames a folder. */
  workoutProgramFolderPut: Handler<{ updateFolderCommand: UpdateFolderCommand }, FolderDto, Context>
  /** Deletes a folder; its plans stay. */
  workoutProgramFolderDelete: Handler<{ deleteFolderCommand: DeleteFolderCommand }, void, Context>
  /** Puts a plan into a folder. */
  workoutProgramFolderMovePut: Handler<{ moveToFolderCommand: MoveToFolderCommand }, void, Context>
  /** The folders of plans. */
  workoutProgramFoldersGet: Handler<object, FolderDto[], Context>
  /** Marks a plan as favourite, or removes the mark. The text answered has no meaning. */
  workoutProgramIdFavoritePut: Handler<{ id: string }, string, Context>
  /** One plan. */
  workoutProgramIdGet: Handler<{ id: string }, WorkoutProgramDto, Context>
  /** Replaces a plan's picture. */
  workoutProgramIdImagePost: Handler<{ id: string; image: Uint8Array }, ImageDto, Context>
  /** Removes a plan's picture. */
  workoutProgramIdImageDelete: Handler<{ id: string }, void, Context>
  /**
   * A pupil's runs through plans.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  v2WorkoutProgramSessionCoachGet: Handler<
    { targetUserId?: string },
    WorkoutProgramSessionDtoV2[],
    Context
  >
  /** The caller's runs through plans. */
  v2WorkoutProgramSessionGet: Handler<object, WorkoutProgramSessionDtoV2[], Context>
  /**
   * Starts a run. Sending it again answers the stored one.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  v2WorkoutProgramSessionPost: Handler<
    { workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2; targetUserId?: string },
    WorkoutProgramSessionDtoV2,
    Context
  >
  /**
   * Replaces a run.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  v2WorkoutProgramSessionPut: Handler<
    { workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2; targetUserId?: string },
    WorkoutProgramSessionDtoV2,
    Context
  >
  /**
   * Deletes a run.
   * @param key Tells a repeated deletion from a new one.
   */
  v2WorkoutProgramSessionIdDelete: Handler<{ id: string; key?: string }, void, Context>
  /** The caller's routines. */
  routineGet: Handler<object, RoutineDto[], Context>
  /**
   * Deletes a routine.
   * @param key Tells a repeated deletion from a new one.
   */
  routineDelete: Handler<{ id: string; key?: string }, void, Context>
  /** Adds a folder. */
  routineFolderPost: Handler<{ createFolderCommand: CreateFolderCommand }, FolderDto, Context>
  /** Renames a folder. */
  routineFolderPut: Handler<{ updateFolderCommand: UpdateFolderCommand }, FolderDto, Context>
  /** Deletes a folder; its routines stay. */
  routineFolderDelete: Handler<{ deleteFolderCommand: DeleteFolderCommand }, void, Context>
  /** Puts a routine into a folder. */
  routineFolderMovePut: Handler<
    { moveRoutineToFolderCommand: MoveRoutineToFolderCommand },
    RoutineDto,
    Context
  >
  /** The folders of routines. */
  routineGroupGet: Handler<object, FolderDto[], Context>
  /** One routine: an own one, or one received in a chat. */
  routineIdGet: Handler<{ id: string }, RoutineDto, Context>
  /** Adds a routine. Sending it again answers the stored one. */
  v2RoutinePost: Handler<{ routineDto: RoutineDto }, RoutineDto, Context>
  /** Changes a routine, as v2WorkoutPut does a workout. */
  v2RoutinePut: Handler<{ routineDto: RoutineEdit }, RoutineDto, Context>
  /** All featured routines. */
  featuredRoutineGet: Handler<object, FeaturedRoutineDto[], Context>
  /** Publishes a routine. */
  featuredRoutinePost: Handler<
    { createFeaturedRoutine: CreateFeaturedRoutine },
    FeaturedRoutineDto,
    Context
  >
  /** Changes a featured routine. */
  featuredRoutinePut: Handler<
    { updateFeaturedRoutine: UpdateFeaturedRoutine },
    FeaturedRoutineDto,
    Context
  >
  /** Withdraws a featured routine. */
  featuredRoutineDelete: Handler<{ id?: string }, void, Context>
  /** Replaces the picture of a featured routine. */
  featuredRoutineIdImagePost: Handler<{ id: string; image: Uint8Array }, ImageDto, Context>
  /** The profiles of these users. Unknown ids are left out. */
  profileBatchGet: Handler<{ ids?: string[] }, PublicProfileBaseDto[], Context>
  /** The same record as under /profile/{targetId}. */
  profileDetailedTargetIdGet: Handler<{ targetId: string }, PublicProfileBaseDto, Context>
  /** One profile by user name, in any letter case. */
  profileFindUsernameGet: Handler<{ username: string }, PublicProfileBaseDto, Context>
  /** Users whose name matches, or whose e-mail address is exactly this. */
  profileSearchMatchGet: Handler<{ searchQuery?: string }, PublicProfileBaseDto[], Context>
  /** One profile by user id. */
  profileTargetIdGet: Handler<{ targetId: string }, PublicProfileBaseDto, Context>
  /** Coaches whose name matches; all for an empty text. */
  profileTrainersGet: Handler<{ searchQuery?: string }, PublicProfileBaseDto[], Context>
  /** The newest posts that the caller may see. */
  postsFeedGet: Handler<object, WorkoutPostDto[], Context>
  /** One post. */
  postsPostIdGet: Handler<{ postId: string }, WorkoutPostDto, Context>
  /** Shares a logged workout; `workoutId` stands where the other operations have a post. */
  postsWorkoutIdPost: Handler<{ workoutId: string }, WorkoutPostDto, Context>
  /** Changes nothing and answers the post. */
  postsPostIdPut: Handler<{ postId: string }, WorkoutPostDto, Context>
  /** Deletes a post. */
  postsPostIdDelete: Handler<{ postId: string }, void, Context>
  /** Replaces a post's picture and answers its address. */
  postsPostIdImagePut: Handler<{ postId: string; image: Uint8Array }, string, Context>
  /** Who likes the post. */
  postsPostIdLikesGet: Handler<{ postId: string }, LikeDto[], Context>
  /** Likes the post and answers all its likes. */
  postsPostIdLikesPost: Handler<{ postId: string }, LikeDto[], Context>
  /** Takes the like back and answers those that remain. */
  postsPostIdLikesDelete: Handler<{ postId: string }, LikeDto[], Context>
  /** One user's posts. */
  postsUserUserIdGet: Handler<{ userId: string }, WorkoutPostDto[], Context>
  /** Changes the text of a comment. */
  postsPostIdCommentsCommentIdPut: Handler<
    { commentId: string; postId: string; body: string },
    CommentDto,
    Context
  >
  /** Deletes a comment. */
  postsPostIdCommentsCommentIdDelete: Handler<{ commentId: string; postId: string }, void, Context>
  /** Who likes the comment. */
  postsPostIdCommentsCommentIdLikesGet: Handler<
    { commentId: string; postId: string },
    LikeDto[],
    Context
  >
  /** Likes the comment and answers all its likes. */
  postsPostIdCommentsCommentIdLikesPost: Handler<
    { commentId: string; postId: string },
    LikeDto[],
    Context
  >
  /** Takes the like back and answers those that remain. */
  postsPostIdCommentsCommentIdLikesDelete: Handler<
    { commentId: string; postId: string },
    LikeDto[],
    Context
  >
  /**
   * One page of comments, newest first.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  postsPostIdCommentsGet: Handler<
    { postId: string; orderBy?: string; sortOrder?: string; page?: number; results?: number },
    CommentDtoPaged,
    Context
  >
  /** Adds a comment. The body is its bare text. */
  postsPostIdCommentsPost: Handler<{ postId: string; body: string }, CommentDto, Context>
  /** Users whose name matches. */
  followSearchGet: Handler<{ searchQuery?: string }, PublicProfileBaseDto[], Context>
  /** Refuses a user's request to follow. */
  followTargetIdFollowersCancelRequestPut: Handler<{ targetId: string }, FriendDto, Context>
  /** The user's followers. */
  followTargetIdFollowersGet: Handler<{ targetId: string }, unknown, Context>
  /** Removes a follower. */
  followTargetIdFollowersDelete: Handler<{ targetId: string }, void, Context>
  /** Accepts a user's request to follow. */
  followTargetIdFollowingAcceptRequestPut: Handler<{ targetId: string }, FriendDto, Context>
  /** Whom the user follows. */
  followTargetIdFollowingGet: Handler<{ targetId: string }, unknown, Context>
  /** Stops following a user. */
  followTargetIdFollowingDelete: Handler<{ targetId: string }, FriendDto, Context>
  /** Asks to follow a user. */
  followTargetIdFollowingRequestPost: Handler<{ targetId: string }, FriendDto, Context>
  /** The caller's bands, oldest first. */
  trainingBandGet: Handler<object, TrainingBandDto[], Context>
  /** Adds a band. */
  trainingBandPost: Handler<{ createBand: CreateBand }, TrainingBandDto, Context>
  /** Changes a band. */
  trainingBandPut: Handler<{ updateBand: UpdateBand }, TrainingBandDto, Context>
  /** Deletes a band. */
  trainingBandDelete: Handler<{ bandId: string }, void, Context>
  /** The switches. */
  trainingSettingsGet: Handler<object, TrainingSettingsDto, Context>
  /** Replaces all switches. */
  trainingSettingsPut: Handler<
    { updateTrainingSettingsCommand: UpdateTrainingSettingsCommand },
    TrainingSettingsDto,
    Context
  >
  /**
   * One page of a user's workouts, newest first.
   * @param userId A pupil of the caller; the caller when left out.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  v2WorkoutGet: Handler<
    { userId?: string; orderBy?: string; sortOrder?: string; page?: number; results?: number },
    WorkoutDtoPaged,
    Context
  >
  /**
   * Logs a workout. Sending it again answers the stored one.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  v2WorkoutPost: Handler<{ workoutDto: WorkoutDto; targetUserId?: string }, WorkoutDto, Context>
  /**
   * Changes a workout.
   * What somebody else has changed since the edit's base stays, unless the edit changes it too.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  v2WorkoutPut: Handler<{ workoutDto: WorkoutEdit; targetUserId?: string }, WorkoutDto, Context>
  /** The caller's whole history, newest first. */
  workoutGet: Handler<object, WorkoutDto[], Context>
  /**
   * Deletes a workout.
   * @param key Tells a repeated deletion from a new one.
   */
  workoutDelete: Handler<{ id?: string; key?: string }, void, Context>
  /** Recomputes the records of all workouts and answers the whole history. */
  workoutEqualizeProgressesV2Post: Handler<object, WorkoutDto[], Context>
  /** One workout: an own one, a pupil's, or one received in a chat. */
  workoutIdGet: Handler<{ id: string }, WorkoutDto, Context>
}
