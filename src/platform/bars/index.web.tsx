import {createContext, use, useCallback, useLayoutEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
// @ts-expect-error: the library comes without types
import {createPortal} from 'react-dom'
import {View} from 'react-native'
import type {ViewProps, ViewStyle} from 'react-native'

const Place = createContext<HTMLElement | null>(null)
const SetEnding = createContext((_isEnding: boolean) => {})

/**
 * Around the content of a page. Its bars come before that content in the document, since with a keyboard nobody gets past
 * a list that never ends. They still stand below it on the screen.
 */
export function BarsFirst({children}: PropsWithChildren) {
  const [isEnding, setEnding] = useState(false)
  const [place] = useState(() => {
    const element = document.createElement('div')
    element.style.display = 'contents' // the bars are laid out as if they stood in the page itself
    return element
  })
  // The same function on every draw: else each would take the bars out and in again, and a press under way would be lost.
  const hold = useCallback((holder: HTMLElement | null) => holder?.append(place), [place])
  const bars = <div ref={hold} style={{display: 'contents'}} />
  return (
    <Place value={place}>
      <SetEnding value={setEnding}>
        {!isEnding && bars}
        {children}
        {isEnding && bars}
      </SetEnding>
    </Place>
  )
}

/** For content that ends, such as a form: who has filled it in finds the button to send it next. */
export function useBarsLast() {
  const setEnding = use(SetEnding)
  useLayoutEffect(() => {
    setEnding(true)
    return () => setEnding(false)
  }, [setEnding])
}

const last = {order: 1} as ViewStyle

/** A bar at the foot of a page. */
export function Bar({style, ...props}: ViewProps & {ref?: React.Ref<View>}) {
  const place = use(Place)
  const bar = <View {...props} style={[style, last]} />
  return place ? createPortal(bar, place) : bar
}
