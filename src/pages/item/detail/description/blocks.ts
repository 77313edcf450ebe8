import type {AttributeGroup} from '@/api/item/product'
import {deviceWidth} from '@/constants/settings'
import {blurImage, pictureUrl} from '@/utils/picture-url'
import {replacePictures} from '@/utils/rich-text'
import type {ItemStaticData} from '../data/records'

export const CARD_WIDTH = deviceWidth - 24

export function blocksOf({wapDetail, pcDetail}: ItemStaticData['itemDetail']) {
  const blocks = wapDetail?.[0]?.detail ? wapDetail : pcDetail
  return blocks?.flatMap(({detail}) => detail || []) ?? []
}

/** Makes a description and its pictures fit the card. With `isHidden` the pictures are blurred. */
export const fitted = (html: string, isHidden = false) =>
  replacePictures(html.replaceAll('<br>', ''), (src, quote) => {
    const url = pictureUrl({src, width: CARD_WIDTH})
    return `<img style="max-width: 100%; display: block;" src=${quote}${isHidden ? blurImage(url) : url}${quote}>`
  })

export const hasPicture = (html: string) => /<img\s/i.test(html)

/** The doping warning stands beside the item's name instead. */
const isShown = ({attrKey, isDisplay}: {attrKey: string; isDisplay?: boolean | null}) =>
  !!isDisplay && attrKey !== '是否兴奋剂'

/**
 * Two tables: the basic facts, and all others. A table without facts is left out, but one whose facts are all hidden
 * stays.
 */
export function factTablesOf(groups: readonly AttributeGroup[] = []) {
  const basic = groups.findLast(({group}) => group === 'BASIC')?.otherAttributes ?? []
  const general = groups.flatMap(({group, otherAttributes}) => (group === 'BASIC' ? [] : (otherAttributes ?? [])))
  return [
    {title: 'trade.itemDetail.BasicInformation' as const, facts: basic},
    {title: 'trade.itemDetail.GeneralInformation' as const, facts: general},
  ].flatMap(({title, facts}) => (facts.length ? {title, facts: facts.filter(isShown)} : []))
}
