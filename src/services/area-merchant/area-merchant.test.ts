/*
 * Checks which merchant ends up in the common data and in storage when publications repeat, fail
 * or overtake one another. `published` reads both places together, so an expectation on it also
 * shows that they agree.
 */
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {openPage, pass, settle} from '@/testing/open-page'
import {publishMerchant, publishMerchantAt} from '.'

const LOOKUP = '*/matchByGeoLocation'

const at = (adcode: string) => ({latitude: 31.2, longitude: 121.4, addressComponent: {adcode}})
const [shanghai, beijing] = [at('310101'), at('110101')]

const published = async () => ({...getCommonData().merchantInfo, stored: (await storage.get('merchantId')) ?? ''})

async function answerOf<Value>(coming: Promise<Value>) {
  await settle()
  return coming
}

// An id of 0 is kept and stored as '0', while a missing one becomes an empty text. `isQX` is true
// for a code of letters and underscores alone, and for a missing code. An empty code gives false,
// because the pattern needs at least one character.
test.each([
  {merchant: {merchantId: 123, organizationCode: 'AB1'}, is: {merchantId: 123, stored: '123', isQX: false}},
  {merchant: {merchantId: 0, organizationCode: 'ABC_def'}, is: {merchantId: 0, stored: '0', isQX: true}},
  {merchant: {organizationCode: ''}, is: {merchantId: '', stored: '', isQX: false}},
  {merchant: {}, is: {merchantId: '', stored: '', isQX: true}},
])('$merchant is published as $is', async ({merchant, is}) => {
  await publishMerchant(merchant)
  expect(await published()).toMatchObject(is)
})

test("the merchant's id is stored before the slot changes", async () => {
  const set = jest.spyOn(storage, 'set').mockImplementationOnce(async () => {
    // The wait gives a slot that changes without waiting for the storage the time to do so, and
    // the next line would then find 77.
    await new Promise((resolve) => setTimeout(resolve))
    expect(getCommonData().merchantInfo.merchantId).not.toBe(77)
  })
  await publishMerchant({merchantId: 77})
  expect(getCommonData().merchantInfo.merchantId).toBe(77)
  set.mockRestore()
})

test('a place’s merchant stays when a later lookup fails, or finds the same', async () => {
  const {sandbox, sent} = await openPage('Upgrade')
  await answerOf(publishMerchantAt(shanghai))
  expect(sent(LOOKUP)[0].query).toEqual({lon: '121.4', lat: '31.2', cityId: '310100', platformId: '1'})
  const {merchantInfo} = getCommonData()

  await answerOf(publishMerchantAt(shanghai))
  await sandbox.trouble(LOOKUP, {does: 'fail'})
  await answerOf(publishMerchantAt(beijing))
  // `toBe` asks for the very same object: an equal merchant must not replace the record, and a
  // failed lookup must not touch it.
  expect(getCommonData().merchantInfo).toBe(merchantInfo)
  expect(await published()).toMatchObject({merchantId: 31, stored: '31'})
})

test('a late answer doesn’t put the old merchant back', async () => {
  const {sandbox, sent} = await openPage('Upgrade')
  await sandbox.trouble(LOOKUP, {does: 'slow', ms: 2000, times: 1})
  void publishMerchantAt(shanghai)
  void publishMerchantAt(shanghai)
  await settle()
  expect(sent(LOOKUP)).toHaveLength(1) // Both calls share one request.
  await answerOf(publishMerchantAt(beijing))
  await pass(2000)
  // Beijing's publication began last and has taken effect, so its number is higher than those of
  // the two for Shanghai. Their answer after 2000 ms is therefore dropped.
  expect(await published()).toMatchObject({merchantId: 32, stored: '32'})
})
