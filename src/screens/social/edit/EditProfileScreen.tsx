/*
 * Shows the user's profile as rows of current values, most of which open a screen that edits the
 * one value. Nothing is edited in place: the values come from the user store, so what such a
 * screen saves there shows up here without being passed back. Coaches get a group about
 * cooperation, and everybody else gets a row that leads to a trainer account. Changing the photo
 * and deleting the account go to UserUtils instead of a screen of this navigator.
 */
import { StyleSheet, View } from 'react-native'
import { UserUtils } from '#/auth/accountActions'
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { icons, LinkButton, ScreenScrollView, Spacing, useTheme } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { Row } from '#/ui/components/rows/Row'
import { unitSystems } from './unitSystems'

/**
 * Shown for a value that is not set. The rows reach it through ||, so an empty string and a count
 * of 0 lead here as well as null: a user without services sees the dashes and not 0.
 */
const NONE = '--'

/**
 * The email row has no onPress and is greyed, as it only informs. Social links are counted by
 * their non-empty values, since an erased link can remain as an empty string: one handle and two
 * empty strings show 1.
 */
export default function EditProfileScreen({ navigation }: ScreenProps<'EditProfile'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // Decides between two groups that never appear together: cooperation info for a coach, the
  // switch to a trainer account for others.
  const { role, isCoach } = useRole()
  // The whole user is selected because the rows use so many of its fields. Any new user object in
  // the store therefore renders the screen again.
  const user = useUserStore((state) => state.user)
  // Each of these may be unset and is checked before it goes into a translation key, or the lookup
  // would be for a key such as enums.advancement_level.undefined. Without a preferredWorkout, the
  // row shows otherPreferredWorkout as it is stored, untranslated, and the dashes only if that is
  // empty too.
  const { operatingMode, preferredWorkout, advancementLevel } = user

  return (
    <ScreenScrollView>
      <View style={styles.photo}>
        <ProfilePhotoBase size="xxl" image={user.profilePhoto} role={role} />
        <LinkButton
          size="small"
          title={t('profile.edit_photo')}
          onPress={UserUtils.pickAndUploadProfilePicture}
        />
      </View>

      <Row.Group>
        <Row.Button
          title={t('profile.email')}
          value={user.email}
          valueStyles={[styles.email, { color: colors.Inactive }]}
        />
        <Row.Button
          title={t('profile.gender')}
          value={t(`enums.gender.${user.gender}`)}
          onPress={() => navigation.navigate('SelectGender')}
        />
        <Row.Button
          title={t('settings.units')}
          value={unitSystems[user.weightUnit].title}
          onPress={() => navigation.navigate('EditUnits')}
        />
      </Row.Group>

      <Row.Group title={t('profile.public_info')}>
        <Row.Button
          title={t('settings.username')}
          value={user.userName}
          onPress={() => navigation.navigate('EditUserName')}
        />
        <Row.Button
          title={t('settings.name')}
          value={user.displayName || NONE}
          onPress={() => navigation.navigate('EditDisplayName')}
        />
        <Row.Button
          title={t('social.complete_profile.bio')}
          value={user.bio || NONE}
          valueLines={1}
          onPress={() => navigation.navigate('EditBio')}
        />
        <Row.Button
          title={t('settings.social_links')}
          value={Object.values(user.socialLinks ?? {}).filter(Boolean).length || NONE}
          onPress={() => navigation.navigate('EditSocialLinks')}
        />
      </Row.Group>

      {isCoach && (
        <Row.Group title={t('settings.cooperation_info')}>
          <Row.Button
            title={t('settings.operating_mode')}
            value={operatingMode ? t(`enums.operating_mode.${operatingMode}.title`) : NONE}
            onPress={() => navigation.navigate('EditOperatingMode')}
          />
          <Row.Button
            title={t('settings.services')}
            value={user.services?.length || NONE}
            onPress={() => navigation.navigate('EditServices')}
          />
          <Row.Button
            title={t('settings.cooperation_place')}
            value={user.cooperationPlace || NONE}
            onPress={() => navigation.navigate('EditCooperationPlace')}
          />
        </Row.Group>
      )}

      <Row.Group
        title={t('settings.preferences')}
        footerTitle={t('settings.change_preferences_to_get_workout_plan_recommendations')}
      >
        <Row.Button
          title={t('workout.preferred_workout')}
          value={
            preferredWorkout
              ? t(`enums.workout_type.${preferredWorkout}`)
              : user.otherPreferredWorkout || NONE
          }
          onPress={() => navigation.navigate('ChangePreferredWorkout')}
        />
        <Row.Button
          title={t('profile.motivations')}
          value={user.workoutGoals?.length || NONE}
          onPress={() => navigation.navigate('ChangeMotivations')}
        />
        <Row.Button
          title={t('workout.workout_level')}
          value={advancementLevel ? t(`enums.advancement_level.${advancementLevel}`) : NONE}
          onPress={() => navigation.navigate('ChangeWorkoutLevel')}
        />
      </Row.Group>

      {!isCoach && (
        <Row.Group>
          <Row.Button
            title={t('coach.switch_to_trainer_account_type')}
            icon={{ type: 'MaterialCommunityIcons', name: 'whistle', color: colors.Secondary }}
            onPress={() => navigation.navigate('MigrateToTrainerIntro')}
          />
        </Row.Group>
      )}

      <Row.Group variant="danger">
        <Row.Button
          title={t('settings.delete_my_account')}
          icon={icons.trash}
          hideArrow
          onPress={() => UserUtils.onDeleteAccountPress(user.userName)}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}

/**
 * The cap on the email's width keeps a long address from taking the whole row away from its title.
 */
const styles = StyleSheet.create({
  photo: { alignItems: 'center', gap: 12, marginTop: Spacing.Large, marginBottom: Spacing.Base },
  email: { maxWidth: '75%' },
})
