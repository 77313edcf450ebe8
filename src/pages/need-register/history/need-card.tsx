/*
 * Draws one past request as a section: its day and reply status on top, then the medicines, the
 * reason and the remark. If the request was answered, a press on the title opens the reply in a
 * dialog.
 */
import {Fragment} from 'react'
import {View} from 'react-native'
import type {DemandRegistration} from '@/api/trade/drug-demand'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {nameOfReason} from '../shared/reasons'
import {styles} from './style'

export function NeedCard({need}: {need: DemandRegistration}) {
  const {updatedAt, replyStatusDict, replyContent, medicineRegisterFrontVOList, outStockReason, remark} = need
  // Any status other than REPLIED, also a missing one, counts as waiting: it gets the waiting
  // style and no press handler.
  const hasReply = replyStatusDict === 'REPLIED'
  // Stands in for empty values, and also for a reply marked as given but without text, so that the
  // dialog isn't blank.
  const none = t('trade.order.none')
  return (
    <Section
      title={formatDate(updatedAt, 'day')}
      extra={
        <Text style={hasReply ? styles.replied : styles.waiting}>
          {t(hasReply ? 'needRegister.status.replied' : 'needRegister.status.waiting')}
        </Text>
      }
      onTitlePress={hasReply ? () => showReply(replyContent || none) : undefined}
    >
      {medicineRegisterFrontVOList?.map(({medicineName, producerName, demandCount}, index) => (
        <Fragment key={index}>
          <InfoRow label={t('needRegister.pastMedicine')} value={medicineName || none} />
          <InfoRow label={t('needRegister.producer')} value={producerName || none} />
          <InfoRow label={t('needRegister.needed')} value={demandCount || none} />
          <View style={styles.rule} />
        </Fragment>
      ))}
      <InfoRow label={t('needRegister.reason')} value={nameOfReason(outStockReason) || none} />
      <InfoRow label={t('needRegister.remark')} value={remark} />
    </Section>
  )
}

/**
 * Closes by its button or by a press beside the dialog.
 */
const showReply = (reply: string) =>
  Modal.alert({
    title: t('needRegister.reply'),
    children: <Text style={styles.reply}>{reply}</Text>,
    actions: [{text: t('common.modal.closeBtn'), onPress: (close) => close()}],
    maskClosable: true,
  })
