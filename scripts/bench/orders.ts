/*
 * Fills the sandbox with copied orders and opens them as one page of 200, ready for
 * `measureScrolling`.
 */
import {sandboxOf} from '../../sandbox/control-client'
import type {List} from './scroll'

const ORDERS = 200

/** Each order has several lines, buttons and amounts. */
export const orders: List = {
  async reach(page) {
    const sandbox = sandboxOf(page.request)
    await sandbox.signIn()
    const samples = Object.values((await sandbox.getData()).orders).filter(({archivedAt}) => !archivedAt)
    // Samples repeat in turn, but ids run from 900000 to 900199. With equal ids,
    // `Object.fromEntries` would keep only the last copy.
    const copies = Array.from({length: ORDERS}, (_, index) => ({
      ...samples[index % samples.length]!,
      id: 900_000 + index,
    }))
    await sandbox.setData({popUps: [], orders: Object.fromEntries(copies.map((order) => [order.id, order]))})
    await page.goto(`/buyer/orders?pageSize=${ORDERS}`, {waitUntil: 'networkidle'})
    return 10_000
  },
  rows: '[role="link"]',
}
