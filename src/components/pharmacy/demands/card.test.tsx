/*
 * Checks the demand card through what the user sees and presses: its buttons, heading and note,
 * and the page each press opens. Every case lays its own fields over one shared demand, so a case
 * names only what matters to it. The last test goes through the confirming dialog as well, up to
 * the parameters of the page for a new consultation.
 */
import type {ComponentProps} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {Portal} from '@/kit/portal'
import {NavigationService} from '@/services/navigation'
import {PrescriptionCard} from './card'

/**
 * The spread in the tests is shallow: a case with its own `baseData` loses this picture, and with
 * it the button that shows the prescription.
 */
const demand = {id: 1, purchaseOrderCode: 'XQ1', baseData: {preScImageListByObs: ['/a.png']}}

// The order of `buttons` counts, as the texts are compared as a list. With `SZYYB` a demand that
// waits for its order can't be bought here, and an unknown status such as `NEW` must give no
// button rather than an error.
test.each<{
  why: string
  own: Partial<PrescriptionDemand> & {status: string}
  from?: ComponentProps<typeof PrescriptionCard>['from']
  buttons: string[]
}>([
  {why: 'ready', own: {status: 'WAITING_ORDER'}, buttons: ['查看处方单', '立即购买']},
  {why: 'partly in the cart', own: {status: 'PARTIAL_ADDED_CART'}, buttons: ['查看处方单', '立即购买']},
  {why: 'of another platform', own: {status: 'WAITING_ORDER', saleChannelCode: 'SZYYB'}, buttons: ['查看处方单']},
  {why: 'without pictures', own: {status: 'WAITING_ORDER', baseData: null}, buttons: ['立即购买']},
  {why: 'waiting for the doctor', own: {status: 'WAITING_SYC', baseData: null}, buttons: ['重新问诊']},
  {why: 'refused', own: {status: 'AUDIT_REJECT'}, buttons: ['查看处方单', '驳回原因']},
  {why: 'used', own: {status: 'DONE'}, from: 'internal', buttons: ['查看处方单', '查看订单']},
  {why: 'used by a customer', own: {status: 'DONE'}, from: 'customerMarket', buttons: ['查看处方单']},
  {why: 'on its own page', own: {status: 'WAITING_ORDER'}, from: 'prescription-detail', buttons: []},
  {why: 'in an unknown state', own: {status: 'NEW', baseData: null}, buttons: []},
])('the card has the right buttons for a demand that is $why', ({own, from, buttons}) => {
  render(<PrescriptionCard data={{...demand, ...own}} from={from} />)
  // `queryAllByTestId` gives an empty list where `getAllByTestId` would throw, so the cases
  // without buttons can be compared too.
  expect(screen.queryAllByTestId('button-text').map(({children}) => children[0])).toEqual(buttons)
})

test.each([
  {status: 'WAITING_ORDER', canBuy: true},
  {status: 'WAITING_ORDER', saleChannelCode: 'SZYYB', canBuy: false},
  {status: 'WAITING_SYC', canBuy: false},
  {status: 'DONE', canBuy: false},
])('the card names its patient, and asks to buy only what can be bought: $status, $canBuy', ({canBuy, ...own}) => {
  render(<PrescriptionCard data={{...demand, ...own, baseData: {patientInfo: {name: '林知遥'}}}} />)
  expect(screen.getByRole('heading')).toHaveTextContent('就诊人：林知遥')
  expect(!!screen.queryByText('请核对信息并确认购药')).toBe(canBuy)
})

test('the card tells the demand’s page in which mall it was opened', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate')
  render(<PrescriptionCard data={{...demand, status: 'DONE'}} from="customerMarket" />)
  fireEvent.press(screen.getByRole('link'))
  expect(navigate).toHaveBeenCalledWith('PrescriptionDetail', {id: 1, from: 'customerMarket'})
})

// `WAITING_SYC` means that the doctor may still answer, so a dialog comes before the new
// consultation. With `purchaseOrderLineList: null` there are no goods, which leads to
// `RequirementCreate` instead of `ConsultationInfo`.
test('a patient who has asked the doctor for no particular medicine can ask again', async () => {
  const child = {name: '林知遥', id_no: '310101201903121037', guardianName: '林小满'}
  const baseData = {patientInfo: {...child, allergy: '青霉素'}}
  const push = jest.spyOn(NavigationService, 'push').mockReturnValue()
  render(
    <Portal.Host>
      <PrescriptionCard data={{...demand, status: 'WAITING_SYC', baseData, purchaseOrderLineList: null}} />
    </Portal.Host>,
  )
  await act(async () => fireEvent.press(screen.getByText('重新问诊')))
  // The dialog's button has the same text as the card's. The dialog is drawn later, so its button
  // is the last match.
  await act(async () => fireEvent.press(screen.getAllByText('重新问诊').at(-1)!))
  // `askedFor` equals `child`: the allergy has been left out, as a page's parameters may not tell
  // about the patient's health.
  expect(push).toHaveBeenCalledWith('RequirementCreate', {type: 'normal', askedFor: child})
})
