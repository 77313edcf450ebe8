/*
 * Checks that a number reaches the phone as a link without blanks.
 */
import {links} from '@/platform/links'
import {callPhone} from './call-phone'

test.each([
  ['with blanks, which older iPhones refuse in an address', '400 555 0100'],
  ['that the backend sends as a number', 4005550100 as unknown as string],
])('a phone number %s can be called', async (_, phoneNumber) => {
  // A link with a blank is refused here, and `open` would never be called.
  jest.spyOn(links, 'canOpen').mockImplementation(async (url) => !/\s/.test(url))
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  await callPhone(phoneNumber)
  expect(open).toHaveBeenCalledWith('tel:4005550100')
})
