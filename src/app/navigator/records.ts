import type {PageName} from '@/constants/routes'
import {idsOf} from '@/services/links'
import type {PathKeys, RouteParams} from '@/services/navigation/types'

type ParamOf<Name extends keyof RouteParams> = Exclude<keyof RouteParams[Name], PathKeys<Name>>

/** A route needs a row if it has parameters that don't stand in its path. */
type Ids = {
  [Name in keyof RouteParams & PageName as [ParamOf<Name>] extends [never] ? never : Name]: readonly ParamOf<Name>[]
}

const item = [
  'itemId',
  'varietyId',
  'merchantId',
  'q',
  'dataFrom',
  'shareSource',
  'shareMerchantId',
  'customShareSource',
  'promotionCode',
  'dId',
  'duid',
] as const

/**
 * The parameters that tell which record a page shows, beside those in its path: with another value another page opens. All
 * others reach the page that is open, such as the tab to show, or what another page hands back. `PostArticle` and `PreOrder`
 * have their record in a slot of the common data, so there is only one of each.
 */
const ids: {[Name in PageName]?: readonly string[]} = {
  Activity: ['path', 'scene', 'sc', 'dh', 'domain'],
  AddressManage: [],
  AfterSales: [],
  AliasMarket: [],
  AliasTabCart: ['shopId'],
  ApplyCoupon: ['campaignId'],
  Article: [],
  ArticleCenter: ['keyword'],
  ArticleComment: [],
  ArticleProduct: [],
  AsApply: ['tradeOrderId', 'tradeOrderLineId', 'asType'],
  ASDetail: [],
  ASPickupDetail: ['reverseOrderId'],
  AuthorizedQrcode: ['uid'],
  Balance: ['tradeId', 'contractId', 'tradeOrderIdList', 'schemeQuery'],
  Cart: ['shopId'],
  Cashier: ['tradeId', 'contractId'],
  ChangeMainCard: ['selectedMerchant'],
  ChangeMobile: [],
  Checkout: ['tradeId', 'contractId'],
  CommentList: [],
  ConsultationInfo: ['shopSku'],
  ConsumptionDetail: ['orderSn'],
  ContactPharmacist: ['name', 'pharmacistNo', 'pharmacistName', 'barcode'],
  CreateAddress: ['addressId'],
  CreateCertification: ['id'],
  CreateComment: ['orderId', 'commentId'],
  CustomerMarket: [],
  CustomerService: ['orderCode', 'itemCode'],
  DestroyAccount: [],
  DistributionApply: ['distributorId', 'scene'],
  DistributionCustomer: [],
  DistributionCustomeSearch: [],
  DistributionIncome: [],
  DistributionOrders: [],
  DistributionSearch: [],
  DistributionShare: ['shopId', 'shopItemId'],
  DistributionShop: ['shopId', 'scene'],
  DistributionWithdraw: [],
  DistributionWithdrawDetail: [],
  DistributionWithdrawInfo: ['id'],
  DoctorQualification: ['name', 'pharmacistNo', 'pharmacistName'],
  EBaoDetail: ['contractId', 'outCode', 'tradeOrderId'],
  EBaoRefuse: ['contractId', 'outCode', 'orderId'],
  EBaoResult: ['orderId'],
  ElectronicCurrency: ['cardNo', 'merchantId'],
  GetherOrder: ['campaignId'],
  GroupDetail: ['groupId', 'scene'],
  HealthyBeansExchange: ['cardNo', 'merchantId'],
  HealthyBeansRecordList: [],
  IntegrateThirdHome: ['thirdId'],
  InternalPurchase: [],
  InvoiceCreate: ['invoiceBO'],
  InvoiceList: ['shopId', 'orderId'],
  ItemDetail: item,
  ItemDetailWithoutId: ['shopId', 'shopItemId', ...item],
  Market: [],
  MemberCardList: [],
  MemberCenter: ['selectedMerchant'],
  MemberChooseRegisterShop: ['merchantId', 'merchantIdByCard', 'ApplyCardOfGiftCampaignId'],
  MemberChooseRegisterStore: ['merchantIdByCard', 'ApplyCardOfGiftCampaignId', 'shopMerchantId', 'shopId'],
  MessageList: ['id'],
  MyCollection: [],
  NearbyStore: [],
  OmsCallRider: ['fulfilmentOrderId'],
  OmsExpressLogistics: ['allotOrderId'],
  OmsRefund: ['fulfilmentOrderId', 'allotOrderId'],
  OmsSelfDistribution: ['id'],
  OmsSelfToExpress: ['fulfilmentOrderId'],
  OpenGateway: [],
  OrderAudit: ['id', 'orderType', 'allotOrderCode', 'fulfilmentOrderCode', 'prescriptionOMSCode'],
  OrderCallExpress: ['allotOrderId'],
  OrderConfirm: ['orderId'],
  OrderConfirmed: ['orderId'],
  OrderDetail: [],
  OrderLogistics: ['orderId', 'sid'],
  OrderManagement: [],
  Orders: [],
  PatientEdit: ['id'],
  PersonalInfoDetail: ['type'],
  PlatformEBaoResult: ['orderId', 'schemeQuery'],
  PoiMapPicker: [],
  PointsArticleView: ['shopMerchant'],
  PointsRecordPage: ['cardNo', 'merchantId'],
  PointsRunningAccountPage: ['type'],
  PostArticle: [],
  PreOrder: [],
  PreorderSwitchShop: ['tradeOrderListIndex'],
  PrescriptionDetail: ['id'],
  PrescriptionView: ['id'],
  PromotionList: ['campaignId', 'shopId'],
  ReceiptFrom: ['orderId', 'orderLineIdStr'],
  RequirementCreate: [],
  ReturnDelivery: ['roid'],
  RightsDetailPage: ['levelId'],
  ScanPage: [],
  Search: [],
  SearchAfterSales: ['keyword'],
  SearchArticles: ['keyword'],
  SearchOrders: [],
  SearchPop: [],
  SelectAddress: [],
  SelectASItem: ['tradeOrderId', 'asType'],
  SelectCard: [],
  SFDoorToDoor: ['reverseOrderId'],
  ShopHome: [],
  ShoppingCard: [],
  ShopQualificationInfo: ['shopId'],
  ShopSearch: [],
  ShopSearchPop: ['shopId'],
  SwitchLocation: [],
  TabCart: ['shopId'],
  UGCCommentDetail: [],
  UgcCenter: [],
  WebPage: ['uri'],
} satisfies Ids

/** All parameters that tell a route's record. */
export const recordIdsOf = (name: PageName) => [...idsOf(name), ...(ids[name] ?? [])]

/**
 * For `getId` of a screen. No record is one too: the page for a new address is another one than that of a saved address. The
 * number 5 from a press and the text "5" from a link are the same record.
 */
export function recordOf(name: PageName, initialParams?: object) {
  const all = recordIdsOf(name)
  if (!all.length) return undefined
  return ({params}: {params: object | undefined}) => {
    const known: Record<string, unknown> = {...initialParams, ...params}
    return all.map((id) => known[id] ?? '').join('\n')
  }
}
