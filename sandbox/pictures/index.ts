import {deflateRawSync, inflateRawSync} from 'node:zlib'
import {Resvg} from '@resvg/resvg-js'
import {Hono} from 'hono'
import {avatar, memberCard, shopLogo} from './badges'
import {banner, poster} from './banners'
import {captcha} from './captcha'
import {isHue, type Hue} from './colours'
import {articleCover, liveCover, livePoster, qrCode, storefront, type LiveCover} from './covers'
import {isForm} from './forms'
import {findSheet, prescription, secretNameOf, type Prescription} from './prescription'
import {productPicture, type PicturedProduct} from './product'
import {element, type Drawing} from './shapes'
import {sharePoster, type SharePoster} from './share-poster'
import {drawStaticImage} from './static-images'
import {blurred, svg} from './svg'
import {uploadAsDataUri} from '../uploads'
import {leaflet, type Leaflet} from './leaflet'
import {entrance, popUp, sheet, type Sheet, type Tile} from './tiles'
import {watermarked} from './watermark'

/** In an answer, these addresses get the host that was asked. */
export const picture = {
  // The texts on the pack are a part of the path, since sharing cuts off the query. They are in Base64, since links
  // that carry a picture's address decode it once too often for a "%" or "/" in a size.
  product: ({form, id, name, size}: PicturedProduct) =>
    address('product', `${form}-${id}.${toBase64(name)}.${toBase64(size)}`),
  shop: (id: number) => address('shop', id),
  storefront: (id: number) => address('storefront', id),
  articleCover: (mark: string, hue: Hue) => address('article-cover', `${mark}.${hue}`),
  liveCover: (given: LiveCover) => address('live-cover', pack(given)),
  livePoster: (given: LiveCover) => address('live-poster', pack(given)),
  qrCode: (text: string) => address('qr-code', toBase64(text)),
  avatar: (id: number) => address('avatar', id),
  captcha: (letters: string) => address('captcha', letters),
  memberCard: (level: number) => address('member-card', level),
  /**
   * A wide picture with a slogan: a large line of text and, after the first blank, a small one. The slogan also decides
   * the layout and the products.
   */
  banner: (slogan: string) => address('banner', slogan),
  poster: (slogan: string) => address('poster', slogan),
  sheet: (given: Sheet) => address('sheet', pack(given)),
  leaflet: (given: Leaflet) => address('leaflet', pack(given)),
  prescription: (given: Prescription) => address('prescription', secretNameOf(given)),
  /**
   * `subject` and `code` are addresses of pictures in the sandbox. Others are left out, since an SVG can't load them.
   */
  sharePoster: (given: SharePoster & {subject?: string; code?: string}) => address('share-poster', pack(given)),
  /** An upright picture with a transparent background. */
  popUp: (tile: Tile) => address('pop-up', pack(tile)),
  /**
   * `mark` is one of Phosphor's icons. This is a PNG, since the first screen shows ten of them, and browsers build a
   * document for each SVG.
   */
  entrance: (mark: string, hue: Hue) => address('entrance', `${mark}.${hue}`, 'png'),
}

/**
 * PNGs have no text, since the fonts are those of the viewer. The bench uses them in place of the photographs that a
 * real mall has.
 */
const address = (kind: string, name: string | number, ending = process.env.PHOTOGRAPHS ? 'png' : 'svg') =>
  `/sandbox/pictures/${kind}/${encodeURIComponent(name)}.${ending}`

const toBase64 = (text: string) => Buffer.from(text).toString('base64url')
const fromBase64 = (text: string) => Buffer.from(text, 'base64url').toString()

// Firefox refuses an article's picture whose path is longer than 512 letters, so what it shows is compressed.
const pack = (given: object) => deflateRawSync(JSON.stringify(given)).toString('base64url')
const unpack = (name: string) => JSON.parse(inflateRawSync(Buffer.from(name, 'base64url')).toString())

export const pictures = new Hono().get('/:kind/:file', (c) => {
  const [, name, ending] = c.req.param('file').match(/^(.+)\.(svg|png)$/s) ?? []
  const drawing = name && draw(c.req.param('kind'), name)
  if (!drawing) return c.notFound()
  const markup = svg(watermarked(drawing, c.req.query('x-image-process')), c.req.query('x-oss-process'))
  c.header('Cache-Control', 'public, max-age=3600')
  if (ending === 'svg') return c.body(markup, 200, {'Content-Type': 'image/svg+xml'})
  const png = new Resvg(markup, {font: {loadSystemFonts: false}}).render().asPng()
  return c.body(new Uint8Array(png), 200, {'Content-Type': 'image/png'})
})

function parse(url = '') {
  const [, kind, name = ''] = url.match(/\/sandbox\/pictures\/([\w-]+)\/([^/?]+)\.svg/) ?? []
  return [kind, decodeURIComponent(name)] as const
}

function drawUpload(url: string): Drawing | undefined {
  const href = uploadAsDataUri(url)
  const size = {width: 400, height: 400}
  return href ? {...size, content: element('image', {...size, href, preserveAspectRatio: 'xMidYMid slice'})} : undefined
}

function drawAt(url = '') {
  const upload = drawUpload(url)
  if (upload) return upload
  const [kind, name] = parse(url)
  const drawing = kind ? draw(kind, name) : drawStaticImage(url.match(/\/static-images\/[^?]+/)?.[0] ?? '')
  return drawing && url.includes('blur,') ? {...drawing, content: blurred(drawing.content)} : drawing
}

/** For places that can't load an address. */
export function dataUriOf(url?: string) {
  const drawing = drawAt(url)
  return drawing && `data:image/svg+xml;base64,${Buffer.from(svg(drawing)).toString('base64')}`
}

/** Returns the text that a phone reads from a picture of a QR code, or of a poster with one. */
export function scan(url?: string): string | undefined {
  const [kind, name] = parse(url)
  if (kind === 'share-poster') return scan(unpack(name).code)
  return kind === 'qr-code' ? fromBase64(name) : undefined
}

function draw(kind: string, name: string): Drawing | undefined {
  const seed = Number(name.match(/\d{1,15}/)?.[0] ?? 0)
  const [mark, hue] = name.split('.')
  switch (kind) {
    case 'product': {
      // An address that was written by hand, such as "box-1", gets texts of the mall's own brand.
      const [formAndId, ...print] = name.split('.')
      const [title = '松果优选', size = '家庭装'] = print.map(fromBase64)
      const form = formAndId.replace(/-\d+$/, '')
      return isForm(form) ? productPicture({form, id: seed, name: title, size}) : undefined
    }
    case 'shop':
      return shopLogo(seed)
    case 'storefront':
      return storefront(seed)
    case 'article-cover':
      return isHue(hue) ? articleCover(mark, hue) : undefined
    case 'live-cover':
      return liveCover(unpack(name))
    case 'live-poster':
      return livePoster(unpack(name))
    case 'qr-code':
      return qrCode(fromBase64(name))
    case 'captcha':
      return captcha(name)
    case 'avatar':
      return avatar(seed)
    case 'member-card':
      return memberCard(seed)
    case 'banner':
      return banner(name)
    case 'sheet':
      return sheet(unpack(name))
    case 'leaflet':
      return leaflet(unpack(name))
    case 'prescription': {
      const given = findSheet(name)
      return given && prescription(given)
    }
    case 'share-poster': {
      const {subject, code, ...words} = unpack(name)
      return sharePoster(words, drawAt(subject), drawAt(code))
    }
    case 'entrance':
      return isHue(hue) ? entrance(mark, hue) : undefined
    case 'pop-up':
      return popUp(unpack(name))
    case 'poster':
      return poster(name)
  }
}
