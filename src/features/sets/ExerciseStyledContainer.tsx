/*
 * Draws the coloured frame round an exercise, whether it stands alone or is one member of a
 * superset. `ExerciseStyledContainer` hands all its frame props to `SupersetWrapper` and puts
 * `SupersetTitle` above the children of the first member only, so that the members stacked below
 * it read as one block. `SupersetStyledContainer` takes the other way: a single frame with both
 * edges, for members that bring no frame of their own.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { Divider, Text, useStyles } from '#/ui'
import { namedGroup } from '#/ui/layout/namedGroup'
import { exContainerStylesheet } from './cellStyles'

interface Props extends PropsWithChildren {
  /** Tells a screen reader which exercise it has come to: its sets look alike. */
  name?: string
  isSuperset?: boolean
  /**
   * True for the first member, false for the last, null or absent for one in between. It counts
   * only together with `isSuperset`.
   */
  supersetStarts?: boolean | null
  /** A card. Otherwise the frame spans the width. */
  variant?: 'rounded' | 'flat'
  /**
   * Takes away the title's indent as well as the line under it.
   */
  hideDivider?: boolean
  style?: StyleProp<ViewStyle>
}

/** The frame of an exercise. The members of a superset join into one block under its title. */
export function ExerciseStyledContainer({ children, ...frame }: Props) {
  return (
    <SupersetWrapper {...frame}>
      {frame.isSuperset && frame.supersetStarts && <SupersetTitle {...frame} />}
      {children}
    </SupersetWrapper>
  )
}

export function SupersetWrapper(props: Props) {
  const { name, isSuperset, supersetStarts, variant, style, children } = props
  const { t } = useLocalize()
  const styles = useStyles(exContainerStylesheet)
  const isRounded = variant === 'rounded'
  // Compared strictly, because null must match neither end: such a member falls through to
  // `supersetMiddle` and loses all its corners.
  const isFirst = isSuperset && supersetStarts === true
  const isLast = isSuperset && supersetStarts === false
  // Later styles win. A rounded first member keeps the large radius at its top, while
  // `supersetStart` sets the bottom corners to 0 and replaces the background. Only a lone exercise
  // or the last member gets the gap below, or the block would fall apart.
  return (
    <View
      {...namedGroup(name && isSuperset ? labelled(t('workout.superset'), name) : name)}
      style={[
        isRounded ? styles.rounded : styles.flat,
        isRounded && (!isSuperset || isLast) && styles.apart,
        isFirst && [styles.supersetStart, !isRounded && styles.topEdge],
        isLast && [styles.supersetEnd, !isRounded && styles.bottomEdge],
        isSuperset && !isFirst && !isLast && styles.supersetMiddle,
        style,
      ]}
    >
      {children}
    </View>
  )
}

export function SupersetTitle({ variant, hideDivider }: Pick<Props, 'variant' | 'hideDivider'>) {
  const { t } = useLocalize()
  const styles = useStyles(exContainerStylesheet)
  return (
    <View>
      <Text
        variant="subhead"
        weight="600"
        color="secondary"
        style={[styles.supersetTitle, !hideDivider && styles.indented]}
      >
        {t('workout.superset').toUpperCase()}
      </Text>
      {variant === 'rounded' && !hideDivider && <Divider />}
    </View>
  )
}

/** One frame around all the members of a superset. */
export function SupersetStyledContainer(props: PropsWithChildren<{ titleEnd?: ReactNode }>) {
  const styles = useStyles(exContainerStylesheet)
  return (
    <View style={[styles.supersetStart, styles.topEdge, styles.bottomEdge]}>
      <View style={styles.titleLine}>
        <SupersetTitle />
        {props.titleEnd}
      </View>
      {props.children}
    </View>
  )
}
