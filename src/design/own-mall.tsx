import {useCallback, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {NoData} from '@/components/common/no-data'
import {t} from '@/services/intl'
import {useScreenFocusEffect} from '@/services/navigation'
import {openGoods, useShoppingMode} from '@/services/shopping-mode'
import {pageLoading} from './engine/page-view'

/**
 * Enters the staff's own mall or the points mall, and then shows it. Staff who order for a customer can't enter, because
 * they would buy there for themselves.
 */
export function OwnMall({enter, children}: PropsWithChildren<{enter: () => Promise<void>}>) {
  const {customerId} = useShoppingMode()
  const [hasEntered, setEntered] = useState(false)
  // Other pages may cover the mall when it is drawn anew. They keep their own mode.
  useScreenFocusEffect(
    useCallback(() => {
      if (!customerId) void enter().then(() => setEntered(true))
    }, [enter, customerId]),
  )
  if (customerId) {
    const actions = [{text: t('employee.customer.goOn'), onPress: openGoods}]
    return <NoData kind="shops" text={t('employee.customer.onlyForCustomer')} actions={actions} />
  }
  return hasEntered ? children : pageLoading
}
