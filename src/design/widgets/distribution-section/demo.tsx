/*
 * Shows the section with a title and ids in two lists, then without a title and with older ids.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DistributionSection from '.'

export default {
  一般: () => (
    <DistributionSection {...demoProps({showTitle: true, titleText: '高佣好物', SHOP: '10501', VARIETY: '505,602'})} />
  ),
  没有标题: () => <DistributionSection {...demoProps({shopItemIds: '10501,30601'})} />,
} satisfies Demos
