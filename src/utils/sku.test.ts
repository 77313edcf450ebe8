/*
 * Checks which values a buyer can press and which SKU the resulting choice finds. Short names such
 * as "红/S" are turned into SKUs, so each case reads as a small table of packs.
 */
import {choiceOf, findSku, goesWith, pressValue} from './sku'
import type {SkuChoice} from './sku'

const sku = (name: string, isOnSale = true) => {
  // Without a third part, the SKU has no 款式 attribute at all.
  const [colour = '', size = '', shape] = name.split('/')
  const values = Object.entries({颜色: colour, 尺寸: size, ...(shape && {款式: shape})})
  return {
    name,
    skuStatusDict: isOnSale ? 'ENABLED' : 'DISABLED',
    attributes: values.map(([attrKey, attrVal]) => ({attrKey, attrVal})),
  }
}
/**
 * Green exists only in M and is sold out, so no case offers it.
 */
const clothes = [sku('红/S'), sku('红/M'), sku('蓝/S'), sku('绿/M', false)]
const value = (attrVal: string) => ({attrKey: 'SM'.includes(attrVal) ? '尺寸' : '颜色', attrVal})

test.each<{choice: SkuChoice; offered: string; why: string}>([
  {choice: {}, offered: '红蓝SM', why: 'everything on sale'},
  {choice: {颜色: '红', 尺寸: 'S'}, offered: '红蓝SM', why: 'each value goes with the one in the other row'},
  {choice: {颜色: '蓝', 尺寸: 'S'}, offered: '红蓝S', why: 'there is no blue M'},
  {choice: {颜色: '蓝'}, offered: '红蓝S', why: 'a choice does not grey the other values of its row'},
  {choice: {颜色: '绿', 尺寸: 'M'}, offered: '红', why: 'from a pack that is sold out, the other row leads on'},
])('with $choice one can press $offered: $why', ({choice, offered}) => {
  expect([...'红蓝绿SM'].filter((one) => goesWith(clothes, choice, value(one))).join('')).toBe(offered)
})

test('with three rows, values need to match only in pairs, so that the buyer never gets stuck', () => {
  const skus = [sku('红/S/长袖'), sku('蓝/S/短袖'), sku('蓝/M/长袖')]
  const choice = {颜色: '红', 尺寸: 'S', 款式: '长袖'}
  // Blue goes with S in one SKU and with 长袖 in another, though no single SKU has all three, as the
  // next line shows.
  expect(goesWith(skus, choice, value('蓝'))).toBe(true)
  expect(findSku(skus, {...choice, 颜色: '蓝'})).toBeUndefined()
})

test('pressing other values leads from one pack to another', () => {
  const red = pressValue(choiceOf(clothes[2]), value('红'))
  expect(findSku(clothes, red)?.name).toBe('红/S')
  expect(findSku(clothes, pressValue(red, value('M')))?.name).toBe('红/M')
  // Pressing the chosen red again removes it, which leaves only the size.
  const halfway = pressValue(red, value('红'))
  expect(halfway).toEqual({尺寸: 'S'})
  // A SKU without attributes must not count as a match for an incomplete choice.
  expect(findSku([{attributes: null}, ...clothes], halfway)).toBeUndefined()
})
