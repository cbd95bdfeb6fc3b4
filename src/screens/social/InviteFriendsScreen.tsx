/*
 * Lists contacts as rows with a name, a picture and an invite button. The list is fed from a
 * constant in this module that holds no entries, so it draws no rows.
 */
import { ContactRowBase } from '#/features/people/ContactRowBase'
import { useLocalize } from '#/localization/LocalizationContext'
import { Alert, DividerSeparator, ScreenFlatList } from '#/ui'

/**
 * The order is the order of preference for the name on the row, and the Contact type takes its
 * fields from here as well.
 */
const NAME_FIELDS = ['givenName', 'displayName', 'familyName', 'middleName', 'company'] as const

type Contact = Partial<Record<(typeof NAME_FIELDS)[number] | 'thumbnailPath', string>>

/** The app doesn't ask for the device's address book. */
const contacts: Contact[] = []

export default function InviteFriendsScreen() {
  return (
    <ScreenFlatList
      data={contacts}
      renderItem={({ item }) => <ContactRow contact={item} />}
      ItemSeparatorComponent={DividerSeparator}
    />
  )
}

function ContactRow({ contact }: { contact: Contact }) {
  const { t } = useLocalize()
  // Takes the first field with any text, passing over empty strings as well as missing fields. A
  // contact with just a familyName and a company goes by the familyName.
  const name = NAME_FIELDS.map((field) => contact[field]).find(Boolean)
  return (
    <ContactRowBase
      userName={name ?? t('social.friends.unknown')}
      image={contact.thumbnailPath ? { uri: contact.thumbnailPath } : undefined}
      subtitle={t('social.friends.invite_on_trenvo')}
      actionButton={{ title: t('social.friends.invite'), onPress: () => Alert.notImplemented() }}
    />
  )
}
