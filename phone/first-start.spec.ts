// Leads from the first start to the cashier, on a phone without the shop's own native modules.
import {expect, test} from '@playwright/test'
import {SMS_CODE} from '../sandbox/sample/accounts'
import {personWith} from './person'
import {createPhone} from './phone'

test('the first start leads to the cashier', async () => {
  const phone = await createPhone({isNew: true})
  const {press, fill, sees, findPicture} = personWith(phone)
  await phone.start()
  await press('同意')
  if (phone.hasBackKey) await press('同意') // This allows the app to locate the phone.
  await press('关闭') // This closes the offer of a free member card.
  await press('我的')
  await press('我已阅读并同意')
  await fill('手机号', '19912340000')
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
  sees('支付订单')
  expect(phone.faults).toEqual([])
})
