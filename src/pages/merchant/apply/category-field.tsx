/*
 * Shows the chosen top-level categories in a form row and lets the merchant change them in a
 * sheet. The row and the sheet both load through getTop, but separately: the field keeps the whole
 * list to find names and an order, while the sheet's list follows the search text. The form's
 * value stays with the parent, and a choice reaches it through onChange.
 */
import {sortBy} from 'es-toolkit/array/sortBy'
import {uniqBy} from 'es-toolkit/array/uniqBy'
import type {Category} from '@/api/item/category'
import {Opener} from '@/components/common/form-section/opener'
import type {RowOwner} from '@/components/common/form-section/opener'
import {TickSheet} from '@/components/common/tick-sheet'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {getCategories} from '../shared/categories'

interface Props extends RowOwner {
  value?: readonly Category[] | null
  onChange?: (categories: Category[]) => void
}

/** Merchants choose only among categories of the top level. */
async function getTop(name?: string) {
  const found = await getCategories(name)
  // If an id occurs more than once, the first entry is kept, so the ids can serve as keys in the
  // sheet.
  return uniqBy(
    found.filter(({level}) => level === 1),
    ({id}) => id,
  )
}

export function CategoryField({value, onChange, ...names}: Props) {
  const chosen = value ?? []
  const {data: known, refetch} = useAnswer(getTop, undefined, {once: true})
  const {key, open, ...sheet} = useSheet()
  // A stored application holds only the categories' ids, so their names are looked up.
  const nameOf = ({id, name}: Category) => name || known?.find((one) => one.id === id)?.name
  // The row follows the order of the loaded list, not the order of choosing: with known ids 5, 2,
  // 8, a choice of 8 and then 2 is shown as 2, 8. An id that isn't in the list gets -1 and comes
  // first. Before the list has loaded all keys are undefined, so the order stays as it was. The
  // value itself isn't reordered.
  const inOrder = sortBy(chosen, [({id}) => known?.findIndex((one) => one.id === id)])
  const shown = inOrder.map(nameOf).filter((name) => !!name)
  const openSheet = () => {
    if (!known) void refetch() // Without the categories the field can't name what the user chooses.
    open()
  }
  return (
    <>
      <Opener {...names} chosen={[shown.join('，')]} onPress={openSheet} />
      {key > 0 && (
        <CategorySheet
          key={key}
          {...sheet}
          chosen={chosen.map((one) => ({...one, name: nameOf(one) ?? ''}))}
          onChoose={(all) => onChange?.(all)}
        />
      )}
    </>
  )
}

/** The endpoint returns all categories at once. */
async function findTop({name}: {name: string; pageNo?: number}) {
  // An empty search text becomes undefined, which asks for the list without a name filter.
  const data = await getTop(name || undefined)
  return {data, total: data.length}
}

interface SheetProps {
  chosen: readonly Category[]
  onChoose: (categories: Category[]) => void
  visible: boolean
  onClose: () => void
}

function CategorySheet(props: SheetProps) {
  const list = usePagination({getData: findTop, initArgs: {name: ''}})
  return (
    <TickSheet
      {...props}
      list={list}
      keyOf={({id}) => id}
      title={t('merchant.apply.placeSelectCategoryList')}
      placeholder={t('merchant.apply.placeInputCategoryList')}
      whileTyping
      onSearch={(name) => list.reload({name})}
    />
  )
}
