/*
 * Connects `AddressPicker` to the backend's districts. The state names one list, by step and
 * parent district; `useAnswer` loads it and the picker draws it. Choosing a district or pressing a
 * step changes that state, which requests the next list. A remembered address is read from storage
 * after the first render and then moves the state to its own list.
 */
import {useEffect, useMemo, useState} from 'react'
import {getApiBasicDistrictPage} from '@/api/basic/address'
import {ADDRESS_STORAGE_KEY, DEFAULT_ADDRESS} from '@/constants/address'
import {useAnswer} from '@/hooks/use-answer'
import {AddressPicker} from '@/kit/address-picker'
import type {AddressPickerProps, District} from '@/kit/address-picker'
import {getAddressFromStorage, getParentIdAndLevel} from '@/kit/address-picker/selection'
import {Loading} from '@/kit/loading'
import {styles} from './style'

type Props = Pick<
  AddressPickerProps,
  | 'children'
  | 'title'
  | 'level'
  | 'initAddress'
  | 'handleOk'
  | 'onOpen'
  | 'remembered'
  | 'mustComplete'
  | 'style'
  | 'childWrapStyle'
>

/** The picker's step, from 0 to 3, and the district whose parts it lists. */
interface ListOnShow {
  /**
   * Counts from 0, while the backend's levels count from 1. After province 1 is chosen at step 0,
   * `current` is 1 and the request asks for level 2 in parent 1.
   */
  current: number
  /**
   * Not sent at step 0, as the top level has no parent.
   */
  parentId?: District['id']
}

/** An `AddressPicker` that loads its districts from the backend. */
export function AddressCommonPicker({initAddress, level = 4, remembered = false, onOpen, ...props}: Props) {
  const start = initAddress ?? (remembered ? DEFAULT_ADDRESS : {})
  const [{current, parentId}, show] = useState<ListOnShow>(() => getParentIdAndLevel(start, level))
  // Needed for the loading toast: the list is requested whether or not the picker is open, and the
  // toast must not appear over the page before that.
  const [isOpen, setOpen] = useState(false)

  useEffect(() => {
    if (!remembered) return
    // Until the storage answers, the picker works with `start`, which is `DEFAULT_ADDRESS` if no
    // address was given.
    void getAddressFromStorage(start, ADDRESS_STORAGE_KEY).then((address) => show(getParentIdAndLevel(address, level)))
  }, [remembered])

  const {data, isError, isLoading, refetch} = useAnswer(getApiBasicDistrictPage, {
    pageNo: 1,
    pageSize: 999,
    level: current + 1,
    parentId: current ? parentId : undefined,
  })
  // `undefined` is kept, so the picker can tell a list that hasn't loaded from an empty one. The
  // picker expects `pinyin`, which the backend calls `alias`.
  const source = useMemo(
    () => (data === undefined ? data : (data?.data ?? []).map((district) => ({...district, pinyin: district.alias}))),
    [data],
  )
  // The first district's level tells whether the list belongs to the current step. A list of level
  // 1 doesn't count at step 1, and neither does an empty one.
  const isListThere = source?.[0]?.level === current + 1

  return (
    <>
      <Loading toast blocks="nothing" visible={isOpen && isLoading && !isListThere} />
      <AddressPicker
        {...props}
        {...{level, remembered, source, ADDRESS_STORAGE_KEY}}
        initAddress={start}
        modalStyle={styles.sheet}
        onOpen={() => {
          setOpen(true)
          onOpen?.()
        }}
        onClose={() => setOpen(false)}
        onRetry={isError ? refetch : undefined}
        onStepPress={({level: step, ...list}) => show({...list, current: step})}
        onSelect={({current: step, parentId: parent}) => parent && show({parentId: parent, current: step + 1})}
      />
    </>
  )
}
