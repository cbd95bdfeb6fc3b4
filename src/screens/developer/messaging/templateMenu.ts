/*
 * Builds the menu for managing welcome templates: a submenu per collection, with an entry per
 * country, plus entries to add or delete. Editing happens on the Notes screen, whose submit
 * handler saves under the collection's name and the country.
 */
import { Navigation } from '#/navigation/navigationService'
import { type Collection, MessageTemplates } from '#/state/admin/messageTemplates'
import { Alert, AlertPrompt, type ContextMenuAction } from '#/ui'

export function templateMenu(collections: [string, Collection][]): ContextMenuAction[] {
  return [
    ...collections.map(([name, templates]) => ({
      title: name,
      actions: collectionMenu(name, templates),
    })),
    {
      title: 'Add Template Collection',
      onPress: () => AlertPrompt('Enter Template Name', undefined, MessageTemplates.addCollection),
    },
  ]
}

/**
 * A collection maps a country code to its text, so the entries double as the list of countries
 * covered.
 */
function collectionMenu(name: string, templates: Collection): ContextMenuAction[] {
  return [
    ...Object.entries(templates).map(([country, notes]) => ({
      title: country,
      onPress: () => editTemplate(name, country, { title: `(${country}) "${name}"`, notes }),
    })),
    {
      title: 'Add Template Message',
      onPress: () =>
        AlertPrompt('Enter Country Code', 'Enter the country code for the template', (country) =>
          editTemplate(name, country),
        ),
    },
    { title: 'Delete Collection', destructive: true, onPress: () => askToDelete(name) },
  ]
}

/**
 * A given start replaces the default as a whole, so it has to carry both title and notes. The
 * welcome menu relies on the default for a new template.
 */
export function editTemplate(
  name: string,
  country: string,
  start = { title: 'Welcome Message', notes: '' },
) {
  Navigation.navigate('Notes', {
    ...start,
    submitText: 'Save',
    disableEqualCheck: true,
    // Name and country are captured when the editor opens, so the text is saved to the template it
    // was opened for.
    onSubmit: (text?: string) => MessageTemplates.save(name, country, text),
  })
}

function askToDelete(name: string) {
  Alert.alert(
    'Delete Collection',
    `Are you sure you want to delete the template collection "${name}"?`,
    [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Delete',
        style: 'destructive',
        onPress: () => MessageTemplates.deleteCollection(name),
      },
    ],
  )
}
