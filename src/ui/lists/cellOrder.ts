import { arrGroupBy } from '#/utils/lists'

// `FlashList` uses its cells again wherever one is needed, so the page holds them in no order (2.3). That is what
// the Tab key and screen readers go by.

/** In milliseconds. A list that scrolls goes on changing its cells, and has no time to lose. */
const QUIET = 150
let timer: ReturnType<typeof setTimeout> | undefined

export function orderCellsSoon() {
  clearTimeout(timer)
  timer = setTimeout(orderCells, QUIET)
}

addEventListener('keydown', ({ key }) => key === 'Tab' && timer && orderCells(), { capture: true })

function orderCells() {
  clearTimeout(timer)
  timer = undefined
  const cells = [...document.querySelectorAll<HTMLElement>('[data-list-cell]')]
  for (const { value: list } of arrGroupBy(cells, (cell) => cell.parentNode)) {
    orderList(list.sort((a, b) => placeOf(a) - placeOf(b)))
  }
}

const placeOf = ({ dataset }: HTMLElement) => Number(dataset.listCell)

/** Moves the other cells around the focused one, which would lose the focus, or else around the middle one. */
function orderList(cells: HTMLElement[]) {
  const focused = cells.findIndex((cell) => cell.contains(document.activeElement))
  const still = focused === -1 ? cells.length >> 1 : focused
  for (let index = still + 1; index < cells.length; index++) {
    const [before, cell] = [cells[index - 1]!, cells[index]!]
    if (before.nextSibling !== cell) before.after(cell)
  }
  for (let index = still - 1; index >= 0; index--) {
    const [cell, after] = [cells[index]!, cells[index + 1]!]
    if (after.previousSibling !== cell) after.before(cell)
  }
}
