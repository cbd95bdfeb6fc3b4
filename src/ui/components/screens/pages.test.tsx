import { expect, it } from 'vitest'
import { findLatestFooter, type PageProps } from './pages'

const Page = (_: PageProps) => null
const Footer = () => null

const bare = <Page />
/**
 * The inner page comes first, so the footer must be found by its type and not by its position.
 */
const withFooter = (
  <Page>
    <Page />
    <Footer />
  </Page>
)
/**
 * It has a footer of its own, which `disableFooter` must outweigh.
 */
const without = (
  <Page disableFooter>
    <Footer />
  </Page>
)

it.each([
  { name: 'its own', pages: [withFooter, withFooter], index: 1, owner: 1 },
  {
    name: 'that of an earlier page',
    pages: [withFooter, bare, bare, withFooter],
    index: 2,
    owner: 0,
  },
  { name: 'the last one, past the end', pages: [bare, withFooter], index: 5, owner: 1 },
  { name: 'none if it wants none', pages: [withFooter, without], index: 1, owner: undefined },
  {
    name: 'none after a page without',
    pages: [withFooter, without, bare],
    index: 2,
    owner: undefined,
  },
])('the footer of a page is $name', ({ pages, index, owner }) => {
  expect(findLatestFooter(pages, index, { Page, Footer })?.owner).toBe(owner)
})
