/*
 * Asks which services a trainer provides, inside whichever page component it is given, so both
 * questionnaires share it. The picks stay in local state until the button answers, and it is
 * disabled while none is picked.
 */
import { type ComponentType, useState } from 'react'
import type { TrainerServices } from '#/api'
import { ServicesPicker } from '#/features/people/ServicesPicker'
import { CHOICES_DELAY } from './Appearing'
import type { PageProps } from './page'
import { useStep } from './useStep'

export function ServicesStep({ Page }: { Page: ComponentType<PageProps> }) {
  const { answer } = useStep()
  const [services, setServices] = useState<TrainerServices[]>([])
  return (
    <Page
      title="onboarding.what_services_you_provide"
      footerProps={{ disabled: services.length === 0, onPress: () => answer({ services }) }}
    >
      <ServicesPicker value={services} onChange={setServices} animationDelay={CHOICES_DELAY} />
    </Page>
  )
}
