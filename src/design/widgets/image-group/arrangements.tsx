/*
 * Draws linked pictures in four ways: stacked, as a carousel, in a sideways strip or as pages of
 * icons. The first three share one wide picture and one height setting, while the icon pages get
 * their height from a grid of rows and columns. All four take the same props, so a caller can
 * choose one and treat it like the others. Numbers in the settings may be missing or come as text,
 * so they pass through helpers that are given a fallback.
 */
import {chunk} from 'es-toolkit/array/chunk'
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {SideScroller} from '@/components/common/side-scroller'
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import type {ScheduleSettings} from '@/design/blocks/launch-schedule'
import {DesignPicture, LinkArea, PressablePicture} from '@/design/blocks/picture'
import type {LinkedPicture} from '@/design/blocks/picture'
import {pictureDots} from '@/design/blocks/picture-dots'
import {countOr, positiveOr} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {GotoPage} from '@/design/engine/types'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import {scaleSize} from '@/utils/scale'
import {CELL_HEIGHT, ICON, styles} from './style'

export interface Settings extends ScheduleSettings {
  imageType: string
  /** In this widget, the `title` of a picture is also shown on it. */
  imageItems: LinkedPicture[]
  listHeight: Numeric
  /** The number of seconds from one slide to the next. */
  carouselSlider: Numeric
  /** "circle" gives round corners. */
  chamfer: string
  /** `rowCount` and `columnCount` are the size of one page of icons. */
  rowCount: Numeric
  columnCount: Numeric
}

export interface ArrangementProps {
  pictures: LinkedPicture[]
  settings: Partial<Settings>
  gotoPage: GotoPage
}

type PictureProps = Omit<ArrangementProps, 'pictures'> & {picture: LinkedPicture}

const DOTS = pictureDots(themes.$white)
const ICON_DOTS = pictureDots('#ddd') // White dots wouldn't show on a white page.

/**
 * The fallback of 148 is scaled just like a height from the settings. A placeholder can use this
 * too, to be as high as the pictures that follow.
 */
export const pictureHeight = ({listHeight}: Partial<Settings>) => scaleSize(positiveOr(listHeight, 148))

/** This picture is as wide as the screen, whatever the margins of the widget. */
function WidePicture({picture, settings, gotoPage}: PictureProps) {
  const size = {width: deviceWidth, height: pictureHeight(settings)}
  // The `!!` matters for an empty title: React Native doesn't allow a bare string outside a text
  // element, not even an empty one.
  return (
    <PressablePicture {...{picture, gotoPage}} {...size} style={[size, settings.chamfer === 'circle' && styles.round]}>
      {!!picture.title && (
        <GradientWrapper start="rgba(0,0,0,0)" end="#000" style={styles.strip}>
          <Text numberOfLines={1} style={styles.caption}>
            {picture.title}
          </Text>
        </GradientWrapper>
      )}
    </PressablePicture>
  )
}

/**
 * A function that returns an array, not a component, so that the carousel and the scroller get
 * each picture as a child of its own. The index is the key because the same picture may occur
 * twice.
 */
const widePictures = ({pictures, ...props}: ArrangementProps) =>
  pictures.map((picture, index) => <WidePicture key={index} picture={picture} {...props} />)

export const Stack = (props: ArrangementProps) => <>{widePictures(props)}</>

/**
 * The setting is in seconds and the carousel gets milliseconds: 3 becomes 3000, and the fallback
 * of 1.5 becomes 1500.
 */
export const Banners = (props: ArrangementProps) => (
  <Carousel
    infinite
    autoplay
    autoplayInterval={positiveOr(props.settings.carouselSlider, 1.5) * 1000}
    style={[styles.carousel, {height: pictureHeight(props.settings)}]}
    sliderWidth={deviceWidth}
    {...DOTS}
  >
    {widePictures(props)}
  </Carousel>
)

export const Strip = (props: ArrangementProps) => (
  <SideScroller style={{height: pictureHeight(props.settings)}}>{widePictures(props)}</SideScroller>
)

/**
 * Height, pages and cell width all take the grid from here, so they agree on the fallback of 2
 * rows with 4 columns.
 */
const gridOf = ({rowCount, columnCount}: Partial<Settings>) => ({
  rows: countOr(rowCount, 2),
  columns: countOr(columnCount, 4),
})

/**
 * The height of the fullest page. In a grid of 2 by 4, 9 icons need 3 lines, which the row limit
 * cuts to 2, while 3 icons need only 1. Without a count, Infinity makes the limit win, which gives
 * the height of a full page.
 */
export function iconPageHeight(settings: Partial<Settings>, count = Infinity) {
  const {rows, columns} = gridOf(settings)
  return Math.min(Math.ceil(count / columns), rows) * CELL_HEIGHT
}

export function IconPages({pictures, settings, gotoPage}: ArrangementProps) {
  const {rows, columns} = gridOf(settings)
  // The inner call cuts the icons into lines, the outer one gathers the lines into pages. In a
  // grid of 2 by 4, 9 icons become lines of 4, 4 and 1, then a page of two lines and a page of
  // one.
  const pages = chunk(chunk(pictures, columns), rows)
  // `dots` and `dotStyle` must follow the spread to take precedence over `ICON_DOTS`. A single
  // page has no dots.
  return (
    <Carousel
      style={[styles.carousel, {height: iconPageHeight(settings, pictures.length)}]}
      {...ICON_DOTS}
      dots={pages.length > 1}
      dotStyle={[ICON_DOTS.dotStyle, styles.iconDot]}
    >
      {pages.map((lines, page) => (
        <View key={page}>
          {lines.map((line, place) => (
            <View key={place} style={styles.line}>
              {line.map((picture, index) => (
                <IconCell key={index} {...{picture, settings, gotoPage}} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </Carousel>
  )
}

/**
 * Each cell has a fixed share of the width, 25% with four columns, so the icons of a short last
 * line are no wider than the others.
 */
const IconCell = ({picture: {src, link, title}, settings, gotoPage}: PictureProps) => (
  <LinkArea {...{link, title, gotoPage}} style={[styles.cell, {width: `${100 / gridOf(settings).columns}%`}]}>
    <DesignPicture src={src} {...ICON} style={[ICON, settings.chamfer === 'circle' && styles.roundIcon]} />
    {!!title && (
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    )}
  </LinkArea>
)
