/*
 * Samples of the indexed list, with made-up doctors grouped by letter inside a view of fixed
 * height.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {IndexList} from '.'

/**
 * Character n here belongs to letter n in `LETTERS`, so both strings must stay equally long.
 */
const NAMES = '阿巴陈戴俄方高黄江康林马宁欧潘钱任孙唐王许杨赵'
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ'
/**
 * The sections get 1, 3, 5, 7 and 9 rows in turn, then 1 again.
 */
const sections = [...LETTERS].map((title, position) => ({
  title,
  data: Array.from({length: 1 + (position % 5) * 2}, (_, index) => `${NAMES[position]}医生 ${index + 1}`),
}))

const list = (props: Partial<ComponentProps<typeof IndexList<string>>>) => () => (
  <View style={{height: 420}}>
    <IndexList anchor highlight {...{sections}} {...props} />
  </View>
)

export default {
  字母索引: list({}),
  从某一字母开始: list({defaultIndex: 'k', stickySectionHeadersEnabled: true}),
  没有标题: list({
    defaultIndex: 8,
    // The empty header is measured as 0 high. That still counts as measured, so the list opens.
    renderSectionHeader: () => null,
    renderItem: (name, index) => (
      <Text style={{height: 40, lineHeight: 40, fontSize: 14}}>{`${index ? '' : '● '}${name}`}</Text>
    ),
  }),
  没有索引: list({anchor: false, header: <Text style={{padding: 12}}>全部医生</Text>}),
} satisfies Demos
