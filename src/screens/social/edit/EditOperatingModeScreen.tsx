/*
 * Lets the user pick an operating mode. The pick starts from the stored one and goes out with the
 * header's Done, which is disabled while both are the same.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { OperatingModesPicker } from '#/features/people/OperatingModesPicker'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function EditOperatingModeScreen() {
  const stored = useUserStore(({ user }) => user.operatingMode)
  const [operatingMode, setMode] = useChanged(stored)
  useProfileForm({ update: { operatingMode }, canSave: operatingMode !== stored })
  return (
    <FormPage>
      <OperatingModesPicker value={operatingMode} onChange={setMode} />
    </FormPage>
  )
}
