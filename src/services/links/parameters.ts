import type {PageName} from '@/constants/routes'
import type {PathKeys, RouteParams} from '@/services/navigation/types'

/**
 * The role of each parameter that doesn't stand in its screen's path:
 *
 * - `id` tells what the page shows, such as a record, the word of a search, or the shop whose rows a list shows. With
 *   another value, another page opens.
 * - `plain` is passed to the page that is already open, which has to follow the change. An example is the tab to show.
 * - `private id` is an id that only the page may know.
 * - `address` is an id too. If it leads to another site, only the page may know its query, since that may carry a
 *   login.
 *
 * Screen addresses are kept by the browser, stored for the way back from a login, and reported. So they must not hold
 * anything private. A parameter without a role is passed to the open page too, but never becomes part of an address:
 * who somebody is, where they live, what ails them, a login.
 */
type Role = 'id' | 'plain' | 'private id' | 'address'

type ParamOf<Name extends keyof RouteParams> = Exclude<keyof RouteParams[Name], PathKeys<Name>>

/** A route needs an entry if it has parameters that don't stand in its path. */
type Roles = {
  [Name in keyof RouteParams & PageName as [ParamOf<Name>] extends [never] ? never : Name]: {
    [Key in ParamOf<Name>]?: Role
  }
}

const item = {
  skuId: 'id',
  itemId: 'id',
  varietyId: 'id',
  merchantId: 'id',
  q: 'id',
  dataFrom: 'id',
  shareSource: 'id',
  shareMerchantId: 'id',
  customShareSource: 'id',
  promotionCode: 'id',
  dId: 'id',
  duid: 'id',
  addressId: 'plain',
  groupId: 'plain',
  activityId: 'plain',
  from: 'plain',
  messageId: 'plain',
  source: 'plain',
} as const

const search = {
  from: 'plain',
  keyword: 'id',
  barcode: 'id',
  campaignId: 'id',
  couponId: 'id',
  shopId: 'id',
  shopIds: 'id',
  sortType: 'id',
  selectKey: 'plain',
  frontCategoryId: 'id',
  brandIds: 'id',
  shopMerchantId: 'plain',
} as const

/** These tell the pages of the store's desk where to find an order. */
const place = {
  storeId: 'plain',
  orderType: 'plain',
  tabType: 'plain',
  allotOrderCode: 'plain',
  fulfilmentOrderCode: 'plain',
  prescriptionOMSCode: 'plain',
  roleCategory: 'plain',
} as const

const market = {businessType: 'plain', _pre_: 'plain'} as const

/** `PostArticle` and `PreOrder` keep their record in the common data, so only one page of each can be open. */
const roles: Roles = {
  Activity: {
    path: 'address',
    scene: 'id',
    sc: 'id',
    dh: 'id',
    domain: 'id',
    withLoc: 'plain',
    _pre_: 'plain',
    routeName: 'plain',
  },
  AddressManage: {selectedId: 'plain', from: 'plain'},
  AfterSales: {keyword: 'plain', pageSize: 'plain'},
  AliasMarket: {_pre_: 'plain'},
  AliasTabCart: {shopId: 'id'},
  ApplyCoupon: {campaignId: 'id'},
  Article: {hiddenHeader: 'plain'},
  ArticleCenter: {keyword: 'id'},
  ArticleComment: {ownerId: 'plain'},
  ArticleProduct: {uid: 'plain', did: 'plain', buttons: 'plain'},
  AsApply: {tradeOrderId: 'id', tradeOrderLineId: 'id', asType: 'id', asStatus: 'plain'},
  ASDetail: {archivedTime: 'plain'},
  ASPickupDetail: {reverseOrderId: 'id', reverseTradeOrderCode: 'plain'},
  AssociatedProduct: {id: 'plain'},
  AuthorizedQrcode: {uid: 'private id'},
  Balance: {
    tradeId: 'id',
    contractId: 'id',
    tradeOrderIdList: 'id',
    medicalType: 'plain',
  },
  Cart: {shopId: 'id', businessType: 'plain'},
  Cashier: {
    tradeId: 'id',
    contractId: 'id',
    orderId: 'plain',
    orderCode: 'plain',
    shopId: 'plain',
    tradeOrderIdList: 'plain',
    needDaLianHipp: 'plain',
    medicalType: 'plain',
    outCode: 'plain',
  },
  ChangeMainCard: {selectedMerchant: 'id'},
  Checkout: {tradeId: 'id', contractId: 'id', payChannel: 'plain', medicalType: 'plain', outCode: 'plain'},
  CommentList: {initialPage: 'plain', pageSize: 'plain'},
  ConsultationInfo: {shopSku: 'private id', type: 'plain', alfrom: 'plain'},
  ConsumptionDetail: {},
  ContactPharmacist: {shopId: 'id'},
  CreateAddress: {addressId: 'id', addressType: 'plain', from: 'plain'},
  CreateCertification: {id: 'id', isBuyer: 'plain'},
  CreateComment: {orderId: 'id', commentId: 'id', from: 'plain'},
  CustomerMarket: {tabIndex: 'plain'},
  CustomerService: {orderCode: 'id'},
  DestroyAccount: {},
  DistributionApply: {distributorId: 'id', scene: 'id'},
  DistributionCustomer: {tab: 'plain', pageSize: 'plain'},
  DistributionCustomeSearch: {tab: 'plain', pageSize: 'plain'},
  DistributionIncome: {status: 'plain', tab: 'plain'},
  DistributionOrders: {tab: 'plain'},
  DistributionSearch: search,
  DistributionShare: {shopId: 'id', shopItemId: 'id'},
  DistributionShop: {shopId: 'id', scene: 'id'},
  DistributionWithdraw: {},
  DistributionWithdrawDetail: {status: 'plain', pageSize: 'plain'},
  DistributionWithdrawInfo: {id: 'id'},
  DoctorQualification: {shopId: 'id'},
  EBaoDetail: {contractId: 'id', outCode: 'id', tradeOrderId: 'id', channel: 'plain'},
  EBaoRefuse: {contractId: 'id', outCode: 'id', orderId: 'id', channel: 'plain'},
  EBaoResult: {orderId: 'id'},
  ElectronicCurrency: {cardNo: 'private id', merchantId: 'id'},
  GetherOrder: {...search, campaignGroupType: 'plain'},
  GroupDetail: {groupId: 'id', scene: 'id'},
  HealthyBeansExchange: {cardNo: 'private id', merchantId: 'id', pointTypeId: 'plain', ownerId: 'plain'},
  HealthyBeansRecordList: {enableMerchant: 'plain', pointTypeId: 'plain', retailFormatId: 'plain'},
  IntegrateThirdHome: {thirdId: 'id', from: 'plain'},
  InternalPurchase: {tabIndex: 'plain', tab: 'plain', pageSize: 'plain'},
  InvoiceCreate: {id: 'id'},
  InvoiceList: {shopId: 'id', orderId: 'id', archivedTime: 'plain', from: 'plain', selectedInvoiceId: 'plain'},
  ItemDetail: item,
  ItemDetailWithoutId: {shopId: 'id', shopItemId: 'id', ...item},
  Market: market,
  MemberCardList: {
    merchantId: 'plain',
    enableMerchant: 'plain',
    from: 'plain',
    pointTypeId: 'plain',
    ownerId: 'plain',
    retailFormatId: 'plain',
  },
  MemberCenter: {selectedMerchant: 'id', pointTypeId: 'plain', ownerId: 'plain', getBack: 'plain'},
  MemberChooseRegisterShop: {merchantId: 'id', merchantIdByCard: 'id', ApplyCardOfGiftCampaignId: 'id'},
  MemberChooseRegisterStore: {
    merchantIdByCard: 'id',
    ApplyCardOfGiftCampaignId: 'id',
    shopMerchantId: 'id',
    shopId: 'id',
    from: 'plain',
  },
  MessageList: {id: 'id'},
  MyCollection: {type: 'plain'},
  NearbyStore: {shopLabel: 'plain'},
  OmsCallRider: {fulfilmentOrderId: 'id', ...place},
  OmsExpressLogistics: {allotOrderId: 'id'},
  OmsRefund: {fulfilmentOrderId: 'id', allotOrderId: 'id', hasDelivery: 'plain', from: 'plain', ...place},
  OmsSelfDistribution: {id: 'id', toSelf: 'plain', ...place},
  OmsSelfToExpress: {fulfilmentOrderId: 'id', ...place},
  OpenGateway: {},
  OrderAudit: {
    id: 'id',
    orderType: 'id',
    allotOrderCode: 'id',
    fulfilmentOrderCode: 'id',
    prescriptionOMSCode: 'id',
    storeId: 'plain',
    tabType: 'plain',
    channelId: 'plain',
  },
  OrderCallExpress: {allotOrderId: 'id', ...place},
  OrderConfirm: {orderId: 'id'},
  OrderConfirmed: {orderId: 'id'},
  OrderDetail: {archivedTime: 'plain', hiddenOperations: 'plain'},
  OrderLogistics: {orderId: 'id', sid: 'id', tradeType: 'plain'},
  OrderManagement: {tab: 'plain', pageSize: 'plain'},
  Orders: {tab: 'plain', pageSize: 'plain'},
  PatientEdit: {id: 'id', type: 'plain'},
  PersonalInfoDetail: {type: 'id'},
  PlatformEBaoResult: {orderId: 'id', schemeQuery: 'private id', type: 'plain'},
  PoiMapPicker: {auto: 'plain', changedPosition: 'plain', addressId: 'plain', from: 'plain'},
  PointsArticleView: {shopMerchant: 'id'},
  PointsRecordPage: {
    cardNo: 'private id',
    merchantId: 'id',
    id: 'plain',
    retailFormatId: 'plain',
    pointTypeId: 'plain',
    ownerId: 'plain',
  },
  PointsRunningAccountPage: {type: 'id'},
  PostArticle: {id: 'plain'},
  PreOrder: {
    from: 'plain',
    messageId: 'plain',
    source: 'plain',
    tradeContractId: 'plain',
    orderId: 'plain',
    orderSource: 'plain',
  },
  PreorderSwitchShop: {tradeOrderListIndex: 'id', shopId: 'plain', tradeType: 'plain'},
  PrescriptionDetail: {id: 'id', from: 'plain'},
  PrescriptionView: {id: 'id'},
  PromotionList: {campaignId: 'id', shopId: 'id'},
  ReceiptFrom: {orderId: 'id', orderLineIdStr: 'id'},
  ReleaseCustomerOrder: {},
  RequirementCreate: {type: 'plain'},
  ReturnDelivery: {roid: 'id'},
  RightsDetailPage: {levelId: 'id', index: 'plain'},
  ScanPage: {from: 'plain'},
  Search: search,
  SearchAfterSales: {keyword: 'id', pageSize: 'plain'},
  SearchArticles: {keyword: 'id'},
  SearchOrders: {tab: 'plain', pageSize: 'plain'},
  SearchPop: {
    keyword: 'plain',
    defaultWord: 'plain',
    shopId: 'plain',
    campaignId: 'plain',
    campaignGroupType: 'plain',
    from: 'plain',
    isDistribution: 'plain',
  },
  SelectAddress: {selectedId: 'plain', from: 'plain'},
  SelectASItem: {tradeOrderId: 'id', asType: 'id'},
  SelectCard: {},
  SFDoorToDoor: {reverseOrderId: 'id', reverseTradeOrderCode: 'plain'},
  ShopHome: {
    selectKey: 'plain',
    currentIndex: 'plain',
    shopFId: 'plain',
    shopSId: 'plain',
    _pre_: 'plain',
  },
  ShoppingCard: {},
  ShopQualificationInfo: {shopId: 'id'},
  ShopSearch: search,
  ShopSearchPop: {shopId: 'id', keyword: 'plain', from: 'plain', merchantId: 'plain', campaignId: 'plain'},
  SwitchLocation: {},
  TabCart: {shopId: 'id', businessType: 'plain'},
  UGCCommentDetail: {articleId: 'plain'},
  UgcCenter: {tab: 'plain', source: 'plain'},
  WebPage: {uri: 'private id'},
}

export const paramRolesOf = (name: string): Record<string, Role | undefined> =>
  Object.hasOwn(roles, name) ? roles[name as keyof Roles] : {}
