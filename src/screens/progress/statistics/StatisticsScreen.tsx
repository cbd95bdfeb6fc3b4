/*
 * Lists the lifetime figures in titled groups, or a loading placeholder while the history is
 * awaited.
 */
import { EmptyListPlaceholder, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useAwaitsHistory } from '#/workout/history/useAwaitsHistory'
import { useStatistics } from './useStatistics'

export default function StatisticsScreen() {
  const { sections } = useStatistics()
  // Asked after `useStatistics`, so both hooks run on each render and only the output depends on
  // the answer.
  if (useAwaitsHistory()) return <EmptyListPlaceholder loading />
  return (
    <ScreenScrollView>
      {sections.map(({ title, data }) => (
        <Row.Group key={title} largeTitle={title}>
          {data.map(({ key, name, value }) => (
            <Row.Button key={key} testID={key} title={name} value={value} />
          ))}
        </Row.Group>
      ))}
    </ScreenScrollView>
  )
}
