/*
 * Adds the conversation around the lifter's workouts: a shared post with a like and comments, and
 * a chat in two parts. Both functions take their times from the workouts, so the list must be
 * sorted oldest first, and addChat needs at least five of them.
 */
import type { MessageContentType } from '#/api/generated/chat'
import type { WorkoutDto } from '#/api/generated/workouts'
import { chatHandlers } from '../../areas/chats/handlers'
import { socialHandlers } from '../../areas/social/handlers'
import { sharePost } from '../../areas/social/posts'
import { minute } from './calendar'
import type { Actor } from './stage'

interface Cast {
  lifter: Actor
  coach: Actor
  /** Oldest first. */
  workouts: WorkoutDto[]
}

/** The coach likes the newest workout, and both comment on it. */
export function addComments({ lifter, coach, workouts }: Cast) {
  // The lifter shares the workout at its own creation time; the coach reacts 20 minutes later and
  // the lifter answers at 35.
  const { id, createdAt } = workouts.at(-1)!
  const postId = sharePost(lifter.at(createdAt), id).id
  const praising = coach.at(createdAt + 20 * minute)
  socialHandlers.postsPostIdLikesPost({ postId }, praising)
  const praise = 'Best bar speed so far. The pause is paying off.'
  socialHandlers.postsPostIdCommentsPost({ postId, body: praise }, praising)
  const thanks = 'It finally feels that way too!'
  socialHandlers.postsPostIdCommentsPost(
    { postId, body: thanks },
    lifter.at(createdAt + 35 * minute),
  )
}

/** Two talks, each after a workout. The coach's last message is still unread. */
export function addChat({ lifter, coach, workouts }: Cast) {
  const [earlier, newest] = [workouts.at(-5)!, workouts.at(-1)!]
  // Shared by send and tell as the clock of the chat; the first message goes out 3 minutes after
  // the workout.
  let time = earlier.createdAt
  const createChatCommand = { participantIds: [lifter.id] }
  const chatId = chatHandlers.chatCreatePost({ createChatCommand }, coach.at(time)).id

  function send(from: Actor, content: string, contentType: MessageContentType = 'Text') {
    time += 3 * minute
    const sendMessageCommand = { senderId: from.id, content, contentType }
    return chatHandlers.chatChatIdSendMessagePost({ chatId, sendMessageCommand }, from.at(time)).id
  }
  function tell(...message: Parameters<typeof send>) {
    const messageId = send(...message)
    // Whoever did not write the message reads it a minute later, 2 minutes before the next one is
    // sent.
    const reader = message[0] === coach ? lifter : coach
    chatHandlers.chatChatIdMessageMessageIdReadPut({ chatId, messageId }, reader.at(time + minute))
  }

  tell(coach, 'Hi Jonas! How is the new plan treating you?')
  tell(lifter, 'Good so far. My left shoulder pinches a little at the bottom of the bench.')
  tell(coach, 'Take your grip in by a finger and pause on the chest. Stop if it gets sharp.')
  tell(lifter, 'Will do, thanks!')
  // Moves the clock on to the newest workout, so the second talk starts there and not right after
  // the first.
  time = newest.createdAt
  tell(lifter, newest.id, 'Workout')
  tell(lifter, 'No pinch at all today 💪')
  // Uses send instead of tell, which would mark the message as read.
  send(coach, 'That is what I hoped to hear. Keep that grip for the rest of the block.')
}
