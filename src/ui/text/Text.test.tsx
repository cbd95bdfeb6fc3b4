// @vitest-environment happy-dom
import { act, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, it, vi } from 'vitest'
import { ThemeContextProvider } from '../theme/ThemeContext'
import { Text } from './Text'

// Tells React that updates here run inside act; without it React logs warnings.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

/**
 * Written as react-native-web puts colours out, with spaces and two decimals of opacity, since
 * computed styles are compared as strings.
 */
const FONT = 'rgba(20, 20, 24, 1.00)'
const INACTIVE = 'rgba(102, 102, 110, 1.00)'

// Line heights follow the variant's ratio: size 14 on title1 gives 14 * 34 / 28 = 17, and 50 on
// body gives 50 * 22 / 17, rounded to 65.
it.each<{ name: string; text: ReactNode; look: Partial<CSSStyleDeclaration> }>([
  {
    name: 'a variant in the colour of ordinary text',
    text: <Text testID="text" variant="headline" color={undefined} />,
    look: { color: FONT, fontSize: '17px', lineHeight: '22px', fontWeight: '600' },
  },
  {
    name: 'the size and weight in place of those of the variant',
    text: <Text testID="text" variant="title1" size={14} weight={500} color="inactive" />,
    look: { color: INACTIVE, fontSize: '14px', lineHeight: '17px', fontWeight: '500' },
  },
  {
    name: 'the style before everything else, in lines high enough for it',
    text: (
      <Text testID="text" size={16} color="inactive" style={[{ fontSize: 50, color: 'red' }]} />
    ),
    look: { color: 'rgba(255, 0, 0, 1.00)', fontSize: '50px', lineHeight: '65px' },
  },
  {
    name: 'a nested text afresh',
    text: (
      <Text variant="title1" color="inactive">
        Best set <Text testID="text" weight="500" />
      </Text>
    ),
    look: { color: FONT, fontSize: '17px', fontWeight: '500' },
  },
  {
    name: 'a nested native text like the text around it',
    text: (
      <Text variant="title1" color="inactive">
        Version <Text.Native testID="text" style={{ fontWeight: '600' }} />
      </Text>
    ),
    look: { color: INACTIVE, fontSize: '28px', fontWeight: '600' },
  },
])('draws $name', ({ text, look }) => {
  // The container must be in the document, or the style sheet's rules would not count in the
  // computed style.
  const container = document.body.appendChild(document.createElement('div'))
  act(() => createRoot(container).render(<ThemeContextProvider>{text}</ThemeContextProvider>))
  // Searching the container alone avoids the texts of earlier cases, which stay in the document.
  const drawn = container.querySelector('[data-testid=text]')
  // Compares just the properties that a case lists.
  expect(getComputedStyle(drawn as Element)).toMatchObject(look)
})
