/*
 * Lists what was taken from one gift card and what came back to it, in pages of five. The route
 * names the card, `usePagination` loads its entries, and `Use` draws an entry as two lines: order
 * and amount, then date and remaining balance.
 */
import {View} from 'react-native'
import {getCardUseRecord} from '@/api/gift-cards'
import type {CardUse} from '@/api/gift-cards'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ShoppingCardRecord: {id: number}
  }
}

export default function GiftCardRecord() {
  // The request knows the card as `benefitId`, hence the new name. Without an `id` in the route, 0
  // is sent.
  const {id: benefitId = 0} = useRouteParams<'ShoppingCardRecord'>({id: 'number'})
  const list = usePagination({getData: getCardUseRecord, initArgs: {benefitId, pageSize: 5}})
  return (
    <PageContainer title={t('member.shoppingCard.giftCardUseRecord')}>
      <PagedList
        list={list}
        empty={<NoData kind="money" text={t('member.shoppingCard.noRecordYet')} />}
        renderItem={({item}) => <Use use={item} />}
      />
    </PageContainer>
  )
}

const TAKEN = 1

function Use({use: {eventId, type, delta, createdAt, remain}}: {use: CardUse}) {
  // `Number` lets the text '1' count like the number 1. Any other type, also a missing one, is
  // drawn as a return.
  const isTaken = Number(type) === TAKEN
  // A taken `delta` of 20 is shown as -20. A returned one keeps its sign and gets a label behind
  // it. A missing `remain` counts as 0.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.order}>{`${t('member.shoppingCard.orderNumber')} ${eventId ?? ''}`}</Text>
        <Text style={styles.amount}>
          {formatPrice({price: isTaken ? -Number(delta) : delta, isGain: true})}
          {!isTaken && <Text style={styles.back}>{t('member.shoppingCard.returnBack')}</Text>}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.detail}>{formatDate(createdAt)}</Text>
        <Text style={styles.detail}>{t('member.shoppingCard.lastAmount') + formatPrice({price: remain ?? 0})}</Text>
      </View>
    </View>
  )
}
