/*
 * Checks how `offersOf` sorts, filters and splits the backend's operation codes into buttons and a
 * menu. The labels are compared after translation, so a changed text fails here too.
 */
import {t} from '@/services/intl'
import {offersOf} from './operations'

// In the first case the two main codes are reversed to courier, deliver; logistics fills the third
// button and the cancellation goes to the menu. In the fourth, the unknown code uses up one of
// three places, which leaves two buttons.
test.each([
  {
    why: 'main operations come first, in reverse sequence',
    operationList: ['DELIVER', 'CALL_COURIER', 'CHECK_LOGISTICS', 'CANCEL_EXPRESS'],
    buttons: ['呼叫快递', '发货', '物流详情'],
    menu: ['取消快递'],
  },
  {
    why: 'a reviewed order can’t be cancelled or refunded',
    isReviewed: true,
    operationList: ['CANCEL_FULFILMENT', 'PART_REFUND', 'ORDER_REVIEW'],
    buttons: ['订单复核'],
  },
  {
    why: 'a fourth main operation goes into the menu',
    operationList: ['VERIFY_PICK_UP_CODE', 'CALL_DELIVERY_RIDER', 'CALL_COURIER', 'DELIVER'],
    buttons: ['发货', '呼叫快递', '呼叫骑手'],
    menu: ['校验自提码'],
  },
  {
    why: 'an unknown code keeps its place, but shows nothing',
    operationList: ['SOMETHING_NEW', 'SELF_EMP', 'PART_REFUND', 'CHECK_PRESCRIPTION'],
    buttons: ['自配送', '部分退款'],
    menu: ['查看处方'],
  },
  {why: 'an order without operations has no buttons', operationList: null, buttons: []},
])('$why', ({operationList, isReviewed = false, buttons, menu = []}) => {
  const offered = offersOf({id: 1, operationList, isReviewed})
  expect(offered.buttons.map(({text}) => t(text))).toEqual(buttons)
  expect(offered.menu.map(({text}) => t(text))).toEqual(menu)
})
