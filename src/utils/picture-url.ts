import {MALL_NAME} from '@/constants/names'
import {withHttps} from '@/platform/own-endpoints'
import {system} from '@/platform/system'
import {needsPrescription} from './medicine'

// The picture server resizes, converts and blurs a picture when its address asks for it.

const LARGEST = 4096

const OSS_RESIZE_PROPERTY = {
  mode: 'm',
  width: 'w',
  height: 'h',
  large: 'l',
  small: 's',
  limit: 'limit',
  color: 'color',
  p: 'p',
}
const OSS_PROPERTY = {type: 'format'}
const CLOUD_FLARE_PROPERTY = {width: 'w', height: 'h', dpr: 'dpr', mode: 'fit', quality: 'q', type: 'format'}

interface PictureOptions {
  src?: string | null | undefined
  /** The size in which the picture is drawn, in points. */
  width?: number | string | undefined
  height?: number | string | undefined
  /** Pixels per point. The default is the phone's own ratio. */
  ratio?: number
  /** "pad" fits the picture in and fills the rest with `color`, six hexadecimal digits. */
  mode?: string
  color?: string
  type?: string
  quality?: number
  large?: number
  small?: number
  limit?: number
  p?: number
  dpr?: number
  provider?: 'oss' | 'cloudflare'
  /** The address of the server in front of the pictures, for "cloudflare" only. */
  cdn?: string
  /** `prefix`, `delimiter` and `fieldLink` change how the parameters of "oss" are written. */
  prefix?: string
  delimiter?: string
  fieldLink?: string
  convertCdnPath?: (src: string) => string
  /** Builds the whole address in place of `pictureUrl`. */
  customConverter?: (options: PictureOptions) => string
}

/** Writes the options that `names` lists, under their short names and in the caller's order. */
function parameters(options: PictureOptions, names: Record<string, string>, link: string, delimiter: string) {
  const ratio = options.ratio || system.pixelRatio
  return (
    Object.entries(options)
      .map(([option, value]) => {
        const isSize = option === 'width' || option === 'height'
        return [names[option], isSize && value != null ? Math.min(Math.round(Number(value) * ratio), LARGEST) : value]
      })
      // The server can't resize to a width of "100%".
      .filter(([name, value]) => name && value != null && !Number.isNaN(value))
      .map(([name, value]) => `${name}${link}${value}`)
      .join(delimiter)
  )
}

function ossUrl(src: string, options: PictureOptions) {
  const {prefix = 'x-oss-process=image/', delimiter = '/', fieldLink = ','} = options
  if (src.includes(prefix)) return src
  const resize = parameters(options, OSS_RESIZE_PROPERTY, '_', ',')
  const format = parameters(options, OSS_PROPERTY, fieldLink, delimiter)
  if (!resize && !format) return src
  const process = [resize && `resize,${resize}`, format].filter(Boolean).join('/')
  return `${src}${separator(src)}${prefix}${process}`
}

function cloudflareUrl(src: string, options: PictureOptions) {
  if (src.includes('/cdn-cgi/image/')) return src
  const process = parameters({dpr: 1, ...options}, CLOUD_FLARE_PROPERTY, '=', ',')
  return `${options.cdn ?? ''}/cdn-cgi/image/${process && `${process}/`}${src.startsWith('http') ? src : `https:${src}`}`
}

const separator = (url: string) => (url.endsWith('?') ? '' : url.includes('?') ? '&' : '?')

let defaults: PictureOptions = {provider: 'oss'}

/** The address of a picture in the size in which it is drawn, so that no screen loads more than it shows. */
export function pictureUrl(given: PictureOptions): string {
  const options = {...defaults, ...given}
  const {src, provider, customConverter, convertCdnPath} = options
  if (customConverter) return customConverter(options)
  if (!src) return ''
  if (src.startsWith('data:image')) return src
  const converted = convertCdnPath?.(src) ?? src
  if (provider === 'oss') return ossUrl(converted, options)
  return provider === 'cloudflare' ? cloudflareUrl(converted, options) : src
}

pictureUrl.initCdnOptions = (options: PictureOptions) => {
  defaults = {...defaults, ...options}
}

const BLUR = 'image/blur,r_24,s_18&x-image-process=image/blur,r_48,s_18'

export function blurImage(url: string) {
  if (!url) return url
  return /[?&]x-oss-process=/.test(url) ? `${url},${BLUR}` : `${url}${separator(url)}x-oss-process=${BLUR}`
}

/**
 * The address of a product's picture, for all pages on which people choose what to buy. There, packages of prescription
 * medicines may only be shown blurred.
 */
export const offeredPicture = (url: string | null | undefined, medicineType: string | null | undefined) =>
  needsPrescription(medicineType) ? blurImage(url ?? '') : (url ?? '')

interface SharedPicture {
  src: string
  /** In pixels. */
  resize: {width: number; height?: number}
  format?: string
  imageslim?: boolean
  quality?: number
}

/**
 * A picture for posters and other apps: uncropped, on white, in a size that they accept. A blurred picture stays
 * blurred.
 */
export function sharedPictureUrl({src, resize, format, imageslim, quality}: SharedPicture) {
  const height = resize.height ? `,h_${resize.height}` : ''
  const url = [
    `${withHttps(src.split('?')[0])}?x-oss-process=image/resize,w_${resize.width}${height},m_pad,color_FFFFFF`,
    format && `format,${format}`,
    imageslim && 'imageslim',
    quality && `quality,Q_${quality}`,
  ]
    .filter(Boolean)
    .join('/')
  return src.includes('image/blur,') ? blurImage(url) : url
}

/** Encodes UTF-8 text. In an address, "+" and "/" are replaced, and "=" is left out. */
function toBase64(text: string, isForAddress = false) {
  const base64 = btoa(String.fromCharCode(...new TextEncoder().encode(text)))
  return isForAddress ? base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '') : base64
}

function withWatermark(url: string | null | undefined, size: number) {
  if (!url) return ''
  const text = toBase64(`仅限${MALL_NAME}展示使用`, true)
  const look = `color_999999,fill_1,rotate_330,type_${toBase64('fangzhengshusong')}`
  return `${url}${separator(url)}x-image-process=image/watermark,text_${text},size_${size},${look}`
}

/** Certificates are shown only with a watermark, which says what the picture may be used for. */
export const watermarked = {
  registration: (url?: string | null) => withWatermark(url, 30),
  licence: (url?: string | null) => withWatermark(url, 34),
}
