import {cloneElement, isValidElement, use, useEffect, useMemo, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Keyboard, Pressable, View} from 'react-native'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {KitIcon} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import type {KitTexts} from '@/kit/locale'
import {Modal} from '@/kit/modal'
import type {ModalProps} from '@/kit/modal'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {DistrictList, sortByPinyin} from './district-list'
import type {Row} from './district-list'
import {getAddressFromStorage, isSameSelection, readWay, returnPIdSecId, toSelection} from './selection'
import type {District, RegionSelection, Way} from './selection'
import {Steps} from './steps'
import {styles as sheet} from './style'

export type {District, RegionSelection}

type Id = District['id']

export interface AddressPickerProps {
  /** What opens the sheet. */
  children?: ReactNode
  title?: string
  /** How many levels there are to choose, from the province down. */
  level?: number
  /** Where to start. Later changes don't count: give the picker a new key. */
  initAddress?: RegionSelection
  /**
   * The districts of the step on show, which the owner loads when `onSelect` or `onStepPress` asks for them. Nothing
   * while the first ones are on their way; an empty list says that there are none, and the sheet closes.
   */
  source?: readonly District[]
  /** Offered while there is no list: the owner could not load it. */
  onRetry?: () => void
  /** Starts with what was chosen last time, which is stored under the key. */
  remembered?: boolean
  ADDRESS_STORAGE_KEY?: StoredKey
  /** Reports only a choice of all levels. */
  mustComplete?: boolean
  showStepArrow?: boolean
  /** What was chosen when the sheet closed, if that is something else than `initAddress`. */
  handleOk?: (selection: RegionSelection) => void
  onClose?: (selection: RegionSelection) => void
  onOpen?: () => void
  /** A district was chosen at step `current`. Its children come next; without a `parentId` it was the last one. */
  onSelect?: (chosen: Row & {current: number; parentId: Id | null; selectId: Id | null}) => void
  /** The person goes back to a step, from 0 to 3. */
  onStepPress?: (step: {parentId?: Id; selectId?: Id; level: number}) => void
  animation?: ModalProps['animation']
  style?: StyleProp<ViewStyle>
  childWrapStyle?: StyleProp<ViewStyle>
  modalStyle?: StyleProp<ViewStyle>
  maskStyle?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
  locale?: Partial<KitTexts['AddressPicker']>
}

const nowhere: RegionSelection = {}

/** Chooses a region of China step by step: province, city, district, street. */
export function AddressPicker({
  level = 4,
  initAddress = nowhere,
  source,
  remembered = false,
  ...props
}: AddressPickerProps) {
  const {ADDRESS_STORAGE_KEY: key = 'address', mustComplete, handleOk} = props
  const texts = getComponentLocale(props, 'AddressPicker')
  const {close: closeLabel} = getComponentLocale({}, 'Modal')
  const styles = themed(sheet, props.styles)
  const insets = use(SafeAreaInsetsContext)
  const [isOpen, setOpen] = useState(false)
  const [{way, current}, setPlace] = useState(() => readWay(initAddress, level))
  /** A second press on a row must not count for the list that follows. */
  const lastPressed = useRef<Id>(undefined)

  useEffect(() => {
    if (!remembered) return
    let isWanted = true
    void getAddressFromStorage(initAddress, key).then((address) => isWanted && setPlace(readWay(address, level)))
    return () => {
      isWanted = false
    }
  }, [remembered, key])

  const report = (chosen: Way, isNew: boolean) => {
    const selection = toSelection(chosen)
    const count = chosen.filter(Boolean).length
    if (!count || (mustComplete && count < level)) return
    if (remembered && isNew) void storage.set(key, JSON.stringify(selection))
    if (!isSameSelection(selection, initAddress)) handleOk?.(selection)
  }
  // The owner may have given more levels than there are to choose.
  useEffect(() => report(way, false), [])

  const close = (chosen = way) => {
    setOpen(false)
    props.onClose?.(toSelection(chosen))
    report(chosen, true)
  }

  // Until the next list has come, the old one is on show: its districts are of another level.
  const rows = useMemo(
    () => sortByPinyin(source ?? []).map((district) => ({...district, level: district.level ?? current + 1})),
    [source],
  )
  const isEmpty = source?.length === 0
  useEffect(() => {
    if (isOpen && isEmpty) close()
  }, [source])

  const goTo = (step: number) => {
    lastPressed.current = undefined
    setPlace({way, current: step})
    props.onStepPress?.({...returnPIdSecId(step, toSelection(way)), level: step})
  }

  const open = (event?: GestureResponderEvent) => {
    event?.preventDefault?.()
    event?.stopPropagation?.()
    lastPressed.current = undefined
    Keyboard.dismiss()
    setOpen(true)
    props.onOpen?.()
    if (isEmpty && current > 0) goTo(current - 1)
  }

  const choose = (row: Row) => {
    if (row.id === lastPressed.current) return
    lastPressed.current = row.id
    if (row.level !== current + 1) return
    const chosen = way.map((district, index) => (index < current ? district : index === current ? row : undefined))
    const isLast = current === level - 1
    setPlace({way: chosen, current: isLast ? current : current + 1})
    if (isLast) close(chosen)
    props.onSelect?.({...row, current, parentId: isLast ? null : row.id, selectId: isLast ? row.id : null})
  }

  const placeholders = [
    texts.defaultProvinceTitle,
    texts.defaultCityTitle,
    texts.defaultRegionTitle,
    texts.defaultStreetTitle,
  ]
  const title = props.title ?? texts.title
  return (
    <View testID="address-picker-style" style={props.style}>
      <Trigger style={props.childWrapStyle} onPress={open}>
        {props.children}
      </Trigger>
      <Modal
        popup
        visible={isOpen}
        title={title}
        animation={props.animation}
        onClose={() => close()}
        style={[styles.sheet, props.modalStyle]}
        maskStyle={props.maskStyle}
      >
        <View style={styles.header}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Pressable
            testID="address-picker-close"
            role="button"
            aria-label={closeLabel}
            onPress={() => close()}
            style={({pressed}) => [styles.close, pressed && styles.pressed]}
          >
            <KitIcon name="close" size={16} color="#6e6e6e" />
          </Pressable>
        </View>
        <Steps {...{way, current, placeholders, styles}} showStepArrow={props.showStepArrow} onPress={goTo} />
        <Text style={styles.tips}>{placeholders[current]}</Text>
        <DistrictList
          {...{rows, styles}}
          selectId={way[current]?.id}
          onPress={choose}
          paddingBottom={insets?.bottom}
          retry={props.onRetry && {text: texts.retry, onPress: props.onRetry}}
        />
      </Modal>
    </View>
  )
}

interface TriggerProps {
  onPress: (event?: GestureResponderEvent) => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

function Trigger({children, onPress, style}: TriggerProps) {
  if (isValidElement(children) && children.type === Button) {
    return cloneElement(children as ReactElement<ButtonProps>, {onPress})
  }
  return (
    <Pressable role="button" onPress={onPress} style={style}>
      {children}
    </Pressable>
  )
}
