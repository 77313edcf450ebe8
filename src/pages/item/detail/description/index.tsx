/*
 * Shows the item's description, facts and return policy under three tabs. `Description` takes what
 * it needs from the item context and passes it to the memoised `Panels`, which holds the open tab.
 * The texts stay mounted while hidden, whereas the facts are drawn only when open. The policy is
 * requested on the first press of its tab.
 */
import {memo, use, useMemo, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {getApiItemCategorySalePolicyQueryByCategory} from '@/api/item/category'
import {Answered} from '@/components/common/answered'
import {AutoHeightImage} from '@/components/common/auto-height-image'
import {NoData} from '@/components/common/no-data'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {watermarked} from '@/utils/picture-url'
import {IsCoveredContext, useItemDetail} from '../data/context'
import type {ItemStaticData} from '../data/records'
import {isPackageHidden} from '../pictures/picture-list'
import {blocksOf, fitted, CARD_WIDTH} from './blocks'
import {FactTables} from './fact-tables'
import {RichText} from './rich-text'
import {styles} from './style'

const titles = {
  detail: 'trade.itemDetail.detailTabDetail',
  facts: 'trade.itemDetail.detailTabArg',
  policy: 'trade.itemDetail.detailTabPolicy',
} as const

type Tab = keyof typeof titles

/**
 * The order of the keys in `titles` is the order of the tabs.
 */
const TABS = Object.keys(titles) as Tab[]

export function Description() {
  const {staticData, hasPaid} = useItemDetail()
  return <Panels item={staticData} isHidden={isPackageHidden(staticData, hasPaid)} />
}

/**
 * The context also changes with price, stock or address. Thanks to `memo` the web views below are
 * redrawn only if the item or `isHidden` changes.
 */
const Panels = memo(function Panels({item, isHidden}: {item: ItemStaticData; isHidden: boolean}) {
  const [tab, setTab] = useState<Tab>('detail')
  // Never goes back to false, so the policy's panel stays mounted once it has been opened.
  const [isPolicyWanted, setPolicyWanted] = useState(false)
  const {categoryId, otherAttributes} = item.itemInfo
  // With `null` in place of the request nothing is sent until the tab has been wanted.
  const policy = useAnswer(
    isPolicyWanted ? getApiItemCategorySalePolicyQueryByCategory : null,
    {categoryId},
    {once: true},
  )
  const open = (next: Tab) => {
    setTab(next)
    if (next !== 'policy') return
    setPolicyWanted(true)
    // On the first press there is no error yet, and the state set above starts the request. A
    // later press after a failure asks again; after a success it sends nothing.
    if (policy.isError) void policy.refetch()
  }
  return (
    <Section flush>
      <View role="tablist" style={styles.tabs}>
        {TABS.map((name) => (
          <Touchable
            key={name}
            role="tab"
            aria-selected={name === tab}
            style={[styles.tab, name === tab && styles.activeTab]}
            onPress={() => open(name)}
          >
            <Text numberOfLines={1} style={[styles.tabText, name === tab && styles.activeTabText]}>
              {t(titles[name])}
            </Text>
          </Touchable>
        ))}
      </View>
      <TextPanel isOpen={tab === 'detail'}>
        <Detail item={item} isHidden={isHidden} />
      </TextPanel>
      {tab === 'facts' && <FactTables groups={otherAttributes} />}
      {isPolicyWanted && (
        <TextPanel isOpen={tab === 'policy'}>
          <Answered answer={policy} empty={noPolicy()} isEmpty={({afterSalePolicyInfo}) => !afterSalePolicyInfo}>
            {({afterSalePolicyInfo}) => <Policy html={afterSalePolicyInfo!} />}
          </Answered>
        </TextPanel>
      )}
    </Section>
  )
})

/** A hidden text stays mounted, because a web view loads anew each time it is mounted. Its videos and sounds stop. */
function TextPanel({isOpen, children}: PropsWithChildren<{isOpen: boolean}>) {
  // A panel can add to the cover from outside but not lift it: if the whole page is covered, the
  // open tab is covered as well.
  const isCovered = use(IsCoveredContext) || !isOpen
  return (
    <View style={!isOpen && styles.hidden}>
      <IsCoveredContext value={isCovered}>{children}</IsCoveredContext>
    </View>
  )
}

const Detail = memo(function Detail({item, isHidden}: {item: ItemStaticData; isHidden: boolean}) {
  const {itemDetail, carousel} = item
  // `RichText` needs the same array on every draw. The list is rebuilt only when the texts or the
  // blurring change.
  const blocks = useMemo(() => blocksOf(itemDetail).map((html) => fitted(html, isHidden)), [itemDetail, isHidden])
  // With pictures but no HTML the page goes on: `RichText` then has no heights to wait for and
  // draws its children at once.
  if (!blocks.length && !carousel.length) return <NoData size="small" text={t('trade.itemDetail.detailEmpty')} />
  return (
    <RichText folds blocks={blocks}>
      <View style={styles.further}>
        {carousel.map((url, index) => (
          <AutoHeightImage
            key={index}
            source={{uri: watermarked.registration(url)}}
            width={CARD_WIDTH}
            height={CARD_WIDTH}
          />
        ))}
      </View>
    </RichText>
  )
})

const noPolicy = () => <NoData size="small" text={t('trade.itemDetail.noAfterSalesPolicy')} />

function Policy({html}: {html: string}) {
  // A literal array in the JSX would be a new one on each draw and would redraw the web view.
  const blocks = useMemo(() => [fitted(html)], [html])
  return (
    <View style={styles.policy}>
      <RichText blocks={blocks} />
    </View>
  )
}
