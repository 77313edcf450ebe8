import {createContext, use, useCallback, useLayoutEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
// @ts-expect-error: the library comes without types
import {createPortal} from 'react-dom'
import {View} from 'react-native'
import type {ViewInstance, ViewProps, ViewStyle} from 'react-native'

const Place = createContext<HTMLElement | null>(null)
const SetEnding = createContext((_isEnding: boolean) => {})

/**
 * Wraps the content of a page. In the document, the page's bars come before this content, because Tab never gets past a
 * list without end. On the screen they still stand below the content.
 */
export function BarsFirst({children}: PropsWithChildren) {
  const [isEnding, setEnding] = useState(false)
  const [place] = useState(() => {
    const element = document.createElement('div')
    element.style.display = 'contents'
    return element
  })
  // `hold` must stay the same function. With a new one React would take the bars out and put them back on every draw,
  // and a press on them would be lost.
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

/**
 * Puts the bars after the content. This is for content that ends, such as a form: Tab then leads from the last field to
 * the button that sends it.
 */
export function useBarsLast() {
  const setEnding = use(SetEnding)
  useLayoutEffect(() => {
    setEnding(true)
    return () => setEnding(false)
  }, [setEnding])
}

const last = {order: 1} as ViewStyle

export function Bar({style, ...props}: ViewProps & {ref?: React.Ref<ViewInstance>}) {
  const place = use(Place)
  const bar = <View {...props} style={[style, last]} />
  return place ? createPortal(bar, place) : bar
}
