/*
 * Draws the children in place and, next to them, an overlay that holds the sidebar's panel. The
 * caller owns the open state: `visible` goes straight to the overlay, and a press there does no
 * more than ask for the change through `onClose(false)`. `position` picks both the panel's edge
 * and the default animation.
 */
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

export type DrawerProps = PropsWithChildren<
  Pick<OverlayProps, 'visible' | 'opacity' | 'animation' | 'label'> & {
    position?: 'left' | 'right'
    sidebar?: ReactNode
    /**
     * Comes last in the panel's style list, so a width given here beats the default one.
     */
    sidebarStyle?: StyleProp<ViewStyle>
    maskStyle?: StyleProp<ViewStyle>
    /** The panel closes only when `visible` turns false. */
    onClose?: (visible: false) => void
    styles?: StyleOverrides<typeof sheet>
  }
>

/** The `sidebar` slides in over the screen. The children are drawn in their usual place. */
export function Drawer({position = 'left', opacity = 0.4, sidebar, onClose, children, ...props}: DrawerProps) {
  // An `animation` from the caller wins over the one that follows from `position`.
  const {visible, label, animation = position === 'right' ? 'fadeInRight' : 'fadeInLeft'} = props
  const styles = themed(sheet, props.styles)
  return (
    <>
      {children}
      <Overlay
        testID="drawer-overlay"
        {...{visible, opacity, animation, label}}
        style={[styles.flexRow, props.maskStyle]}
        onPress={onClose && (() => onClose(false))}
      >
        <View
          testID="drawer-sidebarStyle"
          style={[styles.drawerWrap, position === 'right' && styles.positionRightStyle, props.sidebarStyle]}
        >
          {sidebar}
        </View>
      </Overlay>
    </>
  )
}
