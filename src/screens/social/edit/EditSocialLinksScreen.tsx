/*
 * Edits the handles of all social networks at once, one input for each key of socialNetworkKeys.
 * They are kept and saved together as one object, so Done sends the unchanged ones along with the
 * changed.
 */
import { useShallow } from 'zustand/react/shallow'
import { socialLinksSelector, useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { socialNetworkKeys, socialNetworks } from '../socialNetworks'
import { useProfileForm } from './useProfileForm'

/** The most that the backend takes. */
const MAX_LENGTH = 300

export default function EditSocialLinksScreen() {
  // The shallow comparison looks at each link, so an object with the same links does not render
  // the form again.
  const stored = useUserStore(useShallow(socialLinksSelector))
  const [socialLinks, setLinks] = useChanged(stored)
  // Compared key by key, because each keystroke makes a new object: a letter typed and deleted
  // again leaves equal strings, and Done is disabled once more.
  const form = useProfileForm({
    update: { socialLinks },
    canSave: socialNetworkKeys.some((key) => socialLinks[key] !== stored[key]),
  })
  return (
    <ScreenScrollView>
      <Row.Group>
        {socialNetworkKeys.map((key) => (
          <Row.Input
            key={key}
            {...form}
            title={socialNetworks[key].label}
            placeholder="@handle"
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={MAX_LENGTH}
            value={socialLinks[key]}
            onChangeText={(handle) => setLinks((links) => ({ ...links, [key]: handle }))}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
