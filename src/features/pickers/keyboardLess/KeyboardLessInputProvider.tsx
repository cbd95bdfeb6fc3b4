/*
 * Keeps a set of refs to the sheets that take the keyboard's place, and closes them when the
 * system's keyboard is about to show or when a field asks for it. Fields reach the set through the
 * context.
 */
import {
  createContext,
  type PropsWithChildren,
  type RefObject,
  useContext,
  useEffect,
  useState,
} from 'react'
import { systemKeyboard } from '#/platform/systemKeyboard'

type SheetRef = RefObject<{ close(): void } | null>

function createRegister() {
  const sheets = new Set<SheetRef>()
  return {
    registerRef(sheet: SheetRef) {
      sheets.add(sheet)
      return () => void sheets.delete(sheet)
    },
    // Without an argument no sheet is spared. A ref whose sheet is not mounted holds null and is
    // passed over.
    closeOthers(spared?: SheetRef) {
      for (const sheet of sheets) if (sheet !== spared) sheet.current?.close()
    },
  }
}

const Context = createContext<ReturnType<typeof createRegister> | undefined>(undefined)

/** Of the sheets that stand in for the system's keyboard, one is open at most, and none beside it. */
export function KeyboardLessInputProvider({ children }: PropsWithChildren) {
  // Created once, so the fields' registrations, which depend on its identity, stay in place.
  const [register] = useState(createRegister)
  useEffect(() => systemKeyboard.onWillShow(() => register.closeOthers()), [register])
  return <Context value={register}>{children}</Context>
}

export const useActiveInput = () => useContext(Context)
