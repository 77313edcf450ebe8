/*
 * Shows one customer of the distributor with their dates, number of orders and note. The note
 * comes from `useRemark` and not straight from the customer, and the same hook supplies the
 * function that starts editing.
 */
import {InfoRow} from '@/components/common/info-row'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {PersonCard} from '@/pages/distribution/shared/people'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {maskMobile} from '@/utils/mask'
import {styles} from './style'
import {useRemark} from './use-remark'
import type {ListedCustomer} from './use-remark'

/**
 * A time of 0 counts as missing, like null and undefined, and shows a dash rather than a day in
 * 1970.
 */
const timeOf = (time: number | null | undefined) => (time ? formatDate(time) : '-')

/**
 * The note is joined to the visible name, but the button's label has the name alone, so the label
 * stays the same when the note changes.
 */
export function CustomerCard({customer}: {customer: ListedCustomer}) {
  const {nickname, username, createdAt, orderRecentTime, orderQuantity} = customer
  const name = nickname || maskMobile(username) || '-' // Many people's user name is their phone number.
  const {remark, edit} = useRemark(customer, name)
  return (
    <PersonCard
      name={remark ? t('common.withNote', {text: name, note: remark}) : name}
      action={
        <Touchable aria-label={`${t('distribution.customer.remark')} ${name}`} style={styles.remark} onPress={edit}>
          <Text style={styles.remarkText}>{t('distribution.customer.remark')}</Text>
        </Touchable>
      }
    >
      <InfoRow label={t('distribution.income.created')} value={timeOf(createdAt)} />
      <InfoRow label={t('distribution.customer.latestOrderTime')} value={timeOf(orderRecentTime)} />
      <InfoRow label={t('distribution.customer.orderQuantity')} value={orderQuantity ?? 0} />
    </PersonCard>
  )
}
