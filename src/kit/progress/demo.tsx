/*
 * Shows the bar empty, partly filled and full, with its choices of height, colour, track and
 * position, and with its growth on a change of value.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Progress} from '.'

/**
 * The bar lies inside the track with square corners of its own, so the track must clip it.
 */
const round = {overflow: 'hidden', borderRadius: 3} as const

/**
 * Each press switches between 60 and 90, and the bar starts again from 0 both times.
 */
function Growing() {
  const [percent, setPercent] = useState(60)
  return (
    <View style={{gap: 12}}>
      <Progress percent={percent} height={6} appearTransition style={round} aria-label="会员成长值" />
      <Button onPress={() => setPercent(percent === 60 ? 90 : 60)}>换一个值</Button>
    </View>
  )
}

export default {
  空: () => <Progress height={6} />,
  四成: () => <Progress percent={40} height={6} />,
  // 150 is cut to 100, so the bar ends with the track.
  满: () => <Progress percent={150} height={6} />,
  圆角和颜色: () => <Progress percent={40} height={6} style={round} barStyle={{backgroundColor: '#E3B860'}} />,
  没有底色: () => <Progress percent={40} height={6} hasTrack={false} />,
  固定在上边: () => (
    <View style={{height: 48, backgroundColor: '#fff'}}>
      <Progress percent={40} height={2} position="fixed" />
    </View>
  ),
  // Without `height` the track takes the 24 points of the view around it.
  占满高度: () => (
    <View style={{height: 24}}>
      <Progress percent={40} />
    </View>
  ),
  生长: Growing,
} satisfies Demos
