import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CachedImageProps, ImageSource} from './types'

// The phones' library would draw each picture three times over and measure it in between, while a list is scrolling.

/** What has loaded once is there at once, and needs no stand-in. */
const loaded = new Set<string>()

// In the browser the bundler gives an address for a picture of the app, alone or in a record.
const addressOf = (source?: ImageSource | null) =>
  (source && typeof source === 'object' ? source.uri : source)?.toString()

export function CachedImage({
  source,
  placeholder,
  contentFit,
  loading = 'lazy',
  onLoad,
  onError,
  ...props
}: CachedImageProps) {
  const {accessibilityLabel, alt = accessibilityLabel ?? '', ...view} = props
  const uri = addressOf(source)
  const standIn = addressOf(placeholder)
  const [broken, setBroken] = useState<string>()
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
            style.background = '' // by hand: a scrolling list has no time to redraw for each picture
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
