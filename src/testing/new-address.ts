import {refresh} from '@/services/common-data'
import {fill, press} from './person'
import {change} from './time'

/** Opens the form for a new address from the sheet with the buyer's addresses, and fills it in. */
export async function typeNewAddress(receiver: string, door: string) {
  await press('新建地址')
  await fill('收货人', receiver)
  await fill('手机号', '19900004321')
  await change(() => refresh('autoPosition', {addressComponent: {adcode: '310101'}}))
  await fill('街道信息', '瞿溪路1077弄')
  await fill('详细地址', door)
}
