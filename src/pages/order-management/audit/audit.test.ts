/*
 * Drives the audit page as an employee against a simulated backend, and checks what the page
 * shows, what it sends and where it leads. The tests cover prescriptions of orders, paper
 * prescriptions and after-sales. A typical test opens the page with route params, chooses a
 * result, submits, and then looks at the sent body and the stack of pages. Troubles such as a
 * failure or a lost answer are set up in the sandbox just before the step they should hit.
 */
import {screen} from '@testing-library/react-native'
import type {OmsOrderQuery} from '@/api/order-management/orders'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/**
 * The desk lies beneath the audit, so a finished audit must leave the stack at Main and
 * OrderManagement.
 */
const options: Options = {as: mobiles.employee, over: ['OrderManagement']}

/** Opens the audit of a pick-up order. The order's code contains the day, so it is read from the sandbox. */
function openPrescription(more: object = {}, before?: Options['before']) {
  // `before` fills in the code later, so `openPage` must get this very object; a copy made earlier
  // would keep the code empty.
  const params = {
    id: 740100,
    storeId: 301,
    orderType: 'PICK_UP',
    tabType: 'WAIT_AUDIT',
    fulfilmentOrderCode: '',
    ...more,
  }
  return openPage('OrderAudit', params, {
    ...options,
    async before(sandbox) {
      params.fulfilmentOrderCode = `FO${(await sandbox.getData()).orders[740100]!.code}`
      await before?.(sandbox)
    },
  })
}

test('a prescription can be approved only once it is shown, and again after a failure', async () => {
  const {sandbox, sent, stack} = await openPrescription({}, (sandbox) =>
    sandbox.trouble('*/order/search', {does: 'fail', times: 1}),
  )
  // The first search has failed, so there is no order on the page yet and nothing to submit.
  expect(screen.queryByText('提交')).toBeNull()
  await press('重试')
  expect(screen.getByText('共1张')).toBeOnTheScreen()
  await press('通过审核')

  // A failure must keep the page and the chosen result, so that a second press on submit is
  // enough.
  await sandbox.trouble('*/auditPrescription', {does: 'fail', times: 1})
  await press('提交')
  expect(stack()).toContain('OrderAudit')
  await press('提交')
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  expect(sent('*/auditPrescription').at(-1)).toMatchObject({
    body: {fulfilmentOrderId: 740100, auditResult: true, shopId: 301},
  })
  expect((await sandbox.getData()).orders[740100]).toMatchObject({isAudited: true})
})

test.each([
  {decision: '通过审核', result: {isAudited: true}},
  {decision: '不通过', result: {cancelledAt: expect.any(Number)}},
])('for an order that a courier brings, "$decision" is sent with the id of its parcel', async ({decision, result}) => {
  // The parcel's id is 1,000,000,000 above the order's: 741200 becomes 1000741200. The request
  // needs the parcel's id, while the effect shows in order 741200.
  const parcel = {id: 1_000_741_200, storeId: 303, orderType: 'EXPRESS', tabType: 'WAIT_AUDIT'}
  const {sandbox, sent} = await openPage('OrderAudit', parcel, options)
  await press(decision)
  await press('提交')
  expect(sent('*/auditPrescription')).toMatchObject([{body: {fulfilmentOrderId: parcel.id}}])
  expect((await sandbox.getData()).orders[741200]).toMatchObject(result)
})

test('if the search finds only another order, there is nothing to audit', async () => {
  // The code still belongs to order 740100, so the search does find something. The page must
  // compare the id too, or the staff would decide on the wrong order.
  await openPrescription({id: 740200})
  expect(screen.getByText('没有找到这笔订单')).toBeOnTheScreen()
  expect(screen.queryByText('提交')).toBeNull()
})

test('an order with a code opens its prescription from any tab, not an after-sale', async () => {
  // With a code the page keeps the given tab. Without one, any tab other than WAIT_AUDIT would be
  // replaced by REVERSE.
  const {sent} = await openPrescription({tabType: 'URGE'})
  expect(sent('*/order/search')).toMatchObject([{body: {tabType: 'URGE'}}])
  // The reasons are loaded by the audit of an after-sale, so no such request means that it was
  // never mounted.
  expect(sent('*/getReasonList')).toEqual([])
})

test('the audit of a paper prescription contains what the staff have typed', async () => {
  // The tab is empty here, so the code alone keeps this from being taken for an after-sale.
  const paper = {id: 54001, storeId: 301, orderType: 'OFFLINE', tabType: '', prescriptionOMSCode: 'XC54001'}
  const {sandbox, sent, shown, stack} = await openPage('OrderAudit', paper, {...options, also: ['Login']})
  await press('提交')
  expect(screen.getByText('请选择审核结果')).toBeOnTheScreen()
  await press('不通过')
  await fill('医院名称', '')
  await press('提交')
  expect(screen.getByText('请填写医院名称')).toBeOnTheScreen()
  await fill('医院名称', '滨江医院')
  // The first attempt meets an expired login, which must open the login page without losing what
  // was typed.
  await sandbox.trouble('*/auditOfflinePrescription', {does: 'fail', status: 401, times: 1})
  await press('提交')
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.employee)
  // The attempt after the login loses its answer. The page must still end at the desk, without
  // another press on submit.
  await sandbox.trouble('*/auditOfflinePrescription', {does: 'lose-answer', times: 1})
  await change(finishLogin)
  // Index 0 is the attempt that got the 401, index 1 the one repeated after the login.
  const {body} = sent('*/auditOfflinePrescription')[1]!
  expect(body).toMatchObject({
    prescriptionOMSCode: 'XC54001',
    hospitalName: '滨江医院',
    doctorName: '许南星',
    prescriptionStatusDict: 'WAIT_AUDIT',
    channel: {channelCode: 'OFFLINE'},
    auditOperationTypeDict: 'REFUSE',
  })
  expect(body).not.toHaveProperty('doctorAccount')
  expect(stack()).toEqual(['Main', 'OrderManagement'])
})

test('staff whose login has expired can leave the login page again', async () => {
  const {sandbox, shown} = await openPrescription()
  await press('通过审核')
  await sandbox.endLogin()
  await press('提交')
  await change(NavigationService.goBack)
  // Gives a late redirect time to happen: a second after leaving the login page, the desk must
  // still be shown.
  await pass(1000)
  expect(shown().name).toBe('OrderManagement')
})

test('a paper prescription can be approved as it stands', async () => {
  const paper = {id: 54001, storeId: 301, orderType: 'OFFLINE', tabType: '', prescriptionOMSCode: 'XC54001'}
  const {sent} = await openPage('OrderAudit', paper, options)
  await press('通过审核')
  await press('提交')
  expect(sent('*/auditOfflinePrescription')).toMatchObject([{body: {auditOperationTypeDict: 'PASS'}}])
})

test('the audit of an after-sale shows its order, its goods and the refund', async () => {
  await openPage(
    'OrderAudit',
    {id: 751100, storeId: 301, orderType: 'FLASH', channelId: 1},
    {
      ...options,
      // The sandbox counts in hundredths, so 1050 must appear as ¥10.50. The search also fails
      // once, to show that nothing can be submitted before the claim is there.
      before: async (sandbox) => {
        await sandbox.setData({afterSales: {751100: {amount: 1050}}}) // This is less than was paid.
        await sandbox.trouble('*/order/search', {does: 'fail', times: 1})
      },
    },
  )
  expect(screen.queryByText('提交')).toBeNull()
  await press('重试')
  // The page was opened with the after-sale's id, 751100, but shows the code of its order, which
  // ends in 741100.
  expect(screen.getByText(/^FO.*741100$/)).toBeOnTheScreen()
  expect(screen.getByText('货品破损：外盒压坏了。')).toBeOnTheScreen()
  expect(screen.getAllByText('¥10.50')).toHaveLength(2) // The amount of the line, and the total.
})

test('the refund is the sum of all lines, also if the backend writes ids and amounts as texts', async () => {
  await openPage(
    'OrderAudit',
    {id: 751100, storeId: 301, orderType: 'FLASH', channelId: 1},
    {
      ...options,
      before: async ({getData, setData}) => {
        const [line] = (await getData()).afterSales[751100]!.lines
        // Two lines with ids of their own, 2980 + 1500 = 4480, so the total differs from either
        // line.
        const lines = [2980, 1500].map((amount, index) => ({...line!, id: index + 1, amount}))
        await setData({afterSales: {751100: {lines, amount: 4480}}})
        const {fetch} = globalThis
        globalThis.fetch = async (url, init) => {
          const answer = await fetch(url, init)
          // Puts quotes round numeric ids and values, so 29.8 arrives as "29.8". Adding such texts
          // would join them instead of giving 44.80. The old answer is passed as the second
          // argument to keep its status and headers.
          return new Response((await answer.text()).replace(/"(id|value)":([\d.]+)/g, '"$1":"$2"'), answer)
        }
      },
    },
  )
  for (const amount of ['¥29.80', '¥15.00', '¥44.80']) expect(screen.getByText(amount)).toBeOnTheScreen()
})

/** The backend answers a search as if it had got this query. */
function searchAs(change: (query: OmsOrderQuery) => OmsOrderQuery) {
  // The current `fetch` is kept under a local name, because the replacement would otherwise call
  // itself without end.
  const {fetch} = globalThis
  globalThis.fetch = (url, init) => {
    const isSearch = String(url).endsWith('/order/search')
    // Only the body of a search is rewritten; other requests pass through unchanged.
    return fetch(url, isSearch ? {...init, body: JSON.stringify(change(JSON.parse(String(init!.body))))} : init)
  }
}

const claimed = {
  id: 711900,
  storeId: 303,
  orderType: 'EXPRESS',
  tabType: 'REVERSE',
  fulfilmentOrderCode: 'unknown to the search',
  channelId: 1,
}

test('an after-sale can be audited if the backend doesn’t find it by its order’s number', async () => {
  const {sandbox, sent, stack} = await openPage('OrderAudit', claimed, {
    ...options,
    // With two records to a page, the after-sale isn't on the first page and the search has to
    // turn pages.
    before: () => searchAs((query) => ({...query, pageSize: 2})),
  })
  // The first request looks for the code and finds nothing. The search then starts again at page 1
  // and meets the after-sale on page 3.
  expect(sent('*/order/search').map(({body}) => (body as OmsOrderQuery).pageNo)).toEqual([1, 1, 2, 3])
  await press('不通过')
  await press('超过售后期限')
  await sandbox.trouble('*/rejectReverse', {does: 'fail', message: '请先联系买家', times: 1})
  await press('提交')
  expect(screen.getByText(/^请先联系买家/)).toBeOnTheScreen()
  expect(stack()).toContain('OrderAudit')
  await press('提交')
  expect(stack()).toEqual(['Main', 'OrderManagement'])
})

test('the search for an after-sale ends, even if the backend repeats its first page for ever', async () => {
  await openPage('OrderAudit', claimed, {
    ...options,
    // Drops the search terms and pins the page number, so each search gets the same two records.
    // Waiting for an empty page would never end.
    before: () => searchAs(({queryParams: _, ...query}) => ({...query, pageNo: 1, pageSize: 2})),
  })
  expect(screen.getByText('没有找到这笔订单')).toBeOnTheScreen()
})

// Where `freight` is undefined, no sheet may come up and the fee is sent as not refunded.
test.each([
  {id: 750400, storeId: 301, orderType: 'PICK_UP', freight: undefined, isRefundShipAmt: false},
  {id: 751100, storeId: 301, orderType: 'FLASH', freight: '退运费', isRefundShipAmt: true},
  {id: 711900, storeId: 303, orderType: 'EXPRESS', freight: '不退运费', isRefundShipAmt: false},
])(
  'approving an after-sale asks about the freight only if the goods were delivered: $orderType',
  async ({id, storeId, orderType, freight, isRefundShipAmt}) => {
    const {sent, stack} = await openPage('OrderAudit', {id, storeId, orderType, channelId: 1}, options)
    await press('通过审核')
    await press('提交')
    if (freight) {
      // The page and the open sheet both have a submit button; the last one belongs to the sheet.
      const submit = () => press(screen.getAllByText('提交').at(-1)!)
      await submit()
      expect(screen.getByText('请选择是否退运费')).toBeOnTheScreen()
      await press(freight)
      await submit()
    }
    // The expected array has one entry, so this also proves that the earlier press without a
    // choice sent nothing.
    expect(sent('*/agreeReverse')).toMatchObject([{body: {reverseApplyOrderId: id, isRefundShipAmt}}])
    expect(stack()).toEqual(['Main', 'OrderManagement'])
  },
)

test.each([
  {isPrescription: true, path: '*/auditPrescription', does: 'lose-answer'},
  {isPrescription: true, path: '*/auditPrescription', does: 'do-and-fail'},
  {isPrescription: true, path: '*/auditPrescription', does: 'offline'},
  {isPrescription: false, path: '*/rejectReverse', does: 'offline'},
  {isPrescription: true, path: '*/auditPrescription', does: 'refuse'},
  {isPrescription: false, path: '*/rejectReverse', does: 'refuse'},
] as const)(
  'a refusal isn’t reported as done if a colleague may have approved meanwhile: $path, $does',
  async ({isPrescription, path, does}) => {
    const {sandbox, stack} = isPrescription
      ? await openPrescription()
      : await openPage('OrderAudit', {id: 750400, storeId: 301, orderType: 'PICK_UP', channelId: 1}, options)
    await press('不通过')
    if (!isPrescription) await press('超过售后期限')
    // In these cases the record is changed behind the open page, as if a colleague had approved
    // it, so the refusal comes too late.
    if (does === 'offline' || does === 'refuse') {
      await sandbox.setData({
        orders: {740100: {isAudited: true}},
        afterSales: {750400: {steps: [{stage: 'REFUND_DONE', at: 0}]}},
      })
    }
    // For `refuse` no trouble is set up: the sandbox itself has to answer a refusal of a record
    // that is already decided.
    if (does !== 'refuse') await sandbox.trouble(path, {does, times: 1})
    await press('提交')
    // The message names the record, FO for an order and ROT for an after-sale, and sends the staff
    // to look at its latest state.
    expect(screen.getByText(/^(FO|ROT)\d+ .+ 已有变化，请查看最新状态$/)).toBeOnTheScreen()
    expect(screen.queryByText(/成功/)).toBeNull()
    expect(stack()).toEqual(['Main', 'OrderManagement'])
  },
)

test('an after-sale is refused with a reason', async () => {
  const {sent} = await openPage('OrderAudit', {id: 751100, storeId: 301, orderType: 'FLASH', channelId: 1}, options)
  await press('不通过')
  await press('提交')
  expect(screen.getByText('请选择驳回原因')).toBeOnTheScreen()
  await press('超过售后期限')
  await press('提交')
  // Exactly one request: the press without a reason must not have sent any. The reason goes along
  // both as id and as text.
  expect(sent('*/rejectReverse')).toMatchObject([
    {body: {reverseApplyOrderId: 751100, reasonConfigDetailId: 22, reasonContent: '超过售后期限'}},
  ])
})

test('a link that names no store leads to the desk', async () => {
  // No desk lies beneath the page this time, so the button has to open it and can't just go back.
  const {shown} = await openPage('OrderAudit', {id: 740100, tabType: 'WAIT_AUDIT'}, {as: mobiles.employee})
  await press('门店管理')
  expect(shown().name).toBe('OrderManagement')
})
