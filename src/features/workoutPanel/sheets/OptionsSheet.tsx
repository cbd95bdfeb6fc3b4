import { type ReactNode, useRef, useState } from 'react'
import type { ExerciseDto } from '#/api'
import { RestTimePickerSheet } from '#/features/pickers/RestTimePickerSheet'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { BottomSheetBase, type SheetControls } from '#/ui/components/sheets/BottomSheetBase'

/** What every sheet of an exercise gets. Its row comes from `useWorkoutExercise`. */
export interface ExerciseSheetProps {
  exerciseDto: ExerciseDto
  onClose: () => void
}

export interface SheetTools {
  /** A handler that closes the sheet, and acts once however often it is pressed. */
  closing: (action: () => unknown) => () => void
  chooseRest: () => void
  /** Steps aside for another sheet. */
  lower: () => void
  raise: () => void
}

interface Props {
  title: string
  subtitle?: string
  onClose: () => void
  /** For a sheet that offers the wheel of rest times, which then takes its place. */
  rest?: { value: number | null | undefined; onChange: (restTimeMs: number) => void }
  children: (tools: SheetTools) => ReactNode
}

/** The content is drawn at the root, so it gets everything of the panel from its owner. */
export function OptionsSheet({ title, subtitle, onClose, rest, children }: Props) {
  const sheet = useRef<SheetControls>(null)
  const picker = useRef<SheetHandle>(null)
  const [tools] = useState<SheetTools>(() => ({
    closing: (action) => () => sheet.current?.closeWith(action),
    lower: () => sheet.current?.snapToPosition(1),
    raise: () => sheet.current?.expand(),
    chooseRest() {
      sheet.current?.snapToPosition(1)
      picker.current?.open()
    },
  }))
  return (
    <>
      <BottomSheetBase
        ref={sheet}
        isScrollView
        headerOptions={{ title, subtitle }}
        onClose={onClose}
      >
        {children(tools)}
      </BottomSheetBase>
      {rest && (
        <RestTimePickerSheet
          ref={picker}
          value={rest.value ?? 0}
          onValueChange={rest.onChange}
          onClose={() => sheet.current?.close()}
        />
      )}
    </>
  )
}
