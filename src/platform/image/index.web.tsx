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
  const [outcome, setOutcome] = useState<{uri: string; isBroken: boolean}>()
  const isBroken = outcome?.uri === uri && outcome?.isBroken
  const needsStandIn = !!standIn && (!uri || isBroken || !loaded.has(uri))
  return (
    <View {...view} style={[styles.box, view.style]}>
      {needsStandIn && <img src={standIn} alt={uri && !isBroken ? '' : alt} style={{...FILL, objectFit: 'contain'}} />}
      {!!uri && !isBroken && (
        <img
          key={uri}
          loading={loading}
          src={uri}
          alt={alt}
          style={{...FILL, objectFit: contentFit}}
          onLoad={({currentTarget: {naturalWidth, naturalHeight}}) => {
            loaded.add(uri)
            if (needsStandIn) setOutcome({uri, isBroken: false})
            onLoad?.({source: {width: naturalWidth, height: naturalHeight}})
          }}
          onError={() => {
            setOutcome({uri, isBroken: true})
            onError?.()
          }}
        />
      )}
    </View>
  )
}

const FILL = {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'} as const

const styles = StyleSheet.create({box: {overflow: 'hidden'}})
