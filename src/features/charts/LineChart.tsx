import { Fragment, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { useLocalize } from '#/localization/LocalizationContext'
import { toSentence } from '#/localization/sentence'
import { useFirstDownload } from '#/services/firstDownload'
import { createStyleSheet, EmptyPlaceholder, Radius, Text, useOnLayout, useStyles } from '#/ui'
import { AxisLabel, LABEL_HEIGHT } from './kit/AxisLabel'
import { DotPicker } from './kit/DotPicker'
import { describeLines, describePoint, formatNumber } from './kit/describe'
import { layOutPlot } from './kit/plot'
import type { Line, Range } from './kit/types'

const DATE_AXIS_HEIGHT = 22
const FADE_IN = { animationName: { from: { opacity: 0 } }, animationDuration: 300 }

interface Props {
  /** The first one labels the value axis. Keep the list the same while its data is. */
  lines: readonly Line[]
  /** Without the dates below. */
  height: number
  /** Left out, from the earliest point to the latest. */
  timeRange?: Range
  /** Left out, round dates. Those that would touch are dropped. */
  dateTicks?: readonly number[]
  dateFormat?: string
  hideValues?: boolean
  /** Left out, the chart says "No data" when its first line has no point. */
  isEmpty?: boolean
  /** With the point's place in the first line's data. */
  onPointPress?: (index: number) => void
}

/** Values over time, as wide as its parent. Time runs to the right in every language. */
export function LineChart(props: Props) {
  const { lines, height, timeRange, dateTicks, dateFormat = 'DD.MM.YY', hideValues } = props
  const [main] = lines
  const { isEmpty = !main?.data.length, onPointPress } = props
  const { t, moment, locale } = useLocalize()
  const styles = useStyles(themed)
  const { width, onLayout } = useOnLayout()
  const isStill = useReducedMotion()
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)

  // biome-ignore lint/correctness/useExhaustiveDependencies: labels follow the language
  const { plot, description } = useMemo(
    () => ({
      description: describeLines(lines),
      plot: layOutPlot({
        // Thousands of points are not placed before the width is known.
        lines: width > 0 ? lines : [],
        width,
        height,
        timeRange,
        dateTicks,
        formatDate: (time) => moment(time).format(dateFormat),
        formatValue: hideValues ? undefined : (lines[0]?.formatLabel ?? formatNumber),
      }),
    }),
    [lines, width, height, timeRange, dateTicks, dateFormat, hideValues, locale],
  )

  if (isEmpty && isDownloading) {
    return (
      <EmptyPlaceholder loading style={[styles.middle, { height: height + DATE_AXIS_HEIGHT }]} />
    )
  }
  return (
    <LeftToRight onLayout={onLayout} style={{ height: height + DATE_AXIS_HEIGHT }}>
      {width > 0 && (
        <View accessible role="img" aria-label={description} style={StyleSheet.absoluteFill}>
          {plot.grid.map(({ y, text }) => (
            <Fragment key={y}>
              <View style={[styles.gridLine, { top: y, left: plot.gutter }]} />
              {text && <AxisLabel style={{ top: y - LABEL_HEIGHT / 2, left: 0 }}>{text}</AxisLabel>}
            </Fragment>
          ))}
          {/* Other data gives another key, and fades in. */}
          <Animated.View
            key={lines.map(({ data }) => data.length).join()}
            style={isStill ? undefined : FADE_IN}
          >
            <Svg width={width} height={height} fill="none" strokeLinecap="round">
              {plot.lines.map(({ color, dotColor, width: thickness = 1.5, path, dots, points }) => (
                <Fragment key={color}>
                  <Path d={path} stroke={color} strokeWidth={thickness} strokeLinejoin="round" />
                  {(dotColor || points.length === 1) && (
                    <Path
                      d={dots}
                      stroke={dotColor ?? color}
                      strokeWidth={points.length > width / 3 ? 2 : 5}
                    />
                  )}
                </Fragment>
              ))}
            </Svg>
          </Animated.View>
          {plot.dates.map(({ text, ...box }) => (
            <AxisLabel key={text} style={[styles.date, box]}>
              {text}
            </AxisLabel>
          ))}
        </View>
      )}
      {isEmpty && (
        <View style={[styles.middle, { height }]}>
          <Text variant="subhead" color="inactive" style={styles.noData}>
            {toSentence(t('common.no_data'))}
          </Text>
        </View>
      )}
      {onPointPress && main && (
        <DotPicker
          points={plot.lines[0]?.points ?? []}
          nameOf={(index) => {
            const point = main.data[index]
            return point ? describePoint(point, main.formatLabel) : ''
          }}
          onPick={onPointPress}
        />
      )}
    </LeftToRight>
  )
}

const themed = createStyleSheet((colors) => ({
  gridLine: {
    position: 'absolute',
    right: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: colors.Gray(4),
  },
  date: { bottom: 4, textAlign: 'center' },
  // A lone point lies in the very middle, and stays in sight.
  middle: { alignItems: 'center', justifyContent: 'center', paddingBottom: 64 },
  noData: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: Radius.Small,
    overflow: 'hidden',
    backgroundColor: colors.Gray(6),
  },
}))
