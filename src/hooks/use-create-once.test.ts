/*
 * Takes five pages that create records through up to three kinds of lost requests, against a
 * sandbox backend. Each case saves a record, opens the page again and types the same, loses
 * something while saving, then corrects one field and saves until it works. The stored data must
 * then hold the older record unchanged and a single corrected one, so a duplicate fails the test,
 * and so does an overwritten older record. The forms table supplies what differs between the
 * pages, and its find functions read the result.
 */
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {change, choosePictures, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import type {Data} from '../../sandbox/records'

interface Form {
  route: RouteName
  fillIn: () => Promise<unknown>
  save: string
  /** The field that is corrected, and what it holds before and after that. */
  field: string
  /**
   * The first text must sort before the second, since the final check compares a sorted list.
   */
  texts: [string, string]
  /** The requests that make the record and change it. */
  send: string
  /**
   * The requests that load the stored records, by which a page can find out what was made.
   */
  list: string
  /** What the field holds in each stored record that could be the form's. */
  find: (data: Data) => unknown[]
  /** The backend can't change the record afterwards. */
  isFinal?: boolean
}

const userOf = ({users}: Data) => users[90002]!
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
    list: '*/demand/pageByUser',
    // An empty list drops the records of others, while a duplicate shows as an extra text.
    find: (data) => userOf(data).needs.flatMap((need) => (need.registerName === '林小满' ? need.phoneNumber : [])),
    isFinal: true,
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
    list: '*/page-personal-article',
    find: ({articles}) => articles.flatMap(({title, content}) => (title === '春天的药箱' ? content : [])),
  },
  {
    route: 'CreateAddress',
    async fillIn() {
      await fill('姓名', '陆青杉')
      await fill('手机号', '19900004321')
      await change(() => NavigationService.handBack('CreateAddress', {poi: place}))
      await settle()
    },
    save: '保存',
    field: '详细地址',
    texts: ['A座801室', 'A座802室'],
    send: '*/address/save',
    list: '*/address/list',
    find: (data) => userOf(data).addresses.flatMap((one) => (one.receiverName === '陆青杉' ? one.detail : [])),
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
    list: '*/invoice/list',
    find: (data) => userOf(data).invoiceTitles.flatMap((one) => (one.company === '上海松果' ? one.taxpayerCode : [])),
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
    list: '*/withdraw-address/list',
    find: (data) => userOf(data).payoutWays.flatMap((one) => (one.holderName === '陆青杉' ? one.mobile : [])),
  },
]

/**
 * When the request is offline, no record is made. With a lost answer there is one, and the next
 * save has to correct it instead of adding another.
 */
const troubles = [
  {lost: 'the request', does: 'offline'},
  {lost: 'everything', does: 'offline'},
  {lost: 'the answer and the search for the record', does: 'lose-answer'},
] as const

test.each(
  forms.flatMap(({isFinal, ...form}) =>
    troubles.flatMap((trouble) => (isFinal && trouble.does === 'lose-answer' ? [] : {...form, ...trouble})),
  ),
)(
  'a record on $route that is like an older one is made once, and the older one stays, although $lost was lost',
  async ({route, fillIn, save, field, texts, send, list, find, lost, does}) => {
    const {sandbox, shown} = await openPage(route as 'About', undefined, {as: mobiles.employee})
    const [first, corrected] = texts
    const fillInAll = async () => {
      await fillIn()
      await fill(field, first)
    }
    await fillInAll()
    await press(save)
    await pass(500)
    expect(find(await sandbox.getData())).toEqual([first])

    await change(() => NavigationService.push(route as 'About'))
    await fillInAll()
    // The delay keeps the request under way after the press, so the list can still be cut off
    // before the search for the record.
    await sandbox.trouble(send, {does: 'slow', ms: 500, times: 1})
    await sandbox.trouble(lost === 'everything' ? '/api/*' : send, {does})
    await press(save)
    // This comes after the press, as the older records must load before the request goes out.
    if (does === 'lose-answer') await sandbox.trouble(list, {does: 'offline'})
    await pass(500)
    await sandbox.endTrouble()
    expect(shown().name).toBe(route)

    await fill(field, corrected)
    // A plain failure on the next try must not lead to a duplicate on the one after it.
    await sandbox.trouble(send, {does: 'fail', status: 500, times: 1})
    await press(save)
    expect(shown().name).toBe(route)
    await press(save)
    expect(find(await sandbox.getData()).toSorted()).toEqual([first, corrected])
  },
)
