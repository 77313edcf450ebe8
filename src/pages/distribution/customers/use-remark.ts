import {postDistributeRemarkService} from '@/api/distribute/customers'
import type {DistributionCustomer} from '@/api/distribute/customers'
import {useSendLast} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

declare module '@/services/common-data/types' {
  interface CommonData {
    /**
     * The notes that were changed since the app's start, by customer. All open lists show them without being loaded
     * again.
     */
    customerRemarks: Record<number, string | undefined>
  }
}

export function useRemark({userId, remark: loaded}: DistributionCustomer, name: string) {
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
      about: name,
      input: ['remark'],
      values: {remark},
      placeholder: [t('distribution.customer.remarkPlaceholder')],
      maskClosable: true,
      actions: [
        {cancel: true, onPress: (close) => close()},
        {confirm: true, onPress: (close, values) => save(values.remark ?? '', close)},
      ],
    })
  }
  return {remark, edit}
}
