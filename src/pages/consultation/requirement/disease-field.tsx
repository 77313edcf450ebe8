import {useState} from 'react'
import {getApiItemPurchaseCommonDiseasesPage} from '@/api/item/purchase'
import type {Disease} from '@/api/item/purchase'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Opener} from '@/components/pharmacy/controls/opener'
import {TickRow} from '@/components/pharmacy/controls/tick-row'
import {usePagination} from '@/hooks/use-pagination'
import {useSheet} from '@/hooks/use-sheet'
import {SearchBar} from '@/kit/search-bar'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  value?: readonly Disease[] | null
  onChange?: (diseases: Disease[]) => void
  'aria-label'?: string
}

/** What the medicine is for. */
export function DiseaseField({value, onChange, ...names}: Props) {
  const chosen = value ?? []
  const {key, open, ...sheet} = useSheet()
  return (
    <>
      <Opener {...names} chosen={chosen.map(({name}) => name)} onPress={open} />
      {key > 0 && <DiseaseSheet key={key} {...sheet} chosen={chosen} onChoose={(all) => onChange?.(all)} />}
    </>
  )
}

interface SheetProps {
  chosen: readonly Disease[]
  onChoose: (diseases: Disease[]) => void
  visible: boolean
  onClose: () => void
}

/** What is ticked stays so, whatever is searched for next. */
function DiseaseSheet({chosen, onChoose, ...sheet}: SheetProps) {
  const [ticked, setTicked] = useState(() => [...chosen])
  const list = usePagination({
    getData: getApiItemPurchaseCommonDiseasesPage,
    initArgs: {keyCodes: ''},
    dataPath: 'diseasesList.data',
    totalPath: 'diseasesList.total',
  })
  const search = (keyCodes = '') => list.reload({keyCodes})
  const tick = (disease: Disease) => {
    const others = ticked.filter(({code}) => code !== disease.code)
    setTicked(others.length < ticked.length ? others : [...ticked, disease])
  }
  const choose = () => {
    onChoose(ticked)
    sheet.onClose()
  }

  return (
    <BottomSheet
      {...sheet}
      title={t('prescription.requirement.disease')}
      useScrollView={false}
      footerProps={{btnText: t('prescription.health.choose'), onPress: choose}}
    >
      <SearchBar
        placeholder={t('prescription.requirement.diseaseSearch')}
        showCancelButton
        wrapperStyle={styles.search}
        onSubmit={search}
        onClear={search}
        onCancel={search}
      />
      <PagedList
        list={list}
        extraData={ticked}
        keyExtractor={({code}) => code}
        empty={<NoData kind="search" size="small" />}
        size="small"
        renderItem={({item}) => (
          <TickRow isTicked={ticked.some(({code}) => code === item.code)} onPress={() => tick(item)}>
            {item.name}
          </TickRow>
        )}
      />
    </BottomSheet>
  )
}
