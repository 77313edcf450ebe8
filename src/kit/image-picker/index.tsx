/*
 * Shows pictures as a grid of tiles, with a last tile that adds more and a viewer that opens on a
 * press. The owner holds the list: adding, removing and retrying only call its handlers, and the
 * grid changes when new `files` arrive. The component itself remembers just the key of the viewed
 * picture, from which each render finds its current place. Choosing and checking files is left to
 * `Upload`.
 */
import {useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {ImageProps} from '@/kit/image'
import {ImageViewer} from '@/kit/image-viewer'
import {getComponentLocale} from '@/kit/locale'
import {Loading} from '@/kit/loading'
import type {OverlayProps} from '@/kit/overlay'
import {themed} from '@/kit/theme'
import type {AnyStyle, StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'
import {Tile} from './tile'
import type {GridFile} from './types'
import {Upload} from './upload'
import type {PickedFile, PickingOptions, Send, UploadHandover} from './upload'

export type {GridFile, PickedFile}
export {Upload}

/**
 * `mediaType`, `fileTypes` and `maxCount` are left out because the grid sets them itself.
 */
type PickingProps = Pick<
  PickingOptions,
  'sourceType' | 'quality' | 'limit' | 'multiple' | 'onError' | 'onBusy' | 'locale'
>

/**
 * Whether `upload` is given decides what `onChange` receives: the files, or a function that sends
 * them and returns the answer.
 */
type Handover<Answer> =
  | {upload?: undefined; onChange?: (files: PickedFile[]) => void}
  | {upload: Send<Answer>; onChange?: (send: () => Promise<Answer>) => void}

export interface ImagePickerProps<File> extends PickingProps {
  files: readonly File[] | undefined
  /** The picture stays until the owner takes it out of `files`. */
  onRemove?: (rest: File[], index: number) => void
  /**
   * Without this, a failed picture can't be pressed.
   */
  onRetry?: (file: File, index: number) => void
  maxLength?: number
  rowNum?: number
  /** Arranges the tiles in another way than in rows. While there is room for more pictures, the last tile adds them. */
  arrange?: (tiles: ReactElement[]) => ReactNode
  uploadable?: boolean
  /**
   * Takes away the button on the tiles and the one in the viewer.
   */
  disableRemove?: boolean
  preview?: boolean
  /** The extensions that are allowed, in lower case. */
  accept?: readonly string[]
  closeIcon?: ReactElement
  imageProps?: ImageProps
  imageStyle?: StyleProp<AnyStyle>
  imageWrapStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  animation?: OverlayProps['animation']
}

/**
 * By the number of tiles in a row. For other numbers the size is undefined, and `KitIcon` uses its
 * default.
 */
const iconSizes: Record<number, number> = {3: 24, 4: 20, 5: 16}

export function ImagePicker<File extends GridFile, Answer>({
  files = [],
  maxLength = 9,
  rowNum = 4,
  ...props
}: ImagePickerProps<File> & Handover<Answer>) {
  const {
    uploadable = true,
    disableRemove,
    preview = true,
    onRemove,
    onRetry,
    onChange,
    upload,
    accept,
    arrange = (tiles) => tiles,
    ...others
  } = props
  // What isn't taken out by name here or above goes to `Upload` with `picking`, so a new prop of
  // the grid has to be listed.
  const {closeIcon, imageProps, imageStyle, imageWrapStyle, style, styles, animation, ...picking} = others
  /** The key of the picture in the viewer. Its place changes when another upload ends. */
  const [viewedKey, view] = useState<string>()
  const texts = getComponentLocale(props, 'Upload')
  const look = themed(sheet, styles)
  const iconSize = iconSizes[rowNum]
  // Four in a row get 25% each. The add tile uses the same style and so lines up with the
  // pictures.
  const tileStyle = [look.imageWrap, {width: `${100 / rowNum}%`} as const, imageWrapStyle]

  // Everything below counts within these pictures. The slice starts at 0, so an index here is also
  // valid in `files`.
  const shown = files.slice(0, maxLength)
  // If the viewed picture has left the list, its key isn't found, the index is -1 and the viewer
  // disappears.
  const keys = shown.map((_, index) => keyAt(shown, index))
  const viewed = keys.indexOf(viewedKey ?? '')
  // Closes the viewer before telling the owner, also when the press came from a tile.
  const remove = (index: number) => {
    view(undefined)
    onRemove?.(
      shown.filter((_, at) => at !== index),
      index,
    )
  }
  const tiles = shown.map((file, index) => (
    <Tile
      key={keys[index]}
      {...{file, index, texts, look, iconSize, closeIcon, imageProps, imageStyle}}
      style={tileStyle}
      onPress={preview ? () => view(keys[index]) : undefined}
      onRetry={onRetry && (() => onRetry(file, index))}
      onRemove={disableRemove ? undefined : () => remove(index)}
    />
  ))
  // With 7 of 9 pictures, up to 2 more can be picked, or one without `multiple`.
  if (uploadable && files.length < maxLength) {
    // The key can't meet that of a picture, since those contain a space. The cast is needed
    // because taking `upload` and `onChange` apart loses the link between their types.
    tiles.push(
      <Upload
        key="add"
        {...picking}
        mediaType="photo"
        fileTypes={accept}
        maxCount={maxLength - files.length}
        {...({upload, onUpload: onChange} as UploadHandover<Answer>)}
        aria-label={texts.add}
        style={tileStyle}
      >
        {(isBusy) => (
          <View style={[look.uploadIconWrap, imageStyle]}>
            {isBusy ? <Loading size="normal" /> : <KitIcon name="add-to" size={iconSize} color="#6E6E6E" />}
          </View>
        )}
      </Upload>,
    )
  }
  return (
    <View testID="image-picker" style={[look.container, style]}>
      {arrange(tiles)}
      {viewed >= 0 && (
        <ImageViewer
          data={shown.map(({url}) => ({url}))}
          index={viewed}
          animation={animation}
          operation={
            disableRemove
              ? undefined
              : {
                  icon: <KitIcon name="ashcan1" size={32} color={['#222222', '#FFFFFF']} />,
                  label: texts.remove,
                  // `viewed` comes from the current render, so this removes the right picture even
                  // if it has moved since it was opened.
                  onPress: () => remove(viewed),
                }
          }
          onChange={(index) => view(keys[index])}
          onClose={() => view(undefined)}
        />
      )}
    </View>
  )
}

/** The key of a picture stays the same when the picture moves. The same picture may be there twice. */
function keyAt(files: readonly GridFile[], index: number) {
  // The number counts earlier pictures with the same address: a, b, a become "a 0", "b 0" and "a
  // 1". Equal keys would confuse React and the search for the viewed picture.
  const {url} = files[index]!
  return `${url} ${files.slice(0, index).filter((file) => file.url === url).length}`
}
