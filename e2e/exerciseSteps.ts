import type { Page } from '@playwright/test'

/** In the open list of a multiple choice: ticks the exercises in this order and adds them. */
export async function pickExercises(page: Page, names: string[]) {
  for (const name of names) {
    await page.getByRole('searchbox').fill(name)
    await page.getByRole('checkbox', { name, exact: true }).click()
  }
  await page.getByTestId('add-exercises').click()
}
