/*
 * A button that opens a `TickSheet` over a paged list from the backend and then shows the names of
 * the chosen rows. The page state and `chosen` live here, outside the sheet, so both outlast it. A
 * search reloads the same list with new `keyCodes`.
 */
import {useState} from 'react'
import {getApiItemPurchaseCommonDiseasesPage} from '@/api/item/purchase'
import type {Disease} from '@/api/item/purchase'
import {usePagination} from '@/hooks/use-pagination'
import {useSheet} from '@/hooks/use-sheet'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {TickSheet} from '.'

function Diseases() {
  // `TickSheet` copies `chosen` into its own state at mount, so it takes a new `key` to make it
  // copy the current choice again.
  const {key, open, ...sheet} = useSheet()
  const [chosen, setChosen] = useState<Disease[]>([])
  const list = usePagination({
    getData: getApiItemPurchaseCommonDiseasesPage,
    initArgs: {keyCodes: ''},
    dataPath: 'diseasesList.data',
    totalPath: 'diseasesList.total',
  })
  return (
    <>
      <Button onPress={open}>{chosen.map(({name}) => name).join('、') || '选择病症'}</Button>
      {key > 0 && (
        <TickSheet
          key={key}
          {...sheet}
          {...{list, chosen}}
          title="病症"
          placeholder="请输入病症关键字"
          keyOf={({code}) => code}
          whileTyping
          onSearch={(keyCodes) => list.reload({keyCodes})}
          onChoose={setChosen}
        />
      )}
    </>
  )
}

export default {病症: Diseases} satisfies Demos
