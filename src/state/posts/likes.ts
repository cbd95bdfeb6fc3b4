import { type LikeDto, SessionEndedError } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'

interface Likeable {
  id: string
  likes?: LikeDto[]
  show(fields: { likes: LikeDto[]; likesCount: number }): void
  /** Answers with all likes. */
  send(): Promise<LikeDto[]>
}

/** For each post or comment with requests under way: the last of them, and what is certain. */
const underWay = new Map<string, { last: Promise<unknown>; confirmed: LikeDto[] }>()

/**
 * Shows the user's like, or its removal, at once. Quick presses reach the backend in their order,
 * and only the last one settles what is shown: its answer, or else what the backend last confirmed.
 */
export async function setLike({ id, likes = [], show, send }: Likeable, isLiked: boolean) {
  const showLikes = (shown: LikeDto[]) => show({ likes: shown, likesCount: shown.length })
  const userId = getCurrentUserId()
  const others = likes.filter((like) => like.userId !== userId)
  showLikes(isLiked ? [...others, { userId }] : others)

  const turn = underWay.get(id) ?? { last: Promise.resolve(), confirmed: likes }
  const request = turn.last.then(send, (failure) =>
    failure instanceof SessionEndedError ? Promise.reject(failure) : send(),
  )
  turn.last = request
  underWay.set(id, turn)
  try {
    turn.confirmed = await request
  } finally {
    if (turn.last === request) {
      underWay.delete(id)
      showLikes(turn.confirmed)
    }
  }
}

export function isLikedBy({ likes }: { likes: LikeDto[] }, userId: string) {
  return likes.some((like) => like.userId === userId)
}
