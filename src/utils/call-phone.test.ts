import {links} from '@/platform/links'
import {callPhone} from './call-phone'

test('a number with blanks can be called, also on older iPhones, which refuse addresses with blanks', async () => {
  jest.spyOn(links, 'canOpen').mockImplementation(async (url) => !/\s/.test(url))
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  await callPhone('400 555 0100')
  expect(open).toHaveBeenCalledWith('tel:4005550100')
})
