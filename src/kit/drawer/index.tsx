import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {styles} from './style'

export type DrawerProps = PropsWithChildren<
  Pick<OverlayProps, 'visible' | 'opacity' | 'animation'> & {
    position?: 'left' | 'right'
    /** What the panel holds. */
    sidebar?: ReactNode
    sidebarStyle?: StyleProp<ViewStyle>
    maskStyle?: StyleProp<ViewStyle>
    /** The mask was pressed: the panel goes only when `visible` does. */
    onClose?: (visible: false) => void
  }
>

/** A panel at the side of the screen. The children stay where the drawer stands. */
export function Drawer({position = 'left', opacity = 0.4, sidebar, onClose, children, ...props}: DrawerProps) {
  const {visible, animation = position === 'right' ? 'fadeInRight' : 'fadeInLeft'} = props
  return (
    <>
      {children}
      <Overlay
        testID="drawer-overlay"
        {...{visible, opacity, animation}}
        style={[styles.layer, position === 'right' && styles.right, props.maskStyle]}
        onPress={onClose && (() => onClose(false))}
      >
        <View testID="drawer-sidebarStyle" style={[styles.sidebar, props.sidebarStyle]}>
          {sidebar}
        </View>
      </Overlay>
    </>
  )
}
