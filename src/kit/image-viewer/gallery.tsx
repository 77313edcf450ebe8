import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {Gallery as ZoomGallery} from 'react-native-zoom-toolkit'
import {Picture} from './picture'
import {styles} from './style'
import type {ViewedPicture} from './types'

interface GalleryProps {
  data: readonly ViewedPicture[]
  /** The picture shown first. */
  index: number
  onChange: (index: number) => void
  onTap?: () => void
  onLongPress?: (index: number) => void
}

const draw = ({url}: ViewedPicture) => <Picture url={url} />

export const Gallery = ({data, index, onChange, onTap, onLongPress}: GalleryProps) => (
  <GestureHandlerRootView style={styles.container}>
    <ZoomGallery
      data={data as ViewedPicture[]}
      initialIndex={index}
      keyExtractor={({url}, at) => `${at} ${url}`}
      renderItem={draw}
      gap={16}
      tapOnEdgeToItem={false}
      onIndexChange={onChange}
      onTap={onTap && (() => onTap())}
      onLongPress={onLongPress && ((_, at) => onLongPress(at))}
    />
  </GestureHandlerRootView>
)
