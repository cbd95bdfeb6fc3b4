import { crash } from '#/platform/crash'
import { ScreenScrollView, Toast } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

function provoke(kind: 'script' | 'native') {
  // A page outlives its crash, and would show no sign of it.
  if (crash.testCrash(kind)) Toast.info({ text: 'Test crash provoked' })
  else Toast.warning({ text: "This device can't provoke that crash" })
}

export default function CrashlyticsScreen() {
  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Button title="Firebase Crash" onPress={() => provoke('script')} />
        <Row.Button title="Sentry Native Crash" onPress={() => provoke('native')} />
      </Row.Group>
    </ScreenScrollView>
  )
}
