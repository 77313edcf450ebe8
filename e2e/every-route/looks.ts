import {builtRoutes} from './routes'
import {samples} from './samples'

export const {SCREEN_WIDTH = '375', SCREEN_LANGUAGE = 'zh-CN', ODD_TEXTS} = process.env

/** The texts' places are compared between browser and phone (./places.ts). */
export const hasPlaces = SCREEN_WIDTH === '375' && SCREEN_LANGUAGE === 'zh-CN' && !ODD_TEXTS

export type Look = (typeof looks)[number]

/** All pages as the browser and the phone open them: with each sample signed in, with the first one also in other ways. */
export const looks = builtRoutes.flatMap((route) =>
  [samples[route] ?? {}].flat().flatMap((sample, index) => {
    const name = index ? `${route}-${index + 1}` : route
    const ways = index ? (['signed-in'] as const) : (['signed-in', 'guest', 'failing'] as const)
    return ways.map((way) => ({name, route, sample, way}))
  }),
)
