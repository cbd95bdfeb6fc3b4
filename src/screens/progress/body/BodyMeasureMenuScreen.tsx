/*
 * Shows the body sites as a list that is both a menu and its own settings page. The header button
 * switches `isEditing`, which changes what a press does and whether a drag is stored. The sites,
 * their order and the measurements live in the measurement store, while the editing state is local
 * and starts switched off.
 */
import { useState } from 'react'
import { useFreshMeasurements } from '#/features/body/useFreshMeasurements'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { type MeasureBodyPartSetting, useMeasurementStore } from '#/state/body/measurementStore'
import { Header, Spacing, useTabBarCover } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import {
  NestableDraggableFlatList,
  NestableScrollContainer,
} from '#/ui/lists/NestableDraggableFlatList'
import { SiteRow } from './SiteRow'

/** The measured sites with their newest values. While editing, they are ordered and hidden here. */
export default function BodyMeasureMenuScreen({ navigation }: ScreenProps<'BodyMeasureMenu'>) {
  useFreshMeasurements('circumferences')
  const { t } = useLocalize()
  const sites = useMeasurementStore((store) => store.measureBodyParts)
  const history = useMeasurementStore((store) => store.measurementHistory)
  // The actions are read once without subscribing; the two selectors above are what renders the
  // screen again after a change.
  const { handleMeasurementSettings, reorderBodyMeasurements } = useMeasurementStore.getState()
  const [isEditing, setEditing] = useState(false)

  useHeader({
    headerRight: () => (
      <Header.Button
        isPreferred={isEditing}
        title={isEditing ? t('common.button.ok').toUpperCase() : t('common.button.edit')}
        onPress={() => setEditing(!isEditing)}
      />
    ),
  })

  const tabBar = useTabBarCover()
  // Takes the first match, so the result is the newest only as long as the store keeps its history
  // newest first. A site without measurements gives undefined.
  const newestOf = ({ name }: MeasureBodyPartSetting) =>
    history.find(({ bodyPart }) => bodyPart === name)?.circumference

  // While editing, a press changes the site's setting. Otherwise a site with a value opens its
  // history, and one without goes straight to the form for a first entry.
  function press(site: MeasureBodyPartSetting) {
    if (isEditing) handleMeasurementSettings(site)
    else if (newestOf(site)) navigation.navigate('BodyMeasurement', { measurePart: site.name })
    else navigation.navigate('AddBodyMeasurement', { bodyPart: site.name })
  }

  return (
    <NestableScrollContainer contentContainerStyle={{ paddingBottom: tabBar + Spacing.Large }}>
      <NestableDraggableFlatList
        data={sites}
        initialNumToRender={sites.length}
        keyExtractor={({ name }) => `draggable-item-${name}`}
        renderItem={({ item, ...row }) => (
          <SiteRow
            {...row}
            isEditing={isEditing}
            site={item}
            newest={newestOf(item)}
            onPress={() => press(item)}
          />
        )}
        onDragEnd={({ data }) => isEditing && reorderBodyMeasurements(data)}
      />
    </NestableScrollContainer>
  )
}
