import dayjs from 'dayjs'
import { useMemo } from 'react'
import { makeContext } from '#/services/makeContext'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredText } from '#/services/storage/useStored'
import { i18n, setLocale } from './i18n'

export const [useLocalize, LocalizationContextProvider] = makeContext(() => {
  // The language is stored after its texts have loaded, so a change of the key means new texts.
  const [chosen] = useStoredText(MMKVKeys.LANGUAGE)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value makes every reader redraw
  return useMemo(() => ({ t: i18n.t, locale: i18n.locale, setLocale, moment: dayjs }), [chosen])
})
