import {forSamePerson} from '@/api/changes'
import {getApiDistributeCustomerPage, postDistributeRemarkService} from '@/api/distribute/customers'
import type {DistributionCustomer} from '@/api/distribute/customers'
import {mapRows} from '@/hooks/use-pagination/pages'
import {useSendLast} from '@/hooks/use-send-once'
import {Modal} from '@/kit/modal'
import {Toast} from '@/kit/toast'
import {getCommonData, refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

/** A record and not a text, because the same text can be saved again after another phone has changed it. */
interface SavedRemark {
  text: string
}

declare module '@/services/common-data/types' {
  interface CommonData {
    /** The notes that were saved since the app's start, by customer. All open lists show them without loading again. */
    customerRemarks: Record<number, SavedRemark | undefined>
  }
}

export interface ListedCustomer extends DistributionCustomer {
  /** By this, a list knows a row that comes again. */
  id: number
  /** The note that was last saved here before the list was asked for. A later one is newer than the list's own. */
  savedBefore: SavedRemark | undefined
}

export async function getCustomers(query: Parameters<typeof getApiDistributeCustomerPage>[0]) {
  const saved = getCommonData().customerRemarks
  return mapRows(await getApiDistributeCustomerPage(query), (customer): ListedCustomer => {
    const {userId} = customer
    return {...customer, id: userId, savedBefore: saved[userId]}
  })
}

export function useRemark({userId, remark: loaded, savedBefore}: ListedCustomer, name: string) {
  const saved = useCommonData().customerRemarks[userId]
  const remark = (saved === savedBefore ? loaded : saved?.text) ?? ''

  const [save, isSaving] = useSendLast(String, async (text: string, close: () => void) => {
    await forSamePerson(postDistributeRemarkService({id: userId, remark: text}))
    await refresh('customerRemarks', (now) => ({...now, [userId]: {text}}))
    Toast.success(t('distribution.customer.remarkSaved'))
    close()
  })
  const edit = () => {
    let hasSent = isSaving
    Modal.prompt({
      title: t('distribution.customer.remark'),
      about: name,
      input: ['remark'],
      values: {remark},
      placeholder: [t('distribution.customer.remarkPlaceholder')],
      maskClosable: true,
      actions: [
        {cancel: true, onPress: (close) => close()},
        {
          confirm: true,
          onPress: (close, {remark: text = ''}) => {
            // Another phone may have saved a newer note, so an unchanged one isn't sent. But once a press has sent one,
            // the backend may have that, even if the press has failed.
            if (text === remark && !hasSent) return close()
            hasSent = true
            save(text, close)
          },
        },
      ],
    })
  }
  return {remark, edit}
}
