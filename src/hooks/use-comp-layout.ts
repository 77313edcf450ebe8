import {useEffect, useState} from 'react'
import type {RefObject} from 'react'
import type {View} from 'react-native'

// A screen that slides in or has just been laid out isn't where it will be.
const SETTLED_MS = 10

/** Where a view stands in its parent (x, y) and on the screen (pageX, pageY), measured once when it appears; before, all 0. */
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
