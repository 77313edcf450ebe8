import {useState} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import {askNewest} from '@/api/changes'
import {useAnswer} from '@/hooks/use-answer'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {findAddress} from '@/services/address'
import {t} from '@/services/intl'

/**
 * One of the buyer's addresses, which they have chosen on a page. The buyer can correct or delete it before they go on.
 * So the page shows `address`, and a press sends what `findNewest` returns. If the address was deleted, that ends the
 * press.
 */
export function useChosenAddress() {
  const [chosen, choose] = useState<ReceiveAddress>()
  const {data} = useAnswer(chosen ? findAddress : null, chosen?.id ?? 0, {exact: true})

  async function findNewest() {
    const newest = chosen && (await askNewest('addresses', () => findAddress(chosen.id)))
    if (newest) return newest
    choose(undefined)
    Toast.info(t('trade.address.gone'))
    throw new PlatformError('cancelled')
  }
  return {address: data ?? chosen, choose, findNewest}
}
