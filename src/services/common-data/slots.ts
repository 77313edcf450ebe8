import {pickBy} from 'es-toolkit/object/pickBy'
import {getApiBasicMobileAppVersion} from '@/api/basic/app'
import type {AppVersion} from '@/api/basic/app'
import {getApiDistributeDistributorDetail} from '@/api/distribute/distributor'
import {postApiItemSearchHotWord} from '@/api/item/search'
import type {HotWordQuery} from '@/api/item/search'
import {postApiMemberWebProfileGet} from '@/api/member/profile'
import {getApiMirbAppConfig} from '@/api/mirb'
import {RequestError} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {postApiTradeCartCount} from '@/api/trade/cart'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {getAppVersionName} from '@/platform/app-info'
import {canUpdate} from '@/platform/app-update'
import {system} from '@/platform/system'
import type {SearchWords, SlotDefinitions} from './types'

const MAX_HOT_WORDS = 10

/**
 * In these records a field of null says no more than a missing one. It is left out, because a default such as the one
 * in `{retailFormatId = 1}` replaces only what is missing.
 */
const withoutNulls = <Answer extends object>(answer: Answer | null): Partial<Answer> =>
  pickBy(answer ?? {}, (value) => value !== null)

async function getSearchWords(...ask: Parameters<typeof postApiItemSearchHotWord>): Promise<SearchWords> {
  const {data} = await postApiItemSearchHotWord(...ask)
  const wordsOf = (kind: string) => (data ?? []).filter(({type}) => type === kind).map(({key}) => key)
  return {defaultWord: wordsOf('PREPOSITION').at(-1) ?? '', hotWords: wordsOf('HOT_WORD').slice(0, MAX_HOT_WORDS)}
}

const NO_WORDS: SearchWords = {defaultWord: '', hotWords: []}
const ENABLED_WORDS: HotWordQuery = {pageNo: 1, pageSize: 10, key: '', status: 'ENABLE'}

/** Slots hide failures. A page that has to show them calls this, and writes the words to `searchCommonWords` itself. */
export const getMerchantSearchWords = ({merchantId}: Pick<HotWordQuery, 'merchantId'>) =>
  getSearchWords({...ENABLED_WORDS, merchantId})

/**
 * Slots hide failures, so a page that has to show them calls this itself. An empty record means that the installed
 * version is the newest.
 */
export async function getNewVersion(options?: RequestOptions): Promise<Partial<AppVersion>> {
  if (!canUpdate()) return {}
  const installed = {type: system.os.toUpperCase(), num: getAppVersionName(), name: 'quendle'}
  return withoutNulls(await getApiBasicMobileAppVersion(installed, options))
}

export const isSignedOutError = (error: unknown) => error instanceof RequestError && error.status === 401

export const slots = {
  user: {
    of: 'person',
    initialData: {},
    isForStart: true,
    load: async (options) => withoutNulls(await getApiUserWebCurrentUser(undefined, options)),
    // A 401 means that nobody is signed in. After any other failure nobody knows: the slot keeps the `initialData`
    // object itself, by which `services/login` recognises that. Expired logins are handled there too.
    onError: (error, now) => (isSignedOutError(error) && !now.id ? {} : now),
  },
  memberInfo: {
    of: 'customer',
    initialData: {},
    isForStart: true,
    async load(options) {
      const profile = withoutNulls(await postApiMemberWebProfileGet({}, options))
      return {...profile, currentLevel: profile.levelList?.find((one) => one.levelStatusDict === 'ENABLED') ?? {}}
    },
  },
  distributorInfo: {
    of: 'person',
    initialData: {},
    isForStart: true,
    load: async (options) => withoutNulls(await getApiDistributeDistributorDetail(undefined, options)),
  },
  appConfig: {
    of: 'phone',
    initialData: {},
    isForStart: true,
    load: async (options) => withoutNulls(await getApiMirbAppConfig(undefined, options)),
    onError: (error, now) => ({...now, error}),
  },
  cartCount: {
    of: 'customer',
    // This answer is a bare number, which many backends write as a text.
    load: async (options) => Number((await postApiTradeCartCount({}, options)) ?? 0),
    onError: () => undefined,
  },
  appUpdate: {of: 'phone', load: getNewVersion, isAskedAgain: true},
  searchPlatformCommonWords: {
    of: 'phone',
    initialData: NO_WORDS,
    load: (options) => getSearchWords({...ENABLED_WORDS, ownerType: 'PLATFORM'}, options),
  },
  searchCommonWords: {
    of: 'phone',
    initialData: NO_WORDS,
    load: (options) => getSearchWords(ENABLED_WORDS, {...options, ignoreMerchantId: false}),
  },

  isStarting: {of: 'phone'},
  autoPosition: {of: 'phone', initialData: {}},
  changedPosition: {of: 'phone', initialData: {}},
  showLocationPrompt: {of: 'phone'},
  rejectLocationPermission: {of: 'phone'},
  merchantInfo: {of: 'phone', initialData: {}},
  designScope: {of: 'phone', initialData: 'scope'},
  designHost: {of: 'phone'},
  activityDomain: {of: 'phone'},
  shopLabelEnums: {of: 'phone'},
  routeController: {of: 'phone', initialData: {showAuth: true}},
  referralSource: {of: 'phone'},

  employeeInfo: {of: 'person', initialData: {}},
  staffStatus: {of: 'person'},
  customerId: {of: 'person'},
  omsCommonData: {of: 'person'},
  contentAreaArticleInfo: {of: 'person'},
  editedArticles: {of: 'person'},
  ugcStagedComment: {of: 'person'},
  customerRemarks: {of: 'person', initialData: {}},
  searchHistory: {of: 'person', initialData: {}},
  shoppingMode: {
    of: 'person',
    initialData: {now: {isInternal: false, isPointsMall: false, customerId: undefined}, left: {}},
  },

  customerMobile: {of: 'customer'},
  isPlaceChosen: {of: 'customer'},
  cardInfo: {of: 'customer'},
  purchaseOrderLineList: {of: 'customer', initialData: []},
  preOrderCommonData: {of: 'customer'},
  cardCommonData: {of: 'customer'},
  doorToDoorSelectedAd: {of: 'customer'},
} satisfies SlotDefinitions
