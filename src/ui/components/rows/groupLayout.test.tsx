import { createElement, Fragment, type ReactNode } from 'react'
import { expect, it } from 'vitest'
import { layOutGroup } from './groupLayout'
import type { RowGroupProps } from './rowPlace'

const Plain = (_: RowGroupProps & { title?: string }) => null
const Slider = Object.assign((_: { title?: string }) => null, { hasTitleAbove: true })
const row = <Plain title="Row" />
const wrapped = (...children: ReactNode[]) => createElement(Fragment, null, ...children)

/** Each row as a dot, with a bracket where it opens or closes a block. */
const blocksOf = (children: ReactNode) =>
  layOutGroup(children, {})
    .map(({ decided }) => `${decided.isFirst ? '[' : ''}.${decided.isLast ? ']' : ''}`)
    .join('')

// The empty titles are deliberate: anything but undefined counts as a title. A header closes the
// block before it without making its own row `isFirst`, hence `[.]..]` with no second opening
// bracket; after a footer it is the next row that opens, without the footer's row being `isLast`.
it.each<[string, ReactNode[], string]>([
  ['a single row', [row], '[.]'],
  ['what is no row', [false, row, 'text', row, null], '[..]'],
  ['fragments and lists', [wrapped([row, false], wrapped(row, row)), wrapped(false)], '[...]'],
  ['a header', [row, <Plain key="h" headerTitle="" />, row], '[.]..]'],
  ['a footer', [<Plain key="f" footerTitle="" />, row, row], '[.[..]'],
  ['sliders', [row, <Slider key="a" />, <Slider key="b" title="Load" />], '[..].]'],
])('finds the blocks among %s', (_, children, blocks) => {
  expect(blocksOf(children)).toBe(blocks)
})

// The same element sits in both fragments, so only the prefix from the fragment's key tells the
// rows apart. A hidden child still counts as a position, which keeps the later keys stable.
it('keeps rows of different fragments apart, and their keys when one is left out', () => {
  const keys = (isShown: boolean) =>
    layOutGroup([isShown && row, wrapped(row), wrapped(row)], {}).map(({ key }) => key)
  expect(new Set(keys(true)).size).toBe(3)
  expect(keys(false)).toEqual(keys(true).slice(1))
})

it('puts its titles at the ends, and overrides only what it is given', () => {
  const [first, last] = layOutGroup([row, row], {
    title: 'A',
    largeTitle: '',
    footerTitle: 'Z',
    disabled: false,
  })
  // `disabled: false` is passed on, being different from undefined, and sets `editable` to its
  // opposite. `background` is present even when undefined, which `toStrictEqual` would notice.
  const shared = { disabled: false, editable: true, background: undefined }
  expect(first?.decided).toStrictEqual({
    ...shared,
    isFirst: true,
    isLast: false,
    headerTitle: 'A',
  })
  expect(last?.decided).toStrictEqual({ ...shared, isFirst: false, isLast: true, footerTitle: 'Z' })
})
