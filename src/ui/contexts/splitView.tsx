import { createContext, type PropsWithChildren, useContext } from 'react'

const Context = createContext(false)

export function SplitViewContextProvider({ children }: PropsWithChildren) {
  return <Context value={true}>{children}</Context>
}

/** Whether a component is drawn in a pane of the tablet's list and detail side by side. */
export const useIsSplitView = () => useContext(Context)
