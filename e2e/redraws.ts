import type { Page } from '@playwright/test'

interface Fiber {
  flags: number
  type: unknown
  stateNode: unknown
  child: Fiber | null
  sibling: Fiber | null
  alternate: Fiber | null
}

declare global {
  interface Window {
    redraws: Record<string, number>
  }
}

/** Listens where React's developer tools do, so it works in every build. Call it before `goto`. */
export async function watchRedraws(page: Page) {
  await page.addInitScript(() => {
    const HAS_RUN = 1
    const places = /^(set-row|exercise-row|rest-timer$|workout-keyboard$|scrollView$)/

    function count(first: Fiber | null, around: string) {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        const id = fiber.stateNode instanceof HTMLElement ? fiber.stateNode.dataset.testid : ''
        const place = id && places.test(id) ? id : around
        if (typeof fiber.type !== 'string' && fiber.flags & HAS_RUN) {
          window.redraws[place] = (window.redraws[place] ?? 0) + 1
        }
        if (fiber.child !== fiber.alternate?.child) count(fiber.child, place)
      }
    }

    Object.assign(window, {
      redraws: {},
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        renderers: new Map(),
        inject: () => 1,
        onCommitFiberRoot: (_: number, root: { current: Fiber }) => count(root.current, 'screen'),
      },
    })
  })

  /** How many components ran meanwhile, by the test identifier of the row or panel they are in. */
  return async function redrawsDuring(action: () => Promise<unknown>) {
    await page.evaluate(() => {
      window.redraws = {}
    })
    await action()
    return page.evaluate(() => window.redraws)
  }
}
