import {cloneDeep} from 'es-toolkit'
import type {DesignPage} from '../../records/design'
import {home, picks, reading} from './home'
import {market, shop} from './market'
import {distributionZone, recruiting} from './distribution'
import {category, health, inHouseMall, members, pointsMall, ranking, season, stores} from './topics'

/** Copies the pages, since they use the same styles, and sessions must share nothing. */
export const designPages = (): Record<string, DesignPage> =>
  cloneDeep({
    home: home(),
    picks: picks(),
    reading: reading(),
    market: market(),
    shop: shop(),
    season: season(),
    health: health(),
    members: members(),
    category: category(),
    ranking: ranking(),
    stores: stores(),
    pointsMall: pointsMall(),
    inHouseMall: inHouseMall(),
    distributionZone: distributionZone(),
    recruiting: recruiting(),
  })
