import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {EMPTY_FILE} from '../own-endpoints'
import type {CachedImageProps, ImageSource} from './types'

/** Addresses that have loaded once. The browser shows them at once, so they need no placeholder. */
const loaded = new Set<string>()

// For a picture of the app the browser's bundler gives a text or a record, where the phone's gives a number.
const addressOf = (source?: ImageSource | null) =>
  (source && typeof source === 'object' ? source.uri : source)?.toString()

let scrolledAt = -Infinity
addEventListener('scroll', ({timeStamp}) => (scrolledAt = timeStamp), {capture: true, passive: true})

/** On a new page the words come first. But a row that is drawn while people scroll is about to show. */
const isScrolling = () => performance.now() - scrolledAt < 100

// The browser needs a component of its own: expo-image would draw each picture three times and measure it in between,
// which slows a list that is scrolling.
export function CachedImage({
  source,
  placeholder,
  contentFit,
  loading = isScrolling() ? 'eager' : 'lazy',
  onLoad,
  onError,
  ...props
}: CachedImageProps) {
  const {accessibilityLabel, alt = accessibilityLabel ?? '', ...view} = props
  const uri = addressOf(source)
  const standIn = addressOf(placeholder)
  // For a broken picture the browser first draws an icon of its own. An empty file is known to be broken.
  const [broken, setBroken] = useState(EMPTY_FILE)
  return (
    <View {...view} style={[styles.box, view.style]}>
      {uri && uri !== broken ? (
        <img
          key={uri}
          loading={loading}
          src={uri}
          alt={alt}
          style={{...FILL, objectFit: contentFit, background: standIn && !loaded.has(uri) ? behind(standIn) : ''}}
          onLoad={({currentTarget: {naturalWidth, naturalHeight, style}}) => {
            loaded.add(uri)
            // The style is changed directly, because redrawing the component for each picture would slow a scrolling
            // list.
            style.background = ''
            onLoad?.({source: {width: naturalWidth, height: naturalHeight}})
          }}
          onError={() => {
            setBroken(uri)
            onError?.()
          }}
        />
      ) : (
        !!standIn && <img src={standIn} alt={alt} style={{...FILL, objectFit: 'contain'}} />
      )}
    </View>
  )
}

const behind = (address: string) => `url(${JSON.stringify(address)}) center / contain no-repeat`

const FILL = {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'} as const

const styles = StyleSheet.create({box: {overflow: 'hidden'}})
