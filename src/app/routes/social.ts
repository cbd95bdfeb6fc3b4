/*
 * Declares the notifications, the feed with its posts, the public profiles and the forms that edit
 * one's own profile. Posts and profiles carry an id or a user name in their address, because links
 * to them are shared. The profile forms take their group and the hidden tab bar from `form`, and
 * both profile screens take their look from `profileOptions`.
 */
import type { SocialParams } from '#/navigation/params/social'
import { isTablet } from '#/platform/flags'
import type { Route, Routes } from './route'

/**
 * `as const` keeps 'minimal' and 'modal' as exact values. As plain strings they would not fit the
 * navigator's options, and both profile routes would fail to compile.
 */
const profileOptions = {
  headerLargeTitleEnabled: false,
  headerBackButtonDisplayMode: 'minimal',
  // With "card" it would open beneath an iPhone's modal screens (@react-navigation/native-stack 7.22).
  presentation: isTablet ? 'modal' : undefined,
} as const

/**
 * Sets no address, so a form gets one from its own name, such as `edit-units`. An `address` added
 * here would give all the forms that same path.
 */
const form = { groups: ['editProfile'], hidesTabBar: true } satisfies Partial<Route>

/**
 * An entry may leave out `address` just where its parameters are optional; otherwise the type
 * demands an address or null.
 */
export const socialRoutes = {
  Notifications: {
    // In two groups, so that it opens within the profile's stack and within that of the pupils.
    load: () => import('#/screens/social/NotificationsScreen'),
    groups: ['profile', 'pupils'],
    title: 'push_notification.header',
  },

  Feed: {
    load: () => import('#/screens/social/posts/FeedTabScreen'),
    groups: ['social'],
    title: 'social.title',
  },
  WorkoutPost: {
    // A path may have several parts: post `42` ends in `feed/posts/42`. Its siblings `feed/edit`
    // and `feed/comments` differ in the second part, which must stay unique.
    load: () => import('#/screens/social/posts/WorkoutPostScreen'),
    groups: ['social'],
    // Shared links go on with the workout's id, which the post brings anyway.
    address: { path: 'feed/posts', ids: ['postId'] },
  },
  EditPost: {
    load: () => import('#/screens/social/posts/EditPostScreen'),
    groups: ['social'],
    address: { path: 'feed/edit', ids: ['postId'] },
    title: 'social.edit_post',
    header: 'formEditHeader',
    hidesTabBar: true,
  },
  Comments: {
    load: () => import('#/screens/social/comments/CommentsScreen'),
    groups: ['social'],
    address: { path: 'feed/comments', ids: ['postId'] },
    title: 'social.comments.title',
    hidesTabBar: true,
  },
  Likes: {
    // The default address `likes` names no post, so whatever parameters the screen was opened with
    // are not in it.
    load: () => import('#/screens/social/posts/LikesScreen'),
    groups: ['social'],
    title: 'social.likes.title',
    hidesTabBar: true,
  },
  InviteFriends: {
    load: () => import('#/screens/social/InviteFriendsScreen'),
    groups: ['social'],
    title: 'social.friends.invite_friends',
  },

  MyPublicProfile: {
    // Needs no user name in its address, as it shows the user's own profile; `my-public-profile`
    // is enough.
    load: () => import('#/screens/social/profile/MyPublicProfileScreen'),
    groups: ['profile', 'social'],
    options: profileOptions,
  },
  PublicProfile: {
    // Addressed by user name instead of id, so `ann` ends in `p/ann`.
    load: () => import('#/screens/social/profile/PublicProfileScreen'),
    groups: ['social'],
    address: { path: 'p', ids: ['userName'] },
    options: profileOptions,
  },

  EditProfile: {
    ...form,
    // Overrides the default `edit-profile`. The forms below keep their defaults, so the two styles
    // of path stand side by side.
    load: () => import('#/screens/social/edit/EditProfileScreen'),
    address: { path: 'editProfile' },
    title: 'profile.edit_profile',
  },
  EditUnits: {
    ...form,
    load: () => import('#/screens/social/edit/EditUnitsScreen'),
    title: 'settings.units',
  },
  SelectGender: {
    ...form,
    load: () => import('#/screens/social/edit/SelectGenderScreen'),
    title: 'settings.gender',
  },
  ChangeWorkoutLevel: {
    ...form,
    load: () => import('#/screens/social/edit/ChangeWorkoutLevelScreen'),
    title: 'workout.workout_level',
  },
  ChangePreferredWorkout: {
    ...form,
    load: () => import('#/screens/social/edit/ChangePreferredWorkoutScreen'),
    title: 'workout.preferred_workout',
  },
  ChangeMotivations: {
    ...form,
    load: () => import('#/screens/social/edit/ChangeMotivationsScreen'),
    title: 'profile.motivations',
  },
  EditUserName: {
    ...form,
    load: () => import('#/screens/social/edit/EditUserNameScreen'),
    title: 'settings.username',
  },
  EditDisplayName: {
    ...form,
    load: () => import('#/screens/social/edit/EditDisplayNameScreen'),
    title: 'settings.name',
  },
  EditBio: {
    ...form,
    load: () => import('#/screens/social/edit/EditBioScreen'),
    title: 'social.complete_profile.bio',
  },
  EditSocialLinks: {
    ...form,
    load: () => import('#/screens/social/edit/EditSocialLinksScreen'),
    title: 'settings.social_links',
  },
  EditOperatingMode: {
    ...form,
    load: () => import('#/screens/social/edit/EditOperatingModeScreen'),
    title: 'settings.operating_mode',
  },
  EditServices: {
    ...form,
    load: () => import('#/screens/social/edit/EditServicesScreen'),
    title: 'settings.services',
  },
  EditCooperationPlace: {
    ...form,
    load: () => import('#/screens/social/edit/EditCooperationPlaceScreen'),
    title: 'settings.cooperation_place',
  },
} satisfies Routes<SocialParams>
