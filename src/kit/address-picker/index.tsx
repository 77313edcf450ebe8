import {cloneElement, isValidElement, use, useEffect, useMemo, useRef, useState} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {Pressable, View} from 'react-native'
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
import {getAddressFromStorage, isSameSelection, readPath, returnPIdSecId, toSelection} from './selection'
import type {District, DistrictPath, RegionSelection} from './selection'
import {Steps} from './steps'
import {styles as sheet} from './style'

export type {District, RegionSelection}

type Id = District['id']

export interface AddressPickerProps {
  children?: ReactNode
  title?: string
  /** How many levels there are to choose, from the province down. */
  level?: number
  /** The region that the picker starts with. Later changes are ignored: give the picker a new key. */
  initAddress?: RegionSelection
  /**
   * The districts of the current step. The owner loads them when `onSelect` or `onStepPress` asks for them. Leave this
   * undefined while the first ones are loading. An empty list means that the step has no districts, and closes the
   * sheet.
   */
  source?: readonly District[]
  /** A button for this shows while `source` is empty. */
  onRetry?: () => void
  /** Starts with the region that was chosen last time. */
  remembered?: boolean
  ADDRESS_STORAGE_KEY?: StoredKey
  /** Calls `handleOk` only when a district of every level has been chosen. */
  mustComplete?: boolean
  showStepArrow?: boolean
  /** Called only if the choice differs from `initAddress`. */
  handleOk?: (selection: RegionSelection) => void
  onClose?: (selection: RegionSelection) => void
  onOpen?: () => void
  /** The owner has to load the children of `parentId`, unless that is null. */
  onSelect?: (chosen: Row & {current: number; parentId: Id | null; selectId: Id | null}) => void
  /** Steps count from 0, the provinces, to 3, the streets. */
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
  const [{path, current}, setPlace] = useState(() => readPath(initAddress, level))
  /** A double tap counts once. This isn't the row's id, because Dongguan's only district has the same id as the city. */
  const lastPressed = useRef<Row>(undefined)

  useEffect(() => {
    if (!remembered) return
    let isWanted = true
    void getAddressFromStorage(initAddress, key).then((address) => isWanted && setPlace(readPath(address, level)))
    return () => {
      isWanted = false
    }
  }, [remembered, key])

  const report = (chosen: DistrictPath, isNew: boolean) => {
    const selection = toSelection(chosen)
    const count = chosen.filter(Boolean).length
    if (!count || (mustComplete && count < level)) return
    if (remembered && isNew) void storage.set(key, JSON.stringify(selection))
    if (!isSameSelection(selection, initAddress)) handleOk?.(selection)
  }
  // `initAddress` may have more levels than the picker offers. The owner is told what remains of it.
  useEffect(() => report(path, false), [])

  const close = (chosen = path) => {
    setOpen(false)
    props.onClose?.(toSelection(chosen))
    report(chosen, true)
  }

  // While the next list loads, the old one still shows. `choose` ignores its rows, because they keep their own level.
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
    setPlace({path, current: step})
    props.onStepPress?.({...returnPIdSecId(step, toSelection(path)), level: step})
  }

  const open = (event?: GestureResponderEvent) => {
    event?.preventDefault?.()
    event?.stopPropagation?.()
    lastPressed.current = undefined
    setOpen(true)
    props.onOpen?.()
    if (isEmpty && current > 0) goTo(current - 1)
  }

  const choose = (row: Row) => {
    if (row === lastPressed.current) return
    lastPressed.current = row
    if (row.level !== current + 1) return
    const chosen = path.map((district, index) => (index < current ? district : index === current ? row : undefined))
    const isLast = current === level - 1
    setPlace({path: chosen, current: isLast ? current : current + 1})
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
        <Steps {...{path, current, placeholders, styles}} showStepArrow={props.showStepArrow} onPress={goTo} />
        <Text style={styles.tips}>{placeholders[current]}</Text>
        <DistrictList
          {...{rows, styles}}
          selectId={path[current]?.id}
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
