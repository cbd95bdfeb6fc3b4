/**
 * Lists what the feed, profile and profile-editing screens must be given. The editing routes take
 * nothing, except `EditPost`, which needs the post's id.
 */
export interface SocialParams {
  Notifications: undefined

  Feed: undefined
  /** The title stands in the header until the post is known. */
  WorkoutPost: { postId: string; title?: string }
  EditPost: { postId: string }
  Comments: { postId: string }
  Likes: undefined
  InviteFriends: undefined

  MyPublicProfile: undefined
  /**
   * Looked up by user name, not by an id as posts are.
   */
  PublicProfile: { userName: string }

  EditProfile: undefined
  EditUnits: undefined
  SelectGender: undefined
  ChangeWorkoutLevel: undefined
  ChangePreferredWorkout: undefined
  ChangeMotivations: undefined
  EditUserName: undefined
  EditDisplayName: undefined
  EditBio: undefined
  EditSocialLinks: undefined
  EditOperatingMode: undefined
  EditServices: undefined
  EditCooperationPlace: undefined
}
