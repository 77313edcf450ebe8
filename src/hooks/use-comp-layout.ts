import {useEffect, useState} from 'react'
import type {RefObject} from 'react'
import type {View} from 'react-native'

// A screen that slides in, or has just been laid out, reaches its place only after this time.
const SETTLED_MS = 10

/** The view is measured once, when it appears. Until then all numbers are 0. */
export function useCompLayout(view: RefObject<View | null>) {
  const [location, setLocation] = useState({x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0})
  useEffect(() => {
    const timer = setTimeout(() => {
      view.current?.measure((x, y, width, height, pageX, pageY) => setLocation({x, y, width, height, pageX, pageY}))
    }, SETTLED_MS)
    return () => clearTimeout(timer)
  }, [view])
  return {location}
}
