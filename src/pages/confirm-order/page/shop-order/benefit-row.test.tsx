/*
 * Checks that a rebate promotion whose coupons have run out shows a warning in place of the row's
 * children, and that other promotions keep them.
 */
import {render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {BenefitRow} from './benefit-row'

test.each([
  {playType: 'FULL_REBATE', couponIsEnough: false, shows: '优惠券不足'},
  {playType: 'FULL_REBATE', couponIsEnough: true, shows: '去选择'},
  {playType: 'FULL_REBATE', couponIsEnough: null, shows: '去选择'},
  {playType: 'FULL_DEDUCTION', couponIsEnough: false, shows: '去选择'},
])('the promotion $playType shows "$shows" (enough coupons: $couponIsEnough)', ({shows, ...benefit}) => {
  const display = {key: 'full.rebate', details: {fee: 50, discount: 2}}
  render(
    <BenefitRow benefit={{...benefit, satisfied: true, display}}>
      <Text>去选择</Text>
    </BenefitRow>,
  )
  // One pattern matches all three texts, so a child drawn beside the warning would fail too.
  expect(screen.getAllByText(/^满50元，可返2张优惠券$|^优惠券不足$|^去选择$/).map(({children}) => children[0])).toEqual(
    ['满50元，可返2张优惠券', shows],
  )
})
