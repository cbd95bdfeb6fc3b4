/*
 * Opens the social routes by address alone. As none has steps, the tour also reloads each and
 * expects the same screen again. Post addresses come from the sample's post, and `WorkoutPost`
 * adds the workout's id: post 5 of workout 9 is at `/feed/posts/5/9`. The public profile goes by
 * the coach's user name and is seen by the lifter, while the three cooperation settings are opened
 * as the coach.
 */
import type { socialRoutes } from '#/app/routes/social'
import type { Tour } from './stop'

export const socialTour: Tour<typeof socialRoutes> = {
  Notifications: { at: '/classic/profile/notifications' },
  Feed: { at: '/feed' },
  WorkoutPost: { at: ({ post }) => `/feed/posts/${post.id}/${post.workoutId}` },
  EditPost: { at: ({ post }) => `/feed/edit/${post.id}` },
  Comments: { at: ({ post }) => `/feed/comments/${post.id}` },
  Likes: { at: '/likes' },
  InviteFriends: { at: '/invite-friends' },
  MyPublicProfile: { at: '/classic/profile/my-public-profile' },
  PublicProfile: { at: ({ coach }) => `/p/${coach.user.userName}` },
  EditProfile: { at: '/classic/profile/editProfile' },
  EditUnits: { at: '/classic/profile/edit-units' },
  SelectGender: { at: '/classic/profile/select-gender' },
  ChangeWorkoutLevel: { at: '/classic/profile/change-workout-level' },
  ChangePreferredWorkout: { at: '/classic/profile/change-preferred-workout' },
  ChangeMotivations: { at: '/classic/profile/change-motivations' },
  EditUserName: { at: '/classic/profile/edit-user-name' },
  EditDisplayName: { at: '/classic/profile/edit-display-name' },
  EditBio: { at: '/classic/profile/edit-bio' },
  EditSocialLinks: { at: '/classic/profile/edit-social-links' },
  EditOperatingMode: { as: 'coach', at: '/coach/settings/edit-operating-mode' },
  EditServices: { as: 'coach', at: '/coach/settings/edit-services' },
  EditCooperationPlace: { as: 'coach', at: '/coach/settings/edit-cooperation-place' },
}
