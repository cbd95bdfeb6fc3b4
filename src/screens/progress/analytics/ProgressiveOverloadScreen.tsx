import { ScreenScrollView, Spacing, Text } from '#/ui'

/** Reserves the route; nothing in the app leads here. */
export default function ProgressiveOverloadScreen() {
  return (
    <ScreenScrollView>
      <Text style={Spacing.HorizontalSpacing}>ProgressiveOveload</Text>
    </ScreenScrollView>
  )
}
