import {needsPrescription} from '@/utils/medicine'
import {blurImage, watermarked} from '@/utils/picture-url'
import type {ItemStaticData} from '../data/records'

type Pictured = Pick<ItemStaticData, 'itemInfo' | 'images' | 'manual' | 'carousel'>

/** By law nobody may see the package of a prescription medicine before paying for it. */
export const isPackageHidden = ({itemInfo}: Pick<ItemStaticData, 'itemInfo'>, hasPaid: boolean) =>
  needsPrescription(itemInfo.medicineType) && !hasPaid

export interface ItemPicture {
  url: string
  /** The address writes a watermark on the picture. A size added to the address would remove it. */
  isMarked?: true
}

/**
 * All pictures of an item, the main one first. The certificates get a watermark that says what they may be used for.
 */
export function picturesOf(item: Pictured, isHidden: boolean): ItemPicture[] {
  const {itemInfo, images, manual, carousel} = item
  const plain = [itemInfo.mainImage ?? '', ...images.map(({url}) => url), ...manual]
  if (isHidden) return [...plain, ...carousel].map((url) => ({url: blurImage(url)}))
  return [
    ...plain.map((url) => ({url})),
    ...carousel.map((url) => ({url: watermarked.registration(url), isMarked: true as const})),
  ]
}

/** Empty if the package is hidden, because a video would show it too. */
export const videoOf = ({videoUrl}: ItemStaticData['itemInfo'], isHidden: boolean) =>
  !isHidden && /\w\.(flv|rvmb|mp4|avi|wmv)$/.test(videoUrl ?? '') ? videoUrl! : ''

/** The share of the video that has played. It grows once a second. */
export const playedShare = (seconds: number, length: number) =>
  Math.floor(length) ? Math.min(Math.floor(seconds) / Math.floor(length), 1) : 0
