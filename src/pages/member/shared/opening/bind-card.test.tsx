/*
 * Renders BindCard by itself to check that dates are readable in the forms they come in, and that
 * a bound card offers no button.
 */
import {render, screen} from '@testing-library/react-native'
import type {OldCard} from '@/api/member/card'
import {BindCard} from './bind-card'

/**
 * Neither of the two times is set here, so each case adds just those it tests.
 */
const card: OldCard = {
  cardNo: 'SG1',
  storeCode: 'POS302',
  merchantId: 31,
  merchantName: '松果湾药房',
  storeName: '',
  storePic: '',
  integral: 350,
}

test.each([
  {why: 'texts', card: {openCardTime: '2023-05-06 10:11:12', lastConsumptionTime: ''}, shown: ['2023-05-06', '无']},
  {why: 'milliseconds', card: {openCardTime: new Date(2024, 0, 2).getTime()}, shown: ['2024-01-02', '-']},
  {why: 'nothing', card: {}, shown: ['-', '-']},
])('the date of a card is readable if it comes as $why', ({card: times, shown}) => {
  // The last case shows "-" for both times, so the check below must allow several matches.
  render(<BindCard card={{...card, ...times}} storeName="梧桐里店" onBind={() => {}} />)
  for (const text of ['梧桐里店', '350', ...shown]) expect(screen.getAllByText(text)).toBeTruthy()
})

test('the card that is already bound can’t be bound again', () => {
  // The equal card numbers mark this card as the bound one, which replaces the button with a
  // label.
  render(<BindCard card={card} boundCardNo="SG1" onBind={() => {}} />)
  expect(screen.getByText('当前绑定')).toBeTruthy()
  expect(screen.queryByRole('button')).toBeNull()
})
