import type { PropsWithChildren } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { isIOS } from '#/platform/flags'
import { BlurViewIos } from '../images/BlurViewIos'
import { Radius } from '../layout/radius'
import { useTheme } from '../theme/ThemeContext'
import { Spinner } from './Spinner'

/** Covers the app while something has to finish first; neither fingers nor keys get through. */
export function ModalSpinner({ visible }: { visible: boolean }) {
  const { colors } = useTheme()
  if (!visible) return null
  return (
    <Cover>
      <View style={styles.dimmed} testID="modal-spinner">
        <BlurViewIos blurType={colors.Mode} style={[styles.box, isIOS && styles.lifted]}>
          <Spinner color={isIOS ? undefined : colors.Primary} />
        </BlurViewIos>
      </View>
    </Cover>
  )
}

function Cover({ children }: PropsWithChildren) {
  // On iOS a modal would not open over another one.
  if (isIOS) return <FullWindowOverlay>{children}</FullWindowOverlay>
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
  // Elsewhere the box is invisible, and its shadow would not be.
  lifted: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 7 },
    shadowOpacity: 0.43,
    shadowRadius: 9.51,
  },
})
