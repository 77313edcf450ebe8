/*
 * Checks that forms tell the truth when requests or answers are lost. Each form is combined with
 * each kind of loss: it is filled in, saved in trouble, perhaps corrected and saved in trouble
 * again, and saved once more with everything working. At the end the stored records must be
 * exactly those that the form's rule for corrections allows, with no double. The table holds what
 * differs between the forms, and the test at the end holds the steps they share.
 */
import {uniq} from 'es-toolkit/array/uniq'
import {without} from 'es-toolkit/array/without'
import {fireEvent, screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {proveNumber} from '@/testing/captcha'
import {refused} from '@/testing/merchant-application'
import {change, choosePictures, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {invoiceNameOf} from '@/utils/invoice-name'
import type {Data} from '../../sandbox/records'

interface Form extends Pick<Options, 'as' | 'before'> {
  route: RouteName
  params?: object
  /** Fills in everything but what is corrected later. */
  fillIn?: () => Promise<unknown>
  /** The field that is corrected, or a function that corrects it. */
  field: string | ((text: string) => Promise<unknown>)
  /** What it holds before and after the correction. */
  texts: [string, string]
  /**
   * The label of the button, or a function if saving takes more than one press.
   */
  save: string | (() => Promise<unknown>)
  /** The requests that make the record and change it. */
  send: string
  /** The request that looks for it. */
  search: string
  /** What the field holds in each stored record that could be the form's. */
  find: (data: Data) => unknown[]
  /** What becomes of a correction if the first try has arrived. */
  correction: 'changes it' | 'makes another one' | 'is not sent'
  /** If the message names what was sent, it tells people enough. */
  says?: (text: string) => string
  /** People can have several records alike. The form then makes one before the test begins, which has to stay. */
  hasOlder?: boolean
}

/**
 * The stored gender counts from 1, so its number less one is the index here.
 */
const SEXES = ['男', '女']
/**
 * Two forms use this number, and their `find` recognises the new record by it.
 */
const NUMBER = '310101198803051236'
/**
 * The message for a correction that was held back because the first try had arrived.
 */
const UNSENT = '之前已提交成功，这次没有提交'

/**
 * The forms without `as` are opened as the employee, and this is the employee's record. Those for
 * the shopper read the next one.
 */
const userOf = ({users}: Data) => users[90002]!
const shopperOf = ({users}: Data) => users[90001]!
const place = {name: '银杏大厦', address: '阜通东大街6号', longitude: 116.48, latitude: 39.99, adcode: '110105'}

const forms: Form[] = [
  {
    route: 'NeedRegister',
    async fillIn() {
      await fill('姓名', '林小满')
      await fill('身份证号码', '31010119900215123X')
      await fill('所患疾病', '高血压')
      await fill('商品名/通用名', '药1')
      await press(/^缺货原因/)
      await press('确定')
    },
    save: '提交',
    field: '联系方式',
    texts: ['19900001234', '19900004321'],
    send: '*/demand/create',
    search: '*/demand/pageByUser',
    // Returning an empty list inside flatMap drops the needs that were there for other people.
    find: (data) => userOf(data).needs.flatMap((need) => (need.registerName === '林小满' ? need.phoneNumber : [])),
    correction: 'makes another one',
    hasOlder: true,
  },
  {
    route: 'PostArticle',
    async fillIn() {
      await choosePictures('1.png')
      await fill('标题', '春天的药箱')
    },
    save: '提交',
    field: '正文',
    texts: ['少而新', '少而新，看日期'],
    send: '*/article/*-UGC',
    search: '*/page-personal-article',
    find: ({articles}) => articles.flatMap(({title, content}) => (title === '春天的药箱' ? content : [])),
    correction: 'changes it',
    hasOlder: true,
  },
  {
    route: 'CreateAddress',
    async fillIn() {
      await fill('姓名', '陆青杉')
      await fill('手机号', '19900004321')
      // Hands the place back directly, as if it had been picked on another page.
      await change(() => NavigationService.handBack('CreateAddress', {poi: place}))
      await settle()
    },
    save: '保存',
    field: '详细地址',
    texts: ['A座801室', 'A座802室'],
    send: '*/address/save',
    search: '*/address/list',
    find: (data) => userOf(data).addresses.flatMap((one) => (one.receiverName === '陆青杉' ? one.detail : [])),
    correction: 'changes it',
    hasOlder: true,
  },
  {
    route: 'InvoiceCreate',
    async fillIn() {
      await press('公司')
      await fill('请输入公司名称', '上海松果')
    },
    save: '保存发票抬头',
    field: '请输入纳税人识别号',
    texts: ['91310115MA1K4X7Q', '91310115MA1K4X7Z'],
    send: '*/invoice/save',
    search: '*/invoice/list',
    find: (data) => userOf(data).invoiceTitles.flatMap((one) => (one.company === '上海松果' ? one.taxpayerCode : [])),
    correction: 'changes it',
    hasOlder: true,
  },
  {
    route: 'DistributionWithdrawSetting',
    async fillIn() {
      await fill('姓名', '陆青杉')
      await fill('身份证号码', '31010119880912101X')
    },
    save: '保存',
    field: '联系方式',
    texts: ['19900001234', '19900004321'],
    send: '*/withdraw-address/*ate',
    search: '*/withdraw-address/list',
    find: (data) => userOf(data).payoutWays.flatMap((one) => (one.holderName === '陆青杉' ? one.mobile : [])),
    correction: 'changes it',
    hasOlder: true,
  },
  {
    route: 'PatientEdit',
    params: {type: 'add'},
    async fillIn() {
      await press('父母')
      await fill('姓名', '林建国')
      await fill('证件号', NUMBER)
    },
    save: '添加',
    field: '手机号',
    texts: ['19900001234', '19900004321'],
    send: '*/patient/*a*e',
    search: '*/patient/list',
    find: (data) => userOf(data).patients.flatMap((one) => (one.certificateNumber === NUMBER ? one.mobile : [])),
    correction: 'changes it',
  },
  {
    route: 'CreateCertification',
    async fillIn() {
      await fill('真实姓名', '林建国')
      await fill('身份证号码', NUMBER)
    },
    save: '确定',
    // The choice is made with an accessibility action, because the picker is an adjustable element
    // and not a text field.
    async field(sex) {
      await press('性别')
      await change(() =>
        fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
          nativeEvent: {actionName: sex === '男' ? 'decrement' : 'increment'},
        }),
      )
      await press('确定')
      await pass(500)
    },
    texts: ['男', '女'],
    send: '*/certification/*a*e',
    search: '*/certification/list',
    // "1" becomes index 0 and "2" index 1, so the result can be compared with `texts`.
    find: (data) =>
      userOf(data).certifiedPeople.flatMap((one) =>
        one.certificateNumber === NUMBER ? SEXES[Number(one.gender) - 1] : [],
      ),
    correction: 'changes it',
  },
  {
    route: 'InvoiceList',
    params: {from: 'order', orderId: 701700},
    as: mobiles.shopper,
    // Nothing is typed here. The two texts are titles that exist already, and one of them is
    // pressed.
    field: (title) => press(new RegExp(title)),
    texts: ['林小满', '上海望潮文化传播有限公司'],
    save: '确定',
    send: '*/supplemental-invoice',
    search: '*/trade/order/detail',
    find: (data) => shopperOf(data).requestedInvoices.map(({invoice}) => invoiceNameOf(invoice)),
    correction: 'is not sent',
  },
  {
    route: 'CreateComment',
    params: {commentId: 720000},
    as: mobiles.shopper,
    field: '分享你的看法，给其他人一个参考哦~',
    texts: ['很好', '一般'],
    save: '提交',
    send: '*/order/comment',
    search: '*/comment/query',
    // Another comment, or one without an added text, makes the condition falsy, and the empty list
    // then drops it.
    find: ({evaluations}) => evaluations.flatMap(({id, addition}) => (id === 720000 && addition?.text) || []),
    correction: 'is not sent',
  },
  {
    route: 'MerchantApply',
    as: mobiles.shopper,
    // The shopper starts with an application that was refused, so that there is something to send
    // again.
    before: ({setData}) => setData({users: {90001: {merchantApplication: refused}}}),
    field: '企业名称',
    texts: ['青山药业', '青山大药房'],
    async save() {
      // Only boxes without a tick are pressed. The form is saved several times, and another press
      // would take the tick away.
      for (const box of screen.queryAllByRole('checkbox', {name: '同意', checked: false})) await press(box)
      await press('提交')
      await press('确认')
    },
    send: '*/merchant/apply',
    search: '*/merchant/query/current',
    find(data) {
      const {name, authentication} = shopperOf(data).merchantApplication!
      // The refused application is stored from the start, so a record counts only when it is
      // waiting for a decision.
      return authentication?.auditStatus === 'WAITING' ? [name] : []
    },
    correction: 'is not sent',
  },
  {
    route: 'DistributionApply',
    as: mobiles.shopper,
    fillIn: () => press('我已阅读并完全同意接受'),
    field: '请输入姓名',
    texts: ['林小满', '林晓满'],
    save: '立即加入',
    send: '*/distribute/apply/create',
    search: '*/distributor/detail',
    // Before anything has arrived there is no application, and the filter turns this into an empty
    // list.
    find: (data) => [shopperOf(data).distributor?.applyRecord?.distributor?.realName].filter(Boolean),
    correction: 'is not sent',
  },
  {
    route: 'UpdatePhone',
    as: mobiles.shopper,
    async fillIn() {
      await proveNumber()
      await press('下一步')
    },
    async field(number) {
      // The number is entered again before the last save. If it is already there, no other code is
      // needed.
      if (screen.queryByDisplayValue(number)) return // It has been proved.
      await fill('新手机号', number)
      await pass(61_000) // Another code can be sent only after a minute.
      await proveNumber()
    },
    texts: ['19900007771', '19900007772'],
    save: '完成',
    send: '*/mobile/reset',
    search: '*/current-user',
    // Joins the stored number with the one that the app holds, and leaves out the old one. If the
    // two held different new numbers, the list would have two entries and the test would fail.
    find: (data) => without(uniq([shopperOf(data).profile.mobile, getCommonData().user.mobile]), mobiles.shopper),
    correction: 'is not sent',
  },
  {
    route: 'ReturnDelivery',
    params: {roid: 712000},
    as: mobiles.shopper,
    fillIn: () => fill('物流公司', '松果速运'),
    field: '物流单号',
    texts: ['SG1', 'SG2'],
    save: '提交',
    send: '*/buyer/return',
    search: '*/buy/detail/*',
    find: ({afterSales}) => [afterSales[712000]!.returned?.code],
    correction: 'is not sent',
    says: (code) => `提交成功 松果速运 ${code}`,
  },
  {
    route: 'HealthyBeansExchange',
    params: {cardNo: '310000900011', merchantId: 31, pointTypeId: 1},
    as: mobiles.shopper,
    // 500 points are enough for either amount that the test exchanges.
    before: ({setData}) =>
      setData({users: {90001: {points: [{id: 1, at: Date.now(), amount: 500, reason: '购物', merchantId: 31}]}}}),
    field: (points) => fill(/^数量/, points),
    texts: ['100', '200'],
    save: '立即兑换',
    send: '*/point/exchange',
    search: '*/queryMerchantPoint',
    // An exchange is stored as a negative amount, so -200 becomes "200". The 500 points from the
    // start are skipped.
    find: (data) => shopperOf(data).points.flatMap(({amount}) => (amount < 0 ? `${-amount}` : [])),
    correction: 'is not sent',
    says: (points) => `兑换成功，已用${points}积分`,
  },
]

/** What happens to the first request and to the corrected one. If an answer is lost, the search for the record fails too. */
const losses = [
  {when: 'the request is lost, and the corrected one fails', does: 'offline', next: 'fail'},
  {when: 'no request arrives, and the next answer is lost', does: 'offline', where: '/api/*', next: 'lose-answer'},
  {when: 'the answer is lost, and the corrected request too', does: 'lose-answer', next: 'offline'},
  {when: 'both answers are lost', does: 'lose-answer', next: 'lose-answer'},
  {when: 'the answer is lost, and nothing is corrected', does: 'lose-answer', next: undefined},
]

// Each form goes through each loss as a test of its own.
test.each(forms.flatMap((form) => losses.map((loss) => ({...form, ...loss}))))(
  'what $route says is what is stored: $when',
  async ({route, params, as = mobiles.employee, before, does, where, next, ...form}) => {
    const {fillIn, field, texts, send, search, find, hasOlder, correction, says} = form
    const [first, corrected] = texts
    const type = typeof field === 'string' ? (text: string) => fill(field, text) : field
    const save = typeof form.save === 'string' ? () => press(form.save as string) : form.save
    const options = {as, ...(before && {before})}
    const {sandbox, shown} = await openPage(route as 'About', params as undefined, options)
    // Saves once while `where` is in trouble. Unless told otherwise, this is the request that
    // stores the record.
    async function saveInTrouble(text: string, trouble: string, where = send) {
      await type(text)
      // The delay keeps the request open long enough for the search to be cut off before the
      // answer is due.
      await sandbox.trouble(send, {does: 'slow', ms: 500, times: 1})
      await sandbox.trouble(where, {does: trouble} as never)
      await save()
      // This comes after the save, so a search that the form makes before sending still works.
      // Only the one after the lost answer fails.
      if (trouble === 'lose-answer') await sandbox.trouble(search, {does: 'offline'})
      await pass(500)
      // Leaves no rule behind for the next try.
      await sandbox.endTrouble()
    }
    if (hasOlder) {
      await fillIn?.()
      await type(first)
      await save()
      await pass(500)
      // Makes sure that the older record is really there, since the last check counts it.
      expect(find(await sandbox.getData())).toEqual([first])
      // Opens a new form on top, which must not take the older record for its own.
      await change(() => NavigationService.push(route as 'About'))
    }
    await fillIn?.()
    await saveInTrouble(first, does, where)
    // The form must not close as if it had saved.
    expect(shown().name).toBe(route)

    // A lost answer means that the server has stored the record. In the other cases nothing has
    // arrived.
    const hasArrived = does === 'lose-answer'
    // Without a second try there is no correction that could be held back.
    const isUnsent = hasArrived && !!next && correction === 'is not sent'
    if (next) {
      await saveInTrouble(corrected, next)
      // If the correction is held back, the form knows that the first try has arrived, so it
      // needn't stay open.
      if (!isUnsent) expect(shown().name).toBe(route)
    }
    // The text that must be stored in the end. It is the first one if nothing was corrected or the
    // correction was held back.
    const made = next && !isUnsent ? corrected : first
    // The last save runs without trouble. After a lost answer it must recognise what is stored and
    // not make it twice.
    if (!isUnsent) {
      await type(made)
      await save()
    }
    if (says) expect(screen.getByText(says(made))).toBeOnTheScreen()
    await pass(3000) // The page's own message has closed by then.
    // Forms with a message of their own name what was sent, so the general one must not appear
    // there.
    expect(screen.queryAllByText(UNSENT)).toHaveLength(isUnsent && !says ? 1 : 0)
    expect(shown().name).not.toBe(route)
    const isAnother = hasArrived && !!next && correction === 'makes another one'
    // Gives the first text once for each reason that applies. In NeedRegister, if both answers are
    // lost, the older need and the first try both stay, and with the corrected one there are
    // three.
    const older = [hasOlder, isAnother].flatMap((is) => (is ? first : []))
    // Both sides are sorted, because the order in which records are stored doesn't matter. A
    // double would make the list longer.
    expect(find(await sandbox.getData()).toSorted()).toEqual([...older, made].toSorted())
  },
)
