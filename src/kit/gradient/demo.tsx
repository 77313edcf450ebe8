/*
 * Shows the gradient with its default direction, level, diagonal and with a late change of colour.
 */
import type {ComponentProps} from 'react'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {NativeLinearGradient} from '.'

const demo = (props: ComponentProps<typeof NativeLinearGradient>) => () => (
  <NativeLinearGradient style={{padding: 24, borderRadius: 8}} {...props}>
    <Text style={{color: '#fff'}}>健康豆 1,280</Text>
  </NativeLinearGradient>
)

/**
 * Both points lie at half the height, so the colours run level.
 */
const left = {x: 0, y: 0.5}
const right = {x: 1, y: 0.5}

/**
 * With `locations: [0.5, 1]` the left half keeps the first colour.
 */
export default {
  从上到下: demo({colors: ['#2EB6AA', '#1B6E67']}),
  从左到右: demo({colors: ['#FEAB00', '#FF6B30'], start: left, end: right}),
  斜着: demo({colors: ['#5B6EE1', '#8A4FBF', '#E0569B'], start: {x: 0, y: 0}, end: {x: 1, y: 1}}),
  一半以后才变: demo({colors: ['#2EB6AA', '#1B4F8A'], start: left, end: right, locations: [0.5, 1]}),
} satisfies Demos
