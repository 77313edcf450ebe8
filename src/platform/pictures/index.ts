import type {ImagePickerAsset, ImagePickerOptions, ImagePickerResult} from 'expo-image-picker'
import {PlatformError, withReason} from '../error'
import {permissions} from '../permissions'
import {getSize, nameUri, toFormPart} from './file'
import type {PickOptions, Picture, Pictures} from './types'

type Picker = typeof import('expo-image-picker')
type Open = (picker: Picker, settings: ImagePickerOptions) => Promise<ImagePickerResult>

const MEDIA_TYPES = {photo: ['images'], video: ['videos'], mixed: ['images', 'videos']} as const

// However small the caller wants a picture, the print on a prescription or a licence must stay readable.
const MAX_SIDE = 2048
const MIN_QUALITY = 0.5

// Smaller files stay as they are. Among them are the codes and stamps without a background: as a JPEG they'd turn black.
const SMALL_BYTES = 500_000

export const pictures: Pictures = {
  pick: ({limit = 1, ...options} = {}) =>
    withReason(
      collect(options, limit, (picker, settings) =>
        picker.launchImageLibraryAsync({...settings, allowsMultipleSelection: limit > 1, selectionLimit: limit}),
      ),
    ),
  async take(options = {}) {
    if (!(await permissions.request('camera'))) throw new PlatformError('denied')
    const taken = await withReason(collect(options, 1, (picker, settings) => picker.launchCameraAsync(settings)))
    return taken[0]
  },
  toFormPart,
}

async function collect({media = 'photo', quality = 1}: PickOptions, limit: number, open: Open) {
  const {assets} = await open(await import('expo-image-picker'), {mediaTypes: [...MEDIA_TYPES[media]], quality: 1})
  if (!assets) throw new PlatformError('cancelled')
  const found: Picture[] = []
  // One after the other: a phone has no memory for nine unpacked photos at once.
  for (const asset of assets.slice(0, limit)) found.push(await prepare(asset, quality))
  return found
}

async function prepare(asset: ImagePickerAsset, quality: number): Promise<Picture> {
  const {uri, width, height, mimeType: type = 'application/octet-stream'} = asset
  const fileName = asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1)
  const originalFileSize = asset.fileSize ?? (await getSize(uri))
  // Without a width it may be no picture at all: drawing it anew finds out. Few servers and browsers can read HEIC.
  const isDrawnAnew = !width || /hei[cf]/.test(type) || (quality < 1 && originalFileSize > SMALL_BYTES)
  if (asset.type === 'image' && type !== 'image/gif' && isDrawnAnew) {
    return {...(await drawAnew(asset, quality, fileName)), originalFileSize}
  }
  return {uri: nameUri(uri, fileName), fileName, type, fileSize: originalFileSize, originalFileSize, width, height}
}

async function drawAnew({uri, width, height}: ImagePickerAsset, quality: number, oldName: string) {
  const {ImageManipulator, SaveFormat} = await import('expo-image-manipulator')
  const drawing = ImageManipulator.manipulate(uri)
  if (quality < 1 && Math.max(width, height) > MAX_SIDE) {
    drawing.resize(width > height ? {width: MAX_SIDE} : {height: MAX_SIDE})
  }
  const image = await drawing.renderAsync()
  const saved = await image.saveAsync({format: SaveFormat.JPEG, compress: Math.max(quality, MIN_QUALITY)})
  drawing.release()
  image.release()
  const fileName = `${oldName.replace(/\.\w+$/, '')}.jpg`
  return {
    uri: nameUri(saved.uri, fileName),
    fileName,
    type: 'image/jpeg',
    fileSize: await getSize(saved.uri),
    width: saved.width,
    height: saved.height,
  }
}
