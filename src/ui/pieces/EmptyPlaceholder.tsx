/*
 * Tells the user why a place is empty: it is still loading, a search found nothing, or there is no
 * data. `Content` tests these in that order and shows just one of them. Besides its own props it
 * follows the first download of the user's data, during which an empty list proves nothing yet.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { toSentence } from '#/localization/sentence'
import { isIOS } from '#/platform/flags'
import { useFirstDownload } from '#/services/firstDownload'
import { LinkButton } from '../buttons/LinkButton'
import { Spinner } from '../feedback/Spinner'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'

export interface EmptyPlaceholderProps {
  title?: string
  subtitle?: string
  button?: { title: string; onPress: () => void }
  loading?: boolean
  hideLoadingTitle?: boolean
  /** A search found nothing. */
  noQueryData?: boolean
  /** It holds whether or not the user's data have reached this device. */
  isCertain?: boolean
  style?: StyleProp<ViewStyle>
}

/** Stands where there is nothing to show, or nothing yet. */
export function EmptyPlaceholder({ style, ...state }: EmptyPlaceholderProps) {
  return (
    <View style={style}>
      <Content {...state} />
    </View>
  )
}

function Content(props: EmptyPlaceholderProps) {
  const { title, subtitle, button, loading, hideLoadingTitle, noQueryData, isCertain } = props
  const { t } = useLocalize()
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)
  // Comes before the other states, so a search during the first download shows loading and not "no
  // results". `isCertain` lifts only the wait for the download; `loading` holds regardless.
  if (loading || (isDownloading && !isCertain)) return <Loading hasTitle={!hideLoadingTitle} />
  // Is said at once: who types in the search field hears nothing of the list.
  if (noQueryData)
    return <Line role="alert" text={toSentence(t('empty_list_component.no_results'))} />
  // Only this state uses `title`, `subtitle` and `button`; a search without results ignores them.
  // An empty title falls back to the general text.
  return (
    <>
      <Line text={title || toSentence(t('common.no_data'))} />
      {subtitle ? (
        <Text variant="footnote" color="inactive" style={[styles.text, styles.subtitle]}>
          {subtitle}
        </Text>
      ) : null}
      {button && <LinkButton {...button} containerStyle={styles.button} />}
    </>
  )
}

/**
 * `hasTitle` matters on iOS alone, as the spinner elsewhere has no text.
 */
function Loading({ hasTitle }: { hasTitle: boolean }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  if (!isIOS) return <Spinner color={colors.Primary} />
  return (
    <>
      <ActivityIndicator />
      {hasTitle && (
        <Text variant="callout" color="gray1" style={styles.text}>
          {t('common.loading').toUpperCase()}
        </Text>
      )}
    </>
  )
}

/**
 * Without a `role` the line is ordinary text, which screen readers don't announce by themselves.
 */
const Line = ({ text, role }: { text: string; role?: 'alert' }) => (
  <Text role={role} variant="subhead" weight="500" style={styles.text}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  subtitle: { marginTop: 15 },
  button: { marginTop: Spacing.Large, alignSelf: 'center' },
})
