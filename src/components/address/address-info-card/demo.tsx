/*
 * Shows the address card as plain information and as a choice. `onSelect` does nothing here, so a
 * press leaves the selection as it is.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {AddressInfoCard} from '.'

const address = {receiver: '林小满', mobile: '19900001234', detail: '上海市黄浦区梧桐里小区3号楼602室'}
/**
 * Long texts in Latin and Chinese script show how the card copes when they don't fit on one line.
 */
const long = {
  receiver: 'Alexandra Montgomery-Fitzgerald, Health Department',
  mobile: '19900001234',
  detail: '北京市朝阳区望京街道槐荫小区12号楼2单元501室，门口有一棵大槐树，请放在快递柜里，不要按门铃',
}

export default {
  只读: () => (
    <DemoPage>
      <AddressInfoCard {...address} />
    </DemoPage>
  ),
  // One card is selected and the other isn't, so both states can be compared, each together with
  // the default mark.
  可选: () => (
    <DemoPage>
      <AddressInfoCard {...address} selected isDefault onSelect={() => {}} />
      <AddressInfoCard {...long} isDefault onSelect={() => {}} />
    </DemoPage>
  ),
} satisfies Demos
