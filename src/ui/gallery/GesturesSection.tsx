/*
 * Gathers the pieces that answer to swipes, drags and pinches. Sets and Days keep their own lists
 * in state, since a swipe to the right can remove a row and a drag can reorder the days. Their
 * lists are plain strings, which serve as label and key at once. The accordion and the pinch
 * sample hold no state here.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Trenvo } from '../brand/Trenvo'
import { AccordionSection } from '../components/accordion/AccordionSection'
import { AccordionSectionBase } from '../components/accordion/AccordionSectionBase'
import { DraggableItemScale } from '../components/gestures/DraggableItemScale'
import { PanPinchView } from '../components/gestures/PanPinchView'
import { Row } from '../components/rows/Row'
import { SwipeableRow } from '../components/swipe/SwipeableRow'
import { SwipeToRemove } from '../components/swipe/SwipeToRemove'
import { SingleSwipeableProvider } from '../contexts/singleSwipeable'
import { icons } from '../icons/icons'
import { DraggableAccordionProvider } from '../lists/DraggableAccordionProvider'
import {
  NestableDraggableFlatList,
  NestableScrollContainer,
} from '../lists/NestableDraggableFlatList'
import { Text } from '../text/Text'
import { picture } from './ImagesSection'
import { type GallerySection, Specimen } from './section'
import { useLog } from './useLog'

/**
 * The accordion's renderItem sets the key on the row it returns, from the plan's title, so two
 * plans with the same title in one section would clash.
 */
export const gesturesSection: GallerySection = {
  title: 'Gestures',
  Content: () => (
    <>
      <Specimen name="swipeable rows">
        <Sets />
      </Specimen>
      <Specimen name="sections that fold during a drag">
        <Days />
      </Specimen>
      <Specimen name="accordion">
        <AccordionSection
          expandKey="gallery"
          section={{ title: 'Strength', data: ['Five by five', 'Peaking'] }}
          renderItem={(plan) => <Row.Button key={plan} title={plan} onPress={() => {}} />}
        />
      </Specimen>
      <Specimen name="pinch">
        <View style={styles.frame}>
          <PanPinchView minZoom={1} maxZoom={2}>
            <Trenvo size={200} />
          </PanPinchView>
        </View>
      </Specimen>
    </>
  ),
}

/**
 * Shows two kinds of swipeable row under one SingleSwipeableProvider, so that all of them share
 * its context. Swiping a set left is only logged, while swiping it right takes it out of the list.
 * The notification logs both directions and stays where it is.
 */
function Sets() {
  const [log, logged] = useLog()
  // Removal compares by value, so the names must be unique: deleting "Set 2" leaves "Set 1" and
  // "Set 3", whose keys are unchanged.
  const [sets, setSets] = useState(['Set 1', 'Set 2', 'Set 3'])
  return (
    <SingleSwipeableProvider>
      {logged}
      {sets.map((set) => (
        <SwipeToRemove
          key={set}
          itemKey={set}
          useAccordion
          leftIcon={icons.repeat}
          leftLabel={`Repeat ${set}`}
          rightLabel={`Delete ${set}`}
          onLeftSwipe={log(`repeated ${set}`)}
          onRightSwipe={() => setSets(sets.filter((other) => other !== set))}
        >
          <Row.Button title={set} onPress={log(`pressed ${set}`)} />
        </SwipeToRemove>
      ))}
      <SwipeableRow
        itemKey="notification"
        rightIcon={icons.eye}
        leftLabel="Read"
        onLeftSwipe={log('read')}
        onRightSwipe={log('deleted')}
      >
        <Row.Button title="Notification" icon={picture('tan', 'plum')} onPress={log('opened')} />
      </SwipeableRow>
    </SingleSwipeableProvider>
  )
}

/**
 * The list asks for a drag through the drag function it gives to each item, and isActive marks the
 * item being moved. The provider surrounds the whole list, so the AccordionSectionBase inside each
 * item can be reached by its context.
 */
function Days() {
  // Holds the order between drags. When a drag ends, data is the reordered list and has to be
  // stored: moving Legs to the top gives Legs, Push, Pull, and without setDays the list would
  // still be handed the old order.
  const [days, setDays] = useState(['Push', 'Pull', 'Legs'])
  return (
    <DraggableAccordionProvider delayToDrag={400}>
      <NestableScrollContainer style={styles.days}>
        <NestableDraggableFlatList
          data={days}
          keyExtractor={(day) => day}
          onDragEnd={({ data }) => setDays(data)}
          renderItem={({ item, drag, isActive }) => (
            <DraggableItemScale aria-label={item} drag={drag} isActive={isActive}>
              <Text variant="headline" style={styles.line}>
                {item}
              </Text>
              <AccordionSectionBase>
                <Text color="inactive" style={styles.line}>
                  Six exercises
                </Text>
              </AccordionSectionBase>
            </DraggableItemScale>
          )}
        />
      </NestableScrollContainer>
    </DraggableAccordionProvider>
  )
}

/**
 * The fixed height of days bounds the inner scroll container within the gallery's own scrolling
 * page. In frame, the hidden overflow clips the mark, which would grow from 200 to 400 at the
 * largest zoom of 2.
 */
const styles = StyleSheet.create({
  days: { height: 240 },
  line: { paddingVertical: 8, paddingHorizontal: 16 },
  frame: { alignItems: 'center', overflow: 'hidden' },
})
