/*
 * Shows one post in full: its author, the notes, a summary card, a row for each exercise and the
 * achievements. The id in the route goes to usePost, which gives the post together with the state
 * of its lookup. Without a post that state is handed to MissingRecord; with one, pulling down
 * calls the same reload that the lookup uses. The names of exercises come from the exercise store,
 * not from the post.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import type { WorkoutExerciseDto, WorkoutPostDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { WorkoutAchievements } from '#/features/workoutLog/details/WorkoutAchievements'
import { LifterContext } from '#/features/workoutLog/routePupil'
import { WorkoutMiniSummary } from '#/features/workoutLog/summary/WorkoutMiniSummary'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTimeAgo } from '#/localization/useTimeAgo'
import type { ScreenProps } from '#/navigation/params/all'
import {
  createStyleSheet,
  DividerSeparator,
  Radius,
  ScreenScrollView,
  Spacing,
  Text,
  useStyles,
} from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { describeSets } from '#/workout/arithmetic/unitTexts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { usePost } from './usePost'

export default function WorkoutPostScreen({ route }: ScreenProps<'WorkoutPost'>) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // What is left in lookup is isLoading and retry, which MissingRecord takes as they are.
  const { post, reload, ...lookup } = usePost(route.params.postId)
  // Without a post this compares with undefined, but the result is first read below the early
  // return.
  const isOwn = useCurrentUserId() === post?.userId

  // The workout's name wins once the post is there; until then the title from the route stands in,
  // or an empty one. It has to stay above the early return, as hooks must run in the same order on
  // each render.
  useHeader({ title: post?.workout.name ?? route.params.title ?? '' })

  if (!post) return <MissingRecord {...lookup} title={t('social.post_not_found')} />
  // From here on the post is known to exist, so the parts below need no checks for it.
  const { workout } = post
  return (
    // Nothing in it takes the focus, which the keys need to scroll it.
    <ScreenScrollView tabIndex={0} refreshControl={<PullToRefresh onRefresh={reload} />}>
      <Author post={post} />
      {workout.notes ? <LargeHeaderRow title={workout.notes} /> : null}
      <View style={styles.card}>
        <LifterContext value={isOwn ? undefined : post.userId}>
          <WorkoutMiniSummary history={workout} />
        </LifterContext>
      </View>
      {workout.workoutExercises.map((row, index) => (
        <Fragment key={row.sequence}>
          {index > 0 && <DividerSeparator />}
          <SocialExerciseRow row={row} />
        </Fragment>
      ))}
      <WorkoutAchievements workout={workout} />
    </ScreenScrollView>
  )
}

/**
 * The age is that of the post, not of the workout. Its hook is called inside the markup, which is
 * allowed only because nothing there is conditional: don't move it behind a condition.
 */
function Author({ post: { user, content, createdAt } }: { post: WorkoutPostDto }) {
  const styles = useStyles(themed)
  return (
    <View style={styles.author}>
      <ProfilePhotoBase size="s" image={user.profilePhoto} role={user.role} />
      <View style={styles.names}>
        <Text variant="subhead" weight="500" color="inactive" numberOfLines={1}>
          {user.userName}
        </Text>
        <Text variant="callout">{content}</Text>
      </View>
      <Text variant="footnote" color="inactive">
        {useTimeAgo(createdAt)}
      </Text>
    </View>
  )
}

/**
 * Selects a single exercise, so that a change to another one doesn't draw this row again. The
 * entry is undefined while the store lacks the exercise, and getExerciseName is then given
 * undefined.
 */
function SocialExerciseRow({ row }: { row: WorkoutExerciseDto }) {
  const styles = useStyles(themed)
  const exercise = useExerciseStore(({ exercises }) => exercises[row.exerciseId])
  return (
    <View style={styles.exercise}>
      <Text variant="subhead" weight="500">
        {getExerciseName(exercise)}
      </Text>
      <Text variant="subhead" color="inactive" tabular>
        {describeSets(row)}
      </Text>
    </View>
  )
}

/**
 * Shared by the screen, Author and SocialExerciseRow, each of which calls useStyles for itself.
 * The dividers are drawn between rows only, so the space around an exercise comes from its own
 * padding.
 */
const themed = createStyleSheet((colors) => ({
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 14,
    marginHorizontal: Spacing.Horizontal,
  },
  names: { flex: 1 },
  card: {
    marginVertical: 14,
    marginHorizontal: Spacing.Horizontal,
    padding: 12,
    borderRadius: Radius.Large,
    backgroundColor: colors.Gray(6),
  },
  exercise: { gap: 2, paddingVertical: 10, paddingHorizontal: Spacing.Horizontal },
}))
