import {View} from 'react-native'
import {DesignPicture, heightAt, LinkArea} from '@/design/blocks/picture'
import type {Link, Shape} from '@/design/blocks/picture'
import {listOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {contentWidth, lengthOf} from '@/utils/scale'

/** A part of the picture that is a link. Its lengths are for a picture that is 375 points wide. */
type Area = Link & Partial<Record<'left' | 'top' | 'width' | 'height', Numeric>>

interface Settings {
  image: Picture & Shape
  /** Later areas lie above earlier ones. */
  areas: Area[]
}

export default function DesignMap({designContext: {image, areas, __styles}, gotoPage}: DesignWidgetProps<Settings>) {
  const width = contentWidth(__styles)
  const height = heightAt(width, image)
  const fit = (length?: Numeric) => lengthOf(length) * (width / 375)
  return (
    <View>
      <DesignPicture src={image?.src} height={height} style={{height}} />
      {listOf(areas).map(({link, title, ...area}, index) => (
        <LinkArea
          key={index}
          {...{link, title, gotoPage}}
          style={{
            position: 'absolute',
            left: fit(area.left),
            top: fit(area.top),
            width: fit(area.width),
            height: fit(area.height),
          }}
        />
      ))}
    </View>
  )
}
