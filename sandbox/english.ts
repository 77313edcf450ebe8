/*
 * Turns the Chinese texts of the sandbox into English in two ways. Refusals are looked up by their
 * code, while other texts are compared with whole-sentence patterns that carry names and amounts
 * over. The server tries the code first and then runs the strings of an answer through the
 * patterns. A text that neither knows stays Chinese, so a new message needs an entry in one of the
 * two.
 */
import {PASSWORD, SMS_CODE} from './sample/accounts'

/**
 * A code may be absent, hence `undefined` in the type. The server then sends the failure's own
 * message, which can still match a sentence below. Password and text message code come from the
 * sample accounts, so the hints agree with them.
 */
export const refusals: Record<string, string | undefined> = {
  'address.incomplete': 'Complete the address first',
  'address.phone.wrong': "Check the recipient's phone number",
  'certification.refused': "The name and the ID number don't belong together",
  'courier.time.invalid': 'Choose a time at which the courier can still come',
  'gift.card.bound': 'This gift card belongs to an account already',
  'gift.card.expired': 'This gift card has expired',
  'gift.card.returned': 'This gift card is being refunded',
  'gift.card.unknown': 'No gift card has this code',
  'request.unauthorized': 'Log in first',
  'reverse.amount.exceeded': "You can't get back more than you paid",
  'reverse.exchange.sold.out': 'There is not enough of it in stock. Choose something else',
  'reverse.quantity.exceeded': "That's more than you can still return",
  'reverse.reason.missing': 'Choose a reason',
  'reverse.type.refused': 'The order has changed, so this is no longer possible',
  'reverse.withdraw.late': "The seller has dealt with it already, so you can't withdraw it",
  'trade.contract.closed': 'This order is closed. Order again',
  'trade.contract.paid': 'This order is paid already',
  'trade.draft.unknown': 'This checkout has expired. Go back and check out again',
  'trade.order.cancelled': 'This order is cancelled',
  'trade.order.changed': 'The order has changed. Open it again',
  'trade.order.postponed': 'You can ask for more time only once',
  'trade.order.sold.out': 'Sold out, or no longer for sale',
  'trade.sku.missing': 'This product is no longer for sale',
  'trade.stock.short': 'There is not enough in stock',
  'uc.captcha.error': "These aren't the letters in the picture. Try again",
  'uc.login.failed': `The number or the password is wrong. The demo accounts have ${PASSWORD}`,
  'uc.mobile.error': 'Check the phone number',
  'uc.mobile.taken': 'This phone number has an account already',
  'uc.mobile.wrong': "This isn't the phone number of your account",
  'uc.password.mismatch': 'The two passwords differ',
  'uc.password.wrong': `The old password is wrong. The demo accounts have ${PASSWORD}`,
  'uc.sms.error': `This isn't the code in the text message. In this demo it is ${SMS_CODE}`,
  'uc.sms.expired': 'Get a new code by text message first',
}

/**
 * Each pattern is anchored at both ends, so a text is translated as a whole or not at all, and a
 * sentence quoted inside a longer text stays as it is. `$1` and `$2` put the captured parts back:
 * “满99元可用” becomes “Spend ¥99”. The captured word in the patterns for 健康豆 and 积分 is dropped,
 * because their English text has no `$1`.
 */
const sentences: [RegExp, string][] = [
  [/^满([\d.]+)元可用$/, 'Spend ¥$1'],
  [/^无门槛$/, 'No minimum'],
  [/^待付款订单正在使用$/, 'Used by an unpaid order'],
  [/^电子发票在订单完成后开具，可在订单中查看$/, "You'll find the e-invoice in your order once it is complete"],
  [/^未满([\d.]+)元，仅支持到店自提$/, 'Below ¥$1, pick-up only'],
  [
    /^(.+)未满([\d.]+)元，仅支持到店自提，请多选些商品或单独下单$/,
    '$1 delivers from ¥$2. Add more, or order its products separately',
  ],
  [/^收货地址超出(.+)的配送范围，请更换地址$/, "$1 doesn't deliver to this address. Choose another one"],
  [/^这些商品已经下单，或已从购物车移除$/, 'These products have been ordered, or have left your cart'],
  [/^处方已使用或已失效，请重新问诊$/, 'The prescription is used or has expired. See a doctor again'],
  [/^“(.+)”库存不足，其余商品仍可购买$/, 'There is not enough of “$1” in stock. You can buy the rest'],
  [/^“(.+)”已售罄或已下架，看看其他商品吧$/, '“$1” is sold out, or no longer for sale'],
  [/^该团已满员或已结束，请重新开团$/, 'This group is full or has ended. Start a new one'],
  [/^收货地址有变化，请确认后重新提交$/, 'The delivery address has changed. Check it, then order again'],
  [/^商品价格或优惠有变化，请确认后重新提交$/, 'A price or discount has changed. Check it, then order again'],
  [/^所选时间已约满，请重新选择$/, 'This time is fully booked. Choose another one'],
  [/^这笔尾款已经支付或已关闭$/, 'The balance is paid already, or the order is closed'],
  [/^还没到支付尾款的时间$/, "The balance can't be paid yet"],
  [/^(健康豆|积分)抵扣$/, 'Used for an order'],
  [/^(健康豆|积分)抵扣回退$/, 'Back from an order'],
  [/^退货扣回$/, 'Taken back after a refund'],
  [/^门店为您办理了退款$/, 'The store has refunded this for you'],
]

/**
 * Returns the text unchanged if no pattern fits, which is why it can be run over any string of an
 * answer, names included. The first fitting pattern wins.
 */
export function inEnglish(text: string) {
  // The patterns must not get the `g` flag: `test` would then remember its position between calls
  // and miss every other match.
  const [chinese, english] = sentences.find(([sentence]) => sentence.test(text)) ?? []
  return chinese && english ? text.replace(chinese, english) : text
}
