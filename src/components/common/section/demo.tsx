/*
 * Shows cards without a title, with a plain one and with one that can be pressed, and then a title
 * too long for one line.
 */
import {InfoRow} from '@/components/common/info-row'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Section} from '.'

const words = (
  <Text style={{fontSize: 14, lineHeight: 20}}>请置于阴凉干燥处，避免儿童接触。开封后请在三个月内用完。</Text>
)

export default {
  几张卡片: () => (
    <DemoPage>
      <Section>{words}</Section>
      <Section title="贮藏方法">{words}</Section>
      <Section title="我的订单" extra="全部订单" onTitlePress={() => Toast.info('全部订单')}>
        <InfoRow label="待付款" value={2} />
        <InfoRow label="待收货" value={0} />
      </Section>
    </DemoPage>
  ),
  // The title may wrap to a second line, while the extra text stays on one and takes at most half
  // of the width.
  很长的标题: () => (
    <DemoPage>
      <Section title="安心大药房（人民广场地铁站二号出口旗舰店）" extra="等待骑手取货">
        {words}
      </Section>
    </DemoPage>
  ),
} satisfies Demos
