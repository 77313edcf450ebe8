/*
 * Opens the drawer with all filters from a button at the end of the bar. The button is coloured
 * while the drawer holds a choice that the bar doesn't show. The drawer's content gets `search` as
 * a prop and hands back a ref, through which a typed price is applied before closing.
 */
import {useRef, useState} from 'react'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Drawer} from '@/kit/drawer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useSearch} from '../context'
import type {SearchArgs} from '../context'
import {FilterDrawer} from './filter-drawer'
import type {DrawerHandle} from './filter-drawer'
import {styles} from './style'

/** Whether the drawer holds a filter that the page itself doesn't show. */
const hidesChoices = ({lowPrc = '', highPrc = '', brandIds, frontCategoryId, attributes}: SearchArgs) =>
  lowPrc !== '' ||
  highPrc !== '' ||
  !!brandIds?.length ||
  !!(Array.isArray(frontCategoryId) ? frontCategoryId.length : frontCategoryId) ||
  Object.values(attributes ?? {}).some((values) => values.length > 0)

export function FilterButton() {
  const search = useSearch()
  const [isOpen, setOpen] = useState(false)
  const drawer = useRef<DrawerHandle>(null)
  // On Android, a press on a button doesn't take the focus from a field, so a typed price isn't applied yet.
  const close = () => {
    // This comes first, while the drawer's content is still mounted and the ref is set. Confirming
    // and dismissing both go through `close`, so neither loses a typed price.
    drawer.current?.applyPrices()
    setOpen(false)
  }

  // A price of 0 colours the button too, because prices are compared with an empty text and not
  // tested for being truthy.
  const colour = hidesChoices(search.args) ? themes.$primaryDeep : themes.$colorText
  return (
    <Drawer
      position="right"
      label={t('member.search.filter')}
      visible={isOpen}
      onClose={close}
      sidebarStyle={styles.sidebar}
      sidebar={<FilterDrawer ref={drawer} search={search} onClose={close} />}
    >
      <Touchable style={styles.button} aria-expanded={isOpen} onPress={() => setOpen(true)}>
        <Text style={[styles.buttonText, {color: colour}]}>{t('member.search.filter')}</Text>
        <Icon type="icon-filter" size={14} color={colour} />
      </Touchable>
    </Drawer>
  )
}
