/*
 * Shows three cells side by side in a section, with different icons, sizes and labels.
 */
import {View} from 'react-native'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {LinkItem} from '.'

/**
 * Each cell has `flex: 1`, so in a row they share the width evenly.
 */
const row = {flexDirection: 'row'} as const

/**
 * The second cell has no text, so its `aria-label` has to name it. Cells without `iconSize` fall
 * back to "md".
 */
const Cells = () => (
  <DemoPage>
    <Section>
      <View style={row}>
        <LinkItem icon="wallet" iconSize="big" iconColor={themes.$primaryColor} to="Orders" query={{tab: 'unpaid'}}>
          <Text>待付款</Text>
        </LinkItem>
        <LinkItem icon="setting" iconColor={themes.$darkGray} to="UserSetting" aria-label="设置" />
        <LinkItem icon="message" iconColor={themes.$darkGray} to="MessageCenter">
          <Text>消息</Text>
        </LinkItem>
      </View>
    </Section>
  </DemoPage>
)

export default {cells: Cells} satisfies Demos
