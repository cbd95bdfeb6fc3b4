import { createContext } from 'react'
import { isWeb } from '#/platform/flags'

/** "Set 2", for a phone's screen reader at each cell of the row. A browser has it from the group around. */
export const RowName = createContext('')

export const spokenWith = (rowName: string, cell: string) =>
  isWeb || !rowName ? cell : `${cell}, ${rowName}`
