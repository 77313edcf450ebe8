import {useState} from 'react'
import {HeaderButton} from '@/components/common/header/header-button'
import {ViewMoreModal} from '@/components/shortcuts/view-more-modal'
import type {EntryChoice} from '@/components/shortcuts/view-more-modal/entries'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'

const DEFAULT_ENTRIES = ['message', 'home', 'cart', 'collect', 'history'] as const

/**
 * The menu leads to Home and to the user's own pages, so it is hidden while staff order for a customer: they would end the
 * order, or read what belongs to the customer.
 */
export function MoreButton({entries = DEFAULT_ENTRIES}: {entries?: readonly EntryChoice[]}) {
  const [isOpen, setOpen] = useState(false)
  if (useShoppingMode().customerId) return null
  return (
    <>
      <HeaderButton icon="more" label={t('common.viewMoreModal.viewMore')} onPress={() => setOpen(true)} />
      <ViewMoreModal visible={isOpen} btns={entries} onClose={() => setOpen(false)} />
    </>
  )
}
