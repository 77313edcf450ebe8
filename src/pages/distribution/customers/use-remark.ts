import {postDistributeRemarkService} from '@/api/distribute/customers'
import type {DistributionCustomer} from '@/api/distribute/customers'
import {useSendLast} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** By customer, since the app's start. The lists show them without being asked for anew, the one behind a search too. */
    customerRemarks: Record<number, string | undefined>
  }
}

/** What the distributor has noted about a customer, and the dialog that changes it. */
export function useRemark({userId, remark: loaded}: DistributionCustomer) {
  const remark = useCommonData().customerRemarks[userId] ?? loaded ?? ''

  const [save] = useSendLast(String, async (text: string, close: () => void) => {
    await postDistributeRemarkService({id: userId, remark: text})
    await refresh('customerRemarks', (now) => ({...now, [userId]: text}))
    Toast.success(t('distribution.customer.remarkSaved'))
    close()
  })
  const edit = () => {
    Modal.prompt({
      title: t('distribution.customer.remark'),
      input: ['remark'],
      values: {remark},
      placeholder: [t('distribution.customer.remarkPlaceholder')],
      maskClosable: true,
      actions: [
        {cancel: true, onPress: (close) => close()},
        {confirm: true, onPress: (close, values) => void save(values.remark ?? '', close)},
      ],
    })
  }
  return {remark, edit}
}
