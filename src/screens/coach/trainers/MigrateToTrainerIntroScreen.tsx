/*
 * Leads a user through five pages towards becoming a coach: an introduction, feedback, things to
 * know, the services and the operating mode. The choices stay in this component's state until the
 * last button is pressed. Then they are saved to the user, the token is refreshed, the new role is
 * checked and the app switches to the coach view, each step depending on the one before.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { OperatingMode, TrainerServices } from '#/api'
import { useAuthStore } from '#/auth/authStore'
import { isCoachSelector } from '#/auth/roles'
import { refreshToken } from '#/auth/session'
import { useUserStore } from '#/auth/userStore'
import { OperatingModesPicker } from '#/features/people/OperatingModesPicker'
import { PublicProfileSwitch } from '#/features/people/PublicProfileSwitch'
import { ServicesPicker } from '#/features/people/ServicesPicker'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Consts } from '#/services/constants'
import { Alert, Button, Text } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'
import { PagedView } from '#/ui/components/screens/PagedView'
import { useLeave } from '#/ui/components/screens/useLeave'

const EDITION = `${Consts.appName} Coach`
/**
 * Shared by both pickers, so that their cards appear with the same delay.
 */
const CARDS_DELAY = 500

export default function MigrateToTrainerIntroScreen() {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  const [page, setPage] = useState(0)
  // Empty until something is picked, which keeps that page's button disabled.
  const [services, setServices] = useState<TrainerServices[]>([])
  // Undefined until chosen. The last button stays disabled until then, so becomeCoach is not
  // started without a mode.
  const [operatingMode, setOperatingMode] = useState<OperatingMode>()
  const [isSaving, run] = useBusy()
  // Counts from the page of the current render, so two presses before the next one still advance
  // by a single page: from 0 both set 1.
  const next = { title: t('common.button.next'), onPress: () => setPage(page + 1) }

  async function becomeCoach() {
    // A falsy result ends the attempt before the token is touched. The page and the choices stay
    // as they are, so the button can be pressed again.
    if (!(await useUserStore.getState().updateUser({ services, operatingMode }))) return
    // The role stands in the token: with the old one the coach view would be refused everything.
    await refreshToken()
    // Read from the store itself, because this closure dates from before the refresh and a value
    // taken during render would be the old one. A refresh that went through may still not have
    // brought the role, and switching would then make no sense.
    if (!isCoachSelector(useAuthStore.getState())) {
      return Alert.alert(t('coach_migration.error.title'), t('coach_migration.error.message'))
    }
    // The requests above take time, and the user may have left meanwhile. The role then stays
    // changed, but the app is not switched under their hands.
    if (!isShown()) return
    leave()
    // Awaited, so that the promise handed to run settles after the switch and not before it.
    await Navigation.switchToCoach(true)
  }

  // The order of the pages matters, since the Next buttons know no target and just add one to the
  // index.
  return (
    <PagedView index={page} navigationOptions={{}}>
      <PagedView.Page>
        <PagedView.Content style={styles.page}>
          <Text aria-hidden size={50} style={styles.centered}>
            👨‍🏫
          </Text>
          <Title>{EDITION}</Title>
          <Paragraph>{t('coach_migration.intro.description')}</Paragraph>
        </PagedView.Content>
        <PagedView.Footer>
          <Button {...next} />
        </PagedView.Footer>
      </PagedView.Page>

      <PagedView.Page>
        <PagedView.Content style={styles.page}>
          <Title>{t('coach_migration.feedback.title')}</Title>
          <Paragraph>{t('coach_migration.feedback.message')}</Paragraph>
        </PagedView.Content>
      </PagedView.Page>

      <PagedView.Page>
        <PagedView.Content style={styles.page}>
          <Title>{t('coach_migration.what_you_need_to_know')}</Title>
          {t('coach_migration.sections').map(({ title, description }) => (
            <View key={title} style={styles.section}>
              <Text variant="title3" weight="600" style={styles.centered}>
                {title}
              </Text>
              <Paragraph>{description}</Paragraph>
            </View>
          ))}
          <View>
            <PublicProfileSwitch />
          </View>
        </PagedView.Content>
      </PagedView.Page>

      <PagedView.Page>
        <PagedView.Content style={styles.page}>
          <Title>{t('onboarding.what_services_you_provide')}</Title>
          <ServicesPicker value={services} onChange={setServices} animationDelay={CARDS_DELAY} />
        </PagedView.Content>
        <PagedView.Footer>
          <Button {...next} disabled={services.length === 0} />
        </PagedView.Footer>
      </PagedView.Page>

      <PagedView.Page>
        <PagedView.Content style={styles.page}>
          <Title>{t('onboarding.select_operating_mode')}</Title>
          <OperatingModesPicker
            value={operatingMode}
            onChange={setOperatingMode}
            animationDelay={CARDS_DELAY}
          />
        </PagedView.Content>
        <PagedView.Footer>
          <Button
            title={t('coach.switch_to_trainer_account_type')}
            disabled={!operatingMode}
            loading={isSaving}
            onPress={() => run(becomeCoach)}
          />
        </PagedView.Footer>
      </PagedView.Page>
    </PagedView>
  )
}

/**
 * The heading role tells screen readers what size and weight show to the eye alone.
 */
const Title = ({ children }: { children: string }) => (
  <Text role="heading" variant="title1" weight="700" style={styles.centered}>
    {children}
  </Text>
)

const Paragraph = ({ children }: { children: string }) => (
  <Text variant="body" color="inactive" style={styles.centered}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: 20, paddingTop: 56, paddingBottom: 20 },
  section: { gap: 6 },
  centered: { textAlign: 'center' },
})
