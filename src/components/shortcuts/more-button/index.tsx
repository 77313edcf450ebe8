import {useState} from 'react'
import {HeaderButton} from '@/components/common/header/header-button'
import {ViewMoreModal} from '@/components/shortcuts/view-more-modal'
import type {EntryChoice} from '@/components/shortcuts/view-more-modal/entries'
import {t} from '@/services/intl'

const DEFAULT_ENTRIES = ['message', 'home', 'cart', 'collect', 'history'] as const

export function MoreButton({entries = DEFAULT_ENTRIES}: {entries?: readonly EntryChoice[]}) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <HeaderButton icon="more" label={t('common.viewMoreModal.viewMore')} onPress={() => setOpen(true)} />
      <ViewMoreModal visible={isOpen} btns={entries} onClose={() => setOpen(false)} />
    </>
  )
}
