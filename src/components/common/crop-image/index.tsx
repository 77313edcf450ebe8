import {View} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** What shows of a picture, in points of its drawn size. What is missing or 0 leaves nothing out. */
interface Crop {
  top?: number
  left?: number
  width?: number
  height?: number
}

interface Props {
  /** A picture of the app, or an address that may bring its own crop. */
  source: ImageProps['source'] | {uri: string; crop?: Crop}
  crop?: Crop
  /** Of the whole picture. */
  width: number
  height: number
}

/** One part of a picture, such as an icon of a sheet of icons. */
export function CropImage({source, crop = cropOf(source), width, height}: Props) {
  return (
    <View style={{width: crop.width || width, height: crop.height || height, overflow: 'hidden'}}>
      <Image
        source={source}
        style={{position: 'absolute', top: -(crop.top || 0), left: -(crop.left || 0), width, height}}
      />
    </View>
  )
}

const cropOf = (source: Props['source']): Crop =>
  (typeof source === 'object' && source && 'crop' in source && source.crop) || {}
