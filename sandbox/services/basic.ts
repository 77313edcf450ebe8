import {picture} from '../pictures'
import type {Service} from '../service'

export const basic: Service = {
  /** The picture that the next start shows first. Its link leads into the app. */
  'GET /api/basic/mobile-app/startup': ({origin}) => ({
    image: picture.poster('换季安心购 常备好物低至六折'),
    url: `${origin}/items/303/30101`,
  }),
  /** Nothing while the installed version is the newest. */
  'GET /api/basic/mobile-app/version': ({data}) => data.newVersion,
}
