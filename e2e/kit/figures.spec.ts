/*
 * Checks the drawings of the body: that a press on either half of a muscle reports its name, that
 * the shapes neither overlap nor leave the outline, and that lifts colour them by level. The first
 * two checks run once per figure in the table. Presses are made at raw window coordinates worked
 * out inside the page, so the figure has to be in view and at rest before they are measured, and
 * must not scroll afterwards.
 */
import { expect, type Locator, test } from '@playwright/test'
import { restingBox } from '../waiting'

test.use({ viewport: { width: 900, height: 900 } })
test.beforeEach(({ page }) => page.goto('/gallery?section=Figures'))

/**
 * The number of muscle shapes expected in each figure, and those muscles whose press must leave
 * the reported text as it was.
 */
const figures = [
  { name: 'female-front', drawn: 26, silent: ['TRICEPS_LATERAL_HEAD'] },
  { name: 'male-front', drawn: 28, silent: ['TRICEPS_LATERAL_HEAD', 'FOREARM_EXTENSORS'] },
  { name: 'female-back', drawn: 28, silent: [] },
  { name: 'male-back', drawn: 28, silent: [] },
]

for (const { name, drawn, silent } of figures) {
  test(`${name}: both halves of a muscle report it`, async ({ page }) => {
    const figure = page.getByTestId('pressable').getByTestId(`visualization-${name}`)
    await figure.scrollIntoViewIfNeeded()
    // A raw mouse click lands on whatever is on top, and unlike a locator's click it doesn't wait
    // for a cover to go away.
    await expect(page.locator('#launch-screen')).toHaveCount(0)
    await restingBox(figure)
    const muscles = await pointsOfMuscles(figure)
    expect(muscles).toHaveLength(drawn)
    let reported = 'Press a muscle'
    // All left halves come before the right ones. A right half that failed to report would thus
    // leave the name of the muscle before it, instead of passing on the strength of its own left
    // half.
    for (const half of ['left', 'right'] as const) {
      for (const { muscle, ...points } of muscles) {
        await page.mouse.click(points[half].x, points[half].y)
        if (!silent.includes(muscle)) reported = muscle
        await expect(page.getByTestId('pressed')).toHaveText(reported)
      }
    }
  })

  test(`${name}: no muscle overlaps another or leaves the body`, async ({ page }) => {
    const figure = page.getByTestId('pressable').getByTestId(`visualization-${name}`)
    const faults = await figure.evaluate((svg) => {
      // The outline is the first path at any depth, the muscles are direct children only. Were the
      // outline one of these, each muscle inside it would count as lying on it.
      const outline = svg.querySelector('path')
      const shapes = [...svg.querySelectorAll<SVGPathElement>(':scope > path')]
      // Of two shapes that overlap, one has a part of its edge in the other.
      return shapes.flatMap((shape) => {
        // Samples 150 evenly spaced points, so step 75 lies halfway along the edge. They are
        // compared with other shapes untransformed, which holds only while all paths share one
        // coordinate system.
        const edge = Array.from({ length: 150 }, (_, step) =>
          shape.getPointAtLength((shape.getTotalLength() * step) / 150),
        )
        const under = shapes.filter(
          (other) => other !== shape && edge.some((point) => other.isPointInFill(point)),
        )
        const isInside = edge.every((point) => outline?.isPointInFill(point))
        const places = [...under.map((other) => other.dataset.testid), ...(isInside ? [] : ['air'])]
        return places.map((place) => `${shape.dataset.testid} lies on ${place}`)
      })
    })
    expect(faults).toEqual([])
  })
}

test('a muscle is pressed by key', async ({ page }) => {
  await page.getByTestId('pressable').getByTestId('GLUTEUS_MAXIMUS').first().press('Enter')
  await expect(page.getByTestId('pressed')).toHaveText('GLUTEUS_MAXIMUS')
})

test('a lift colours its own muscles, each by its level', async ({ page }) => {
  const fill = (specimen: string, muscle: string) =>
    page.getByTestId(specimen).getByTestId(muscle).first().getAttribute('fill')
  const inactive = await fill('pressable', 'CHEST_MIDDLE')
  expect(await fill('squat', 'CHEST_MIDDLE')).toBe(inactive)
  const chest = [
    await fill('bench press', 'CHEST_MIDDLE'),
    await fill('bench press', 'CHEST_UPPER'),
  ]
  // Three different values mean that both parts of the chest differ from the idle colour and from
  // each other.
  expect(new Set([inactive, ...chest]).size).toBe(3)
})

test('a gender is chosen by its figure', async ({ page }) => {
  await page.getByRole('button', { name: 'gender male', pressed: false }).click()
  await expect(page.getByRole('button', { name: /^gender/, pressed: true })).toHaveText('Male')
})

/** For each muscle a pixel of the window that lies inside it, in either half. */
function pointsOfMuscles(figure: Locator) {
  return figure.locator('path[data-testid]').evaluateAll((shapes: SVGPathElement[]) =>
    shapes.map((shape) => {
      const muscle = shape.dataset.testid ?? ''
      const box = shape.getBoundingClientRect()
      const toDrawing = shape.getScreenCTM()?.inverse()
      // Asks for the fill at 0.3 pixels to either side along the diagonal, so that a pixel which
      // merely grazes the edge is not chosen.
      const covers = (x: number, y: number) =>
        [-0.3, 0.3].every((off) =>
          shape.isPointInFill(new DOMPoint(x + off, y + off).matrixTransform(toDrawing)),
        )
      function pixelFrom(start: number) {
        // Scans row by row from the top through one half of the box. With a left edge of 100.4 and
        // a width of 40, the left half tries x from 101 to 120 and the right half from 121 to 140.
        for (let y = Math.ceil(box.top); y < box.bottom; y++) {
          for (let x = Math.ceil(start); x < start + box.width / 2; x++) {
            if (covers(x, y)) return { x, y }
          }
        }
        throw new Error(`${muscle} is too thin to be pressed`)
      }
      return { muscle, left: pixelFrom(box.left), right: pixelFrom(box.left + box.width / 2) }
    }),
  )
}
