/*
 * Checks the mappings behind sharing: which fields a kind of poster sends to its endpoint, what
 * another app receives, and which apps are offered. The endpoints are mocked, so the first test
 * reads the payload from the mock's last call, while the others compare return values.
 */
import * as api from '@/api/share-posters'
import {lanmuLogo} from '@/constants/pictures'
import {channelsFor} from './channels'
import type {Shared} from './channels'
import {contentOf} from './content'
import {SERVICE_MAP} from './posters'
import type {ShareInfo, ShareKind} from './vocabulary'

jest.mock('@/api/share-posters')

/**
 * The address has no scheme and carries a query. The expected ones begin with `https:` and have
 * lost `?v=2`, so both changes are covered.
 */
const image = '//img.example.com/a.png?v=2'
const padded = (width: number, src = 'https://img.example.com/a.png') =>
  `${src}?x-oss-process=image/resize,w_${width},m_pad,color_FFFFFF`
/**
 * The `origin` and `shop` rows expect this longer form, but for `person` the address must end
 * right after the padding.
 */
const asked = (width: number, src?: string) => `${padded(width, src)}/format,jpg/imageslim`

// `toEqual` treats a missing field like an undefined one, so the first row also proves that a
// `deletePrice` of 0 isn't sent, while 12 becomes "12.00". For `person`, `isSunCode` is sent as
// true even though the info says false.
test.each<{type: ShareKind; info: ShareInfo; by: keyof typeof api; sends: object}>([
  {
    type: 'origin',
    info: {title: '口罩', image, price: 9, qrUrl: 'q', deletePrice: 0},
    by: 'getShareItemImage',
    sends: {price: '9.00', imageUrl: asked(350), itemName: '口罩', qrUrl: 'q', currency: undefined},
  },
  {
    type: 'origin',
    info: {isSunCode: true, deletePrice: 12},
    by: 'getShareItemImage',
    sends: {imageUrl: '', isSunCode: true, deletePrice: '12.00'},
  },
  {
    type: 'item',
    info: {images: ['b'], isSunCode: true, hideQrUrl: true, originalPrc: 1012.5},
    by: 'getShareItemImageMini',
    sends: {imageUrl: '', currency: '¥', images: ['b'], isSunCode: true, hideQrUrl: true, originalPrc: '1,012.50'},
  },
  {
    type: 'shop',
    info: {title: '换季', content: '六折'},
    by: 'getShareDisShopImage',
    sends: {
      imageUrl: asked(400, lanmuLogo),
      shopName: '换季',
      shopContent: '六折',
      isSunCode: false,
      isPerson: false,
    },
  },
  {
    type: 'person',
    info: {title: '青禾', image: 'https://img.example.com/a.png', isSunCode: false},
    by: 'getShareDisPersonImage',
    sends: {imageUrl: expect.stringMatching(/w_\d+,m_pad,color_FFFFFF$/), shopName: '青禾', isSunCode: true},
  },
])('the poster of the kind "$type" is requested with the right fields for $info', ({type, info, by, sends}) => {
  // The result isn't awaited, so the service must call its endpoint before any asynchronous step,
  // or the next line finds no call of this row.
  void SERVICE_MAP[type](info)
  const [payload] = jest.mocked(api[by]).mock.lastCall!
  expect(payload).toEqual(sends)
})

describe('what another app receives', () => {
  const info = {title: '口罩', image, qrUrl: 'https://a.example/code', url: 'https://a.example'}
  const posterUrl = 'https://a.example/poster.svg'

  test.each([
    {channel: 'wechat', url: info.qrUrl},
    {channel: 'sina', url: ''},
  ])('a poster for $channel has the link "$url"', ({channel, url}) =>
    expect(contentOf(info, {mode: 'poster', posterUrl, channel, isProduction: true})).toMatchObject({
      channel,
      shareType: 'image',
      image: padded(400, posterUrl),
      content: '',
      url,
    }),
  )

  // Without a `wxPath` the card opens the distribution page, and without an image it shows
  // `lanmuLogo`. An undefined `picture` makes `padded` use its default, the cleaned form of
  // `image`.
  test.each([
    {
      isProduction: true,
      given: info,
      picture: undefined,
      path: 'package/pages/distribution-apply/index',
      miniprogramType: 0,
    },
    {isProduction: false, given: {wxPath: 'pages/a'}, picture: lanmuLogo, path: 'pages/a', miniprogramType: 2},
  ])('a card that opens $path', ({isProduction, given, picture, path, miniprogramType}) =>
    expect(contentOf(given, {mode: 'imageText', posterUrl: '', channel: 'wechat', isProduction})).toMatchObject({
      shareType: 'miniProgram',
      image: padded(400, picture),
      path,
      miniprogramType,
    }),
  )
})

test('each kind of content is offered only to the apps that can take it', () => {
  // `wechat_circle` is known only as a part of `wechat`, yet it is offered as an entry of its own,
  // except for a card. `other` and `favourites` must be dropped in all three modes.
  const known = [
    {channel: 'other'},
    {channel: 'sina'},
    {channel: 'wechat', subChannel: ['favourites', 'wechat_circle']},
  ]
  const offered = (mode: Shared) => channelsFor(mode, known).map(({channel}) => channel)
  expect(offered('poster')).toEqual(['sina', 'wechat', 'wechat_circle'])
  expect(offered('imageText')).toEqual(['sina', 'wechat'])
  expect(offered('pictures')).toEqual(['wechat', 'wechat_circle'])
})
