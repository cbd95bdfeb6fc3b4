import { clipboard } from '#/platform/clipboard'
import { Toast } from '#/services/feedback/toast'

export async function copy(text: string) {
  if (!(await clipboard.setText(text))) Toast.error({ text: 'The clipboard is not available' })
}
