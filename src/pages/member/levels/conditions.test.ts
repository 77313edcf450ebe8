/*
 * Checks how conditionsOf reads a missing tree, a single leaf and groups within groups. Found
 * conditions are reduced to label, target and difference before they are compared.
 */
import type {LevelCondition} from '@/api/member/levels'
import {conditionsOf} from './conditions'

/**
 * The extra fields are spread last, so they can replace left, as the named leaf does.
 */
const leaf = (code: string, value: number, more?: Partial<LevelCondition>): LevelCondition => ({
  left: {code, name: ''},
  right: {value},
  ...more,
})
/**
 * The empty name makes the label come from the dictionary.
 */
const growth = leaf('SUM_EXPERIENCE', 1000, {difference: -300})
const spent = leaf('SUM_AMOUNT', 500)
/**
 * Its own name is used as the label, and a difference of 0 must stay 0 instead of turning into
 * undefined.
 */
const named = leaf('TRADE_TIMES', 3, {left: {code: 'TRADE_TIMES', name: '购买次数'}, difference: 0})

test.each([
  {why: 'nothing is needed', tree: undefined, single: undefined, several: []},
  {why: 'one condition', tree: growth, single: ['成长值', 1000, -300], several: []},
  {
    why: 'groups in groups',
    tree: {head: growth, tail: {head: spent, tail: named}},
    single: undefined,
    several: [
      ['成长值', 1000, -300],
      ['累计消费金额', 500, undefined],
      ['购买次数', 3, 0],
    ],
  },
])('the conditions of a level are read: $why', ({tree, single, several}) => {
  const found = conditionsOf(tree)
  const facts = ({label, target, difference}: (typeof found.several)[0]) => [label, target, difference]
  expect(found.single && facts(found.single)).toEqual(single)
  expect(found.several.map(facts)).toEqual(several)
})
