/*
 * Holds the two dialogs that end a certification. A success repeats the job number and the name
 * for the user to confirm, and a failure gives the reason and leads on to the help. The page
 * passes in what opens the help, so the dialogs know nothing of the article.
 */
import type {EmployeeCertification} from '@/api/trade/employee-certification'
import {InfoRow} from '@/components/common/info-row'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export const showSuccess = ({emplid, name}: Pick<EmployeeCertification, 'emplid' | 'name'>) =>
  Modal.alert({
    title: t('employee.certification.success'),
    children: (
      <>
        <InfoRow label={t('employee.certification.jobNumber')} value={emplid} style={styles.row} />
        <InfoRow label={t('employee.certification.name')} value={name} style={styles.row} />
      </>
    ),
    actions: [{confirm: true, onPress: (close) => close()}],
  })

export const showFailure = (openHelp: () => void) =>
  Modal.alert({
    title: t('employee.certification.failed'),
    children: (
      <>
        <Text style={styles.reason}>{t('employee.certification.failed.reason')}</Text>
        <Text style={styles.reason}>{t('employee.certification.failed.wayOn')}</Text>
      </>
    ),
    actions: [
      {
        confirm: true,
        escape: false,
        text: t('employee.certification.seeReason'),
        // The dialog closes first, so that it doesn't stay open over the article.
        onPress(close) {
          close()
          openHelp()
        },
      },
    ],
  })
