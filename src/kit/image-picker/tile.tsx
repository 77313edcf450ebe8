/*
 * Draws one picture of the grid with its upload state and its remove button. It keeps no state:
 * `status` decides the label, the cover and what a press does, and the handlers come from the
 * grid. A handler that is missing turns its action off.
 */
import type {ReactElement} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {Loading} from '@/kit/loading'
import type {KitTexts} from '@/kit/locale'
import {Text} from '@/kit/text'
import type {AnyStyle} from '@/kit/theme'
import type {styles} from './style'
import type {GridFile} from './types'

interface TileProps {
  file: GridFile
  /**
   * Used only for the test IDs. The handlers already know their picture.
   */
  index: number
  texts: KitTexts['Upload']
  look: typeof styles
  iconSize?: number
  closeIcon?: ReactElement
  imageProps?: ImageProps
  imageStyle?: StyleProp<AnyStyle>
  style: StyleProp<ViewStyle>
  onPress?: () => void
  onRetry?: () => void
  onRemove?: () => void
}

/**
 * Without a thumbnail the full picture is drawn in its place.
 */
export function Tile({
  file: {url, thumbnail = url, status},
  index,
  texts,
  look,
  style,
  onPress,
  onRetry,
  onRemove,
  ...props
}: TileProps) {
  const {iconSize, closeIcon, imageProps, imageStyle} = props
  // A failed picture is retried instead of opened, while one that is still uploading can be
  // viewed. If the chosen handler is missing, the press is disabled, even when the other one
  // exists.
  const press = status === 'failed' ? onRetry : onPress
  const states = {uploading: texts.uploading, failed: texts.retry}
  // Flattened because the corner radius is read from the result below. The inner part cuts off the
  // picture, so it needs the same radius, including one set by `imageStyle`.
  const frame = StyleSheet.flatten([look.image, imageStyle])
  // The remove button lies beside the pressable picture, not inside it. A press on it therefore
  // doesn't open the viewer, and the clipping of the picture doesn't cut it off where it sticks
  // out.
  return (
    <View testID={`image-picker-file-${index}`} style={style}>
      <View style={frame}>
        <Pressable
          testID={`image-picker-preview-${index}`}
          role="button"
          aria-label={status ? states[status] : texts.view}
          aria-busy={status === 'uploading'}
          disabled={!press}
          style={({pressed}) => [look.picture, {borderRadius: frame?.borderRadius}, pressed && look.pressed]}
          onPress={press}
        >
          <Image resizeMode="cover" {...imageProps} source={{uri: thumbnail}} style={look.whole} />
          {status && (
            <View style={look.cover}>
              {status === 'uploading' ? (
                <Loading size="normal" theme="reverse" />
              ) : (
                <>
                  <KitIcon name="refresh" size={20} color="#FFFFFF" />
                  <Text style={look.coverText}>{texts.retry}</Text>
                </>
              )}
            </View>
          )}
        </Pressable>
        {onRemove && (
          <Pressable
            testID={`image-picker-remove-${index}`}
            role="button"
            aria-label={texts.remove}
            style={({pressed}) => [look.closeIconWrap, pressed && look.pressed]}
            onPress={onRemove}
          >
            {closeIcon ?? <KitIcon name="error" size={iconSize} color={['#222222', '#FFFFFF']} />}
          </Pressable>
        )}
      </View>
    </View>
  )
}
