import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import ColorPicker, { HueSlider, Panel1 } from 'reanimated-color-picker'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { Colors, Mixins, Radius, Spacing, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'

interface Props {
  color: string | undefined
  onChange: (color: string) => void
}

export function ColorRow({ color, onChange }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const sheet = useRef<SheetHandle>(null)

  function open() {
    // The picker shows a colour from the start, and whoever likes that one has nothing to move.
    if (!color) onChange(Colors.RED_LIGHT)
    sheet.current?.open()
  }

  return (
    <>
      <Row.Button
        title={t(color ? 'common.color' : 'bands.choose_band_color')}
        value={color && Colors.rgbToHex(color)}
        // The shadow keeps a pale colour legible.
        valueStyles={{ color, fontWeight: '700', ...Colors.textShadow(1, 0.7, colors.Font) }}
        onPress={open}
      />
      <BottomSheet
        ref={sheet}
        enableContentPanningGesture={false}
        headerOptions={{ title: t('bands.choose_band_color') }}
      >
        <Picker color={color} onChange={onChange} />
      </BottomSheet>
    </>
  )
}

/**
 * On phones the picker itself sees to Arabic, and this would turn its thumbs out of sight
 * (reanimated-color-picker 5.1).
 */
const Direction = isWeb ? LeftToRight : View

function Picker({ color, onChange }: Props) {
  // If each new colour were handed back, the thumbs would be pulled from under the finger.
  const [start] = useState(color && Colors.rgbToHex(color))
  return (
    <Direction>
      <ColorPicker
        boundedThumb
        value={start}
        sliderThickness={25}
        thumbShape="circle"
        thumbSize={Mixins.HEADER_ICON_SIZE}
        style={styles.picker}
        onChangeJS={({ rgb }) => onChange(rgb)}
      >
        <Panel1 style={styles.panel} />
        <HueSlider style={styles.hues} />
      </ColorPicker>
    </Direction>
  )
}

const styles = StyleSheet.create({
  picker: { ...KEEPS_COLOR, gap: Spacing.Large, padding: Spacing.Large },
  panel: { borderRadius: Radius.Medium },
  hues: { borderRadius: Radius.Medium },
})
