/*
 * Opens the card's menu and the drop-down menu by mouse, long press and keyboard, and checks what
 * gets chosen and where the focus ends. Choices are read from the text of the card or of the
 * drop-down's container, so a wrong press shows up as a wrong label.
 */
import { expect, test } from '@playwright/test'
import { centerOf } from './pointer'

test.beforeEach(({ page }) => page.goto('/gallery?section=Menus'))

test('a right click and a long press open the menu of a card, a short press the card', async ({
  page,
}) => {
  const card = page.getByRole('button', { name: 'Push day' })
  const menu = page.getByRole('menu')

  await card.click()
  await expect(card).toContainText('Opened')

  await card.click({ button: 'right' })
  await expect(page.getByRole('menuitem', { name: 'Send' })).toBeDisabled()
  await page.getByRole('menuitem', { name: 'Clone' }).click()
  await expect(menu).toBeHidden()
  await expect(card).toContainText('Clone')

  await card.click({ delay: 700 })
  await expect(menu).toBeVisible()
  await page.mouse.click(5, 5)
  await expect(menu).toBeHidden()
  // Neither the release after the long press nor the click beside the menu may press the card, or
  // it would say "Opened" again.
  await expect(card).toContainText('Clone')

  await test.step('a finger finds the page where it has left it', async () => {
    // The focus starts on another button, and a dispatched pointerdown moves none by itself. So
    // the card can hold it at the end only if closing the menu puts it there.
    await page.getByRole('button', { name: 'Chart settings' }).focus()
    const { x, y } = await centerOf(card)
    // No pointerup follows, so the press lasts until the menu opens.
    await card.dispatchEvent('pointerdown', { button: 0, clientX: x, clientY: y })
    await expect(menu).toBeVisible()
    await page.mouse.click(5, 5)
    await expect(card).toBeFocused()
  })
})

test('a drop-down menu leads into its submenu by mouse', async ({ page }) => {
  await page.getByRole('button', { name: 'Chart settings' }).click()
  await page.getByRole('menuitem', { name: 'Curve type' }).click()
  await page.getByRole('menuitemcheckbox', { name: 'Stepped' }).click()
  await expect(page.getByTestId('drop-down menu')).toContainText('Stepped, Volume')
})

test('a drop-down menu leads into its submenu and back by keyboard', async ({ page }) => {
  const button = page.getByRole('button', { name: 'Chart settings' })
  const menu = page.getByRole('menu')
  await button.focus()

  await page.keyboard.press('Enter')
  await expect(page.getByRole('menuitemcheckbox', { name: 'Volume' })).toBeFocused()
  // One step back from Volume lies the entry with the submenu, which the right arrow opens.
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('ArrowRight')
  await expect(menu).toHaveAccessibleName('Curve type')
  // Escape inside the submenu goes up one level only. In the main menu, further below, it closes
  // everything.
  await page.keyboard.press('Escape')
  await expect(menu).toHaveAccessibleName('Chart')

  await expect(page.getByRole('menuitemcheckbox', { name: 'Volume' })).toBeFocused()
  // One step down from Volume is "Best set", which Enter adds to the two choices already shown.
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expect(menu).toBeHidden()
  await expect(button).toBeFocused()
  await expect(page.getByTestId('drop-down menu')).toContainText('Smooth, Volume, Best set')

  await page.keyboard.press('Enter')
  await expect(menu).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(menu).toBeHidden()
  await expect(button).toBeFocused()
})
