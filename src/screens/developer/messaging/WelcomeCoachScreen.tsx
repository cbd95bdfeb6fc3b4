/*
 * Lists the coaches who are due a welcome message and offers a menu of message templates for each.
 * The template collections feed both the header menu, where they are managed, and the row menus,
 * where they are used. Once a message has been sent, its coach is taken off the local list without
 * a reload.
 */
import { useCallback, useEffect, useState } from 'react'
import { Api, type PublicProfileBaseDto } from '#/api'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useTemplateCollections } from '#/state/admin/messageTemplates'
import {
  EmptyListPlaceholder,
  Header,
  icons,
  ScreenFlatList,
  Toast,
  WrappedContextMenu,
} from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { templateMenu } from './templateMenu'
import { countryOf, welcomeMenu } from './welcomeMenu'

export default function WelcomeCoachScreen() {
  const collections = useTemplateCollections()
  const [coaches, setCoaches] = useState<PublicProfileBaseDto[]>([])
  // True until the first load settles; later refreshes do not set it again.
  const [isLoading, setLoading] = useState(true)
  useHeader({ headerRight: () => <Header.Options actions={templateMenu(collections)} /> })

  const refresh = useCallback(async () => {
    // The failure handler settles the promise, so loading ends either way and coaches already
    // shown stay after a failed refresh.
    await Api.Admin.adminUsersCoachWelcomeGet().then(setCoaches, reportFailure)
    setLoading(false)
  }, [])
  // The void keeps the promise from being returned, as React expects an effect to return a cleanup
  // function or nothing.
  useEffect(() => void refresh(), [refresh])

  function renderCoach({ item: coach }: { item: PublicProfileBaseDto }) {
    // Filters the list as it stands when the message has gone out, which may have been refreshed
    // since this row was drawn.
    const remove = () => setCoaches((shown) => shown.filter(({ id }) => id !== coach.id))
    const actions = welcomeMenu(coach, collections, remove)
    return (
      <WrappedContextMenu dropdownMenuMode actions={actions}>
        <Row.Button
          isNewDesign
          isFirst
          isLast
          icon={coach.profilePhoto ?? icons.personOutline}
          headerTitle={coach.bio ?? undefined}
          title={`${coach.displayName ?? ''} ${coach.userName}`}
          label={`${coach.role} (${countryOf(coach)})`}
          onPress={() => actions.length || Toast.info({ text: 'Add a template collection first' })}
        />
      </WrappedContextMenu>
    )
  }

  return (
    <ScreenFlatList<PublicProfileBaseDto>
      data={coaches}
      keyExtractor={({ id }) => id}
      renderItem={renderCoach}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
      ListEmptyComponent={<EmptyListPlaceholder loading={isLoading} title="No new coaches" />}
    />
  )
}
