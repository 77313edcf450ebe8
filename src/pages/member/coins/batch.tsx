/*
 * Draws a batch of coins as a ticket with its amount, rule and dates, and stamps it if the coins
 * are used or expired. The status comes from the caller, not from the batch. The toggle mounts
 * Changes below the ticket, which then loads the log by the batch's ruleId and the card; later
 * presses switch between showing and hiding it.
 */
import {Activity, useState} from 'react'
import {View} from 'react-native'
import {COIN_STATUS} from '@/api/member/coins'
import type {CoinBatch, CoinStatus} from '@/api/member/coins'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {Changes} from './changes'
import {styles} from './style'

interface Props {
  batch: CoinBatch
  status: CoinStatus
  card: {merchantId?: number | string; cardNo?: string}
}

/**
 * An undefined stamp marks usable coins. It leaves out both the stamp's text and the oldStub
 * style.
 */
const stamps = {
  [COIN_STATUS.usable]: undefined,
  [COIN_STATUS.used]: 'common.couponItem.used',
  [COIN_STATUS.expired]: 'user.member.transaction.expired',
} as const

/** Coins that were given together, drawn like a ticket. The user can unfold a list of their changes. */
export function Batch({batch, status, card}: Props) {
  // Hidden changes stay mounted, so they aren't loaded again when the user unfolds them.
  const [changes, setChanges] = useState<'visible' | 'hidden'>()
  // There are three states: undefined before the first press, when nothing is mounted or
  // requested, then 'visible' and 'hidden' in turn. Undefined counts as closed here, so the first
  // press opens the list.
  const isOpen = changes === 'visible'
  const {ruleId, ruleName, useBeginDate, useEndDate} = batch
  // A missing amount becomes 0 once, here, so the stub, the line below it and Changes agree.
  const amount = batch.amount ?? 0
  const stamp = stamps[status]
  return (
    <View style={styles.batch}>
      <View style={styles.ticket}>
        <View style={[styles.stub, !!stamp && styles.oldStub]}>
          <Text style={styles.amount}>{amount}</Text>
          <Text style={styles.rule} numberOfLines={1}>
            {ruleId}
          </Text>
        </View>
        <View style={styles.facts}>
          <View style={styles.head}>
            <Text style={styles.name} numberOfLines={1}>
              {ruleName}
            </Text>
            {!!stamp && <Text style={styles.stamp}>{t(stamp)}</Text>}
          </View>
          <Text style={styles.detail}>{`${useBeginDate ?? ''}~${useEndDate ?? ''}`}</Text>
          <View style={styles.foot}>
            <Text style={styles.left}>{t('user.member.coins.left', {amount})}</Text>
            <Touchable
              aria-expanded={isOpen}
              style={styles.toggle}
              onPress={() => setChanges(isOpen ? 'hidden' : 'visible')}
            >
              <Text style={styles.detail}>{t('user.member.coins.changes')}</Text>
              <KitIcon name={isOpen ? 'up' : 'down'} size={12} color={themes.$colorIconBase} />
            </Touchable>
          </View>
        </View>
      </View>
      {changes && (
        <Activity mode={changes}>
          <Changes ruleId={ruleId} amount={amount} card={card} />
        </Activity>
      )}
    </View>
  )
}
