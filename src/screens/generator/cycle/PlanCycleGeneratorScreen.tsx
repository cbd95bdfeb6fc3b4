/*
 * Starts the definition of a microcycle, either from a number of units or from a saved template.
 * While the store holds no template, the count lives in local state and reaches the store only
 * when the user goes on; once a template is loaded, the screen shows its name and the number of
 * units held. The template list and the details step get the same route parameters as this screen.
 */
import { useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useMicrocycleStore } from '#/state/generator/microcycleStore'
import { usePlanCycleTemplates } from '#/state/generator/templateStore'
import { Header, ScreenScrollView, Spacing, Text } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { CountRow } from './CountRow'

/**
 * Taken once, outside the component: the effect below can then leave them out of its dependencies,
 * and the clear button can use reset as it is.
 */
const { initialize, reset } = useMicrocycleStore.getState()

/** The first step. The microcycle that is being defined lives as long as this screen. */
export default function PlanCycleGeneratorScreen(props: ScreenProps<'PlanCycleGenerator'>) {
  const { route, navigation } = props
  const { t } = useLocalize()
  const { leave } = useLeave()
  const [count, setCount] = useState(1)
  const template = useMicrocycleStore((state) => state.template)
  const heldCount = useMicrocycleStore(({ units }) => units.length)
  // Mesocycle templates don't count here, so with nothing but those saved the load button stays
  // hidden.
  const canLoad = usePlanCycleTemplates(({ templates }) =>
    templates.some(({ schemaType }) => schemaType === 'microcycle'),
  )

  // Clears what an earlier run left in the store before anything is painted, and clears again on
  // unmount. Later steps lie on top of this screen in the stack, so going on to them doesn't
  // trigger it.
  useLayoutEffect(() => {
    reset()
    return reset
  }, [])

  function next() {
    // With a template the units are in the store by now, and count plays no part.
    if (!template) initialize(count)
    navigation.navigate('MicrocycleDetails', route.params)
  }
  const showTemplates = () => navigation.navigate('PlanCycleTemplates', route.params)

  useHeader({
    title: t(
      route.params.weekIndex === null ? 'cycles_gen.title' : 'workout_blocks.microcycle_generator',
    ),
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => <Header.Button title={t('common.button.next')} onPress={next} />,
  })

  return (
    <ScreenScrollView>
      <View style={styles.legend}>
        <Text variant="footnote" color="inactive">
          {t('cycles_gen.legend.microcycle.description')}
        </Text>
        <Text variant="footnote" color="inactive">
          {t('cycles_gen.legend.mesocycle.description')}
        </Text>
      </View>
      {template ? (
        <>
          <Row.Group>
            <Row.Button title={template.name} onPress={showTemplates} />
            <Row.Item
              title={t('cycles_gen.select_number_of_units.title')}
              value={String(heldCount)}
            />
          </Row.Group>
          <Row.Group>
            <Row.Button
              hideArrow
              variant="danger"
              title={t('common.button.clear')}
              onPress={reset}
            />
          </Row.Group>
        </>
      ) : (
        <>
          <CountRow of="units" value={count} onChange={setCount} />
          {canLoad && (
            <Row.Group>
              <Row.Button title={t('common.load_from_template')} onPress={showTemplates} />
            </Row.Group>
          )}
        </>
      )}
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  legend: { gap: 6, paddingTop: Spacing.Horizontal, paddingHorizontal: Spacing.Horizontal },
})
