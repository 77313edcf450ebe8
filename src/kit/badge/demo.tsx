/*
 * Shows badges around an icon for the demo list. `each` turns lists of props into one component
 * that draws a badge for each list entry.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {KitIcon} from '@/kit/icon'
import {dotColorMap} from './style'
import {Badge} from '.'

const row = {flexDirection: 'row', flexWrap: 'wrap', gap: 32, padding: 8} as const

const each = (...all: ComponentProps<typeof Badge>[]) =>
  function BadgeDemo() {
    return (
      <View style={row}>
        {all.map((props, index) => (
          <Badge key={index} {...props}>
            <KitIcon name="store" size={28} />
          </Badge>
        ))}
      </View>
    )
  }

/**
 * The first dot has the sheet's own colour. The others follow `dotColorMap`, so a new name there
 * shows up by itself.
 */
export default {
  数字: each({text: 5}, {text: 28}, {text: 100}, {text: 0}),
  文字: each({text: '拼主'}, {text: '新人专享'}),
  圆点: each({dot: true}, ...Object.keys(dotColorMap).map((dotColor) => ({dot: true, dotColor}))),
} satisfies Demos
