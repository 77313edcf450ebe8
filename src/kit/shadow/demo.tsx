/*
 * Shows the shadow around a short text: with the defaults, with a higher elevation and with a
 * colour.
 */
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Shadow} from '.'
import type {ShadowProps} from '.'

const box = (props: ShadowProps) => () => (
  <Shadow cornerRadius={8} style={{margin: 16, padding: 16}} {...props}>
    <Text>满99元免配送费</Text>
  </Shadow>
)

export default {
  一般: box({}),
  较高: box({elevation: 12, vOffset: 8}),
  有颜色: box({shadowColor: 'rgba(49, 183, 170, 0.4)'}),
} satisfies Demos
