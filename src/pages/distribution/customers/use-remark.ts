import {create} from 'zustand'
import {postDistributeRemarkService} from '@/api/distribute/customers'
import type {DistributionCustomer} from '@/api/distribute/customers'
import {useSendLast} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

/**
 * What was written since the app's start, by distributor and customer. The lists show it without being asked for anew, the
 * one behind a search too.
 */
const useWritten = create<Record<string, string | undefined>>(() => ({}))

/** What the distributor has noted about a customer, and the dialog that changes it. */
export function useRemark({userId, remark: loaded}: DistributionCustomer) {
  const key = `${useCommonData().user.id}/${userId}`
  const remark = useWritten((all) => all[key]) ?? loaded ?? ''

  const [save] = useSendLast(String, async (text: string, close: () => void) => {
    await postDistributeRemarkService({id: userId, remark: text})
    useWritten.setState({[key]: text})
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
