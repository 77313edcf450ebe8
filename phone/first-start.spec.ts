// Leads from the first start to the payment, on a phone without the shop's own native modules.
import {expect, test} from '@playwright/test'
import {expo} from '../app.json'
import {SMS_CODE} from '../sandbox/sample/accounts'
import {findFaults} from './inspect'
import {personWith} from './person'
import {createPhone} from './phone'
import {listShown} from './screen'

// One long walk, in which each step needs the page that the step before it left. A failure early
// on therefore stops the rest.
test('the first start leads to the payment', async () => {
  const phone = await createPhone({isNew: true})
  const {press, fill, sees, findPicture} = personWith(phone)
  await phone.start()
  await press('同意')
  if (phone.hasBackKey) await press('同意') // This allows the app to locate the phone.
  await press('关闭') // This closes the offer of a free member card.
  await press('我的')
  await press('我已阅读并同意')
  await fill('手机号', '19912340000')
  // The picture's address holds the five characters of the code, and the group in the pattern
  // picks them out.
  await fill('图形验证码', findPicture(/\/captcha\/(\w{5})/)[1]!)
  await press('获取验证码')
  await fill('短信验证码', SMS_CODE)
  await press('登录')
  await phone.openLink('pkzr://items/301/10701')
  await press('立即购买')
  await press('立即购买')
  await press('请填写收货地址')
  await press('新建地址')
  await fill('收货人', '林小满')
  await fill('手机号', '19912340000')
  await fill('街道信息', '梧桐里小区')
  await fill('详细地址', '3号楼501室')
  await press('保存')
  await press('提交订单')
  // `sees` throws if the text isn't shown, so it is wrapped in a function for `toThrow` to call.
  // The sentence is what a failure prints.
  expect(() => sees('微信支付'), 'Nothing can open WeChat').toThrow()
  await press(/^确定支付/)
  sees('支付宝支付') // This is Alipay's web page.
  // Checked at the end, so that it covers the faults of the whole walk.
  expect(phone.faults).toEqual([])
})

test('people find a place by name, also if they refuse to be located', async () => {
  const phone = await createPhone({isNew: true})
  const {press, fill, sees} = personWith(phone)
  await phone.start()
  await press('同意')
  // Refuses where the first test agrees. The search below must work without a position.
  if (phone.hasBackKey) await press('不同意')
  await phone.openLink('pkzr://poi/picker')
  await fill('请输入收货地址', '梧桐里小区')
  sees('梧桐里小区')
  expect(phone.faults).toEqual([])
})

test('the app knows its version, and offers a newer one', async () => {
  const phone = await createPhone({link: 'pkzr://app/setting'})
  const {press, sees} = personWith(phone)
  await phone.start()
  // Taken from `app.json`, so a release needs no change here.
  sees(`版本号：${expo.version}`)
  // Set after the page has opened, so the offer must come from the press that follows.
  await phone.sandbox.setData({newVersion: {id: 9, num: '99.0.0', officialUrl: 'https://mall.example/app'}})
  await press(/版本更新/)
  sees('检测到新版本V99.0.0')
  await press('立即升级')
  expect(phone.faults).toEqual([])
})

test('headers make room for a status bar that comes late, and a page keeps its fields when it goes', async () => {
  const phone = await createPhone({hasStatusBar: false})
  const {fill} = personWith(phone)
  await phone.start()
  await phone.showStatusBar(true)
  expect(findFaults(phone)).toEqual([])

  await phone.openLink('pkzr://search/pop')
  // The pattern matches any label, as the field's name doesn't matter here.
  await fill(/./, '感冒')
  await phone.showStatusBar(false) // A camera or a video that fills the screen hides it.
  // Had the page been built anew when the bar went, the typed text would be gone.
  expect([...listShown(phone.look())].map(({node}) => node.props.text)).toContain('感冒')
})
