/*
 * Demos of the code panel: an ordinary card, and long texts in a panel lower than its usual 520.
 */
import type {Demos} from '@/kit/demo'
import {MemberCodePanel} from './panel'

export default {
  会员码: () => <MemberCodePanel cardNo="310000900011" storeName="松果湾药房（上海）" />,
  很长的名称和卡号: () => (
    <MemberCodePanel
      cardNo="SG20190412ABCDEFGHIJ"
      storeName="松果湾健康药房连锁有限公司上海市浦东新区金桥出口加工区云栖仓储园旗舰店暨海外专营店体验中心及会员服务部"
      style={{maxHeight: 440}}
    />
  ),
} satisfies Demos
