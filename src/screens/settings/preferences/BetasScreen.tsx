/*
 * Lets the user switch the chat beta on and off, with a second way to turn it off at the bottom.
 * Both controls write through setBetas, and useBetas supplies the values that they show.
 */
import { StyleSheet } from 'react-native'
import { useBetas } from '#/services/betas'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

export default function BetasScreen() {
  const { betas, hasAnyBetaEnabled, setBetas } = useBetas()
  // The last button lists the betas that it turns off by name, so a beta added above must also be
  // added to its setBetas call. Its group is disabled while no beta is on, when it would have
  // nothing to do.
  return (
    <ScreenScrollView>
      <Row.Group footerTitle="Beta features are experimental features that are not yet ready for production, they may contain bugs and may not work as expected.">
        <Row.Switch
          title="💬 Chat"
          label="Chat Beta is a new feature that allows you to chat with other users. This feature enables you to send and receive messages, workouts, routines, and workout plans."
          value={betas.chat}
          onChange={(chat) => setBetas({ chat })}
        />
      </Row.Group>
      <Row.Group variant="danger" disabled={!hasAnyBetaEnabled}>
        <Row.Button
          hideArrow
          title="Disable All"
          titleStyles={styles.disableAll}
          onPress={() => setBetas({ chat: false })}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({ disableAll: { fontWeight: '500' } })
