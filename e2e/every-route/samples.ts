import type {Sandbox} from '../../sandbox/control-client'
import {mobiles} from '../../sandbox/sample/accounts'
import type {RouteName} from '../../src/constants/routes'
import {placeInsuredOrder} from '../../src/pages/payment/shared/insurance/testing'
import {quietLogin} from '../support/login'

export interface Sample {
  params?: Record<string, string | number | boolean>
  /** The default is the shopper. */
  as?: string
  stored?: Record<string, string>
  before?: (sandbox: Sandbox) => Promise<unknown>
  /** The page can't show this address and opens another page. All other samples must stay on their page. */
  leadsOn?: true
}

const storesNearby: Sample = {params: {businessType: 'o2o'}}

const asDistributor: Sample = {as: mobiles.employee}

/** Where a store's desk shows its orders. */
const toRiders = {roleCategory: 'FLASH', orderType: 'FLASH', storeId: 301}
const toCouriers = {roleCategory: 'EXPRESS', orderType: 'EXPRESS', storeId: 303}

/** The payment of the order that `placeInsuredOrder` has placed. */
const unpaid = {tradeId: 'P7', contractId: 7}

async function placePaidOrder(sandbox: Sandbox) {
  await placeInsuredOrder(sandbox)
  const now = Date.now()
  const payment = {id: 1, dueId: 1, channel: 'ALIPAY_APP', amount: 2500, status: 'PAY_SUCCESS'} as const
  const payments = [{...payment, startedAt: now, updatedAt: now}]
  await sandbox.setData({contracts: {7: {dues: [{id: 1, payKey: 'P7', amount: 2500, paidAt: now}], payments}}})
}

/** For pages that show a text from their address, since anybody can write an address. */
const ODD_TEXT = `\u202E${'Unbroken'.repeat(150)} e${'\u0301\u0323'.repeat(40)}\n\n\n很长的名字`

/**
 * The addresses under which the tests open each route. A route that works without parameters needs no row. Each sample
 * of a list is opened signed in, and the first one also as a guest and with a failing backend.
 */
export const samples: {[Name in RouteName]?: Sample | Sample[]} = {
  Activity: [
    {params: {path: '/season'}},
    {params: {path: '/index?routeName=Home', sc: 'o2o'}},
    {params: {scene: 'season'}},
    {params: {path: '/sandbox/web/health-guide'}},
  ],
  Advertisement: {leadsOn: true}, // The advertisement's picture is loaded only for the next start.
  AliasHome: storesNearby,
  AliasMarket: storesNearby,
  AliasTabCart: storesNearby,
  AliasUserCenter: storesNearby,
  ApplyCoupon: {params: {campaignId: 825}},
  Article: {params: {articleId: 1}},
  ArticleComment: {params: {articleId: 70001, ownerId: 90001}},
  ArticleProduct: [{params: {articleId: 70001}}, {params: {articleId: 70004, uid: 90002, did: 3}}],
  ASDetail: [
    {params: {asid: 712000}}, // The goods must be sent back.
    {params: {asid: 712300}}, // The goods are exchanged.
    {params: {asid: 712400}},
    {params: {asid: 712401}}, // The request was refused.
  ],
  AsApply: {params: {tradeOrderId: 701700, tradeOrderLineId: '701701,701702', asType: 'SALE_RETURN'}},
  AuthorizedQrcode: {params: {uid: 'computer-1'}},
  Balance: {params: {...unpaid, tradeOrderIdList: '5'}, before: placeInsuredOrder},
  Cashier: {params: {...unpaid, orderId: 5, shopId: 301, tradeOrderIdList: '[5]'}, before: placeInsuredOrder},
  ChangeMainCard: {params: {selectedMerchant: 31}},
  ChangeMobile: {leadsOn: true}, // This page needs an open checkout.
  Checkout: [
    {params: unpaid, before: placePaidOrder},
    {params: unpaid, before: placeInsuredOrder},
  ],
  CommentList: [{}, {params: {initialPage: 1}}],
  ConsultationInfo: [
    {params: {shopSku: '[{"shopSkuId":108021,"purchaseQty":2}]'}},
    {params: {shopSku: '{'}, leadsOn: true},
  ],
  ConsumptionDetail: {leadsOn: true}, // The purchase comes from the list before this page.
  ContactPharmacist: {params: {shopId: 301}, leadsOn: true}, // Only the store's page knows its pharmacists.
  CreateAddress: [{}, {params: {addressId: 502}}],
  CreateCertification: [{}, {params: {id: 1}}],
  CreateComment: [{params: {orderId: 701700}}, {params: {commentId: 720000}}],
  CustomerMarket: {as: mobiles.employee, leadsOn: true}, // No customer has signed in for whom the employee could order.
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
  DistributionShare: {params: {shopItemId: 10501, shopId: 301}, leadsOn: true}, // The page leads to the item.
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
  EBaoRefuse: {params: {contractId: 7, orderId: 5, channel: 'SHENZHEN_ONLINE_MEDICAL'}, before: placeInsuredOrder},
  EBaoResult: {params: {orderId: 5}, before: placePaidOrder},
  ElectronicCurrency: {params: {cardNo: '310000900011', merchantId: 31}},
  EmployeeBenefitsStatement: {as: mobiles.employee},
  employeeCertification: [{}, {as: mobiles.employee}],
  GetherOrder: {params: {campaignId: 811, campaignGroupType: 'PLATFORM'}},
  GroupDetail: [{params: {orderLineId: 700501, groupId: 700500}}, {params: {orderLineId: 0, scene: '700501-700500'}}],
  HealthyBeansExchange: {params: {cardNo: '310000900011', merchantId: 31}},
  // The partner's site opens beside the app. When the person comes back, the page leads on.
  IntegrateThirdHome: {params: {thirdId: 3, from: 'UserCenter'}, leadsOn: true},
  InternalPurchase: [
    {as: mobiles.employee},
    ...[1, 2, 3].map((tabIndex) => ({as: mobiles.employee, params: {tabIndex}})),
  ],
  InvoiceList: [{}, {params: {from: 'preorder', shopId: 301}}],
  ItemDetail: [
    {params: {shopId: 301, shopItemId: 10701}},
    {params: {shopId: 301, shopItemId: 10801}}, // The item needs a prescription.
    {params: {shopId: 301, shopItemId: 10601}}, // The item has open groups that one can join.
    {params: {shopId: 301, shopItemId: 10706}}, // The item is a presale.
    {params: {shopId: 304, shopItemId: 40503}}, // The item comes from abroad.
    {params: {shopId: 301, shopItemId: 11503}}, // The item is a gift.
    {params: {shopId: 301, shopItemId: 99999999}},
  ],
  ItemDetailWithoutId: {params: {q: 'https://mall.example/items/301/10701'}},
  // A person who is signed in already is led on.
  Login: {before: (sandbox) => sandbox.setData(quietLogin), leadsOn: true},
  MemberCenter: [{params: {selectedMerchant: 31}}, {}],
  MemberChooseRegisterShop: {params: {merchantId: 31}},
  MessageList: {params: {id: 2}},
  NoteList: {params: {shopItemId: 10701}},
  OmsCallRider: {as: mobiles.employee, params: {...toRiders, fulfilmentOrderId: 740600, tabType: 'WAIT_DELIVERY'}},
  OmsExpressLogistics: {as: mobiles.employee, params: {allotOrderId: 1000741500}},
  OmsSelfDistribution: {as: mobiles.employee, params: {...toRiders, id: 740600, tabType: 'WAIT_DELIVERY'}},
  OmsSelfToExpress: {as: mobiles.employee, params: {...toRiders, fulfilmentOrderId: 740900, tabType: 'OUTBOUND'}},
  OmsRefund: [
    {as: mobiles.employee, params: {...toRiders, fulfilmentOrderId: 740700, tabType: 'WAIT_NOTICE'}},
    {
      as: mobiles.employee,
      params: {
        allotOrderId: 740200,
        from: 'WAIT_DELIVERY',
        storeId: 301,
        orderType: 'PICK_UP',
        tabType: 'WAIT_REVIEW',
      },
    },
  ],
  OpenGateway: {params: {token: '19900005678'}},
  PatientEdit: [{}, {params: {type: 'edit', id: 2}}],
  PersonalInfoDetail: {params: {type: 'birthday'}},
  OrderAudit: [
    {as: mobiles.employee, params: {id: 751100, storeId: 301, orderType: 'FLASH', channelId: 1}},
    {as: mobiles.employee, params: {id: 740100, storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_AUDIT'}},
  ],
  OrderCallExpress: {as: mobiles.employee, params: {...toCouriers, allotOrderId: 1000741300, tabType: 'WAIT_DELIVERY'}},
  OrderConfirm: {params: {orderId: 701100}},
  OrderConfirmed: {params: {orderId: 701700}},
  OrderDetail: [
    {params: {orderId: 700100}},
    {params: {orderId: 700400}}, // The deposit is paid.
    {params: {orderId: 701200}}, // The courier shows on a map.
    {params: {orderId: 701500}}, // The order is for a service.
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
  // With an order, the page keeps asking until the payment is confirmed.
  PlatformEBaoResult: [{}, {params: {orderId: 5, type: 'MT'}, before: placePaidOrder}],
  // The order comes from the page before, unless the balance of a presale is paid.
  PreOrder: [{leadsOn: true}, {params: {tradeContractId: 700499, orderId: 700400, orderSource: 'order'}}],
  PrescriptionDetail: [{params: {id: 50002}}, {params: {id: 50004}}],
  PrescriptionView: {params: {id: 50002}},
  PreorderSwitchShop: {leadsOn: true},
  PromotionList: {params: {campaignId: 813, shopId: 301}, leadsOn: true}, // Only the cart knows the campaigns.
  SearchAfterSales: {params: {keyword: '712000'}},
  SearchArticles: {params: {keyword: '感冒'}},
  SearchOrders: {params: {keyword: '枸杞'}},
  // If the backend fails, this page shows only its field and the last searches.
  SearchPop: {stored: {primary_search_history: '["口罩"]'}},
  SelectASItem: {params: {tradeOrderId: 701700, asType: 'SALE_RETURN'}},
  SelectAddress: {params: {selectedId: 503}},
  SelectCard: {leadsOn: true}, // This page needs an open checkout.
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
  SwitchLocation: {leadsOn: true}, // This page needs the place around which to look for stores.
  UGCCommentDetail: {params: {commentId: 71002, articleId: 70001}},
  Vouchers: {params: {orderId: 701600}},
  VoucherUsage: {params: {orderId: 701500}},
  WebPage: ['家庭药箱指南', ODD_TEXT].map((title) => ({
    params: {title, uri: `${process.env.ADDRESS}/sandbox/web/health-guide`},
  })),
  WechatLogin: {before: (sandbox) => sandbox.setData(quietLogin), leadsOn: true},
}
