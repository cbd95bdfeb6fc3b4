import { random } from '#/utils/lists'
import { Row, ScreenScrollView, Toast } from '../kit'

const KINDS = [
  {
    title: 'Success',
    type: 'success',
    texts: [
      'Friend request sent!',
      'Workout submitted!',
      'You are so funny 🤣🤣',
      'The operation completed successfully',
    ],
  },
  { title: 'Warning', type: 'warning', texts: ['Warning message!', "Please don't do that ☹️"] },
  {
    title: 'Error',
    type: 'error',
    texts: [
      'Something went wrong...',
      'Undefined is not a function 🚨',
      'You are not authorized 🥲',
    ],
  },
] as const

export default function ToastManagerScreen() {
  return (
    <ScreenScrollView>
      <Row.Group>
        {KINDS.flatMap(({ title, type, texts }) =>
          [true, false].map((autoHide) => (
            <Row.Button
              key={`${type} ${autoHide}`}
              title={title}
              label={autoHide ? 'Auto Hide ON' : 'Auto Hide OF'}
              onPress={() => Toast.show({ type, autoHide, text: random<string>(texts) })}
            />
          )),
        )}
      </Row.Group>
    </ScreenScrollView>
  )
}
