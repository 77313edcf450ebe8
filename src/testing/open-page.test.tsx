/*
 * Tests the test helpers themselves: what an opening sets up and resets, how troubles of the
 * sandbox reach a page, how texts are found and pressed, and when `closePage` rejects. The Guide
 * page is replaced by whatever component `MockPage` holds. That is `Words` by default, whose
 * single request makes its state readable on the screen. A test that needs another page assigns
 * `MockPage` before it calls `openPage`.
 */
import {screen} from '@testing-library/react-native'
import {postApiItemSearchFrontItem, postApiItemSearchHotWord} from '@/api/item/search'
import {request} from '@/api/request'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {CommonFlatList} from '@/components/common/common-flat-list'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {uploadPictures} from '@/components/common/picture-field/upload-pictures'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import type {PickedFile} from '@/kit/image-picker'
import {Text, TextInput} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import type {Trouble} from '../../sandbox/session'
import {closePage, fill, frozenAccount, mobiles, openPage, pass, press, scrollToEnd} from './open-page'
import {turn} from './time'

const WORDS = '/api/item/search/hot*'

function Words() {
  const {data, isError} = useAnswer(postApiItemSearchHotWord, {pageNo: 1, pageSize: 10, key: '', status: 'ENABLE'})
  if (!data) return <Text>{isError ? 'failed' : 'loading'}</Text>
  const draw = ({item}: {item: {key: string}}) => (
    <Text onPress={() => NavigationService.navigate('Upgrade')}>{item.key}</Text>
  )
  return <CommonFlatList data={data.data} renderItem={draw} />
}

let MockPage: () => React.ReactNode = Words
// Jest hoists this call above the imports and lets the factory use an outer variable only if its
// name begins with `mock`, in any case. `MockPage` is read when the page is drawn, not when the
// module loads, so a later assignment still counts.
jest.mock('@/pages/guide', () => ({__esModule: true, default: () => <MockPage />}))
beforeEach(() => (MockPage = Words))

/**
 * The trouble is set in `before`, so that it already applies to the page's first request.
 */
const troubled = (trouble: Trouble) => openPage('Guide', {}, {before: (sandbox) => sandbox.trouble(WORDS, trouble)})

test('a page shows the data that the test gave the sandbox, and the next page is drawn only if `also` names it', async () => {
  const hotWords = [{type: 'HOT_WORD' as const, key: '创可贴'}]
  for (const also of [[], ['Upgrade' as const]]) {
    const {shown, sandbox} = await openPage('Guide', {}, {also, before: (sandbox) => sandbox.setData({hotWords})})
    await press('创可贴')
    expect(shown().name).toBe('Upgrade')
    // The row is found once if Upgrade is drawn and not at all if it stays blank, which is just
    // the length of `also`.
    expect(screen.queryAllByText('重新进入')).toHaveLength(also.length)
    expect(await sandbox.getData()).toMatchObject({hotWords})
  }
})

test('an opening leaves nothing behind for the next one', async () => {
  // The guest comes between two users, so a login that outlives its opening would show up as a
  // wrong `mobile`.
  for (const as of [mobiles.shopper, undefined, mobiles.employee]) {
    const {sandbox} = await troubled({does: 'hang'})
    expect(screen.getByText('loading')).toBeTruthy()
    await sandbox.endTrouble()

    const next = await openPage('Guide', {}, {as})
    expect(screen.getByText('血压计')).toBeTruthy()
    expect(screen.queryByText(/网络连接失败|已被冻结|left open/)).toBeNull()
    expect(await storage.get('merchantId')).toBeNull()
    expect(getCommonData().designScope).toBe('scope')
    expect((getCommonData().user as {mobile?: string}).mobile).toBe(as)

    // Both messages show only once at a time. A message of the last opening must not count as still open.
    await next.sandbox.trouble('*/current-user', {does: 'offline', times: 1})
    // The offline trouble is used up by the first request below, so the second one meets the
    // frozen account.
    await next.sandbox.trouble('*/current-user', frozenAccount)
    await getApiUserWebCurrentUser().catch(() => {})
    await screen.findByText(/网络连接失败/)
    await getApiUserWebCurrentUser().catch(() => {})
    await screen.findByText(/已被冻结/)

    // A dialog, a shared value and a stored key are left over on purpose. The checks above look
    // for them in the next round.
    errorModal('', 'left open')
    await refresh('designScope', 'left')
    await storage.set('merchantId', 'behind')
  }
})

test('a slow answer comes when its time has passed, and a request without an answer times out', async () => {
  await troubled({does: 'slow', ms: 15_000})
  // One second before the 15 seconds are over, the answer must still be missing.
  await pass(14_000)
  expect(screen.getByText('loading')).toBeTruthy()
  await pass(1000)
  expect(screen.getByText('血压计')).toBeTruthy()

  await troubled({does: 'hang'})
  await pass(60_000)
  expect(screen.getByText('请求超时，请稍后重试')).toBeTruthy()
})

test('`press` finds a button that is named like its page or dialog, and reaches the page right after a dialog', async () => {
  const remove = jest.fn()
  MockPage = () => (
    <PageContainer title="删除">
      <Text onPress={() => showConfirmDialog('确定', '真的吗？', remove)}>删除</Text>
    </PageContainer>
  )
  await openPage('Guide')
  // Cancelling comes first, so the single call of `remove` must stem from the confirmation. The
  // second round also presses the page's button straight after a dialog has closed.
  for (const answer of ['取消', '确定']) {
    await press('删除')
    await press(answer)
  }
  expect(remove).toHaveBeenCalledTimes(1)
})

test('a list shows all rows that have come, and gets more only when it is scrolled', async () => {
  MockPage = function Products() {
    const list = usePagination({getData: postApiItemSearchFrontItem})
    return (
      <>
        <TextInput placeholder="搜索" onChangeText={(keyword) => list.reload({keyword})} />
        <PagedList list={list} renderItem={({item}) => <Text testID="row">{item.name}</Text>} />
      </>
    )
  }
  const {sent} = await openPage('Guide')
  // Counts are checked before scrolling: the third round expects 3 requests and 30 rows. A list
  // that loaded further pages by itself would fail in the first round.
  for (const pages of [1, 2, 3]) {
    expect(sent('*/front-item')).toHaveLength(pages)
    expect(screen.getAllByTestId('row')).toHaveLength(pages * 10)
    await scrollToEnd()
  }
  // The new keyword must replace the rows loaded so far, not add to them.
  await fill('搜索', '没有这种药')
  expect(screen.queryAllByTestId('row')).toEqual([])
})

test('a query that finds nothing lists the texts on the screen, and nothing else', async () => {
  await openPage('Guide')
  await turn(() => Toast.info('已保存'))
  const {message} = await press('创可贴').catch((error) => error)
  // The `s` flag lets the dots run across line breaks. The pattern also fixes the order: the
  // page's rows first, the toast last.
  expect(message).toMatch(/创可贴.*血压计.*已保存/s)
  expect(message).not.toMatch(/View|首页/)
})

test('the login pages stand in one navigator', async () => {
  const {stack, shown} = await openPage('ForgetPassword', {}, {over: ['Login']})
  // Both login pages share a single `Auth` entry, although one was opened over the other.
  expect(stack()).toEqual(['Main', 'Auth'])
  expect(shown().name).toBe('ForgetPassword')
})

test('a picture can be uploaded', async () => {
  await openPage('Guide', {}, {as: mobiles.shopper})
  const picture = {uri: 'file:///box.png', name: 'box.png', type: 'image/png'} as PickedFile
  expect(await uploadPictures([picture])).toEqual([expect.stringMatching(/\/uploads\/[\w-]+\.png$/)])
})

test('a request that the sandbox refuses fails the test, even if the page takes it lightly', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation()
  await openPage('Guide')
  // The rejection is swallowed here, as a careless page might do, so only `closePage` can still
  // report the refusal.
  await request('/api/no/such/thing', {quiet: true}).catch(() => {})
  await expect(closePage()).rejects.toThrow('GET /api/no/such/thing is no endpoint')
  complain.mockRestore()
})

test('a page that throws fails the test', async () => {
  MockPage = () => {
    throw new Error('broken page')
  }
  await openPage('Guide')
  await expect(closePage()).rejects.toThrow('broken page')
})
