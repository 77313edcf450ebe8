import {useEffect, useEffectEvent, useRef} from 'react'
import type {ComponentProps, PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ViewInstance, ViewStyle} from 'react-native'
import {keyboard} from '../keyboard'
import type {StackView as NativeView} from '.'

const covered = {contentVisibility: 'hidden'} as ViewStyle

/**
 * Draws all open pages above each other. The library's own view takes covered pages out of the layout. Their lists
 * would then have no height: they would load page after page, and forget how far they were scrolled.
 */
export const StackView = ({state, descriptors, navigation}: ComponentProps<typeof NativeView>) =>
  state.routes.map(({key}, index) => (
    <Page
      key={key}
      title={descriptors[key]!.options.title}
      isCovered={index < state.index}
      onInSight={() => navigation.emit({type: 'transitionEnd', data: {closing: false}, target: key})}
    >
      {descriptors[key]!.render()}
    </Page>
  ))

type PageProps = PropsWithChildren<{title: string | undefined; isCovered: boolean; onInSight: () => void}>

/**
 * A new page takes the focus, so that a screen reader says its title. When it closes, the focus goes back to where it
 * was.
 */
function Page({title, isCovered, onInSight, children}: PageProps) {
  const view = useRef<ViewInstance>(null)
  const goBack = useRef(() => {})
  const reportInSight = useEffectEvent(onInSight)
  useEffect(() => {
    if (isCovered) return
    goBack.current = keyboard.focusLayer(view.current!)
    reportInSight()
  }, [isCovered])
  // The focus goes back only when the page closes, not when another page covers it. At that moment the pressed button
  // would be hidden, and couldn't take the focus.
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
