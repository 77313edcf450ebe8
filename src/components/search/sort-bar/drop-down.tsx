import type {PropsWithChildren, RefObject} from 'react'
import {View} from 'react-native'
import {useCompLayout} from '@/hooks/use-comp-layout'
import {Overlay} from '@/kit/overlay'
import {styles} from './style'

type Props = PropsWithChildren<{
  visible: boolean
  /** The panel's name for screen readers. */
  label: string | undefined
  onClose: () => void
  containerRef: RefObject<View | null>
}>

/** A panel with choices. It is drawn above the page, so its children can't read the page's contexts. */
export function DropDown({visible, label, onClose, containerRef, children}: Props) {
  const {pageY, height} = useCompLayout(containerRef).location
  return (
    <Overlay
      {...{visible, label}}
      opacity={0.4}
      animation="fadeIn"
      duration={200}
      offset={{top: pageY + height, bottom: 0, height: 'auto'}}
      onPress={onClose}
    >
      <View collapsable={false} style={styles.panel}>
        {children}
      </View>
    </Overlay>
  )
}
