/*
 * Shows the open groups of a running group purchase, so that a buyer can join one that a stranger
 * has begun. The bar has the first two groups, and the sheet has them all. Both draw on one
 * answer, which is fetched again whenever a countdown ends. Whether the sheet is open is the
 * parent's state, while the chosen group is kept here. Joining hands the group and the promotion
 * to the SKU sheet.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {postApiTradeMarketGroupProcessingGroupSearch} from '@/api/trade/group-buying'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {useAnswer} from '@/hooks/use-answer'
import {outOfReach} from '@/kit/out-of-reach'
import {useItemDetail} from '../../data/context'
import type {OpenSkuSheet} from '../../data/context'
import {runningPromotionOf} from '../../data/promotion'
import {GroupRow} from './group-row'
import {GroupSheet} from './group-sheet'
import {styles} from './style'
import {GroupTitle} from './title'

interface Props {
  isListOpen: boolean
  setListOpen: (isOpen: boolean) => void
  openSkuSheet: OpenSkuSheet
}

export function GroupBar(props: Props) {
  const {dynamicData} = useItemDetail()
  const {sku} = dynamicData
  const promotion = runningPromotionOf(dynamicData)
  // The hooks for loading and choosing are in a component of their own, because they couldn't
  // follow this early return.
  if (!sku || promotion?.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing) return null
  const {id, isPasserbyGroup} = promotion.activity
  // The key starts afresh for another promotion, so a group chosen in the former one isn't kept.
  return isPasserbyGroup && <OpenGroups key={id} {...props} promotionId={id} shopSkuId={sku.id} />
}

function OpenGroups({
  promotionId,
  shopSkuId,
  isListOpen,
  setListOpen,
  openSkuSheet,
}: Props & {promotionId: number; shopSkuId: number}) {
  const answer = useAnswer(postApiTradeMarketGroupProcessingGroupSearch, {promotionId, shopSkuId})
  // Empty while the answer is pending, so the bar stays away and the skeleton stands in its place.
  const groups = answer.data ?? []
  const [chosenId, setChosenId] = useState<number>()
  // Sets the choice each time. A row passes its id and leads straight to that group, while the
  // title passes none, which drops an earlier choice and shows the list.
  const open = (id?: number) => {
    setChosenId(id)
    setListOpen(true)
  }
  // The sheet doesn't depend on there being groups. When the last one ends, an open sheet stays
  // and says that there are none.
  return (
    <>
      {answer.isPending && (
        <Section>
          <Skeleton fits style={styles.skeleton}>
            <SkeletonBlock height={22} />
            <SkeletonBlock height={52} />
          </Skeleton>
        </Section>
      )}
      {groups.length > 0 && (
        <View {...outOfReach(answer.isOutdated)}>
          <Section title={<GroupTitle groups={groups} />} onTitlePress={() => open()}>
            <View>
              {groups.slice(0, 2).map((group, place) => (
                <GroupRow
                  key={group.id}
                  group={group}
                  onJoin={open}
                  onEnd={answer.refetch}
                  style={place > 0 && styles.ruled}
                />
              ))}
            </View>
          </Section>
        </View>
      )}
      <GroupSheet
        visible={isListOpen}
        groups={groups}
        chosenId={chosenId}
        onChoose={setChosenId}
        onEnd={answer.refetch}
        onJoin={(id) => openSkuSheet('group-purchase-selected', {groupInfo: {id, promotionId}})}
        onClose={() => setListOpen(false)}
      />
    </>
  )
}
