// Stands in for `platform/other-apps`: the sandbox plays the insurer's apps here too.
//
//     jest.mock('@/platform/other-apps', () => require('../shared/insurance/testing'))
//     jest.mock('@/platform/mini-program-host', () => require('@/platform/mini-program-host/index.web'))
import {appHeaders} from '../../../../../sandbox/control-client'
import type {Sandbox} from '../../../../../sandbox/control-client'

export const hasOtherApps = () => true

/** The person's choices, one for each app that opens. Null closes the app. */
export const choices: (string | null)[] = []

/** The person is back after a second. */
export async function openOtherApp(app: string, payload: unknown) {
  const choice = choices.shift()
  const visit = async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000))
    const body = JSON.stringify({app, payload, reply: choice ? {choice, fields: {}} : null})
    const response = await fetch('https://phone/sandbox/apps', {method: 'POST', headers: appHeaders, body})
    const outcome = await response.json()
    if ('error' in outcome) throw new Error(outcome.error)
    return outcome.result
  }
  return {outcome: visit()}
}

export const order = {contractId: 7, tradeOrderId: 5}

/** 小满 has ordered insured goods for ¥20, and pays ¥5 of freight. */
export const placeInsuredOrder = (sandbox: Sandbox) =>
  sandbox.setData({
    orders: {
      5: {
        id: 5,
        code: 'O5',
        contractId: 7,
        userId: 90001,
        shopId: 301,
        lines: [],
        freight: 500,
        fullFreight: 500,
        total: 2500,
        paidOtherwise: {beans: 0, points: 0, cards: 0, commission: 0},
        steps: [],
        parcels: [],
      },
    },
    contracts: {
      7: {
        id: 7,
        code: 'C7',
        userId: 90001,
        createdAt: Date.now(),
        orderIds: [5],
        dues: [{id: 1, payKey: 'P7', amount: 2500}],
        payments: [],
        spent: {couponIds: [], beans: 0, points: 0, commission: 0, cardIds: []},
      },
    },
  })
