/*
 * Keeps the user's invoice titles and notes which orders an invoice was requested for. The
 * handlers check first and write last, so a refused request leaves the lists as they were. Saving
 * also sees to it that a new default replaces the old one.
 */
import type {InvoiceTitle} from '@/api/basic/invoice'
import {TITLE_TYPE} from '@/constants/invoice'
import {TAX_NUMBER_REG} from '@/constants/patterns'
import {byId, fail, newId} from '../service'
import type {Call, Service} from '../service'

export const invoices: Service = {
  'GET /api/basic/invoice/list': ({user}) => user.invoiceTitles,

  'POST /api/basic/invoice/save': ({user, body}: Call<Partial<InvoiceTitle> & {merchantId?: number}>) => {
    const {merchantId: _, id, ...title} = body
    const isCompany = title.titleType === TITLE_TYPE.company
    if (!(isCompany ? title.company : title.title)) fail('invoice.title.missing', '发票抬头不能为空')
    if (isCompany && !TAX_NUMBER_REG.test(title.taxpayerCode ?? '')) fail('invoice.code.wrong', '纳税人识别码不正确')

    // Stands in for the old entry when there is none, so that both cases can share the steps
    // below.
    const old = id ? byId(user.invoiceTitles, id) : {id: newId(), isDefault: false}
    // Clears the flag everywhere before the new default is stored, so two titles never hold it.
    if (title.isDefault) for (const other of user.invoiceTitles) other.isDefault = false
    // The order of the spreads matters: the old flag stays unless the request sends one, and the
    // id can't be overwritten. Other fields left out of the request are not carried over.
    const saved = {isDefault: old.isDefault, ...title, id: old.id}
    user.invoiceTitles = id
      ? user.invoiceTitles.map((one) => (one === old ? saved : one))
      : [...user.invoiceTitles, saved]
    return true
  },

  'DELETE /api/basic/invoice/delete/:id': ({user, params}) => {
    const gone = byId(user.invoiceTitles, params.id!)
    user.invoiceTitles = user.invoiceTitles.filter((title) => title !== gone)
    return true
  },

  'POST /api/trade/order/supplemental-invoice': ({user, body}: Call<{tradeOrderId: number; invoice: InvoiceTitle}>) => {
    const {tradeOrderId, invoice} = body
    if (!tradeOrderId) fail('data.not.found', '订单不存在')
    // The result isn't needed: the call refuses a title that isn't among the user's own.
    byId(user.invoiceTitles, invoice.id)
    // Goes by the order alone, so another title doesn't allow a second invoice.
    if (user.requestedInvoices.some((one) => one.tradeOrderId === tradeOrderId)) {
      fail('invoice.requested', '该订单已申请开票，请勿重复提交')
    }
    user.requestedInvoices.push({tradeOrderId, invoice})
    return true
  },
}
