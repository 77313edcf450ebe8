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
import {system} from '@/platform/system'
import type {SearchWords, SlotDefinition, SlotDefinitions} from './types'

const MAX_HOT_WORDS = 10

async function getSearchWords(...ask: Parameters<typeof postApiItemSearchHotWord>): Promise<SearchWords> {
  const {data} = await postApiItemSearchHotWord(...ask)
  const wordsOf = (kind: string) => (data ?? []).filter(({type}) => type === kind).map(({key}) => key)
  return {defaultWord: wordsOf('PREPOSITION').at(-1) ?? '', hotWords: wordsOf('HOT_WORD').slice(0, MAX_HOT_WORDS)}
}

const NO_WORDS: SearchWords = {defaultWord: '', hotWords: []}
const ENABLED_WORDS: HotWordQuery = {pageNo: 1, pageSize: 10, key: '', status: 'ENABLE'}

/** For a page that tells of a failure, which a slot never does. It writes them to `searchCommonWords` itself. */
export const getMerchantWords = ({merchantId}: Pick<HotWordQuery, 'merchantId'>) =>
  getSearchWords({...ENABLED_WORDS, merchantId})

/** Likewise. Nothing in it: the installed version is the newest. */
export async function getNewVersion(options?: RequestOptions): Promise<Partial<AppVersion>> {
  const installed = {type: system.os.toUpperCase(), num: getAppVersionName(), name: 'quendle'}
  return (await getApiBasicMobileAppVersion(installed, options)) ?? {}
}

const isSignedOut = (error: unknown) => error instanceof RequestError && error.status === 401

/** Belongs to the user. A bad connection signs nobody out: only an answer that says so does. */
const ofUser = <Value extends object>(load: SlotDefinition<Value | {}>['load']): SlotDefinition<Value | {}> => ({
  initialData: {},
  isForStart: true,
  load,
  onError: (error, now) => (isSignedOut(error) ? {} : now),
})

export const slots = {
  user: ofUser(async (options) => (await getApiUserWebCurrentUser(undefined, options)) ?? {}),
  memberInfo: ofUser(async (options) => {
    const profile = await postApiMemberWebProfileGet({}, options)
    return {...profile, currentLevel: profile?.levelList?.find((one) => one.levelStatusDict === 'ENABLED') ?? {}}
  }),
  distributorInfo: ofUser(async (options) => (await getApiDistributeDistributorDetail(undefined, options)) ?? {}),
  appConfig: {
    initialData: {},
    isForStart: true,
    load: async (options) => (await getApiMirbAppConfig(undefined, options)) ?? {},
  },
  cartCount: {
    load: async (options) => (await postApiTradeCartCount({}, options)) ?? 0,
    onError: () => undefined,
  },
  appUpdate: {load: getNewVersion, onError: () => ({})},
  searchPlatformCommonWords: {
    initialData: NO_WORDS,
    load: (options) => getSearchWords({...ENABLED_WORDS, ownerType: 'PLATFORM'}, options),
  },
  searchCommonWords: {
    initialData: NO_WORDS,
    load: (options) => getSearchWords(ENABLED_WORDS, {...options, ignoreMerchantId: false}),
  },

  autoPosition: {initialData: {}},
  changedPosition: {initialData: {}},
  merchantInfo: {initialData: {}},
  designScope: {initialData: 'scope'},
  routeController: {initialData: {showAuth: true}},
  employeeInfo: {initialData: {}},
  purchaseOrderLineList: {initialData: []},
} satisfies SlotDefinitions
