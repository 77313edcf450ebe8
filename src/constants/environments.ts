// The backends that the app can talk to. The settings of a phone's build choose one of them and its address: README.md
// lists them. In the browser the app needs no settings: it talks to the server that sent the page (see
// platform/environment-name).

import {getServedEnvironment} from '@/platform/environment-name'

const environments = [
  {id: 'dev', name: '开发环境'},
  {id: 'test', name: '测试环境'},
  {id: 'staging', name: '预发环境'},
  {id: 'prod', name: '生产环境'},
  {id: 'sandbox', name: '本机环境'},
] as const

type EnvName = (typeof environments)[number]['id']

export interface EnvConfig {
  envName: EnvName
  /** Requests and shared links begin with this address. It has no slash at the end. */
  url: string
  scheme: string
  enableTrack: boolean
  /** The hosts of the pages that the operator lays out, one for the stores nearby and one for the online mall. */
  o2oDesignHost: string
  bbcDesignHost: string
  /** Below this path the backend imitates other companies' sites. Those pages are not the operator's. */
  outsidePagesPath?: string
  /** The sites of other companies. An address that begins with "/" is on `url`. */
  sites: {
    /** Its page `/navigation` shows the way to a store. */
    map: string
    geocoder: string
    /** Its page `/mapEchat` draws the route of a refrigerated delivery. */
    routeMap: string
    /** Its page `/invoice` shows the invoices of purchases in stores. */
    invoice: string
    /** A partner's medical self-test. */
    selfTest: string
  }
  // The ids below are those of articles: the agreements, and the rules of each kind of promotion.
  privacyId: number
  registrationId: number
  presellArticleId: number
  straightDownArticleId: number
  secKillArticleId: number
  groupPurchasingArticleId: number
}

const designHost = process.env.EXPO_PUBLIC_DESIGN_HOST || 'design.example.com'

const prod: EnvConfig = {
  envName: 'prod',
  url: process.env.EXPO_PUBLIC_PROD_URL || 'https://mall.example.com',
  scheme: 'pkzr://',
  enableTrack: true,
  o2oDesignHost: designHost,
  bbcDesignHost: designHost,
  sites: {
    map: process.env.EXPO_PUBLIC_MAP_SITE || 'https://map.example.com',
    geocoder: process.env.EXPO_PUBLIC_GEOCODER_SITE || 'https://geocoder.example.com',
    routeMap: process.env.EXPO_PUBLIC_ROUTE_MAP_SITE || 'https://route-map.example.com',
    invoice: process.env.EXPO_PUBLIC_INVOICE_SITE || 'https://invoice.example.com',
    selfTest: process.env.EXPO_PUBLIC_SELF_TEST_PAGE || 'https://partner.example.com/self-test',
  },
  privacyId: 8001,
  registrationId: 10001,
  presellArticleId: 30003,
  straightDownArticleId: 30003,
  secKillArticleId: 30003,
  groupPurchasingArticleId: 30003,
}

const test: EnvConfig = {
  ...prod,
  envName: 'test',
  url: process.env.EXPO_PUBLIC_TEST_URL || 'https://test.example.com',
  scheme: 'kwzb://',
  registrationId: 2,
}

export const envConfigsMap: Record<EnvName, EnvConfig> = {
  dev: {
    ...test,
    envName: 'dev',
    url: process.env.EXPO_PUBLIC_DEV_URL || 'https://dev.example.com',
    enableTrack: false,
    privacyId: 1,
  },
  test,
  staging: {
    ...prod,
    envName: 'staging',
    url: process.env.EXPO_PUBLIC_STAGING_URL || 'https://staging.example.com',
    enableTrack: false,
  },
  prod,
  sandbox: {
    ...prod,
    envName: 'sandbox',
    url: process.env.EXPO_PUBLIC_SANDBOX_URL || 'http://localhost:8080',
    outsidePagesPath: '/sandbox/web/',
    sites: {
      map: '/sandbox/web',
      geocoder: '/sandbox/web',
      routeMap: '/sandbox/web',
      invoice: '/sandbox/web',
      selfTest: '/sandbox/web/self-test',
    },
    enableTrack: false,
    privacyId: 1,
    registrationId: 2,
  },
}

export function findEnvConfig(name: string) {
  const found = environments.find(({id}) => id === name)
  return found && envConfigsMap[found.id]
}

/** app.config.js refuses an unknown name. */
export const BUILT_FOR = process.env.EXPO_PUBLIC_ENVIRONMENT || 'prod'

/** Sites below this domain run the shop's campaigns, for which people have to be signed in. */
export const CLIENT_WEB_DOMAIN = process.env.EXPO_PUBLIC_CLIENT_WEB_DOMAIN || 'mall.example.com'

/** The id that WeChat gives the account of the shop's mini program. Cards that people share open there. */
export const MINI_PROGRAM = process.env.EXPO_PUBLIC_MINI_PROGRAM || 'gh_000000000000'

export const WECHAT_APP_ID = process.env.EXPO_PUBLIC_WECHAT_APP_ID || 'wx0000000000000000'

/** The shop's id in the mini program of Shanghai's medical insurance. */
export const INSURANCE_PLATFORM = process.env.EXPO_PUBLIC_INSURANCE_PLATFORM || 'mall'

/** The WeChat id of the insurer's mini program, in which buyers let the shop ask their medical insurance. */
export const INSURANCE_AUTHORISATION = process.env.EXPO_PUBLIC_INSURANCE_AUTHORISATION || 'wx0000000000000001'

export const GEOCODER_KEY = process.env.EXPO_PUBLIC_GEOCODER_KEY || 'AAAAA-BBBBB-CCCCC-DDDDD-EEEEE-FFFFF'
/** The only address that the app asks the geocoder about. */
export const GEOCODER_ADDRESS = process.env.EXPO_PUBLIC_GEOCODER_ADDRESS || '上海市黄浦区滨江路88号'

/** The codes that open the invoices of the stores in region 1, 2 and 3. */
export const INVOICE_CODES = (process.env.EXPO_PUBLIC_INVOICE_CODES || 'REGION01,REGION02,REGION03').split(',')

/** Merchants whose member cards have the second, third and fourth design, whatever the card itself says. */
export const CARD_GROUPS = (process.env.EXPO_PUBLIC_CARD_GROUPS || '32,33,34').split(',').map(Number)

/** The host of files that the backend doesn't have. In the browser the sandbox has them, at the page's own address. */
export const STATIC_HOST =
  getServedEnvironment()?.name === 'sandbox' ? '' : (process.env.EXPO_PUBLIC_IMAGE_HOST ?? 'https://images.example.com')

/** An empty setting means that customer service has no phone. */
export const CONTACT_PHONE = process.env.EXPO_PUBLIC_CONTACT_PHONE ?? '400-555-0100'
