import type {AttributeGroup} from '@/api/item/product'
import {deviceWidth} from '@/constants/settings'
import {blurImage, pictureUrl, withHttps} from '@/utils/picture-url'
import {replacePictures} from '@/utils/rich-text'
import type {ItemStaticData} from '../data/records'

/** As wide as the card in which the description stands. */
export const WIDTH = deviceWidth - 24

/** What the merchant has written: for phones, or else for large screens. */
export function blocksOf({wapDetail, pcDetail}: ItemStaticData['itemDetail']) {
  const blocks = wapDetail?.[0]?.detail ? wapDetail : pcDetail
  return blocks?.flatMap(({detail}) => detail || []) ?? []
}

/** Makes such a text fit its card. */
export const fitted = (html: string, isHidden = false) =>
  replacePictures(html.replaceAll('<br>', ''), (src, quote) => {
    const url = pictureUrl({src: withHttps(src), width: WIDTH})
    return `<img style="max-width: 100%; display: block;" src=${quote}${isHidden ? blurImage(url) : url}${quote}>`
  })

export const hasPicture = (html: string) => /<img\s/i.test(html)

/** What athletes are warned of stands at the item's name. */
const isShown = ({attrKey, isDisplay}: {attrKey: string; isDisplay?: boolean | null}) =>
  !!isDisplay && attrKey !== '是否兴奋剂'

/** Two tables: the basic facts, and all others. One without facts is left out, not one whose facts are all hidden. */
export function factTablesOf(groups: readonly AttributeGroup[] = []) {
  const basic = groups.findLast(({group}) => group === 'BASIC')?.otherAttributes ?? []
  const general = groups.flatMap(({group, otherAttributes}) => (group === 'BASIC' ? [] : (otherAttributes ?? [])))
  return [
    {title: 'trade.itemDetail.BasicInformation' as const, facts: basic},
    {title: 'trade.itemDetail.GeneralInformation' as const, facts: general},
  ].flatMap(({title, facts}) => (facts.length ? {title, facts: facts.filter(isShown)} : []))
}
