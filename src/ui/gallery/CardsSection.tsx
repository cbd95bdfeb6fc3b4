/*
 * Puts the card pieces, and some smaller ones such as avatars, dates and a bottom bar, on show in
 * named specimens. Gallery renders Content, and Cards fills the samples with fixed texts, dates
 * and one generated picture. Most presses go through log from useLog, whose output is drawn above
 * the specimens as logged. The keyboard button is different: it writes to a store that lives
 * outside this component.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { ContainerTitleWithIcon } from '../components/cards/ContainerTitleWithIcon'
import { ImageGradientCard } from '../components/cards/ImageGradientCard'
import { MessageCard } from '../components/cards/MessageCard'
import { ProfileCard } from '../components/cards/ProfileCard'
import { ProfilePhoto } from '../components/cards/ProfilePhoto'
import { RowItemWithImage } from '../components/cards/RowItemWithImage'
import { SyncIcon } from '../components/cards/SyncIcon'
import { ThemedContainer } from '../components/cards/ThemedContainer'
import { BottomTab } from '../components/pieces/BottomTab'
import { Container } from '../components/pieces/Container'
import { ExpandableText } from '../components/pieces/ExpandableText'
import { PaperDateComponent } from '../components/pieces/PaperDateComponent'
import { ShinyElement } from '../components/pieces/ShinyElement'
import { useWorkoutKeyboardShown } from '../components/workoutKeyboardShown'
import { icons } from '../icons/icons'
import { Text } from '../text/Text'
import { picture } from './ImagesSection'
import { type GallerySection, Specimen } from './section'
import { useLog } from './useLog'

/**
 * Cards can be named before its declaration because function declarations are hoisted. The
 * constants it reads from further down, roles and styles, are assigned by the time it first
 * renders.
 */
export const cardsSection: GallerySection = { title: 'Cards', Content: Cards }

/**
 * Built once while the module loads, so picture has to be initialised by then. An import from
 * ImagesSection back to this section could break that order.
 */
const image = picture('orange', 'purple')
/**
 * Feeds three samples: a row's description, the long text limited to one line, and the short text.
 * The last one takes slice(0, 17), which gives "Three days a week", so a change to the opening
 * words changes that sample too.
 */
const description =
  'Three days a week around squat, bench press and deadlift. The weight goes up whenever all sets were done, and every fourth week is lighter, so that the joints keep up with the muscles. Made for the first two years of training, and for coming back after a long break.'

/**
 * The three SyncIcon items are a record without times, one updated after its sync (updatedAt 2
 * against syncedAt 1) and one with a sync time alone. The paper date is 5 March 2024, because the
 * Date constructor counts months from 0. The keyboard button hands setState a function, so each
 * press flips the store's present value, although Cards doesn't subscribe to it.
 */
function Cards() {
  // log('plan') and its like are called during the render, and what they return becomes the
  // handler for the press.
  const [log, logged] = useLog()
  return (
    <>
      {logged}
      <Specimen name="cards">
        <ProfileCard
          icon={icons.chart}
          title="Progress"
          description="Volume and records"
          onPress={log('progress')}
        />
        <ImageGradientCard image={image} accessibilityLabel="Plan" onPress={log('plan')}>
          <View />
          <Text variant="headline">Five by five</Text>
        </ImageGradientCard>
        <ThemedContainer header="This week" onPress={log('week')}>
          <ContainerTitleWithIcon icon={icons.chart} title="Volume" withArrow />
          <Text variant="title2">12,400 kg</Text>
        </ThemedContainer>
        <MessageCard
          title="Invitation"
          message="Ada would like to coach you."
          buttons={[{ title: 'Reject' }, { title: 'Accept', variant: 'default' }]}
        />
        <RowItemWithImage
          image={image}
          title="Five by five"
          description={description}
          onPress={log('row')}
        />
      </Specimen>
      <Specimen name="avatars, dates and clouds">
        <View style={styles.row}>
          <ProfilePhoto size="xs" />
          <ProfilePhoto role={roles.coach} image={image} onPress={log('coach')} />
          <ProfilePhoto role={roles.user} size="xxl" variant="editable" />
          <PaperDateComponent>{new Date(2024, 2, 5)}</PaperDateComponent>
          <SyncIcon item={{}} />
          <SyncIcon item={{ syncedAt: 1, updatedAt: 2 }} />
          <SyncIcon item={{ syncedAt: 1 }} />
        </View>
      </Specimen>
      <Specimen name="long text">
        <ExpandableText numberOfLines={1}>{description}</ExpandableText>
      </Specimen>
      <Specimen name="short text">
        <Container>
          <ExpandableText numberOfLines={2}>{description.slice(0, 17)}</ExpandableText>
        </Container>
      </Specimen>
      <Specimen name="shimmer">
        <ShinyElement>
          <Text variant="largeTitle">Welcome</Text>
        </ShinyElement>
      </Specimen>
      <Specimen name="bottom bar">
        <View style={styles.editor}>
          <Button
            title="Workout keyboard"
            onPress={() => useWorkoutKeyboardShown.setState((isShown) => !isShown)}
          />
          <BottomTab>
            <BottomTab.Icon {...icons.trash} aria-label="Clear" onPress={log('clear')} />
            <BottomTab.Icon {...icons.plus} aria-label="Add" onPress={log('add')} />
          </BottomTab>
        </View>
      </Specimen>
    </>
  )
}

const roles = { coach: 'coach', user: 'user' }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  editor: { height: 110 },
})
