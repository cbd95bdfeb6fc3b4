import { confirmDestructive } from '#/services/feedback/actionSheet'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import { ScreenScrollView, SingleSwipeableProvider, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { distinct } from '#/utils/lists'
import { useQueueStore } from '#/workout/queue/queueStore'

export default function OfflineModeScreen() {
  const { colors } = useTheme()
  const [isOffline = false, setOffline] = useStoredFlag(MMKVKeys.OFFLINE_SIMULATION)
  const queue = useQueueStore((state) => state.queue)
  const isProcessing = useQueueStore((state) => state.isProcessing)
  const types = queue.map(({ operation }) => operation.type)

  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Switch
          title="Simulate offline mode"
          icon={{
            type: 'MaterialCommunityIcons',
            name: isOffline ? 'wifi-off' : 'wifi',
            color: isOffline ? colors.Red : colors.Success,
          }}
          value={isOffline}
          onChange={setOffline}
        />
      </Row.Group>
      <Row.Group>
        <Row.Button testID="queue-length" title="Queue length" value={String(queue.length)} />
        <Row.Button title="Is Processing" value={isProcessing ? 'YES' : 'NO'} />
        {distinct(types).map((type) => (
          <Row.Button key={type} title={type} value={types.filter((of) => of === type).length} />
        ))}
      </Row.Group>
      <Row.Group variant="danger">
        <Row.Button
          title="Clear queue"
          isPreferred
          hideArrow
          onPress={useQueueStore.getState().clearQueue}
        />
      </Row.Group>
      <SingleSwipeableProvider>
        <Row.Group>
          {queue.map(({ key, operation }) => (
            <Row.Item
              key={key}
              title={operation.entity}
              value={operation.type}
              onRightSwipe={() => askToRemove(key)}
            />
          ))}
        </Row.Group>
      </SingleSwipeableProvider>
    </ScreenScrollView>
  )
}

function askToRemove(key: string) {
  confirmDestructive({
    title: 'Remove operation',
    message: 'Are you sure you want to remove this operation from the queue?',
    button: 'Remove',
    onConfirm() {
      // The queue has gone on meanwhile: the entry may be sent, or hold a renamed record.
      const { queue, removeOperationFromQueue } = useQueueStore.getState()
      const item = queue.find((waiting) => waiting.key === key)
      if (item) removeOperationFromQueue(item.operation)
    },
  })
}
