import {use, useCallback, useEffect, useRef, useState} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {createStore} from 'zustand/vanilla'
import {storage} from '@/platform/storage'
import {useScreenFocusEffect} from '@/services/navigation'
import {endCustomerOrder} from '@/services/shopping-mode'

/** While it is stored, every request says that it comes from the points mall. */
const KEY = 'integralMall'

/** What was last read or written. Else each card that scrolls into sight would show its price in yuan for a moment. */
const known = createStore<{text: string | null}>(() => ({text: null}))

/** The cards of one screen share one look into the storage. */
let lastLook: {screen?: object; text: Promise<string | null>} | undefined

function note(text: string | null) {
  known.setState({text})
  lastLook = undefined
}

/** From now on items show what they cost in points. Wait for it before asking anything. */
export function enterPointsMall() {
  note(KEY)
  return storage.set(KEY, KEY)
}

function delIntegralMallCache() {
  note(null)
  return storage.remove(KEY)
}

const leave = () => void delIntegralMallCache().catch(console.error)

/** Leads out of the points mall, and of ordering for a customer. Wait for it before asking anything. */
export const enterPlainMall = () => Promise.all([delIntegralMallCache(), endCustomerOrder()])

function look(screen?: object) {
  if (screen && lastLook?.screen === screen) return lastLook.text
  const read = storage.get(KEY).catch(() => null)
  const text = read.then((found) => {
    known.setState({text: found})
    return found
  })
  lastLook = {screen, text}
  return text
}

/** What was stored when the component appeared. */
function useStoredText() {
  const screen = use(NavigationRouteContext)
  const [text, setText] = useState(known.getState().text)
  useEffect(() => void look(screen).then(setText), [])
  return text
}

/** Whether the shopper was in the points mall when the component appeared; and the way out. */
export const useIntegralMall = () => ({isIntegralMall: !!useStoredText(), delIntegralMallCache})

/**
 * For the pages of items: whether this one was opened in the points mall. Each return leads back to where it was opened,
 * since the pages above may have led out, or in. Call it before anything that asks on a return.
 */
export function useStayInMall() {
  const {isIntegralMall} = useIntegralMall()
  const isReturn = useRef(false)
  useScreenFocusEffect(
    useCallback(() => {
      if (isIntegralMall) void enterPointsMall().catch(console.error)
      else if (isReturn.current) leave()
      return () => {
        isReturn.current = true
      }
    }, [isIntegralMall]),
  )
  return isIntegralMall
}

/** `useIntegralMall` for the operator's widgets, to which no other stored text counts. */
export const useIntegralMarket = () => ({isIntegralMarketPage: useStoredText() === KEY})

/** Leads out of the points mall, also on each return to the page. */
export const useDelIntegralMallCache = () => useScreenFocusEffect(leave)
