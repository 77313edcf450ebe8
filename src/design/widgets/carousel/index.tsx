/*
 * Shows the operator's banners as slides that change by themselves and start again after the last.
 * Each slide is a `PressablePicture`, which gets `gotoPage` to open its link.
 */
import {PressablePicture} from '@/design/blocks/picture'
import type {LinkedPicture} from '@/design/blocks/picture'
import {pictureDots} from '@/design/blocks/picture-dots'
import {listOf, positiveOr} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {Carousel} from '@/kit/carousel'
import {contentWidth, scaleSize} from '@/utils/scale'
import {styles} from './style'

interface Settings {
  carousel: {carouselItems?: LinkedPicture[]}
  height: Numeric
  /** The number of seconds from one slide to the next. */
  time: Numeric
  /** "1" gives round corners. */
  borderType: string
}

const DOTS = pictureDots('#ddd')

export function DesignCarousel({designContext, gotoPage}: DesignWidgetProps<Settings>) {
  const {carousel, time, borderType, __styles} = designContext
  const slides = listOf(carousel?.carouselItems)
  // Without banners nothing is drawn, not even an empty box of the set height.
  if (!slides.length) return null

  const width = contentWidth(__styles)
  const height = scaleSize(positiveOr(designContext.height, 148))
  // Given to the carousel and to each slide, so both have the same height and the same corners.
  const shape = [{height}, String(borderType) === '1' && styles.round]
  // The carousel counts in milliseconds: a time of "5" becomes 5000, and a missing one 3000.
  return (
    <Carousel
      infinite
      autoplay
      autoplayInterval={positiveOr(time, 3) * 1000}
      expectedWidth={width}
      style={[styles.carousel, shape]}
      {...DOTS}
    >
      {slides.map((picture, index) => (
        <PressablePicture key={index} {...{picture, width, height, gotoPage}} style={shape} />
      ))}
    </Carousel>
  )
}
