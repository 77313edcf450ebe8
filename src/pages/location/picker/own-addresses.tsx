/*
 * Lists the shopper's saved addresses, two at first and all of them after a press on the toggle.
 * Each item derives a position from its address and hands that to `onChoose`, not the address
 * itself. An address without a position stays visible, but is faded and can't be pressed.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {ReceiveAddress} from '@/api/basic/address'
import {Icon} from '@/components/common/icon'
import {LoadFailed} from '@/components/common/load-failed'
import {NameLine} from '@/components/common/name-line'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {readAddress} from '@/services/address'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {PlacesSkeleton} from '../shared/places'
import {styles} from './style'
import {toPosition} from './to-position'

/**
 * Also the number of skeleton rows, so the section changes little in height when the addresses
 * arrive.
 */
const FIRST = 2

interface Props {
  answer: {data?: ReceiveAddress[] | null; isPending: boolean; isError: boolean; error: unknown; refetch: () => unknown}
  onChoose: (position: PositionInfo) => void
}

export function OwnAddresses({answer, onChoose}: Props) {
  const [isOpen, setOpen] = useState(false)
  const {data, isPending, isError, error, refetch} = answer
  // The section is left out only once it is settled that there are no addresses. While they load
  // or after a failure it stays, to show the skeleton or the retry.
  if (!data?.length && !isPending && !isError) return null
  const addresses = data ?? []
  // Addresses at hand outrank an error, so a failed refetch doesn't replace them. An end of
  // `undefined` makes `slice` return the whole list. With three addresses, two are shown with the
  // toggle; with two, both are shown without it.
  return (
    <Section flush title={t('address.poiPicker.myDeliveryAddress')}>
      {isPending && <PlacesSkeleton rows={FIRST} />}
      {isError && !data && <LoadFailed size="small" error={error} onRetry={refetch} />}
      {addresses.slice(0, isOpen ? undefined : FIRST).map((address, index) => (
        <AddressItem key={address.id} address={address} isFirst={!index} onChoose={onChoose} />
      ))}
      {addresses.length > FIRST && (
        <Touchable aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.text}>{t(`address.poiPicker.${isOpen ? 'showFewer' : 'showAll'}`)}</Text>
          <Icon type={isOpen ? 'up' : 'down'} size={14} color={themes.$colorIconBase} />
        </Touchable>
      )}
    </Section>
  )
}

interface ItemProps {
  address: ReceiveAddress
  isFirst: boolean
  onChoose: (position: PositionInfo) => void
}

/**
 * The first item has no rule above it. The fading is set on the head and the text separately, so
 * the notice that the address isn't on the map keeps its full strength.
 */
function AddressItem({address, isFirst, onChoose}: ItemProps) {
  const {name, phone, text} = readAddress(address)
  const position = toPosition(address)
  return (
    <Touchable
      disabled={!position}
      style={[styles.address, !isFirst && styles.ruled]}
      onPress={() => position && onChoose(position)}
    >
      <View style={[styles.head, !position && styles.unplaced]}>
        <NameLine name={name} fact={phone} style={styles.receiver} />
        {address.isDefault && (
          <Tag viewStyle={styles.tag} textStyle={styles.tagText}>
            {t('address.poiPicker.address.defaultTag')}
          </Tag>
        )}
      </View>
      <Text numberOfLines={3} style={[styles.text, !position && styles.unplaced]}>
        {text}
      </Text>
      {!position && <Text style={styles.text}>{t('address.poiPicker.notOnMap')}</Text>}
    </Touchable>
  )
}
