/*
 * Draws one group of plans in either of two shapes, an accordion section with rows or a titled
 * carousel with cards. Both wrap each plan in the same context menu and hand a tapped plan to
 * onSelectPlan. They share useGroupActions, whose create action fills an empty group and whose
 * menu, if there is one, hangs on the header.
 */
import { View } from 'react-native'
import type { WorkoutProgramDto } from '#/api'
import { EmptyDirectoryCard } from '#/features/folders/EmptyDirectoryCard'
import { folderActions } from '#/features/folders/folderActions'
import { PLAN_CARD, WorkoutPlanCard } from '#/features/plans/WorkoutPlanCard'
import { WorkoutProgramContextMenu } from '#/features/plans/WorkoutProgramContextMenu'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import {
  type ContextMenuAction,
  contextMenuLongPressFix,
  FlatListCarousel,
  icons,
  SectionHeader,
  WrappedContextMenu,
} from '#/ui'
import { AccordionSection } from '#/ui/components/accordion/AccordionSection'
import { Row } from '#/ui/components/rows/Row'
import type { SectionHeaderProps } from '#/ui/navHeaders/SectionHeader'
import { getProgramDetails } from '#/workout/plans/planTexts'
import type { PlanFolderGroup } from './planGroups'

/**
 * Common to both shapes, so that a list can swap one for the other. Only the carousel reads
 * hideDivider.
 */
interface Props extends Pick<SectionHeaderProps, 'hideDivider'> {
  data: PlanFolderGroup
  onSelectPlan(plan: WorkoutProgramDto): void
}

/** A group in the list view. */
export function ProgramGroupSection({ data, onSelectPlan }: Props) {
  // For the plans without a folder, actions is undefined: the header then stays unwrapped and has
  // no menu. That group has no id either, so its name serves as the key for expanding.
  const { create, actions } = useGroupActions(data)
  return (
    <AccordionSection
      section={{ title: data.name, data: data.workoutPlans }}
      expandKey={data.id ?? data.name}
      renderSectionWrapper={
        actions && ((header) => <WrappedContextMenu actions={actions}>{header}</WrappedContextMenu>)
      }
      renderItem={(plan) => {
        const { title, description } = getProgramDetails(plan)
        return (
          <WorkoutProgramContextMenu key={plan.id} item={plan}>
            <Row.Button
              {...contextMenuLongPressFix}
              hideArrow
              title={title}
              label={description}
              labelNumberOfLines={3}
              onPress={() => onSelectPlan(plan)}
            />
          </WorkoutProgramContextMenu>
        )
      }}
      EmptyComponent={<Row.Button {...create} variant="primary" icon={icons.plus} />}
    />
  )
}

/** A group in the card view. */
export function ProgramGroupCarousel({ data, hideDivider, onSelectPlan }: Props) {
  const { create, actions } = useGroupActions(data)
  return (
    <View role="group" aria-label={data.name}>
      <SectionHeader title={data.name} hideDivider={hideDivider} actions={actions} />
      <FlatListCarousel
        itemWidth={PLAN_CARD.width}
        data={data.workoutPlans}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <WorkoutProgramContextMenu item={item}>
            <WorkoutPlanCard item={item} onPress={() => onSelectPlan(item)} />
          </WorkoutProgramContextMenu>
        )}
        ListEmptyComponent={
          <EmptyDirectoryCard description={create.title} onPress={create.onPress} />
        }
      />
    </View>
  )
}

/** Only a real folder has a menu. */
function useGroupActions({ id, name }: PlanFolderGroup) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // Serves twice, as the first entry of a folder's menu and as what an empty group offers.
  const create = {
    title: t('workout_plans.create_new_plan'),
    // In a folder with the id "f1" the new plan is started with folderId "f1"; in the group
    // without a folder the id is undefined, and none is passed on.
    onPress: () => navigation.navigate('NewWorkoutPlan', { folderId: id }),
  }
  // The hooks stand above this return, so their order is the same with and without an id. What
  // follows uses getState, which is no hook.
  if (!id) return { create }
  const actions: ContextMenuAction[] = [
    { ...create, systemIcon: 'plus.app' },
    ...folderActions({ id, name }, useCoachProgramFolders.getState()),
  ]
  return { create, actions }
}
