import type {PropsWithChildren, RefObject} from 'react'
import {View} from 'react-native'
import {useCompLayout} from '@/hooks/use-comp-layout'
import {Overlay} from '@/kit/overlay'
import {styles} from './style'

type Props = PropsWithChildren<{
  visible: boolean
  /** What is chosen there. */
  label: string | undefined
  closeFunc: () => void
  /** Below this bar it hangs. */
  containerRef: RefObject<View | null>
}>

/** A panel with choices. Like every layer, it is drawn above the page, out of reach of its contexts. */
export function DropDown({visible, label, closeFunc, containerRef, children}: Props) {
  const {pageY, height} = useCompLayout(containerRef).location
  return (
    <Overlay
      {...{visible, label}}
      opacity={0.4}
      animation="fadeIn"
      duration={200}
      offset={{top: pageY + height, bottom: 0, height: 'auto'}}
      onPress={closeFunc}
    >
      <View collapsable={false} style={styles.panel}>
        {children}
      </View>
    </Overlay>
  )
}
