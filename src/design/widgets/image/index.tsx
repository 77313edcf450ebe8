/*
 * Draws one picture that can be pressed. The width comes from the widget's styles and the height
 * from that width and the picture's shape; their ratio is the style, so the shape survives another
 * width.
 */
import {heightAt, PressablePicture} from '@/design/blocks/picture'
import type {LinkedPicture, Shape} from '@/design/blocks/picture'
import type {DesignWidgetProps} from '@/design/engine/types'
import {contentWidth} from '@/utils/scale'

interface Settings {
  image: LinkedPicture & Shape
}

export default function DesignImage({designContext: {image, __styles}, gotoPage}: DesignWidgetProps<Settings>) {
  const width = contentWidth(__styles)
  const height = heightAt(width, image)
  // The operator may have given the widget another width, such as "50%".
  return <PressablePicture picture={image} {...{width, height, gotoPage}} style={{aspectRatio: width / height}} />
}
