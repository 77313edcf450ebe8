import {builtRoutes} from './routes'
import {samples} from './samples'

export const {SCREEN_WIDTH = '375', SCREEN_LANGUAGE = 'zh-CN', ODD_TEXTS} = process.env

export const comparesPlaces = SCREEN_WIDTH === '375' && SCREEN_LANGUAGE === 'zh-CN' && !ODD_TEXTS

export type Look = (typeof looks)[number]

/**
 * Everything that the browser and the phone open: each sample of a route signed in, and its first sample also as a
 * guest and with a failing backend.
 */
export const looks = builtRoutes.flatMap((route) =>
  [samples[route] ?? {}].flat().flatMap((sample, index) => {
    const name = index ? `${route}-${index + 1}` : route
    const ways = index ? (['signed-in'] as const) : (['signed-in', 'guest', 'failing'] as const)
    return ways.map((way) => ({name, route, sample, way}))
  }),
)
