/*
 * Opens pages as a reload would, with only those parameters that `publicParamsOf` lets through,
 * and checks where the user ends up. Pages that lack something they need give way to another page,
 * while SearchAfterSales keeps its keyword and stays.
 */
import type {RouteName} from '@/constants/routes'
import {publicParamsOf} from '@/services/links'
import {mobiles, openPage} from '@/testing/open-page'

const card = {cardNo: '310000900011', merchantId: 31}
/**
 * The card's `merchantId` 31 must come back as `selectedMerchant`, so that the member centre shows
 * the same merchant.
 */
const member = {name: 'MemberCenter', params: {selectedMerchant: 31}} as const
const openAny = openPage as unknown as (name: RouteName, params: object, options: object) => ReturnType<typeof openPage>

test.each<[RouteName, params: object, shows: {name: RouteName; params?: object}]>([
  ['PointsRecordPage', card, member],
  ['ElectronicCurrency', card, member],
  ['HealthyBeansExchange', card, member],
  ['ConsultationInfo', {shopSku: '[{"shopSkuId":108021,"purchaseQty":2}]'}, {name: 'Cart'}],
  ['ChangeMobile', {}, {name: 'Cart'}],
  ['SwitchLocation', {latitude: 31.2, longitude: 121.5}, {name: 'NearbyStore'}],
  ['DestroyAccount', {SelectedId: 3, InputItemText: '想休息'}, {name: 'LogoutCause'}],
  ['SearchOrders', {keyword: '枸杞'}, {name: 'Orders'}],
  [
    'DistributionCustomeSearch',
    {tab: 'indirect', keyword: '同事'},
    {name: 'DistributionCustomer', params: {tab: 'indirect'}},
  ],
  ['SearchAfterSales', {keyword: 'T712000'}, {name: 'SearchAfterSales', params: {keyword: 'T712000'}}],
])('after a reload, %s with %j shows %j', async (name, params, shows) => {
  const {shown} = await openAny(name, publicParamsOf(name, {...params}), {as: mobiles.shopper})
  // Only the listed properties are compared. A row with just a name, such as Cart, says nothing
  // about the parameters of that page.
  expect(shown()).toMatchObject(shows)
})
