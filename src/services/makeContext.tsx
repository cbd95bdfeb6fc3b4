import { createContext, type PropsWithChildren, useContext } from 'react'

/**
 * Hands a value computed near the root to everything below it: a provider, and the accessor that
 * reads the nearest one. Outside a provider the accessor gives an empty record.
 */
export function makeContext<Value, Props extends object = object>(
  useValue: (props: Props) => Value,
) {
  const Context = createContext({} as Value)

  // biome-ignore lint/correctness/noComponentHookFactories: each pair is made once, as its module loads
  function Provider(props: PropsWithChildren<Props>) {
    return <Context value={useValue(props)}>{props.children}</Context>
  }

  return [() => useContext(Context), Provider] as const
}
