import {needsPrescription} from '@/utils/medicine'
import {blurImage, watermarked} from '@/utils/picture-url'
import type {ItemStaticData} from '../data/records'

type Pictured = Pick<ItemStaticData, 'itemInfo' | 'images' | 'manual' | 'carousel'>

/** The law lets nobody see a prescription medicine's packages before it is paid. */
export const isPackageHidden = ({itemInfo}: Pick<ItemStaticData, 'itemInfo'>, hasPaid: boolean) =>
  needsPrescription(itemInfo.medicineType) && !hasPaid

export interface ItemPicture {
  url: string
  /** It must be asked for by this very address, since a size would undo what is written on it. */
  isMarked?: true
}

/** All of an item's pictures, its main one first. Its certificates say what they may be used for. */
export function picturesOf(item: Pictured, isHidden: boolean): ItemPicture[] {
  const {itemInfo, images, manual, carousel} = item
  const plain = [itemInfo.mainImage ?? '', ...images.map(({url}) => url), ...manual]
  if (isHidden) return [...plain, ...carousel].map((url) => ({url: blurImage(url)}))
  return [
    ...plain.map((url) => ({url})),
    ...carousel.map((url) => ({url: watermarked.registration(url), isMarked: true as const})),
  ]
}

/** A film would show the packages too. */
export const videoOf = ({videoUrl}: ItemStaticData['itemInfo'], isHidden: boolean) =>
  !isHidden && /\w\.(flv|rvmb|mp4|avi|wmv)$/.test(videoUrl ?? '') ? videoUrl! : ''

/** How much of a video has played. It moves on once a second. */
export const playedShare = (seconds: number, length: number) =>
  Math.floor(length) ? Math.min(Math.floor(seconds) / Math.floor(length), 1) : 0
