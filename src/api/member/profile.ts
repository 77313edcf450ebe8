import {post} from '../endpoint'

export interface OwnLevel {
  id: number
  levelName?: string
  levelStatusDict: string
  levelTemplate?: {id: number}
}

interface PointAccount {
  pointTypeId: number
  pointType: {pointTypeCode: string}
  availableAmt: number
}

export interface MemberProfile {
  id: number
  merchantId?: number
  retailFormatId?: number
  isPaid?: boolean
  levelList?: OwnLevel[]
  /** The paying membership is "DISABLED", "ENABLED" or "EXPIRED". `desc` is HTML. */
  paidServiceRecord?: {paidServiceRecordStatusDict?: string; expiredAt?: number; desc?: string} | null
  memberCards?: unknown[]
  pointAccount?: {ownerId: number; pointTypeId: number}
  pointAccountDOS?: PointAccount[]
}

export const getBeanAccount = (profile: Pick<MemberProfile, 'pointAccountDOS'> | null) =>
  profile?.pointAccountDOS?.find(({pointType}) => pointType?.pointTypeCode === 'HEALTH_BEAN_TYPE_CODE')

/** Fails if the merchant doesn't know the user as a member. */
export const postApiAggMemberInfo = post<unknown, {merchantId: number | string}>(
  '/api/member/web/profile/aggMemberInfo',
)

/** An empty record as payload asks for the merchant that the app shows. */
export const postApiMemberWebProfileGet = post<MemberProfile | null, object | void>('/api/member/web/profile/get')

export const postApiMemberWebProfilePaidQuery = post<
  {id?: number} | null,
  {paidServiceStatusDict: 'ENABLED'; retailFormatId: number}
>('/api/member/web/profile/paid/query')

const askPaidServiceItem = post<
  {item?: {id: number} | null; shop?: {id: number} | null} | null,
  [{id: number; retailFormatId: number}]
>('/api/pellmar/func/bbc_item_RenderItemByPaidServicePeriodCodeFunc')

/** The item that sells a paying membership. A function of the low-code platform takes its arguments as a list. */
export const getPaidServiceItem = (id: number) => askPaidServiceItem([{id, retailFormatId: 1}])
