/*
 * Connects the zoom toolkit's gallery to a parent that may both set the picture and listen for it.
 * A swipe goes from the library into `shown`, and from there to `onChange`. A new `index` goes the
 * other way, through the ref into the library.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {Gallery as ZoomGallery} from 'react-native-zoom-toolkit'
import type {GalleryRefType} from 'react-native-zoom-toolkit'
import {Picture} from './picture'
import {styles} from './style'
import type {ViewedPicture} from './types'

export interface GalleryProps {
  data: readonly ViewedPicture[]
  index: number
  onChange: (index: number) => void
  onTap?: () => void
  onLongPress?: (index: number) => void
}

const draw = ({url}: ViewedPicture) => <Picture url={url} />

export default function Gallery({data, index, onChange, onTap, onLongPress}: GalleryProps) {
  const gallery = useRef<GalleryRefType>(null)
  // The library only calls the first `onIndexChange` that it got. A state's setter is safe, since it never changes.
  const [shown, setShown] = useState(index)
  // As an effect event it calls the newest `onChange`, and a new function from the parent doesn't
  // run the effect again. The effect also runs on mount, so the starting index is reported too.
  const report = useEffectEvent(() => onChange(shown))
  useEffect(() => void report(), [shown])
  // When the parent hands back the index it was just told, it equals `shown` and nothing moves. If
  // `index` stays 0 while the person swipes to 2, the gallery stays at 2, because the effect
  // depends on `index` alone.
  const follow = useEffectEvent(() => index !== shown && gallery.current?.setIndex(index))
  useEffect(() => void follow(), [index])
  return (
    <GestureHandlerRootView style={styles.container}>
      <ZoomGallery
        ref={gallery}
        data={data as ViewedPicture[]}
        initialIndex={index}
        keyExtractor={({url}, at) => `${at} ${url}`}
        renderItem={draw}
        gap={16}
        maxScale={4}
        tapOnEdgeToItem={false}
        onIndexChange={setShown}
        onTap={onTap && (() => onTap())}
        onLongPress={onLongPress && ((_, at) => onLongPress(at))}
      />
    </GestureHandlerRootView>
  )
}
