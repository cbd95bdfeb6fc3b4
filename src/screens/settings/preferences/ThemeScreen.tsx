/*
 * Lets the user pick a dark theme, a light theme and an app style, with the current choices and
 * their setters coming from useTheme. Of the two theme groups, the one that matches the current
 * appearance takes presses and carries the footer hint, while the other is disabled. A press only
 * calls a setter; the ticks move when useTheme hands back new values.
 */
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { ScreenScrollView, type ThemeName, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

export default function ThemeScreen() {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const { appearance, darkTheme, lightTheme, setTheme, appStyle, setAppStyle } = useTheme()
  const isDark = appearance === 'dark'
  // The hint is about the appearance not in use: while dark is on, other is 'light' and the texts
  // come from themes.footer.lightOne and themes.footer.lightTwo.
  const other = isDark ? 'light' : 'dark'
  const hint = t('themes.footer_message', {
    appearance1: t(`themes.footer.${other}One`),
    appearance2: t(`themes.footer.${other}Two`),
  })

  // Compares the name with both chosen themes, not just the active one, so the disabled group
  // still shows its tick.
  const theme = (name: ThemeName, title: string) => (
    <Row.Checkbox
      testID={name}
      title={title}
      checked={name === darkTheme || name === lightTheme}
      onPress={() => setTheme(name)}
    />
  )

  return (
    <ScreenScrollView>
      <Row.Group
        title={t('themes.dark_themes')}
        footerTitle={isDark ? hint : undefined}
        disabled={!isDark}
      >
        {theme('dark', t('themes.default_dark_theme'))}
        {theme('black', t('themes.black'))}
        {theme('darkyellow', t('themes.neon_pink'))}
        {theme('night', t('themes.mystic_neon'))}
        {theme('cyber', t('themes.cyber_punk'))}
      </Row.Group>
      <Row.Group
        title={t('themes.light_themes')}
        footerTitle={isDark ? undefined : hint}
        disabled={isDark}
      >
        {theme('light', t('themes.default_light_theme'))}
        {isAdmin && theme('lightcyber', 'Cyber')}
      </Row.Group>
      <Row.Group title={t('themes.styles.app_style')}>
        <Row.Checkbox
          title={t('themes.styles.new')}
          checked={appStyle === 'v2'}
          onPress={() => setAppStyle('v2')}
        />
        <Row.Checkbox
          title={t('themes.styles.old')}
          checked={appStyle === 'v1'}
          onPress={() => setAppStyle('v1')}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
