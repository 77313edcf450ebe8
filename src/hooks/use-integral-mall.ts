import {useEffect, useState} from 'react'
import {storage} from '@/platform/storage'

/** While it is stored, every request says that it comes from the points mall. */
const KEY = 'integralMall'

/** What was last read or written. Else each card that scrolls into sight would show its price in yuan for a moment. */
let wasInside = false

function setIntegralMallCache() {
  wasInside = true
  return storage.set(KEY, KEY)
}

function delIntegralMallCache() {
  wasInside = false
  return storage.remove(KEY)
}

/** Whether the shopper was in the points mall when the component appeared; and the ways in and out. */
export function useIntegralMall() {
  const [isIntegralMall, setInside] = useState(wasInside)
  useEffect(() => {
    void storage
      .get(KEY)
      .catch(() => null)
      .then((text) => setInside((wasInside = !!text)))
  }, [])
  return {isIntegralMall, delIntegralMallCache, setIntegralMallCache}
}

/** Leads out of the points mall. */
export function useDelIntegralMallCache() {
  useEffect(() => void delIntegralMallCache().catch(console.error), [])
}
