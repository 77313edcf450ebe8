/*
 * Answers the app's questions about the prescription demands and medicine requests of the
 * signed-in user, which live in `user.demands` and `user.needs`. A demand's status is worked out
 * by `statusOfDemand` whenever a handler filters by it, so such filters need `data` as well as the
 * demand. Single demands are looked up within the user's own list, never among those of others,
 * and leave through `demandView`. An inquiry goes the other way: `askDoctor` makes a demand, and
 * `talks` turns it into a link for the conversation.
 */
import type {
  DrugIndications,
  getApiItemPurchaseCommonDiseasesPage,
  getApiItemPurchaseInquiries,
  getInnerPurchaseDetail,
  getInnerPurchaseLastWaitingOrder,
  getOrderId,
  postApiPurchasePage,
  purchaseDrugsIndicationsApi,
} from '@/api/item/purchase'
import type {DemandRegistration, needRegisterRequest, queryNeedRegisterRequest} from '@/api/trade/drug-demand'
import {dataUriOf} from '../pictures'
import type {Need} from '../records/pharmacy'
import {diseases, indicationsOf} from '../sample/pharmacy'
import {byId, fail, newId, page, type Call, type CallOf, type Service} from '../service'
import {askDoctor, isDemandFor, statusOfDemand} from '../trade/demands'
import {goodsOf} from '../trade/goods'
import {demandView, sheetOf} from '../views/demand'
import {boughtSku} from '../views/order-line'
import {talks} from '../web/doctor'

/**
 * The keys are values of `tagFlag`. A flag without an entry, or none at all, leaves `wanted`
 * undefined, and the page is then not narrowed by status.
 */
const tabs: Record<string, string[] | undefined> = {
  20: ['COMMITTING', 'WAITING_SYC'],
  30: ['WAITING_AUDIT', 'AUDIT_REJECT'],
  40: ['WAITING_ORDER', 'PARTIAL_ADDED_CART'],
}

/**
 * `AUDIT_REJECT` is missing here though tab 30 lists it: a rejected demand still shows in its tab
 * but adds nothing to the count.
 */
const UNDER_WAY = ['COMMITTING', 'WAITING_SYC', 'WAITING_AUDIT', 'WAITING_ORDER', 'PARTIAL_ADDED_CART']

function pageOfDemands({data, user, body}: CallOf<typeof postApiPurchasePage>) {
  const wanted = tabs[body.tagFlag ?? '']
  // `isInHouse` may be unset, so `!!` makes it a real boolean before the comparison. Any channel
  // but `EMPLOYEE_INTERNAL` gets the demands that are not in-house.
  const found = user.demands.filter(
    (demand) =>
      !!demand.isInHouse === (body.channel === 'EMPLOYEE_INTERNAL') &&
      (!wanted || wanted.includes(statusOfDemand(data, demand))),
  )
  return {paging: page(found, body, (demand) => demandView(data, demand))}
}

/**
 * The presence of `reply` decides the status. Until there is one, the time of the request itself
 * stands as `updatedAt`.
 */
const needView = ({id, at, reply, outStockReason, remark, medicineRegisterFrontTOList}: Need): DemandRegistration => ({
  id,
  updatedAt: reply?.at ?? at,
  replyStatusDict: reply ? 'REPLIED' : 'WAITING_REPLY',
  replyContent: reply?.text,
  medicineRegisterFrontVOList: medicineRegisterFrontTOList,
  outStockReason,
  remark,
})

/** The app gets pictures from the hospital's own service in this way. */
function fetchPrescription({data, user, query}: Call<unknown>) {
  // The address of a sheet ends with the picture's address as an encoded parameter, so the
  // requested one is encoded before the two are compared.
  const isOwn = user.demands.some((demand) => sheetOf(data, demand).endsWith(`url=${encodeURIComponent(query.url)}`))
  // This needs `||`, not `??`: `false` for a picture that isn't the user's own must lead to the
  // same failure as a picture without data.
  return {dataUri: (isOwn && dataUriOf(query.url)) || fail('image.none', '处方图片暂时无法查看')}
}

/** Prescription medicines, and requests for medicines that no shop has. */
export const purchase: Service = {
  'POST /api/item/purchase/page': pageOfDemands,
  'POST /api/item/purchase/prescription/count': ({data, user}) =>
    user.demands.filter((demand) => UNDER_WAY.includes(statusOfDemand(data, demand))).length,
  'POST /api/item/purchase/detail': ({data, user, body}: CallOf<typeof getInnerPurchaseDetail>) => ({
    purchaseOrder: demandView(data, byId(user.demands, body.purchaseOrderId)),
  }),
  'POST /api/item/purchase/order/relation': ({user, body}: CallOf<typeof getOrderId>) => ({
    orderId: byId(user.demands, body.purchaseOrderId).orderId ?? fail('purchase.order.none', '没有找到对应的订单'),
  }),
  'POST /api/item/purchase/last/info': ({data, user}) => {
    // Takes the head of the list as the latest demand, so new ones must be put in front. Without
    // demands the answer is undefined.
    const last = user.demands.at(0)
    return last && {purchaseOrder: demandView(data, last)}
  },
  'POST /api/item/purchase/last/waiting/order': ({
    data,
    user,
    body,
  }: CallOf<typeof getInnerPurchaseLastWaitingOrder>) => {
    const last = user.demands.find(
      (demand) =>
        ['WAITING_SYC', 'WAITING_AUDIT', 'WAITING_ORDER'].includes(statusOfDemand(data, demand)) &&
        isDemandFor(demand, body.id_no, body.shopSkuIdList),
    )
    if (!last) return {purchaseOrder: null}
    const view = demandView(data, last)
    // A demand in review is shown as `WAITING_ORDER` with the audit status `WAITING_AUDIT`. One
    // that already waits for its order keeps its status and gets `AUDIT_PASS`; `WAITING_SYC` stays
    // as it is, with `WAITING_AUDIT`.
    const isInReview = view.status === 'WAITING_AUDIT'
    return {
      purchaseOrder: {
        ...view,
        status: isInReview ? 'WAITING_ORDER' : view.status,
        auditStatus: view.status === 'WAITING_ORDER' ? 'AUDIT_PASS' : 'WAITING_AUDIT',
      },
    }
  },
  'POST /api/item/purchase/drugs/indications': ({data, body}: CallOf<typeof purchaseDrugsIndicationsApi>) =>
    body.shopSkuIdList.map((id): DrugIndications => {
      const {image, skuName} = boughtSku(data, Number(id))
      return {shopSkuVO: {id: Number(id), image, skuName}, indications: indicationsOf(goodsOf(data, id).product)}
    }),
  'POST /api/item/purchase/common-diseases/page': ({body}: CallOf<typeof getApiItemPurchaseCommonDiseasesPage>) => ({
    diseasesList: page(
      diseases.filter(({name}) => name.includes(body.keyCodes.trim())),
      body,
    ),
  }),
  'POST /api/item/purchase/inquiries': ({
    data,
    user,
    body,
    mall,
    now,
    session,
  }: CallOf<typeof getApiItemPurchaseInquiries>) => ({
    link: talks.add({session, demand: askDoctor(data, user, body, mall === 'in-house', now)}),
  }),
  'GET /api/image/getImageBase64': fetchPrescription,

  'POST /api/trade/demand/pageByUser': ({user, body}: CallOf<typeof queryNeedRegisterRequest>) =>
    page(user.needs, body, needView),
  'POST /api/trade/demand/create': ({user, body, now}: CallOf<typeof needRegisterRequest>) => {
    const {registerId: _, ...need} = body
    // Checked before anything is stored, so a refused request leaves `user.needs` as it was.
    if (!need.registerName || !need.medicineRegisterFrontTOList.length) fail('need.incomplete', '请填写需要的药品')
    const id = newId()
    // Puts the newest request first, the order in which `pageByUser` hands the list to `page`.
    user.needs.unshift({id, at: now, ...need})
    return id
  },
}
