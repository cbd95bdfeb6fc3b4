import type { FormStack } from '#/features/coach/pupilActions'
import { PupilDetailsNavigator } from '#/navigation/navigator'

/**
 * Where the forms open that are chosen in the list of pupils: in the pane beside it, over the pupil's
 * page. In the list's place they would stand beside somebody else's, and be taken for theirs.
 */
export function formStack(pupilId: string, list: FormStack): FormStack {
  const pane = PupilDetailsNavigator
  if (!pane.isMounted()) return list
  const page = { name: 'PupilDetails', params: { pupilId } }
  return {
    navigate: (...[name, params]) => pane.show(page, { name, params }),
    replace: pane.replace,
  }
}
