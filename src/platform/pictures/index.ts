import type {ImagePickerAsset} from 'expo-image-picker'
import {clamp} from 'es-toolkit/math/clamp'
import {PlatformError, withReason} from '../error'
import {permissions} from '../permissions'
import {draw} from './drawing'
import {getSize, nameUri, toFormPart} from './file'
import {loadPicker, tellsClosing} from './picker'
import type {PickOptions, Picture, Pictures, PictureSource} from './types'

const MEDIA_TYPES = {photo: ['images'], video: ['videos'], mixed: ['images', 'videos']} as const

// Photos are reduced no further than this, even if the caller asks for less: the print on a prescription or a licence
// must stay readable.
const MAX_SIDE = 2048
const MIN_QUALITY = 0.5

// A higher quality makes the file larger, but the picture no better.
const MAX_QUALITY = 0.9

// A larger PNG is mostly a photo, or a screenshot of one. As a JPEG it has a tenth of that size.
const LARGE_PNG_BYTES = 2_000_000

/** When the browser opened the album. It is forgotten once the browser tells that the album has closed. */
let openedAt = -Infinity
const DOUBLE_TAP_MS = 500

export const pictures: Pictures = {
  pick: (options = {}) => prepareAll(choose('album', options), options),
  take: async (options = {}) => (await prepareAll(choose('camera', options), options))[0],
  async open(source, options) {
    if (tellsClosing) return async () => (source === 'album' ? pictures.pick(options) : [await pictures.take(options)])
    if (Date.now() - openedAt < DOUBLE_TAP_MS) return () => Promise.reject(new PlatformError('cancelled'))
    openedAt = Date.now()
    const choice = choose(source, options)
    await choice.catch(() => {})
    openedAt = -Infinity
    return () => prepareAll(choice, options)
  },
  toFormPart,
}

async function choose(source: PictureSource, {media = 'photo', limit = 1}: PickOptions) {
  const isAlbum = source === 'album'
  // The reason "failed" would mean that the person has chosen a file that is no picture.
  const mayOpen = isAlbum || (await withReason(permissions.request('camera'), 'unavailable'))
  if (!mayOpen) throw new PlatformError('denied')
  const picker = await withReason(loadPicker(), 'unavailable')
  const settings = {mediaTypes: [...MEDIA_TYPES[media]], quality: 1}
  const {assets} = await (isAlbum
    ? picker.launchImageLibraryAsync({...settings, allowsMultipleSelection: limit > 1, selectionLimit: limit})
    : picker.launchCameraAsync(settings).catch((error: Error) => {
        // Before Android 10, the picker also asks for the storage. Only the message tells that the person has refused:
        // released builds shorten the error's code.
        throw error.message.includes('rejected permissions') ? new PlatformError('denied') : error
      }))
  if (!assets) throw new PlatformError('cancelled')
  return assets.slice(0, limit)
}

/** The photos are prepared one after the other, because a phone lacks the memory for nine unpacked ones. */
async function prepareAll(choice: Promise<ImagePickerAsset[]>, options: PickOptions) {
  const ready: Picture[] = []
  for (const asset of await withReason(choice)) ready.push(await withReason(prepare(asset, options)))
  return ready
}

/**
 * Draws the picture anew, for privacy: the camera stores in a photo when and where it was taken, and its file's name
 * often holds the time too.
 */
async function prepare(asset: ImagePickerAsset, {quality = 1, maxBytes = Infinity}: PickOptions): Promise<Picture> {
  // A GIF would stop moving if it were drawn anew. It comes from no camera, so it holds no place.
  if (asset.type === 'video' || asset.mimeType === 'image/gif') {
    const {uri, width, height, mimeType: type = 'application/octet-stream'} = asset
    const fileName = asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1)
    const fileSize = asset.fileSize ?? (await getSize(uri))
    return {uri: nameUri(uri, fileName), fileName, type, fileSize, width, height}
  }
  const drawn = await drawAnew(asset, clamp(quality, MIN_QUALITY, MAX_QUALITY), maxBytes)
  const fileName = drawn.type === 'image/png' ? 'picture.png' : 'picture.jpg'
  return {...drawn, uri: nameUri(drawn.uri, fileName), fileName}
}

async function drawAnew({uri, mimeType = ''}: ImagePickerAsset, quality: number, maxBytes: number) {
  const drawing = await draw(uri, MAX_SIDE)
  // A JPEG would show transparent parts in black. Photos have none.
  let mayBeTransparent = !/jpe?g|hei[cf]/.test(mimeType)
  try {
    for (;;) {
      const saved = await drawing.save(mayBeTransparent ? 'image/png' : 'image/jpeg', quality)
      const isLargePng = mayBeTransparent && saved.fileSize > Math.min(LARGE_PNG_BYTES, maxBytes)
      if (isLargePng && !(await drawing.isTransparent())) mayBeTransparent = false
      else if (saved.fileSize <= maxBytes) return saved
      else await drawing.shrink(0.9 * Math.sqrt(maxBytes / saved.fileSize))
    }
  } finally {
    drawing.release()
  }
}
