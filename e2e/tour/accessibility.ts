import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Page } from '@playwright/test'
import type Axe from 'axe-core'

declare const axe: typeof Axe

const source = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8')

/** What axe calls serious or critical, one line for each element. */
export async function seriousFindings(page: Page) {
  for (const frame of page.frames()) await frame.evaluate(source)
  // Only these lines leave the page: the whole report takes longer to send than to make.
  return page.evaluate(async () => {
    const { violations } = await axe.run({ resultTypes: ['violations'], selectors: false })
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) =>
        nodes.map(({ html, any }) => {
          const element = html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)
          return `${id}: ${any[0]?.message ?? ''} ${element}`
        }),
      )
  })
}
