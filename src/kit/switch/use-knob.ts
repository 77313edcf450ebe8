import {useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'

interface Options {
  value: boolean
  onChange: ((value: boolean) => void) | undefined
  changeValueImmediately: boolean
}

/**
 * Returns the knob's place and colour as animated values from 0 (off) to 1 (on). They always come to rest at `value`.
 */
export function useKnob({value, onChange, changeValueImmediately}: Options) {
  const [place] = useState(() => new Animated.Value(Number(value)))
  const [tint] = useState(() => new Animated.Value(Number(value)))
  const [settled, setSettled] = useState(value)
  // The value to which a press has sent the knob, until the owner changes `value`.
  const [ahead, setAhead] = useState<boolean>()
  if (ahead === value) setAhead(undefined)
  const target = ahead ?? value
  const lastTarget = useRef(target)
  const onArrival = useRef<() => void>(undefined)

  useEffect(() => {
    if (lastTarget.current === target) return
    lastTarget.current = target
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
