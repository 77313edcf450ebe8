// The backends that the app can talk to. Which one a phone asks, and where, are settings of its build:
//
//   EXPO_PUBLIC_ENVIRONMENT=staging EXPO_PUBLIC_STAGING_URL=https://staging.example.com npx expo export --platform android
//
// A page in the browser needs none of them: it talks to the server that sent it (see platform/environment-name).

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
  /** Requests and shared links begin with it. No slash at the end. */
  url: string
  /** Links that begin with it open the app. */
  scheme: string
  enableTrack: boolean
  /** The site of the pages that the operator lays out, for the mall of nearby stores and for the online mall. */
  o2oDesignHost: string
  bbcDesignHost: string
  /** Where the backend plays other sites: what stands below this path is no page of the operator's. */
  outsidePagesPath?: string
  /** What others run. An address that begins with "/" is on `url`. */
  sites: {
    /** The map service: its page `/navigation` shows the way to a store. */
    map: string
    /** Tells where a place is, at `/ws/geocoder/v1/`. */
    geocoder: string
    /** Its page `/mapEchat` draws the way of a cold delivery. */
    routeMap: string
    /** Its page `/invoice` has the invoices of what was bought in stores. */
    invoice: string
    /** A partner's page. */
    selfTest: string
  }
  // The rest are ids of articles: the agreements, and the rules of each kind of promotion.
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

/** The environment of a phone's build. app.config.js refuses a name that is none. */
export const BUILT_FOR = process.env.EXPO_PUBLIC_ENVIRONMENT || 'prod'

/** Sites below this domain run the shop's campaigns, which are for those who are signed in. */
export const CLIENT_WEB_DOMAIN = process.env.EXPO_PUBLIC_CLIENT_WEB_DOMAIN || 'mall.example.com'

/** The mini program, as WeChat calls its account. What is shared as a card opens there. */
export const MINI_PROGRAM = process.env.EXPO_PUBLIC_MINI_PROGRAM || 'gh_000000000000'

/** The app's own id at WeChat. */
export const WECHAT_APP_ID = process.env.EXPO_PUBLIC_WECHAT_APP_ID || 'wx0000000000000000'

/** How the mini program of Shanghai's medical insurance knows the shop. */
export const INSURANCE_PLATFORM = process.env.EXPO_PUBLIC_INSURANCE_PLATFORM || 'mall'

/** The insurer's mini program where buyers let the shop ask their medical insurance: its id at WeChat. */
export const INSURANCE_AUTHORISATION = process.env.EXPO_PUBLIC_INSURANCE_AUTHORISATION || 'wx0000000000000001'

/** What the geocoder knows the shop by, and the place that it is asked about. */
export const GEOCODER_KEY = process.env.EXPO_PUBLIC_GEOCODER_KEY || 'AAAAA-BBBBB-CCCCC-DDDDD-EEEEE-FFFFF'
export const GEOCODER_ADDRESS = process.env.EXPO_PUBLIC_GEOCODER_ADDRESS || '上海市黄浦区滨江路88号'

/** Opens the invoices of the stores in region 1, 2 and 3. */
export const INVOICE_CODES = (process.env.EXPO_PUBLIC_INVOICE_CODES || 'REGION01,REGION02,REGION03').split(',')

/** Merchants whose member cards have the second, third and fourth face, whatever the card itself says. */
export const CARD_GROUPS = (process.env.EXPO_PUBLIC_CARD_GROUPS || '32,33,34').split(',').map(Number)

/** Has files that aren't the backend's. In the browser the sandbox has them, at the page's own address. */
export const STATIC_HOST =
  getServedEnvironment()?.name === 'sandbox' ? '' : (process.env.EXPO_PUBLIC_IMAGE_HOST ?? 'https://images.example.com')

/** Customer service; an empty setting means that there is none. */
export const CONTACT_PHONE = process.env.EXPO_PUBLIC_CONTACT_PHONE ?? '400-555-0100'
