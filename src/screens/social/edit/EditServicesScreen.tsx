/*
 * Lets the user choose services, starting from the stored ones or none, and saves them through the
 * header's Done.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { ServicesPicker } from '#/features/people/ServicesPicker'
import { FormPage } from './FormPage'
import { isSameChoice, useProfileForm } from './useProfileForm'

export default function EditServicesScreen() {
  const stored = useUserStore(({ user }) => user.services)
  const [services, setServices] = useChanged(stored ?? [])
  // The same services chosen in another order are no change, so Done stays disabled for them.
  useProfileForm({ update: { services }, canSave: !isSameChoice(services, stored) })
  return (
    <FormPage>
      <ServicesPicker value={services} onChange={setServices} />
    </FormPage>
  )
}
