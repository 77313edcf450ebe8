import {createContext, use, useState} from 'react'
import type {PropsWithChildren} from 'react'
// @ts-expect-error: the library comes without types
import {createPortal} from 'react-dom'
import {View} from 'react-native'
import type {ViewProps, ViewStyle} from 'react-native'

const Place = createContext<HTMLElement | null>(null)

/**
 * Around the content of a page. Its bars come before that content in the document, since with a keyboard nobody gets past
 * a list that never ends. They still stand below it on the screen.
 */
export function BarsFirst({children}: PropsWithChildren) {
  const [place] = useState(() => {
    const element = document.createElement('div')
    element.style.display = 'contents' // the bars are laid out as if they stood in the page itself
    return element
  })
  return (
    <Place value={place}>
      <div ref={(holder) => holder?.append(place)} style={{display: 'contents'}} />
      {children}
    </Place>
  )
}

const last = {order: 1} as ViewStyle

/** A bar at the foot of a page. */
export function Bar({style, ...props}: ViewProps & {ref?: React.Ref<View>}) {
  const place = use(Place)
  const bar = <View {...props} style={[style, last]} />
  return place ? createPortal(bar, place) : bar
}
