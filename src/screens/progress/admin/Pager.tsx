import type { ReactElement } from 'react'
import { View } from 'react-native'
import { FlatListCarousel, Spacing, useOnLayout } from '#/ui'

const GAP = 10

interface Props<Page> {
  name: string
  pages: readonly Page[]
  keyOf: (page: Page) => string
  renderPage: (page: Page) => ReactElement
  startsAtEnd?: boolean
}

/** One page at a time, with the edges of its neighbours. */
export function Pager<Page>({ name, pages, keyOf, renderPage, startsAtEnd }: Props<Page>) {
  const layout = useOnLayout()
  const width = layout.width - 2 * Spacing.Large
  const step = width + GAP
  return (
    <View onLayout={layout.onLayout}>
      {width > 0 && pages.length > 0 && (
        <FlatListCarousel
          // A list looks at where it starts only once, and keeps its offset when the pages widen.
          key={startsAtEnd ? `${pages.length} ${width}` : undefined}
          role="group"
          aria-label={name}
          tabIndex={0}
          data={pages}
          keyExtractor={keyOf}
          renderItem={({ item }) => <View style={{ width }}>{renderPage(item)}</View>}
          itemWidth={width}
          itemSpacing={GAP}
          scrollSpacing={Spacing.Large}
          getItemLayout={(_, index) => ({ index, length: step, offset: index * step })}
          initialScrollIndex={startsAtEnd ? pages.length - 1 : undefined}
          initialNumToRender={1}
          bounces={false}
        />
      )}
    </View>
  )
}
