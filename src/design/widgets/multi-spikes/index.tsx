import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import type {CampaignGoods} from '@/api/item/product'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {FlowList} from '@/components/common/scroller/flow-list'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {listOf} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {t} from '@/services/intl'
import {SeckillCard} from './seckill-card'
import type {CardSettings} from './seckill-card'
import {ROW_HEIGHT, styles} from './style'
import {TimelineBar} from './timeline-bar'
import type {BarSettings} from './timeline-bar'
import {useSessions} from './use-sessions'

export interface Settings extends BarSettings, CardSettings {
  /** The ids of campaigns. */
  leads: (number | string)[]
}

const USUAL_GOODS = 4
/** These grey cards fill a screen. */
const MAX_SKELETONS = 8

/** Several flash sales of one day as tabs, and the goods of the chosen one. */
export default function FlashAddCart({designContext: settings}: DesignWidgetProps<Settings>) {
  const {sessions, session, selected, select, goods, isPending} = useSessions(listOf(settings.leads))
  if (isPending) {
    return (
      <View>
        <View style={styles.greyBar} />
        <View style={styles.list}>
          <GreyCards count={USUAL_GOODS} />
        </View>
      </View>
    )
  }
  if (!session) return null

  const face = () => {
    const rows = goods.data
    if (rows === undefined) {
      if (goods.isError) return <LoadFailed size="small" error={goods.error} onRetry={goods.refetch} />
      return <GreyCards count={Math.min(session.goodsQuery.ids.length, MAX_SKELETONS)} />
    }
    if (!rows?.length) return <NoData kind="products" size="small" text={t('design.multiSpikes.empty')} />
    return (
      <FlowList
        data={rows}
        itemsOf={itemsOf}
        rowHeight={ROW_HEIGHT}
        renderRow={(row) => row.shopSkuTO && <SeckillCard goods={row} status={session.status} settings={settings} />}
      />
    )
  }

  return (
    <View>
      <TimelineBar sessions={sessions} selected={selected} onSelect={select} settings={settings} />
      <View style={styles.list}>{face()}</View>
    </View>
  )
}

const itemsOf = ({shopSkuTO}: CampaignGoods) => [{id: `${shopSkuTO?.shopId}/${shopSkuTO?.shopItemId}`}]

const GreyCards = ({count}: {count: number}) => (
  <Skeleton fits>
    {range(count).map((place) => (
      <SkeletonBlock key={place} style={[styles.card, styles.greyCard]} />
    ))}
  </Skeleton>
)
