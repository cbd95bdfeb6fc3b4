import { createContext, type PropsWithChildren, useContext } from 'react'

const Context = createContext(false)

export function SplitViewContextProvider(props: PropsWithChildren<{ isSplit?: boolean }>) {
  return <Context value={props.isSplit ?? true}>{props.children}</Context>
}

/** Whether a component is drawn in a pane of the tablet's list and detail side by side. */
export const useIsSplitView = () => useContext(Context)
