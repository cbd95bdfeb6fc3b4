/*
 * Lays out a step of the short questionnaire. Header, heading and children scroll together, and
 * the button stands below them when the step passes `footerProps`. Those props are spread after
 * the default title, so a title given there wins.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, readableWidth, Text } from '#/ui'
import { AboveKeyboard } from '../questions/AboveKeyboard'
import { Appearing } from '../questions/Appearing'
import type { PageProps } from '../questions/page'
import { StepBack } from '../questions/StepBack'

interface Props extends PageProps {
  /** For the title's placeholders. */
  titleValues?: Record<string, string>
  subtitle?: string
  /** Stands above the title. */
  header?: ReactNode
  /**
   * Room below the page on top of the safe area, 30 unless given.
   */
  bottomOffset?: number
}

/**
 * Exported so that a child can undo the side padding, as the sign-up screen does with a negative
 * margin.
 */
export const OV3_MARGIN = 30

/** The page of every step: all of it stands at the bottom, where the thumb is. */
export function Ov3Form(props: Props) {
  const { title, titleValues, subtitle, header, footerProps, bottomOffset = 30, children } = props
  const { t } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  // Goes to whatever stands lowest: the button if there is one, otherwise the scrolled content. An
  // inset of 34 with the default offset gives 64.
  const paddingBottom = bottom + bottomOffset
  return (
    <AboveKeyboard>
      <StepBack />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          readableWidth,
          styles.content,
          { paddingBottom: footerProps ? 0 : paddingBottom },
        ]}
      >
        {header}
        <Appearing delay={100} style={styles.heading}>
          <Text variant="largeTitle" weight="700" size={35} role="heading">
            {t(title, titleValues)}
          </Text>
          {subtitle && <Text variant="footnote">{subtitle}</Text>}
        </Appearing>
        <View>{children}</View>
      </ScrollView>
      {footerProps && (
        <Appearing delay={200} style={[readableWidth, styles.button, { paddingBottom }]}>
          <Button variant="outline" title={t('common.button.next')} {...footerProps} />
        </Appearing>
      )}
    </AboveKeyboard>
  )
}

/**
 * `flexGrow` with `flex-end` pushes short content to the bottom, while content higher than the
 * window still scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingTop: 52,
    paddingHorizontal: OV3_MARGIN,
  },
  heading: { gap: 8, marginBottom: 20 },
  button: { paddingTop: 16, paddingHorizontal: OV3_MARGIN },
})
