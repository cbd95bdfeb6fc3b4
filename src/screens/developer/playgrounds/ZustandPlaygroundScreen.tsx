import { createContext, use } from 'react'
import { StyleSheet, View } from 'react-native'
import { type StoreApi, useStore } from 'zustand'
import { type Books, bookStores } from '#/state/admin/bookStores'
import { LinkButton, ScreenScrollView, Spacing, Text } from '#/ui'

const BookStoreContext = createContext<StoreApi<Books> | null>(null)

function useBookStore() {
  const store = use(BookStoreContext)
  if (!store) throw new Error('useBookStore must be within BookStoreContext.Provider')
  return useStore(store)
}

export default function ZustandPlaygroundScreen() {
  return (
    <ScreenScrollView>
      {Object.entries(bookStores).map(([name, store]) => (
        <BookStoreContext key={name} value={store}>
          <BookController />
        </BookStoreContext>
      ))}
    </ScreenScrollView>
  )
}

function BookController() {
  const { amount, incrementAmount } = useBookStore()
  return (
    <View style={styles.controller}>
      <Text tabular>Books: {amount}</Text>
      <LinkButton title="Add Book" onPress={incrementAmount} />
    </View>
  )
}

const styles = StyleSheet.create({
  controller: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.Horizontal,
  },
})
