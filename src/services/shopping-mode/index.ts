// The special ways to shop: in the staff's own mall, for a customer, and for points. The mode is stored, because each
// request tells the backend about it.
import {NavigationRouteContext} from '@react-navigation/native'
import {use, useState} from 'react'
import {omit} from 'es-toolkit/object/omit'
import {pick} from 'es-toolkit/object/pick'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {aliasRoutes, mainRoutes} from '@/constants/routes'
import type {PageName} from '@/constants/routes'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {t} from '@/services/intl'
import {NavigationService, openHome} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

export interface ShoppingMode {
  /** Whether the person shops in the staff's own mall. */
  isInternal: boolean
  isPointsMall: boolean
  /** The id of the customer whom a member of staff orders for. */
  customerId: string | undefined
}

declare module '@/services/common-data/types' {
  interface CommonData {
    shoppingMode: {
      now: ShoppingMode
      /** The key of the page in front. */
      page?: string
      /** The modes in which the other open pages were left, by their keys. */
      left: Record<string, ShoppingMode>
    }
  }
}

const [INTERNAL, POINTS, CUSTOMER] = ['internal', 'integralMall', 'customerOrder'] as const

/** Closes the pages of an order for a customer that has ended, because staff would order there for themselves. */
function closeEndedOrder() {
  const {now, left} = getCommonData().shoppingMode
  const ended = Object.keys(left).filter((key) => ![undefined, now.customerId].includes(left[key]!.customerId))
  ended.forEach(NavigationService.close)
  void refresh('shoppingMode', (last) => ({...last, left: omit(left, ended)})) // A tab stays open.
  if (ended.length && !now.customerId) Toast.info(t('employee.customer.ended'))
}

async function store(now: ShoppingMode) {
  void refresh('shoppingMode', (last) => ({...last, now}))
  closeEndedOrder()
  const {isInternal, isPointsMall, customerId} = now
  const writes = [
    storage.set(INTERNAL, isInternal ? 'INTERNAL' : ''),
    isPointsMall ? storage.set(POINTS, 'integralMall') : storage.remove(POINTS),
    customerId ? storage.set(CUSTOMER, customerId) : storage.remove(CUSTOMER),
  ]
  // This comes after the writes have begun, because it asks for the new customer's records.
  void refresh('customerId', customerId ? Number(customerId) : undefined)
  await Promise.all(writes)
}

const TABS = Object.keys({...mainRoutes, ...aliasRoutes}) as PageName[]

/** Opening one of these pages ends the mode. */
const OUTSIDE: Record<keyof ShoppingMode, readonly PageName[]> = {
  isInternal: [...TABS, 'Login', 'Orders', 'SearchOrders', 'ConsumptionList'],
  isPointsMall: [
    ...TABS,
    'Cart',
    'Orders',
    'OrderDetail',
    'MyCollection',
    'BrowseRecord',
    'MessageCenter',
    // The descriptions of goods can lead to these.
    'GetherOrder',
    'GroupDetail',
    'MyCoupon',
    'PayingMemberCenterPage',
    'DistributionShop',
  ],
  customerId: ['Home', 'AliasHome', 'UserCenter', 'AliasUserCenter'],
}

/**
 * Each page keeps its mode. A new page takes over the mode of the page before it. A page that comes back is as it was
 * left, whatever the pages above it have done. Only an order for a customer that has ended meanwhile stays ended.
 */
export function findMode(): ShoppingMode {
  const {now, page, left} = getCommonData().shoppingMode
  const {key = page, name = ''} = NavigationService.getCurrentNav() ?? {}
  if (!key || key === page) return now
  const own = left[key] ?? now
  const isIn = (mode: keyof ShoppingMode) => !OUTSIDE[mode].includes(name as PageName)
  return {
    isInternal: own.isInternal && isIn('isInternal'),
    isPointsMall: own.isPointsMall && isIn('isPointsMall'),
    customerId: own.customerId === now.customerId && isIn('customerId') ? now.customerId : undefined,
  }
}

/** Called on every change of page. Code that reads or changes the mode may run earlier, so it calls this first. */
export function followPage() {
  const {now, page, left} = getCommonData().shoppingMode
  const key = NavigationService.getCurrentNav()?.key
  if (!key || key === page) return
  const next = findMode()
  const others = NavigationService.getOpenKeys().filter((other) => other !== key)
  void refresh('shoppingMode', {now, page: key, left: pick(page ? {...left, [page]: now} : left, others)})
  if (!isEqual(next, now)) void store(next)
}

function change(to: Partial<ShoppingMode>) {
  followPage()
  return store({...getCommonData().shoppingMode.now, ...to})
}

async function readMode(): Promise<ShoppingMode> {
  const [[, internal], [, points], [, customer]] = await storage.getMultiple([INTERNAL, POINTS, CUSTOMER])
  return {
    isInternal: internal === 'INTERNAL',
    isPointsMall: points === 'integralMall',
    customerId: customer || undefined,
  }
}

export async function getShoppingMode() {
  followPage()
  const now = await readMode()
  if (!isEqual(now, getCommonData().shoppingMode.now)) await refresh('shoppingMode', (last) => ({...last, now}))
  return now
}

/**
 * The app's start and signing out end all modes. Android can close the screen alone: then the common data stay, and would
 * still name the last customer. The pages that stay open are noted, because otherwise each would come back in the mode of
 * the page above it.
 */
export function endModes() {
  const {now} = slots.shoppingMode.initialData
  const left = Object.fromEntries(NavigationService.getOpenKeys().map((key) => [key, now]))
  void refresh('shoppingMode', {now, left})
  void refresh('customerId', undefined)
  return storage.forget('run')
}

/**
 * The staff's mall that the last run has left at this page, unless the page ends or enters the mode anyway. Call this
 * before `endModes`.
 */
export async function findLastMall(page: PageName) {
  const {isInternal, customerId} = await readMode()
  const mode = isInternal ? 'isInternal' : customerId && 'customerId'
  if (!mode || OUTSIDE[mode].includes(page) || page === 'InternalPurchase') return undefined
  return isInternal ? 'staffMall' : 'customerOrder'
}

/** Entering a mode ends the others. */
const enter = (mode: Partial<ShoppingMode>) =>
  change({isInternal: false, isPointsMall: false, customerId: undefined, ...mode})

export const enterInternalMall = () => enter({isInternal: true})
export const enterPointsMall = () => enter({isPointsMall: true})
/** An order for a customer goes on. */
export const leaveOwnMalls = () => change({isInternal: false, isPointsMall: false})

/** Empties what belonged to the last customer, or to the staff themselves. */
export const beginCustomerOrder = (id: number | string, mobile?: string) =>
  // The mobile number is written last, because a change of customer empties it.
  Promise.all([enter({customerId: String(id)}), refresh('customerMobile', mobile)])
export const endCustomerOrder = () => change({customerId: undefined})

/** Opens the goods of the customer's or the staff's mall for whoever is there, and Home for everybody else. */
export function openGoods() {
  const {isInternal, customerId} = findMode()
  if (customerId) NavigationService.navigate('CustomerMarket', {tabIndex: 0})
  else if (isInternal) NavigationService.navigate('InternalPurchase', {tabIndex: 0})
  else openHome()
}

/**
 * Opens the checkout. One that is still open in another mode closes, because it would come back in that mode, with the
 * prices of that mall.
 */
export function showCheckout(params: RouteParams['PreOrder']) {
  const key = NavigationService.findOpen('PreOrder')?.key ?? ''
  const mode = getCommonData().shoppingMode.left[key]
  if (mode && !isEqual(mode, findMode())) NavigationService.close(key)
  NavigationService.navigate('PreOrder', params)
}

export function openCart() {
  if (findMode().isInternal) NavigationService.navigate('InternalPurchase', {tabIndex: 2})
  else NavigationService.navigate('Cart')
}

/**
 * Opens the list of orders anew, with the newest order at its top. An open list could be on a tab without that order, and
 * buyers who don't find it would order again. Staff who order for a customer return to the customer's mall, since the
 * list of orders is the customer's own.
 */
export function openOrders() {
  const {isInternal, customerId} = findMode()
  if (customerId) return NavigationService.navigate('CustomerMarket')
  // Staff can also open an order of their mall from their own list, which shows such orders too.
  const isFromMall = isInternal && NavigationService.findOpen('InternalPurchase')
  if (isFromMall) NavigationService.replaceFrom('InternalPurchase', {tabIndex: 3})
  else NavigationService.replaceFrom('Orders', {tab: 'all'})
}

/**
 * The mode of the page on which the component stands, even if another page covered that when the component appeared.
 */
export function useShoppingMode() {
  const page = use(NavigationRouteContext)?.key ?? ''
  return useState(() => getCommonData().shoppingMode.left[page] ?? findMode())[0]
}
