import { useState } from 'react'
import { switchAccount } from '#/auth/switchAccount'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Alert, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

const SHORTEST_TOKEN = 20

export default function ChangeUserContextScreen() {
  const [token, setToken] = useState('')

  function submit() {
    if (token.length < SHORTEST_TOKEN) return Alert.alert('Invalid token')
    withSpinner(switchAccount(token)).then(() => setToken(''), reportFailure)
  }

  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Input
          placeholder="Token"
          secureTextEntry
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          value={token}
          onChangeText={setToken}
          onSubmitEditing={submit}
        />
        <Row.Button title="Switch Context" variant="primary" isPreferred onPress={submit} />
      </Row.Group>
    </ScreenScrollView>
  )
}
