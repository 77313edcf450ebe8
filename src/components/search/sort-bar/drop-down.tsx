import {useEffect, useState} from 'react'
import type {PropsWithChildren, RefObject} from 'react'
import {View} from 'react-native'
import type {ViewInstance} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Overlay} from '@/kit/overlay'
import {styles} from './style'

type Props = PropsWithChildren<{
  visible: boolean
  /** The panel's name for screen readers. */
  label: string | undefined
  onClose: () => void
  containerRef: RefObject<ViewInstance | null>
}>

// A screen that slides in, or has just been laid out, reaches its place only after this time.
const SETTLED_MS = 10

/** A panel with choices. It is drawn above the page, so its children can't read the page's contexts. */
export function DropDown({visible, label, onClose, containerRef, children}: Props) {
  const [top, setTop] = useState(0)
  const insets = useSafeAreaInsets()
  useEffect(() => {
    const timer = setTimeout(() => {
      containerRef.current?.measure((_x, _y, _width, height, _pageX, pageY) => setTop(pageY + height))
    }, SETTLED_MS)
    return () => clearTimeout(timer)
  }, [containerRef])
  return (
    <Overlay
      {...{visible, label}}
      opacity={0.4}
      animation="fadeIn"
      duration={200}
      offset={{top, bottom: 0, height: 'auto'}}
      onPress={onClose}
    >
      <View collapsable={false} style={[styles.panel, {marginBottom: insets.bottom}]}>
        {children}
      </View>
    </Overlay>
  )
}
