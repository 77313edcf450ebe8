/*
 * Lets the first list of a switched scope fail, then renews it twice at once and again after a
 * success, and counts the requests.
 */
import {openPage, settle} from '@/testing/open-page'
import {changeSite, renewSite, setSiteListener} from '.'

const LIST = '/api/design/page/list'

test('a new list of pages is asked for again only if it has failed', async () => {
  const {sandbox, sent} = await openPage('Upgrade')
  const tellSite = jest.fn()
  setSiteListener(tellSite)
  await sandbox.trouble(LIST, {does: 'offline', times: 1})
  void changeSite({scope: 'o2o', host: 'a.example'})
  await settle()
  expect(tellSite).toHaveBeenLastCalledWith(
    'o2o',
    expect.objectContaining({host: 'a.example', hasInitial: true, pages: []}),
  )

  void renewSite('o2o')
  void renewSite('o2o')
  await settle()
  // The list is neither failed nor old now, so this sends nothing.
  void renewSite('o2o')
  await settle()
  expect(tellSite.mock.lastCall[1].pages).not.toEqual([])
  expect(sent(LIST)).toHaveLength(2)
})
