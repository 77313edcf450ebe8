/*
 * Shows a box beside an anchor button when the button is pressed, when `visible` changes or when
 * the caller uses the ref. `Popover` holds the open state and puts `Box` into an overlay. `Box` is
 * first drawn without a position, then measures itself and the anchor, lets `place` choose the
 * spot, and is drawn again there. Elements in the box are cloned, so that a press on them can
 * close it before their own handler runs.
 */
import {Children, cloneElement, isValidElement, useImperativeHandle, useRef, useState} from 'react'
import type {ReactElement, ReactNode, Ref, RefObject} from 'react'
import {Pressable, ScrollView, useWindowDimensions, View} from 'react-native'
import type {DimensionValue, StyleProp, ViewInstance, ViewStyle} from 'react-native'
import {camelCase} from 'es-toolkit/string/camelCase'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {Shadow} from '@/kit/shadow'
import type {ShadowProps} from '@/kit/shadow'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {PopoverItem} from './item'
import type {PopoverItemProps} from './item'
import {place} from './place'
import type {Placement, Rect} from './place'
import {styles as sheet} from './style'

interface BoxProps {
  /** The content of the box, usually `Popover.Item`s. In a `closable` box a press on an element also closes the box. */
  overlay?: ReactNode
  /** The box moves to the other side if only that one has room. */
  placement?: Placement
  /** A press in the box closes it. */
  closable?: boolean
  isShadow?: boolean
  /**
   * Used only together with `isShadow`.
   */
  shadowProps?: ShadowProps
  /** Without this the box is as high as its content. */
  scrollHeight?: DimensionValue
  /**
   * Styles the content inside the scroll view, such as its padding, and not the view itself.
   */
  scrollViewStyle?: StyleProp<ViewStyle>
  /** The box's style. It can also move the box. */
  overlayStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  /** The name of the button and of the menu. The texts in the button would name only the button. */
  'aria-label'?: string
}

export interface PopoverProps extends BoxProps, Pick<OverlayProps, 'mask' | 'opacity' | 'animation'> {
  children: ReactNode
  /** Opens and closes the box whenever it changes. */
  visible?: boolean
  maskStyle?: StyleProp<ViewStyle>
  /**
   * Styles the view around the anchor, while `maskStyle` goes to the overlay.
   */
  style?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<PopoverHandle>
}

export interface PopoverHandle {
  open: () => void
  /** Does nothing unless the popover is `closable`. */
  close: () => void
}

export function Popover({children, visible, mask = false, closable = true, ref, ...props}: PopoverProps) {
  // What is left in `box` goes to `Box`. The `aria-label` stays in it and is also read here for
  // the button and the overlay.
  const {opacity, animation, maskStyle, style, testID, ...box} = props
  const [isOpen, setOpen] = useState(visible ?? false)
  const [given, setGiven] = useState(visible)
  // Compares with the last `visible`, not with `isOpen`, so a person can close the box while
  // `visible` stays true. If `visible` becomes undefined, the box stays as it is.
  if (visible !== given) {
    setGiven(visible)
    if (visible !== undefined) setOpen(visible)
  }
  const anchor = useRef<ViewInstance>(null)
  const open = () => setOpen(true)
  const close = () => setOpen(false)
  // The handle is made anew when `closable` changes, or `close` would go by the old value.
  useImperativeHandle(ref, () => ({open, close: () => closable && close()}), [closable])

  return (
    <View style={[sheet.anchor, style]}>
      <Pressable
        ref={anchor}
        testID={testID}
        role="button"
        aria-label={props['aria-label']}
        aria-expanded={isOpen}
        onPress={open}
      >
        {children}
      </Pressable>
      <Overlay
        visible={isOpen}
        {...{mask, opacity, animation}}
        label={props['aria-label']}
        style={maskStyle}
        onPress={close}
      >
        <Box {...box} {...{anchor, closable, close}} />
      </Overlay>
    </View>
  )
}

/**
 * `anchor` is the view of the button. The box needs it to measure where the button lies in the
 * window.
 */
type InnerProps = BoxProps & {anchor: RefObject<ViewInstance | null>; close: () => void}

function Box({anchor, overlay, placement = 'bottom', closable, close, ...props}: InnerProps) {
  const {isShadow, shadowProps, scrollHeight, scrollViewStyle, overlayStyle} = props
  const styles = themed(sheet, props.styles)
  // The box may be as wide as the window less 16, which leaves the 8 points that `place` keeps
  // free at each edge.
  const window = useWindowDimensions()
  // Empty until the first layout, and until then the box has the `unplaced` style. A later layout,
  // for example after the content has grown, measures both again.
  const [measured, setMeasured] = useState<{anchor: Rect; box: Rect}>()
  const spot = measured && place(placement, measured.anchor, measured.box, window)
  // The box may have changed sides, so the arrow follows the placement found and not the one
  // wanted. `camelCase` turns 'bottom-left' into the style key `bottomLeft`, and the cast only
  // gives the lookup a type.
  const arrow = styles[camelCase(spot?.placement ?? placement) as 'top']
  const Frame = isShadow ? Shadow : View

  return (
    <Pressable
      testID="popover-overlay"
      accessible={false}
      tabIndex={-1}
      onPress={closable ? close : undefined}
      onLayout={({nativeEvent: {layout}}) =>
        anchor.current?.measureInWindow((x, y, width, height) =>
          setMeasured({anchor: {x, y, width, height}, box: layout}),
        )
      }
      style={[
        styles.box,
        {maxWidth: window.width - 16},
        spot ? {left: spot.left, top: spot.top} : styles.unplaced,
        overlayStyle,
      ]}
    >
      <Frame {...(isShadow && {cornerRadius: 4, ...shadowProps})}>
        <View
          testID="popover-triangle"
          style={[
            styles.triangleStyle,
            arrow,
            spot && {
              transform: [{translateX: spot.arrowMove.x}, {translateY: spot.arrowMove.y}, ...transformsOf(arrow)],
            },
          ]}
        />
        <ScrollView
          role="menu"
          aria-label={props['aria-label']}
          style={[styles.scrollView, {height: scrollHeight}]}
          contentContainerStyle={scrollViewStyle}
        >
          {Children.map(overlay, (item, index) => {
            // Plain text and empty nodes can't be cloned and take no handler.
            if (!isValidElement(item)) return item
            const {props: own, type} = item as ReactElement<PopoverItemProps>
            // The last item gets no line unless it asks for one. Only a `PopoverItem` is given
            // `hasline`, as other elements may not know it.
            const isLast = index === Children.count(overlay) - 1
            return cloneElement(item as ReactElement<PopoverItemProps>, {
              testID: `popover-item-${index}`,
              // The item takes the press itself, so the box's own `onPress` doesn't run and the
              // item has to close the box.
              onPress() {
                if (closable) close()
                own.onPress?.()
              },
              ...(type === PopoverItem && isLast && {hasline: own.hasline ?? false}),
            })
          })}
        </ScrollView>
      </Frame>
    </Pressable>
  )
}

/**
 * The arrow's own transforms come after its move, so that the move follows the axes of the box
 * even if the arrow is turned. Anything but a list counts as no transforms.
 */
const transformsOf = ({transform}: ViewStyle) => (Array.isArray(transform) ? transform : [])

Popover.Item = PopoverItem
