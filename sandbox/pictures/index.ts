import {Hono} from 'hono'
import {avatar, banner, memberCard, poster, productPicture, shopLogo, type Drawing} from './drawings'
import {forms, type Form} from './forms'
import {svg} from './svg'

/** Addresses of the pictures that are drawn here. An answer names them with the host that was asked. */
export const picture = {
  product: ({form, id}: {form: Form; id: number}) => address('product', `${form}-${id}`),
  shop: (id: number) => address('shop', id),
  avatar: (id: number) => address('avatar', id),
  /** The face of a membership card; levels count from 1. */
  memberCard: (level: number) => address('member-card', level),
  /** Wide, with a slogan: a large line and, after the first blank, a small one. */
  banner: (slogan: string) => address('banner', slogan),
  /** The same for a whole screen. */
  poster: (slogan: string) => address('poster', slogan),
}

const address = (kind: string, name: string | number) => `/sandbox/pictures/${kind}/${encodeURIComponent(name)}.svg`

export const pictures = new Hono().get('/:kind/:file{.+\\.svg}', (c) => {
  const drawing = draw(c.req.param('kind'), c.req.param('file').slice(0, -'.svg'.length))
  if (!drawing) return c.notFound()
  const headers = {'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=3600'}
  return c.body(svg(drawing, c.req.query('x-oss-process')), 200, headers)
})

function draw(kind: string, name: string): Drawing | undefined {
  const seed = parseInt(name.replace(/^\D+/, '')) || 0
  switch (kind) {
    case 'product': {
      const form = name.split('-')[0] as Form
      return Object.hasOwn(forms, form) ? productPicture(form, seed) : undefined
    }
    case 'shop':
      return shopLogo(seed)
    case 'avatar':
      return avatar(seed)
    case 'member-card':
      return memberCard(seed)
    case 'banner':
      return banner(name)
    case 'poster':
      return poster(name)
  }
}
