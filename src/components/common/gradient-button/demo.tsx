/*
 * Shows `GradientButton` with one to three colours, with given stops, disabled and in other sizes.
 */
import type {ComponentProps} from 'react'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {GradientButton} from '.'

/**
 * An entry's props come after the defaults and replace them, so `style: undefined` takes the
 * height of 44 away.
 */
const demo = (props: ComponentProps<typeof GradientButton>) => () => (
  <GradientButton style={{height: 44}} onPress={() => Toast.info('已按下')} {...props}>
    提交订单
  </GradientButton>
)

const two = ['#99E678', '#2EB6AA']

export default {
  两种颜色: demo({colors: two}),
  自己的位置: demo({colors: two, locations: [0, 0.6]}),
  三种颜色: demo({colors: ['#FEAB00', '#FF6B30', '#E72420']}),
  一种颜色: demo({colors: ['#2EB6AA']}),
  不可按: demo({colors: two, disabled: true}),
  没有高度: demo({colors: two, style: undefined}),
  窄按钮: demo({colors: two, style: {width: 88, height: 32}, size: 'small'}),
} satisfies Demos
