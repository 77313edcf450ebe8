/*
 * Renders the picture of three cart lines and checks which of them carry the insurance mark, found
 * by its accessibility label.
 */
import {render, screen} from '@testing-library/react-native'
import type {CartLine} from '@/api/trade/cart'
import {Picture} from './picture'

const operatorsMark = {itemFootMarkType: 'CUSTOMIZE', itemFootMark: 'https://pictures.example.com/new.png'}

test.each<{why: string; item?: Partial<CartLine['item']>; dlItemVO?: CartLine['dlItemVO']; isMarked: boolean}>([
  {why: 'the operator’s picture in its corner', item: operatorsMark, isMarked: false},
  {why: 'an insured item', item: {validMedicalInsuranceItem: true}, isMarked: true},
  {why: 'an item that another insurance covers', dlItemVO: {supportDlMedical: true}, isMarked: true},
])('with $why, a line is marked as insured: $isMarked', ({item, dlItemVO, isMarked}) => {
  const line = {id: 1, item: {id: 1, ...item}, dlItemVO} as CartLine
  render(<Picture line={line} isValid showLiving={false} onPress={() => undefined} />)
  // Hidden elements must be included, because screen readers skip the picture. Without the option
  // a mark that is present could go unfound.
  expect(!!screen.queryByLabelText('可用医保', {includeHiddenElements: true})).toBe(isMarked)
})
