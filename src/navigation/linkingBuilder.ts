/*
 * Puts together web addresses on one configured base, some of them below `/classic`, with ids and
 * names passed through `segments`.
 */
import { EnvConfig } from '#/services/config'

const baseURL = EnvConfig.WEB_APP_URL
const classicURL = `${baseURL}/classic`
/**
 * Encodes each value before joining, so that a slash within a name can't start a new segment:
 * 'a/b' and 'c' give `a%2Fb/c`.
 */
const segments = (...values: string[]) => values.map(encodeURIComponent).join('/')

/** The links that the app shares and puts into its notifications. */
export const LinkingBuilder = {
  baseURL,
  classicURL,

  workout: (autoFocus: boolean) =>
    `${classicURL}/training/new-workout${autoFocus ? '?autoFocus=true' : ''}`,

  chat(chatName: string, chatId?: string, userId?: string) {
    if (!chatId) return ''
    // The id goes before the name, unlike in the parameters. Without a user id its segment is
    // dropped, slash included.
    return `${classicURL}/messages/chat/${segments(chatId, chatName, ...(userId ? [userId] : []))}`
  },

  adminAnalytics: () => `${classicURL}/profile/adminAnalytics`,
  profile: (userName: string) => `${baseURL}/p/${segments(userName)}`,
  postComments: (postId: string) => `${baseURL}/feed/comments/${segments(postId)}`,
  post: (postId: string, workoutId: string) =>
    `${baseURL}/feed/posts/${segments(postId, workoutId)}`,
  exercise: (id: string) => `${baseURL}/exercise/${segments(id)}`,
  workoutDetails: (workoutId: string) => `${classicURL}/logs/workout/${segments(workoutId)}`,
}
