import type {
  CommentNotificationDto,
  FollowNotificationDto,
  PlanAssignmentNotificationDto,
  PostNotificationDto,
  PupilWorkoutNotificationDto,
  TrainerPupilNotificationDto,
  TrainerWorkoutNotificationDto,
} from '#/api'
import type { Texts } from '#/platform/common'
import type { IncomingMessage } from '#/state/chat/messages'
import type { UserNotification } from '#/state/notifications/notificationStore'

interface Records {
  Follow: FollowNotificationDto
  Comment: CommentNotificationDto
  Post: PostNotificationDto
  TrainerPupil: TrainerPupilNotificationDto
  PupilWorkout: PupilWorkoutNotificationDto
  TrainerWorkout: TrainerWorkoutNotificationDto
  PlanAssignment: PlanAssignmentNotificationDto
}

/** A record whose `notificationType` tells the compiler what else it has. */
export type TypedNotification = {
  [Type in keyof Records]: Records[Type] & { notificationType: Type }
}[keyof Records]

export const typed = (record: UserNotification) => record as TypedNotification

/** A push message, or the shown notification that it has become. */
export interface Pushed {
  data?: Texts
}

export interface ChatPush {
  message: IncomingMessage
  event: { eventName: string; channelName: string }
}

/** Undefined for any other kind of push. */
export function parseChatNotification({ data }: Pushed): ChatPush | undefined {
  if (typeof data?.message !== 'string' || typeof data.event !== 'string') return undefined
  return { message: JSON.parse(data.message), event: JSON.parse(data.event) }
}

/** Undefined for any other kind of push. */
export function parseUserNotification({ data }: Pushed): TypedNotification | undefined {
  return typeof data?.notification === 'string' ? JSON.parse(data.notification) : undefined
}
