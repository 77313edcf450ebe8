import {useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'

interface Options {
  value: boolean
  onChange: ((value: boolean) => void) | undefined
  changeValueImmediately: boolean
}

/** Both values run from 0 for off to 1 for on, and always come to rest at the owner's `value`. */
export function useKnob({value, onChange, changeValueImmediately}: Options) {
  const [place] = useState(() => new Animated.Value(Number(value)))
  const [tint] = useState(() => new Animated.Value(Number(value)))
  const [settled, setSettled] = useState(value)
  // The value to which a press has sent the knob before the owner's answer.
  const [ahead, setAhead] = useState<boolean>()
  if (ahead === value) setAhead(undefined)
  const target = ahead ?? value
  const aimedAt = useRef(target)
  const onArrival = useRef<() => void>(undefined)

  useEffect(() => {
    if (aimedAt.current === target) return
    aimedAt.current = target
    // The native driver can animate neither colours nor `left`.
    const to = {toValue: Number(target), useNativeDriver: false}
    Animated.parallel([Animated.spring(place, to), Animated.timing(tint, {...to, duration: 200})]).start(
      ({finished}) => {
        const report = onArrival.current
        onArrival.current = undefined
        if (!finished) return
        setSettled(target)
        setAhead(undefined)
        report?.()
      },
    )
  }, [target, place, tint])

  const press = () => {
    if (value === settled) return onChange?.(!value)
    if (changeValueImmediately) {
      setAhead(!value)
      onChange?.(!value)
    } else {
      onArrival.current = () => onChange?.(value)
    }
  }
  return {place, tint, press}
}
