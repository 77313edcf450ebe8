/*
 * Styles a carousel's dots: the caller colours the idle ones, the current one is red.
 */
import type {CarouselProps} from '@/kit/carousel'

const CURRENT = {backgroundColor: '#CC342C'}

export const pictureDots = (backgroundColor: string): CarouselProps => ({
  dots: true,
  dotStyle: {width: 4, height: 4, marginHorizontal: 2, borderRadius: 4, backgroundColor},
  dotActiveStyle: CURRENT,
})
