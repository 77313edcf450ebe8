/*
 * Turns short descriptions of pictures and texts into the widgets that the pages are made of. A
 * Motif becomes a tile through tileOf, which looks up its goods with pictured. banner and tiles
 * have such tiles drawn and return the picture with its title, link and ratio, which headline and
 * banners wrap in a Widget. Nothing here keeps state. Styles are spread from inset and card, so a
 * page overrides a single margin by naming it after the spread.
 */
import {picture} from '../../pictures'
import type {Hue} from '../../pictures/colours'
import type {Tile} from '../../pictures/tiles'
import type {Widget} from '../../records/design'
import {shelves} from '../products'

export const TEAL = '#0C7A70'

export const inset = {marginLeft: '12px', marginRight: '12px', marginTop: '10px'}
export const card = {...inset, borderRadius: '8px', overflow: 'hidden'}

/** A colour, a text "title subtitle action" whose parts are separated by blanks, and the products in the picture. */
export type Motif = [hue: Hue, words: string, ...productIds: number[]]

/**
 * The hundreds of an id give the shelf and the last two digits the place on it, both counted from
 * 1: 1205 is shelves[11].products[4]. An id that fits no place, such as 100, throws while the page
 * is being built.
 */
export function pictured(id: number) {
  const [name, form, , , size] = shelves[Math.floor(id / 100) - 1].products[(id % 100) - 1]
  return {form, id, name, size}
}

function tileOf([hue, words, ...productIds]: Motif, isStrong?: boolean): Tile {
  // With two parts the action stays undefined, and a fourth would be dropped, so no part may
  // contain a blank itself.
  const [title, subtitle, action] = words.split(' ')
  return {hue, title, subtitle, action, goods: productIds.map(pictured), isStrong}
}

export const banner = (width: number, height: number, motif: Motif, link?: string, foot?: number) => ({
  src: picture.sheet({width, height, foot, tiles: [tileOf(motif, true)]}),
  title: motif[1].split(' ')[0],
  link,
  _rate: width / height,
})

/**
 * tileOf is wrapped because map would otherwise pass the index as isStrong. The title comes from
 * the first motif, so the list may not be empty.
 */
export const tiles = (width: number, height: number, motifs: Motif[], link?: string) => ({
  src: picture.sheet({width, height, tiles: motifs.map((motif) => tileOf(motif)), gap: 8}),
  title: motifs[0][1].split(' ')[0],
  link,
  _rate: width / height,
})

export const popUpPicture = (motif: Motif, url: string) => ({image: picture.popUp(tileOf(motif)), url})

export const headline = (motif: Motif, link?: string): Widget => ({
  key: 'image',
  config: {image: banner(375, 150, motif, link)},
})

/**
 * The width is 375 less the 12px margins of card on both sides. The dots become the foot of each
 * slide's picture.
 */
const SLIDE = {width: 351, height: 136, dots: 10}

export const slide = (motif: Motif, link: string) => banner(SLIDE.width, SLIDE.height, motif, link, SLIDE.dots)

export const banners = (...carouselItems: ReturnType<typeof slide>[]): Widget => ({
  key: 'carousel',
  config: {height: SLIDE.height, time: 4, borderType: '1', carousel: {carouselItems}, __styles: card},
})

export const news = (content: string, linkUrl: string) => ({
  content,
  linkUrl,
  iconUrl: picture.entrance('megaphone', 'teal'),
  iconImgWidth: 20,
  iconImgHeight: 20,
  iconImgMarginLeft: 12,
  iconImgMarginRight: 8,
})

/** If the schedule fails, the widget shows its own message, so that nothing moves. */
// oxfmt-ignore
export const announcement = (launchScheduleId: number): Widget => ({
  key: 'announcement',
  config: {isLaunchSchedule: '1', launchScheduleId, message: [news('正品好药，执业药师把关', '/health')],
    fontSize: 13, fontColor: '#333', lineHeight: 1.4, __styles: card},
})

export const entrances = (config: Widget['config'], ...leads: ReturnType<typeof entrance>[]): Widget => ({
  key: 'lead',
  config: {
    ...config,
    leads,
    textColor: '#333',
    __styles: {...card, paddingTop: '6px', paddingBottom: '2px', backgroundColor: '#fff'},
  },
})

export const entrance = (title: string, mark: string, hue: Hue, href: string, category?: number[]) => ({
  title,
  src: picture.entrance(mark, hue),
  href,
  category,
})

export const toCategory = (id: number) => `/category?fId=${id}`

export const header = (titleText: string, moreLink?: string) => ({showTitle: true, titleText, moreLink})

/** The app shows each product from the nearest shop. */
export const varieties = (...productIds: number[]) => productIds.join(',')

/**
 * Here config comes last and wins over the defaults, and a __styles in it would replace the margin
 * as a whole. In entrances the fixed values win instead.
 */
export const goods = (config: Widget['config'], key = 'goods'): Widget => ({
  key,
  config: {
    itemListType: 'twoInLine',
    contentShow: ['showName', 'showLowPrice', 'showHighPrice'],
    borderType: '1',
    __styles: {marginTop: '10px'},
    ...config,
  },
})

export const heading = (content: string): Widget => ({
  key: 'text',
  config: {content, fontWeight: 700, lineHeight: 1.4, color: '#222', __styles: {marginLeft: '20px', marginTop: '16px'}},
})
