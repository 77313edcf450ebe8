import {Image} from 'expo-image'
import type {CachedImageProps} from './types'

export const CachedImage = (props: CachedImageProps) => <Image {...props} placeholderContentFit="contain" />
