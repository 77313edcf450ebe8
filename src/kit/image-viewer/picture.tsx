import {useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {KitIcon} from '@/kit/icon'
import {Image} from '@/kit/image'
import {Loading} from '@/kit/loading'
import {styles} from './style'

/** The view has exactly the picture's size, so that nobody can drag the picture past its edges. */
export function Picture({url}: {url: string}) {
  const window = useWindowDimensions()
  const [size, setSize] = useState<{width: number; height: number}>()
  const [isBroken, setBroken] = useState(false)
  const scale = size && Math.min(window.width / size.width, window.height / size.height)
  if (isBroken) {
    return (
      <View style={styles.picture}>
        <KitIcon name="picture" size={96} />
      </View>
    )
  }
  return (
    <View style={[styles.picture, size && {width: size.width * scale!, height: size.height * scale!}]}>
      {/* This size never depends on the picture's own, because a phone loads a picture again when its view changes. */}
      <Image
        source={{uri: url}}
        isZoomable
        style={{width: window.width, height: window.height}}
        onLoad={({source}) => setSize(source.width && source.height ? source : undefined)}
        onError={() => setBroken(true)}
      />
      {!size && <Loading theme="reverse" styles={styles.busy} />}
    </View>
  )
}
