import {picture} from '../pictures'
import type {Service} from '../service'

export const basic: Service = {
  /** The advertisement that the app shows at its next start. Its link leads into the app. */
  'GET /api/basic/mobile-app/startup': ({origin}) => ({
    image: picture.poster('换季安心购 常备好物低至六折'),
    url: `${origin}/items/303/30101`,
  }),
  'GET /api/basic/mobile-app/version': ({data}) => data.newVersion,
}
