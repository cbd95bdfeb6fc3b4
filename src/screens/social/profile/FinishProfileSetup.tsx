/*
 * Shows what is still to be done on a profile as a carousel of cards under a count of finished
 * steps. The hook supplies just the open steps and the total, from which the finished ones are
 * derived. Each step is spread into a card, whose button carries the step's own action.
 */
import { View } from 'react-native'
import {
  type FinishProfileStep,
  useFinishProfileSteps,
} from '#/features/people/useFinishProfileSteps'
import { useLocalize } from '#/localization/LocalizationContext'
import {
  Button,
  createStyleSheet,
  FlatListCarousel,
  Icon,
  Radius,
  ScreenDivider,
  Spacer,
  Spacing,
  Text,
  useStyles,
} from '#/ui'

/**
 * Gives the carousel its item width and the card its width and least height. The first two must
 * agree, or the carousel would reckon with another width than the cards have.
 */
const CARD_SIDE = 200

/** A card for each thing that the user's profile lacks. */
export function FinishProfileSetup() {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // These are the steps still open: with a total of 5 and 2 of them left, the heading says that 3
  // are finished. When none is left the whole section goes, its divider included. Titles are the
  // keys of the list, so they must differ.
  const { steps, totalStepsCount: total } = useFinishProfileSteps()
  if (steps.length === 0) return null
  return (
    <View>
      <View style={styles.heading}>
        <Text weight="bold" role="heading" aria-level={2}>
          {t('social.complete_profile.complete_your_profile_title')}
        </Text>
        <Text variant="footnote" weight="600" color="inactive">
          <Text variant="footnote" weight="600" color="primary" tabular>
            {t('social.complete_profile.finished_of_total', {
              finished: total - steps.length,
              total,
            })}
          </Text>{' '}
          {t('social.complete_profile.number_completed')}
        </Text>
      </View>
      <FlatListCarousel
        itemWidth={CARD_SIDE}
        data={steps}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <FinishStep {...item} />}
      />
      <Spacer x={2} />
      <ScreenDivider />
    </View>
  )
}

/**
 * Size and colour stand after the spread icon and button, so they win over values that a step
 * might bring.
 */
function FinishStep({ title, description, icon, button }: FinishProfileStep) {
  const styles = useStyles(themed)
  return (
    <View style={styles.card}>
      <View style={styles.about}>
        <View style={styles.circle}>
          <Icon {...icon} size={25} />
        </View>
        <Text variant="footnote" weight="600" style={styles.centred}>
          {title}
        </Text>
        <Text variant="caption2" weight="300" style={styles.centred}>
          {description}
        </Text>
      </View>
      <Button {...button} size="small" color="secondary" />
    </View>
  )
}

/**
 * The text part grows to fill the card, which keeps the button at the bottom when descriptions
 * differ in length. A long description can make the card taller, as its height is only a minimum.
 */
const themed = createStyleSheet((colors) => ({
  heading: { gap: 2, marginTop: 14, marginBottom: 4, marginHorizontal: Spacing.Horizontal },
  card: {
    flexGrow: 1,
    width: CARD_SIDE,
    minHeight: CARD_SIDE,
    gap: Spacing.Base,
    padding: 10,
    borderRadius: Radius.Medium,
    borderWidth: 1,
    borderColor: colors.Border,
  },
  about: { flexGrow: 1, alignItems: 'center', gap: 4 },
  circle: {
    width: 50,
    height: 50,
    marginVertical: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
    borderWidth: 1,
    borderColor: colors.Font,
  },
  centred: { textAlign: 'center' },
}))
