/*
 * Checks that the guide gives way to the shop only once that has been stored, and that a failed
 * attempt can be repeated.
 */
import {getAppVersionName} from '@/platform/app-info'
import {storage} from '@/platform/storage'
import {getFirstSteps} from '@/services/consent'
import {openPage, press} from '@/testing/open-page'

test('the shop opens only after the phone has stored that the guide was seen', async () => {
  const {stack} = await openPage('Guide', {}, {stored: {finishGuide: '', [`version${getAppVersionName()}isEnter`]: ''}})
  expect(await getFirstSteps()).toMatchObject({knowsVersion: true})

  // The version is stored by now, so the single rejection falls on the press below. The second
  // press writes normally.
  const set = jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('The disk is full'))
  const complain = jest.spyOn(console, 'error').mockImplementation()
  await press('完成')
  expect(stack()).toContain('Guide')
  set.mockRestore()
  complain.mockRestore()

  await press('完成')
  expect(await storage.get('finishGuide')).toBe('1')
  expect(stack()).toEqual(['Main'])
})
