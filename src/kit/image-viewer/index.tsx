/*
 * Shows pictures in an overlay, with a close button, a page number, an optional extra button and a
 * description above the gallery. `current` decides the number and the description, and it changes
 * when the gallery reports a picture to `show`. A new `index` goes to the gallery instead and
 * returns by that same path. The gallery loads lazily, and until then a still picture is drawn
 * from the same props.
 */
import {isValidElement, use, useState} from 'react'
import type {ReactElement} from 'react'
import {Pressable, ScrollView, View} from 'react-native'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {chooseAction} from '@/kit/action-sheet'
import {KitIcon} from '@/kit/icon'
import {LightStatusBar} from '@/kit/light-status-bar'
import {getComponentLocale} from '@/kit/locale'
import {Overlay} from '@/kit/overlay'
import type {OverlayProps} from '@/kit/overlay'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {AnyStyle, StyleOverrides} from '@/kit/theme'
import {later} from '@/platform/later'
import type {GalleryProps} from './gallery'
import {Picture} from './picture'
import {styles as sheet} from './style'
import type {ViewedPicture} from './types'
import {useSavePicture} from './use-save-picture'

interface ImageViewerProps extends Pick<OverlayProps, 'animation'> {
  data: readonly ViewedPicture[]
  /** A later change turns to that picture. */
  index?: number
  /**
   * Not called for the picture with which the viewer starts.
   */
  onChange?: (index: number) => void
  onClose?: () => void
  /**
   * Lets a tap on the picture close the viewer too. The close button works either way.
   */
  closeOnPress?: boolean
  operation?: {
    icon: ReactElement
    label?: string
    onPress?: (event: GestureResponderEvent) => void
    style?: StyleProp<ViewStyle>
  }
  /**
   * A long press first opens an action sheet, and the picture is saved if the person agrees there.
   */
  saveToLocalByLongPress?: boolean
  showPageNum?: boolean
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

/** The viewer is open while it is mounted. */
export function ImageViewer({data, index = 0, onChange, onClose = () => {}, ...props}: ImageViewerProps) {
  const {closeOnPress, operation, saveToLocalByLongPress, showPageNum = true, animation, style, styles} = props
  // `index` is just the first value here. Setting this state from a later `index` as well would
  // make `show` see no change and skip `onChange`.
  const [current, setCurrent] = useState(index)
  const save = useSaving()
  const texts = getComponentLocale({}, 'ImageViewer')
  const look = themed(sheet, styles)
  // This is null when no provider is above the viewer, and the inset then counts as 0.
  const insets = use(SafeAreaInsetsContext)
  // Keeps a control at least 4 below the top inset. With an inset of 47, a `top` of 20 becomes 51,
  // while a `top` of 60 stays. A `top` that isn't a number, such as a percentage, counts as 0. It
  // must follow the control's own style in the array to override its `top`.
  const belowNotch = ({top}: AnyStyle) => ({top: Math.max(Number(top) || 0, (insets?.top ?? 0) + 4)})

  const show = (next: number) => {
    // The gallery also reports the picture it starts with. This check keeps such a repeat from
    // reaching the caller as a change.
    if (next === current) return
    setCurrent(next)
    onChange?.(next)
  }
  // Undefined when the list is empty or `current` lies past its end. `Description` accepts that
  // and draws nothing.
  const shown = data[current]
  return (
    <Overlay visible animation={animation} label={texts.name} style={look.screen} onEscape={onClose}>
      <LightStatusBar />
      <View testID="image-view-content" style={[look.container, style]}>
        <Gallery
          data={data}
          index={index}
          onChange={show}
          onTap={closeOnPress ? onClose : undefined}
          onLongPress={saveToLocalByLongPress ? (at) => void save(data[at]!.url) : undefined}
        />
        <Pressable
          role="button"
          aria-label={texts.close}
          style={({pressed}) => [look.closeWrap, belowNotch(look.closeWrap), pressed && look.pressed]}
          onPress={() => onClose()}
        >
          <KitIcon name="error" size={32} color={['#222222', '#FFFFFF']} />
        </Pressable>
        {showPageNum && data.length > 1 && (
          <View pointerEvents="none" style={[look.headerWrap, belowNotch(look.headerWrap)]}>
            <Text style={look.pageNumText}>{`${current + 1}/${data.length}`}</Text>
          </View>
        )}
        {operation && (
          <Pressable
            testID="image-view-operation"
            role="button"
            aria-label={operation.label}
            style={({pressed}) => [
              look.operationWrap,
              belowNotch(look.operationWrap),
              operation.style,
              pressed && look.pressed,
            ]}
            onPress={operation.onPress}
          >
            {operation.icon}
          </Pressable>
        )}
        <Description of={shown} look={look} />
      </View>
    </Overlay>
  )
}

/**
 * A string is wrapped in `Text` and an element is drawn as it is. Anything else, such as a number,
 * an array or an empty string, draws nothing. The address is the scroll view's key, so a text that
 * was scrolled down doesn't leave the next picture's text scrolled down as well.
 */
function Description({of: picture, look}: {of?: ViewedPicture; look: typeof sheet}) {
  const {description} = picture ?? {}
  if (!description || (typeof description !== 'string' && !isValidElement(description))) return null
  return (
    <ScrollView key={picture!.url} style={look.descWrap} contentContainerStyle={look.descContent}>
      {typeof description === 'string' ? <Text style={look.descText}>{description}</Text> : description}
    </ScrollView>
  )
}

/**
 * Takes the gallery's props so that it can fill its place, but reads just two of them: there is no
 * swiping, tapping or long press here. The check on `data[index]` covers an empty list.
 */
const drawStill = ({data, index}: GalleryProps) => (
  <View style={sheet.picture}>{data[index] && <Picture url={data[index].url} />}</View>
)

/**
 * The library for gestures is heavy, so it loads when a viewer opens. Until then, and without a network, the picture
 * can't be moved.
 */
const Gallery = later(() => import('./gallery'), {loading: drawStill, failed: drawStill})

/**
 * Calls hooks itself, so it must run during render. The function it returns may be called at any
 * later time.
 */
function useSaving() {
  const texts = getComponentLocale({}, 'ImageViewer')
  const savePicture = useSavePicture()
  return async (url: string) => {
    // A falsy answer from the sheet ends this without saving.
    if (await chooseAction({actions: {save: texts.save}, cancel: texts.cancel})) await savePicture(url)
  }
}
