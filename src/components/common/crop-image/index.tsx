import {View} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** The visible part of a picture, in points of its drawn size. Missing values and 0 cut nothing off. */
interface Crop {
  top?: number
  left?: number
  width?: number
  height?: number
}

interface Props {
  source: ImageProps['source'] | {uri: string; crop?: Crop}
  crop?: Crop
  /** Width and height are those of the whole picture. */
  width: number
  height: number
}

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
