import type {Sandbox} from '../../sandbox/control-client'
import {mobiles} from '../../sandbox/sample/accounts'
import type {RouteName} from '../../src/constants/routes'
import {placeInsuredOrder} from '../../src/pages/payment/shared/insurance/testing'
import {quietLogin} from '../support/login'

export interface Sample {
  /** What the address carries: the ids in its path, and its query. */
  params?: Record<string, string | number | boolean>
  /** Who is signed in, if not the shopper: `mobiles.employee`. */
  as?: string
  /** What the pages before this one would have put into the storage. */
  stored?: Record<string, string>
  /** For what the sandbox doesn't hold from the start. */
  before?: (sandbox: Sandbox) => Promise<unknown>
  /** The page can't do with what an address carries, and opens another. All others must stay where they are. */
  leadsOn?: true
}

const storesNearby: Sample = {params: {businessType: 'o2o'}}

const asDistributor: Sample = {as: mobiles.employee}

/** The payment of an order that waits for it. */
const unpaid = {tradeId: 'P7', contractId: 7}

async function placePaidOrder(sandbox: Sandbox) {
  await placeInsuredOrder(sandbox)
  const now = Date.now()
  const payment = {id: 1, dueId: 1, channel: 'ALIPAY_APP', amount: 2500, status: 'PAY_SUCCESS'} as const
  const payments = [{...payment, startedAt: now, updatedAt: now}]
  await sandbox.setData({contracts: {7: {dues: [{id: 1, payKey: 'P7', amount: 2500, paidAt: now}], payments}}})
}

/** For what a page shows of its address: that is in anybody's hands. */
const ODD_TEXT = `\u202E${'Unbroken'.repeat(150)} e${'\u0301\u0323'.repeat(40)}\n\n\n很长的名字`

/**
 * What each route is opened with. One whose address needs nothing needs no row. With a list, each is opened signed in,
 * and the first one also as a guest and with the backend failing.
 */
export const samples: {[Name in RouteName]?: Sample | Sample[]} = {
  Activity: [
    {params: {path: '/season'}},
    {params: {path: '/index?routeName=Home', sc: 'o2o'}},
    {params: {scene: 'season'}},
    {params: {path: '/sandbox/web/health-guide'}},
  ],
  Advertisement: {leadsOn: true}, // no earlier start has fetched its picture
  AliasHome: storesNearby,
  AliasMarket: storesNearby,
  AliasTabCart: storesNearby,
  AliasUserCenter: storesNearby,
  ApplyCoupon: {params: {campaignId: 825}},
  Article: {params: {articleId: 1}},
  ArticleComment: {params: {articleId: 70001, ownerId: 90001}},
  ArticleProduct: [{params: {articleId: 70001}}, {params: {articleId: 70004, uid: 90002, did: 3}}],
  ASDetail: [
    {params: {asid: 712000}}, // to be sent back
    {params: {asid: 712300}}, // an exchange
    {params: {asid: 712400}},
    {params: {asid: 712401}}, // refused
  ],
  AsApply: {params: {tradeOrderId: 701700, tradeOrderLineId: '701701,701702', asType: 'SALE_RETURN'}},
  AuthorizedQrcode: {params: {uid: 'computer-1'}},
  Balance: {params: {...unpaid, tradeOrderIdList: '5'}, before: placeInsuredOrder},
  Cashier: {params: {...unpaid, orderId: 5, shopId: 301, tradeOrderIdList: '[5]'}, before: placeInsuredOrder},
  ChangeMainCard: {params: {selectedMerchant: 31}},
  ChangeMobile: {leadsOn: true}, // there is no checkout
  Checkout: [
    {params: unpaid, before: placePaidOrder},
    {params: unpaid, before: placeInsuredOrder},
  ],
  CommentList: [{}, {params: {initialPage: 1}}],
  ConsultationInfo: [
    {params: {shopSku: '[{"shopSkuId":108021,"purchaseQty":2}]'}},
    {params: {shopSku: '{'}, leadsOn: true},
  ],
  ConsumptionDetail: {leadsOn: true}, // no list has handed over a purchase
  ContactPharmacist: {params: {shopId: 301}, leadsOn: true}, // only the store's page knows its people
  CreateAddress: [{}, {params: {addressId: 502}}],
  CreateCertification: [{}, {params: {id: 1}}],
  CreateComment: [{params: {orderId: 701700}}, {params: {commentId: 720000}}],
  CustomerMarket: {as: mobiles.employee, leadsOn: true}, // no customer has signed in
  DestroyAccount: {params: {SelectedId: 1}},
  DistributionApply: {params: {scene: 'dId60001'}},
  DistributionAudit: [{}, asDistributor],
  DistributionCustomer: asDistributor,
  DistributionCustomeSearch: {...asDistributor, params: {tab: 'indirect', keyword: '同事'}},
  DistributionIncome: [asDistributor, {...asDistributor, params: {status: 'unsettled', tab: 3}}],
  DistributionMySubordinate: asDistributor,
  DistributionOrders: [asDistributor, {...asDistributor, params: {tab: 'finished', keyword: '枸杞'}}],
  DistributionProfile: asDistributor,
  DistributionRankList: asDistributor,
  DistributionSearch: [asDistributor, {}],
  DistributionShare: {params: {shopItemId: 10501, shopId: 301}, leadsOn: true}, // to the item
  DistributionShop: {...asDistributor, params: {shopId: 70001}},
  DistributionShopEdit: asDistributor,
  DistributionWithdraw: asDistributor,
  DistributionWithdrawDetail: asDistributor,
  DistributionWithdrawInfo: {...asDistributor, params: {id: 62002}},
  DistributionWithdrawSetting: asDistributor,
  DistributionWithdrawTypeList: asDistributor,
  DoctorQualification: {params: {shopId: 301}, leadsOn: true},
  EBaoDetail: {
    params: {contractId: 7, tradeOrderId: 5, channel: 'SHENZHEN_ONLINE_MEDICAL'},
    before: placeInsuredOrder,
  },
  EBaoRefuse: {params: {contractId: 7, channel: 'SHENZHEN_ONLINE_MEDICAL'}, before: placeInsuredOrder},
  EBaoResult: {params: {orderId: 5}, before: placePaidOrder},
  ElectronicCurrency: {params: {cardNo: '310000900011', merchantId: 31}},
  EmployeeBenefitsStatement: {as: mobiles.employee},
  employeeCertification: [{}, {as: mobiles.employee}],
  GetherOrder: {params: {campaignId: 811, campaignGroupType: 'PLATFORM'}},
  GroupDetail: [{params: {orderLineId: 700501, groupId: 700500}}, {params: {orderLineId: 0, scene: '700501-700500'}}],
  HealthyBeansExchange: {params: {cardNo: '310000900011', merchantId: 31}},
  // Its partner opens beside the app. Whoever comes back from there is led on.
  IntegrateThirdHome: {params: {thirdId: 3, from: 'UserCenter'}, leadsOn: true},
  InternalPurchase: [
    {as: mobiles.employee},
    ...[1, 2, 3].map((tabIndex) => ({as: mobiles.employee, params: {tabIndex}})),
  ],
  InvoiceList: [{}, {params: {from: 'preorder', shopId: 301}}],
  ItemDetail: [
    {params: {shopId: 301, shopItemId: 10701}},
    {params: {shopId: 301, shopItemId: 10801}}, // on prescription
    {params: {shopId: 301, shopItemId: 10601}}, // with open groups
    {params: {shopId: 301, shopItemId: 10706}}, // a presale
    {params: {shopId: 304, shopItemId: 40503}}, // from abroad
    {params: {shopId: 301, shopItemId: 11503}}, // a gift
    {params: {shopId: 301, shopItemId: 99999999}},
  ],
  ItemDetailWithoutId: {params: {q: 'https://mall.example/items/301/10701'}},
  // Whoever is signed in is led back from there.
  Login: {before: (sandbox) => sandbox.setData(quietLogin), leadsOn: true},
  MemberCenter: [{params: {selectedMerchant: 31}}, {}],
  MemberChooseRegisterShop: {params: {merchantId: 31}},
  MessageList: {params: {id: 2}},
  NoteList: {params: {shopItemId: 10701}},
  OmsCallRider: {as: mobiles.employee, params: {roleCategory: 'FLASH', fulfilmentOrderId: 740600}},
  OmsExpressLogistics: {as: mobiles.employee, params: {allotOrderId: 1000741500}},
  OmsSelfDistribution: {as: mobiles.employee, params: {id: 740600}},
  OmsSelfToExpress: {as: mobiles.employee, params: {roleCategory: 'FLASH', fulfilmentOrderId: 740900}},
  OmsRefund: [
    {as: mobiles.employee, params: {fulfilmentOrderId: 740700}},
    {as: mobiles.employee, params: {allotOrderId: 740200, from: 'WAIT_DELIVERY'}},
  ],
  OpenGateway: {params: {token: '19900005678'}}, // asks first, since somebody is signed in
  PatientEdit: [{}, {params: {type: 'edit', id: 2}}],
  PersonalInfoDetail: {params: {type: 'birthday'}},
  OrderAudit: [
    {as: mobiles.employee, params: {id: 751100, storeId: 301, orderType: 'FLASH', channelId: 1}},
    {as: mobiles.employee, params: {id: 740100, storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_AUDIT'}},
  ],
  OrderCallExpress: {as: mobiles.employee, params: {roleCategory: 'EXPRESS', allotOrderId: 1000741300}},
  OrderConfirm: {params: {orderId: 701100}},
  OrderConfirmed: {params: {orderId: 701700}},
  OrderDetail: [
    {params: {orderId: 700100}},
    {params: {orderId: 700400}}, // its deposit is paid
    {params: {orderId: 701200}}, // on the map
    {params: {orderId: 701500}}, // a service
    {params: {orderId: 702700, archivedTime: 1, hiddenOperations: true}},
  ],
  OrderLogistics: [{params: {orderId: 701100}}, {params: {sid: '{"reverseTradeOrderId":712100}'}}],
  OrderManagement: {as: mobiles.employee},
  OrderSwitchShop: {as: mobiles.employee},
  OrderModifyAddress: {params: {orderId: 700600}},
  PointsArticleView: {params: {shopMerchant: 31}},
  PointsRecordPage: {params: {cardNo: '310000900011', merchantId: 31, id: 70001, retailFormatId: 1}},
  ReceiptFrom: {params: {orderId: 701300}},
  ReleaseCustomerOrder: {as: mobiles.employee},
  ReturnDelivery: {params: {roid: 712000}},
  Search: [{params: {keyword: '维生素 100%'}}, {params: {sortType: 'shop'}}, {params: {keyword: ODD_TEXT}}],
  PostArticle: [{}, {params: {id: 70001}}],
  PostersDetail: {params: {id: 4}},
  PlatformEBaoResult: [{}, {params: {orderId: 5, type: 'MT'}, before: placePaidOrder}], // with an order it asks until it knows
  PreOrder: {leadsOn: true}, // no page has handed over an order
  PrescriptionDetail: [{params: {id: 50002}}, {params: {id: 50004}}],
  PrescriptionView: {params: {id: 50002}},
  PreorderSwitchShop: {leadsOn: true},
  PromotionList: {params: {campaignId: 813, shopId: 301}, leadsOn: true}, // only the cart knows its campaigns
  SearchAfterSales: {params: {keyword: '712000'}},
  SearchArticles: {params: {keyword: '感冒'}},
  SearchOrders: {params: {keyword: '枸杞'}},
  // While the backend fails, its field and what was searched for before are all there is.
  SearchPop: {stored: {primary_search_history: '["口罩"]'}},
  SelectASItem: {params: {tradeOrderId: 701700, asType: 'SALE_RETURN'}},
  SelectAddress: {params: {selectedId: 503}},
  SelectCard: {leadsOn: true}, // no checkout has handed over its order
  SFDoorToDoor: {params: {reverseOrderId: 712000, reverseTradeOrderCode: 'T712000'}},
  ServiceDetail: {params: {orderId: 701500}},
  ShopHome: [
    {params: {shopId: 301}},
    {params: {shopId: 302, selectKey: 'item'}},
    {params: {shopId: 301, currentIndex: 1}},
    {params: {shopId: 304, currentIndex: 2}},
    {params: {shopId: 305}},
  ],
  ShopInfo: {params: {shopId: 301}},
  ShopMap: {params: {shopId: 301}},
  ShopQualificationInfo: {params: {shopId: 301}},
  ShopSearch: {params: {shopId: 301, from: 'shopHome'}},
  ShopSearchPop: {params: {shopId: 301, merchantId: 31}, stored: {primary_search_history: '["口罩"]'}},
  ShoppingCardRecord: {params: {id: 8602}},
  SwitchLocation: {leadsOn: true}, // no page has said where the stores are looked for
  UGCCommentDetail: {params: {commentId: 71002, articleId: 70001}},
  Vouchers: {params: {orderId: 701600}},
  VoucherUsage: {params: {orderId: 701500}},
  WebPage: ['家庭药箱指南', ODD_TEXT].map((title) => ({
    params: {title, uri: `${process.env.ADDRESS}/sandbox/web/health-guide`},
  })),
  WechatLogin: {before: (sandbox) => sandbox.setData(quietLogin), leadsOn: true},
}
