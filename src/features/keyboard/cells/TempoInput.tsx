import { normalizeTempo, shouldNormalizeTempo } from '#/workout/rows/tempo'
import { editTempo } from './editing'
import { InputBaseComponent, minWidthInputTypes } from './InputBaseComponent'
import { type CellProps, useCell } from './useCell'

/** The four phases of a repetition, as in "31X0". A tempo left half typed is completed. */
export function TempoInput(props: Omit<CellProps, 'onRPEChange' | 'onBandChange'>) {
  const box = useCell(props, {
    params: () => ({ keyboardType: 'tempo' }),
    edit: editTempo,
    show: ({ text }) => text ?? '----',
    finish(draft) {
      if (shouldNormalizeTempo(draft.text)) props.onChangeValue?.(normalizeTempo(draft.text))
    },
  })
  return <InputBaseComponent {...box} minWidth={minWidthInputTypes.tempo} />
}
