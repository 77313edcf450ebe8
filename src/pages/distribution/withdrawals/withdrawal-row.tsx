/*
 * Draws one withdrawal in the list, with its amount, creation time and status. A press opens the
 * detail page and passes on only the id, so that page loads the withdrawal itself.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {Withdrawal} from '@/api/distribute/withdraw'
import {Money} from '@/components/common/money'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {payoutStatuses} from '@/pages/distribution/shared/payout-status'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {styles} from './style'

/**
 * `memo` skips the drawing as long as the list passes the same withdrawal object, so a changed
 * withdrawal must arrive as a new object.
 */
export const WithdrawalRow = memo(function WithdrawalRow({withdrawal}: {withdrawal: Withdrawal}) {
  const {id, withdrawAmt = 0, createdAt, status = ''} = withdrawal
  // A status without an entry leaves out the text; the amount and the arrow stay.
  const label = payoutStatuses[status]
  return (
    <Touchable style={styles.row} onPress={() => NavigationService.navigate('DistributionWithdrawInfo', {id})}>
      <View style={styles.amount}>
        <Money amount={withdrawAmt} sideSize={16} color={themes.$darkGray} />
        <Text style={styles.time}>{formatDate(createdAt)}</Text>
      </View>
      {label && <Text style={[styles.status, {color: label.color}]}>{t(label.text)}</Text>}
      <Arrow />
    </Touchable>
  )
})
