/*
 * Tests the order of the action buttons and which one is filled.
 */
import {StyleSheet} from 'react-native'
import {render, screen} from '@testing-library/react-native'
import {ActionButtons} from '.'
import type {Action} from '.'

/**
 * Without a `kind`, an action is neither the main one nor one that undoes something.
 */
const act = (text: string, kind?: Action['kind']): Action => ({text, kind, onPress() {}})

test.each([
  {
    why: 'the main action',
    actions: [act('支付', 'main'), act('取消订单', 'undo')],
    shown: ['支付', '取消订单'],
    filled: ['支付'],
  },
  {
    why: 'the first of two',
    actions: [act('删除', 'undo'), act('评价', 'main'), act('申请售后'), act('再次购买', 'main')],
    shown: ['评价', '申请售后', '再次购买', '删除'],
    filled: ['评价'],
  },
  {why: 'none', actions: [act('取消订单', 'undo'), act('修改地址')], shown: ['修改地址', '取消订单'], filled: []},
])('the buttons from the right are $shown, and $why is filled', ({actions, shown, filled}) => {
  // Texts are found in the order they are drawn. As the row is reversed, that order runs from the
  // right. A filled button is recognized by its white text.
  render(<ActionButtons actions={actions} />)
  const texts = screen.getAllByText(/./)
  expect(texts.map(({props}) => props.children)).toEqual(shown)
  const isWhite = (text: (typeof texts)[number]) => /^#fff/i.test(StyleSheet.flatten(text.props.style).color)
  expect(texts.filter(isWhite).map(({props}) => props.children)).toEqual(filled)
})
