/*
 * Draws the tabs that stand for the parts of an item's page. The parent owns the active tab and
 * does the scrolling: a press only reports the tab through `onTab`, and the highlight follows once
 * `activeTab` changes.
 */
import type {MessageId} from '@/locales/zh-cn'
import {Touchable} from '@/components/common/touchable'
import {Animation} from '@/kit/animation'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useItemDetail} from '../data/context'
import {styles} from './style'

export type ItemTab = 'item' | 'evaluation' | 'detail' | 'recommend'

/**
 * The order of these entries is the order of the tabs. The `Record` type makes a new `ItemTab`
 * without a title fail to compile.
 */
const titles: Record<ItemTab, MessageId> = {
  item: 'trade.itemDetail.commodity',
  evaluation: 'trade.itemDetail.evaluation',
  detail: 'trade.itemDetail.forMoreInformation',
  recommend: 'trade.itemDetail.recommend',
}

const TABS = Object.keys(titles) as ItemTab[]

interface Props {
  activeTab: ItemTab
  onTab: (tab: ItemTab) => void
}

/** The tabs lie over the scrolled page, so nothing moves when they appear. */
export function TabStrip({activeTab, onTab}: Props) {
  const {isInternal, isPointsMall} = useItemDetail()
  // In the internal mall and the points mall the tab for recommendations is left out.
  const tabs = isInternal || isPointsMall ? TABS.filter((tab) => tab !== 'recommend') : TABS
  return (
    <Animation name="fadeIn" duration={150} role="tablist" style={styles.strip}>
      {tabs.map((tab) => (
        <Touchable key={tab} role="tab" aria-selected={tab === activeTab} style={styles.tab} onPress={() => onTab(tab)}>
          <Text numberOfLines={1} style={[styles.tabText, tab === activeTab && styles.activeTabText]}>
            {t(titles[tab])}
          </Text>
        </Touchable>
      ))}
    </Animation>
  )
}
