import {useEffect, useRef} from 'react'
import type {ComponentProps, PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ViewStyle} from 'react-native'
import {keyboard} from '../keyboard'
import type {StackView as NativeView} from '.'

const covered = {contentVisibility: 'hidden'} as ViewStyle

/**
 * The library's own takes a covered page out of the layout. Without a size, the page's lists would take all that has
 * come for the end and load page after page, and on the return they would stand at their top.
 */
export const StackView = ({state, descriptors}: ComponentProps<typeof NativeView>) =>
  state.routes.map(({key}, index) => (
    <Page key={key} title={descriptors[key]!.options.title} isCovered={index < state.index}>
      {descriptors[key]!.render()}
    </Page>
  ))

/** A page that opens takes the focus, so that a screen reader says its title. When it closes, the focus goes back. */
function Page({title, isCovered, children}: PropsWithChildren<{title: string | undefined; isCovered: boolean}>) {
  const view = useRef<View>(null)
  const goBack = useRef(() => {})
  useEffect(() => {
    if (!isCovered) goBack.current = keyboard.focusLayer(view.current!)
  }, [isCovered])
  // Not when it is covered: what was pressed there is hidden by then, and would lose its turn to the page itself.
  useEffect(() => () => goBack.current(), [])
  return (
    <View
      ref={view}
      role="region"
      aria-label={title}
      aria-hidden={isCovered}
      style={[StyleSheet.absoluteFill, isCovered && covered]}
    >
      {children}
    </View>
  )
}
