/*
 * Shows a list of pictures and videos one at a time in a modal that is visible for as long as it
 * is mounted. The carousel reports each change of page, and the `current` index set by it decides
 * the page number, the description, the modal's title and which video is unpaused. The carousel is
 * drawn only after layout has given the height between header and description, because pictures
 * and videos take that height as a number.
 */
import {isValidElement, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {Pressable, ScrollView, useWindowDimensions, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Carousel} from '@/kit/carousel'
import {KitIcon} from '@/kit/icon'
import {Image} from '@/kit/image'
import {LightStatusBar} from '@/kit/light-status-bar'
import {getComponentLocale} from '@/kit/locale'
import {Modal} from '@/kit/modal'
import type {ModalProps} from '@/kit/modal'
import {Text} from '@/kit/text'
import {ThemeManager, themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {Video} from '@/kit/video'
import type {VideoHandle} from '@/kit/video'
import {styles as sheet} from './style'

export interface MediaItem {
  type: 'image' | 'video'
  url?: string | undefined
  /**
   * A string is shown and also names the modal and the picture; an element is only shown. Other
   * values, such as a number or an array, are not drawn.
   */
  describeContent?: ReactNode
}

interface VideoViewerProps extends Pick<ModalProps, 'animation' | 'maskStyle'> {
  data?: readonly MediaItem[]
  /**
   * Counts from zero, while the page number on the screen counts from one: 1 of three items shows
   * `2 / 3`.
   */
  index?: number
  isShowPageNum?: boolean
  isFullScreen?: boolean
  /** The owner has to take the viewer away. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

const GAP = 4

/** Only the video in sight plays. */
export function VideoViewer({data = [], index = 0, isShowPageNum = true, ...props}: VideoViewerProps) {
  const {isFullScreen = false, onClose, animation, maskStyle, style, styles: overrides} = props
  // Keeps the index of the mount even if the prop changes later, so only the item that the viewer
  // was opened on can go full screen by itself.
  const [first] = useState(index)
  const [current, setCurrent] = useState(index)
  const player = useRef<VideoHandle>(null)
  const {close} = getComponentLocale({}, 'Modal')
  const styles = themed(sheet, overrides)
  const insets = useSafeAreaInsets()
  const {height: windowHeight} = useWindowDimensions()
  const [height, setHeight] = useState(0)
  // The theme's value is a minimum. With an inset of 47 the padding is at least 51, which keeps
  // the header out of the unsafe area.
  const top = Math.max(ThemeManager.get('video_viewer_head_wrap_top'), insets.top + GAP)
  // With an empty list there is no item at `current`, hence the optional access.
  const description = data[current]?.describeContent
  const label = typeof description === 'string' ? description : undefined

  // Keys are positions, as the same url may occur twice in one list.
  const draw = ({type, url = '', describeContent}: MediaItem, at: number) => {
    if (type === 'image') {
      const alt = typeof describeContent === 'string' ? describeContent : undefined
      return <Image key={at} accessibilityLabel={alt} source={{uri: url}} style={[styles.picture, {height}]} />
    }
    // The ref moves along with the current page, so `player` refers to the video in sight. A
    // neighbour that gets ready early fails the `isCurrent` test, and a video reached by swiping
    // fails the `first` test, so neither opens full screen.
    const isCurrent = at === current
    return (
      <Video
        key={at}
        ref={isCurrent ? player : undefined}
        src={url}
        width="100%"
        height={height}
        fit="contain"
        paused={!isCurrent}
        onReady={() => isFullScreen && isCurrent && at === first && player.current?.requestFullScreen()}
      />
    )
  }

  return (
    <Modal visible {...{animation, maskStyle}} onEscape={onClose} title={label} style={styles.modal}>
      <LightStatusBar />
      <View
        testID="video-viewer-wrapper"
        style={[styles.container, {paddingTop: top, paddingBottom: insets.bottom}, style]}
      >
        <View style={styles.headerWrap}>
          <View style={styles.closeWrap}>
            <Pressable
              testID="video-viewer-touchable"
              role="button"
              aria-label={close}
              style={({pressed}) => [styles.close, pressed && styles.pressed]}
              onPress={onClose}
            >
              <KitIcon name="error" color={['#222222', '#FFFFFF']} />
            </Pressable>
          </View>
          {isShowPageNum && (
            <Text testID="video-viewer-page" style={styles.pageNumText}>
              {`${current + 1} / ${data.length}`}
            </Text>
          )}
        </View>
        <View
          testID="video-viewer-items"
          style={styles.items}
          onLayout={({nativeEvent: {layout}}) => setHeight(layout.height)}
        >
          {height > 0 && (
            <Carousel selectedIndex={index} afterChange={setCurrent} style={{width: '100%', height}}>
              {data.map(draw)}
            </Carousel>
          )}
        </View>
        {(label || isValidElement(description)) && (
          <View style={[styles.descWrap, {maxHeight: windowHeight / 3}]}>
            <ScrollView>{label ? <Text style={styles.descText}>{label}</Text> : description}</ScrollView>
          </View>
        )}
      </View>
    </Modal>
  )
}
