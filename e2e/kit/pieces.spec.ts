/*
 * Checks the colours of tags in dark and light palettes, and that an empty list centres its
 * placeholder.
 */
import { expect, type Page, test } from '@playwright/test'
import { restingBox } from '../waiting'

/**
 * The text sits inside the tag, whose background belongs to the parent element.
 */
const tag = (page: Page, text: string) =>
  page.getByTestId('rounded tags').getByText(text, { exact: true }).locator('..')

const TRANSPARENT = 'rgba(0, 0, 0, 0)'

test('tags are outlines in dark palettes, unless they are full, and filled in light ones', async ({
  page,
}) => {
  await page.emulateMedia({ colorScheme: 'dark' })
  await page.goto('/gallery?section=Pieces')
  await expect(tag(page, 'large')).toHaveCSS('background-color', TRANSPARENT)
  await expect(tag(page, 'full')).not.toHaveCSS('background-color', TRANSPARENT)

  // The page is not reloaded, so the tags must follow the change of palette while shown.
  await page.emulateMedia({ colorScheme: 'light' })
  await expect(tag(page, 'large')).not.toHaveCSS('background-color', TRANSPARENT)
  await expect(tag(page, 'large').locator('div')).toHaveCSS('color', 'rgb(255, 255, 255)')
})

test('the placeholder of an empty list stands in the middle of what is visible', async ({
  page,
}) => {
  await page.goto('/gallery?section=Pieces')
  const text = page.getByText('In the middle of the list')
  const list = text.locator('../..')
  const [outer, inner] = [await restingBox(list), await restingBox(text)]
  // With 0 digits toBeCloseTo accepts a difference below half a pixel, which absorbs rounding in
  // the layout.
  expect(outer.height).toBeCloseTo(844 - 49.067, 0)
  expect(inner.y + inner.height / 2).toBeCloseTo(outer.y + outer.height / 2, 0)
})
