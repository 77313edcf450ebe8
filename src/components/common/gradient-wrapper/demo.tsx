/*
 * Shows `GradientWrapper` as a banner that gets its padding and round corners through `style`.
 */
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {GradientWrapper} from '.'

export default {
  横幅: () => (
    <GradientWrapper start="#FF3868" end="#FF7097" style={{padding: 16, borderRadius: 8}}>
      <Text style={{color: '#fff'}}>新人专享 满99减20</Text>
    </GradientWrapper>
  ),
} satisfies Demos
