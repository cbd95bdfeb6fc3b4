import { type PropsWithChildren, useEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { Button } from '../buttons/Button'
import { TopWindow } from '../components/portal/TopWindow'
import { BlurViewIos } from '../images/BlurViewIos'
import { Radius } from '../layout/radius'
import { useCloseByBack } from '../layout/useCloseByBack'
import { useTheme } from '../theme/ThemeContext'
import { Spinner } from './Spinner'

/** Most waits are over by then, and a button that comes and goes would only disturb. */
const PATIENCE = 3000

interface Props {
  visible: boolean
  /** For what can take long: offered once it does. */
  onCancel?: () => void
}

/**
 * Covers the app while something has to finish first; neither fingers nor keys get through, nor a
 * browser's Back: what has finished goes on from the screen where it was started.
 */
export function ModalSpinner({ visible, onCancel }: Props) {
  const { colors } = useTheme()
  useCloseByBack(stay, visible)
  if (!visible) return null
  return (
    <Cover>
      <View style={styles.dimmed} testID="modal-spinner">
        <BlurViewIos blurType={colors.Mode} style={[styles.box, isIOS && styles.lifted]}>
          <Spinner color={isIOS ? undefined : colors.Primary} />
        </BlurViewIos>
        {onCancel && <CancelButton onPress={onCancel} />}
      </View>
    </Cover>
  )
}

const stay = () => {}

function CancelButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocalize()
  const [isShown, setIsShown] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])

  if (!isShown) return null
  return <Button title={t('common.button.cancel')} style={styles.cancel} onPress={onPress} />
}

function Cover({ children }: PropsWithChildren) {
  // On iOS a `Modal` would not open over another one (React Native 0.88).
  if (isIOS) return <TopWindow isModal>{children}</TopWindow>
  return (
    <Modal transparent statusBarTranslucent>
      {children}
    </Modal>
  )
}

const styles = StyleSheet.create({
  dimmed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: isIOS ? 'rgba(0,0,0,0.3)' : 'rgba(0,0,0,0.4)',
  },
  box: { padding: 20, borderRadius: Radius.Medium },
  // Beneath the spinner, which stays in the middle.
  cancel: { position: 'absolute', top: '60%' },
  // Only iOS fills the box. Elsewhere there would be a shadow of nothing.
  lifted: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 7 },
    shadowOpacity: 0.43,
    shadowRadius: 9.51,
  },
})
