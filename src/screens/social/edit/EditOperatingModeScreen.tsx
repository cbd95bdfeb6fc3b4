import { useState } from 'react'
import { useUserStore } from '#/auth/userStore'
import { OperatingModesPicker } from '#/features/people/OperatingModesPicker'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function EditOperatingModeScreen() {
  const stored = useUserStore(({ user }) => user.operatingMode)
  const [operatingMode, setMode] = useState(stored)
  useProfileForm({ update: { operatingMode }, canSave: operatingMode !== stored })
  return (
    <FormPage>
      <OperatingModesPicker value={operatingMode} onChange={setMode} />
    </FormPage>
  )
}
