import {useState} from 'react'
import type {Arrange} from './options'

interface Given<Value> {
  value?: readonly Value[] | null
  defaultValue?: readonly Value[] | Value
  arrange: Arrange<Value>
  describe: (selection: readonly Value[]) => string | undefined
}

/** The last choice of the caller or the person. `label` is the choice in words. The wheels start with `selection`. */
export function useChoice<Value>({value, defaultValue, arrange, describe}: Given<Value>) {
  // `flat` accepts one value or a list: 'a' and ['a'] both give ['a'], and undefined gives [].
  const start = () => value ?? ([defaultValue ?? []].flat() as Value[])
  const [selection, setSelection] = useState(start)
  const [label, setLabel] = useState(() => describe(value ?? []) ?? '')
  const [seen, setSeen] = useState({value, arrange})

  // Lists are compared by identity, so an equal but new `value` counts as a change. Without a
  // `value`, a new `arrange` takes the selection back to the default.
  if (value !== seen.value || arrange !== seen.arrange) {
    setSeen({value, arrange})
    if (value !== seen.value || !value) setSelection(start())
    // New data may name a `value` that had no label before. If it can't be described yet, the old
    // label stays.
    if (value !== seen.value || value) setLabel(describe(value ?? []) ?? label)
  }

  return {
    label,
    selection,
    choose(chosen: readonly Value[]) {
      setSelection(chosen)
      setLabel(describe(chosen) ?? label)
    },
  }
}
