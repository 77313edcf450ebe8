/*
 * Lays out round entrances in lines, and the lines in pages of a carousel. Entrances with neither
 * title nor icon are dropped first, then the rest are cut by the counts of the settings. A press
 * doesn't go straight to the page: openEntrance gets the link, the categories, the current route
 * and the shop, and decides where it leads.
 */
import {chunk} from 'es-toolkit/array/chunk'
import {View} from 'react-native'
import {Backdrop} from '@/design/blocks/backdrop'
import type {BackdropSettings} from '@/design/blocks/backdrop'
import {DesignPicture, LinkArea} from '@/design/blocks/picture'
import {countOr, listOf, numberOr} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import {contentWidth} from '@/utils/scale'
import {openEntrance} from './open-entrance'
import type {Entrance} from './open-entrance'
import {ICON, LINE_HEIGHT, PADDING, styles} from './style'

interface Settings extends BackdropSettings {
  leads: Entrance[]
  /** The number of entrances in a line. */
  row: Numeric
  /** The number of lines on a page. */
  col: Numeric
  /** The space between the lines. */
  margin: Numeric
  textColor: string
}

const CAPTION_LENGTH = 4

/** A grid of round entrances, in pages that can be swiped. */
export function Lead({designContext, shopInfo, gotoPage}: DesignWidgetProps<Settings>) {
  const {leads, row, col, margin, textColor, bgSelBtn, bgImg, bgColor, __styles} = designContext
  const {routeName} = useCurrentRoute()
  const entrances = listOf(leads).filter(({title, src}) => title || src)
  // This return has to stay below the hook, which must run on each render.
  if (!entrances.length) return null

  const perLine = countOr(row, 5)
  const lines = countOr(col, 2)
  const gap = numberOr(margin, 1)
  // The carousel needs a fixed height. With the defaults it is 70 * 2 + 1 * 1 + 2 * 12 = 165, and
  // a last page with fewer lines keeps it too.
  const height = LINE_HEIGHT * lines + gap * (lines - 1) + 2 * PADDING

  // Five entrances in a line are 18% wide each, and the remaining 10% becomes the space around
  // them. The caption is cut by code points, so a character made of two UTF-16 units isn't split.
  const draw = (entrance: Entrance, index: number) => (
    <LinkArea
      key={index}
      link={entrance.href}
      title={entrance.title}
      gotoPage={(href) => openEntrance(href, entrance.category, {gotoPage, routeName, shopId: shopInfo?.id})}
      style={[styles.entrance, {width: `${90 / perLine}%`}]}
    >
      <DesignPicture src={entrance.src} {...ICON} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={1} style={[styles.caption, !!textColor && {color: textColor}]}>
        {Array.from(entrance.title ?? '')
          .slice(0, CAPTION_LENGTH)
          .join('')}
      </Text>
    </LinkArea>
  )

  // The inner chunk makes lines and the outer one pages: 12 entrances in fives become lines of 5,
  // 5 and 2, which fill one page of two lines and a second page of one.
  return (
    <Backdrop {...{bgSelBtn, bgImg, bgColor}}>
      <Carousel expectedWidth={contentWidth(__styles)} style={{height}}>
        {chunk(chunk(entrances, perLine), lines).map((page, pageIndex) => (
          <View key={pageIndex} style={[styles.page, {gap}]}>
            {page.map((line, lineIndex) => (
              <View key={lineIndex} style={styles.line}>
                {line.map(draw)}
              </View>
            ))}
          </View>
        ))}
      </Carousel>
    </Backdrop>
  )
}
