import {View} from 'react-native'
import type {ReceiveAddress} from '@/api/basic/address'
import {CardFoot} from '@/components/common/card-foot'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {readAddress} from '@/services/address'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  address: ReceiveAddress
  /** It is the one chosen so far. */
  isCurrent: boolean
  /** While it is missing, the address can be changed instead. */
  onChoose: (() => void) | undefined
  onMakeDefault: () => void
  onRemove: () => void
}

export function AddressCard({address, isCurrent, onChoose, onMakeDefault, onRemove}: Props) {
  const {name, phone, text} = readAddress(address)
  const facts = (
    <>
      <View style={styles.words}>
        <Text style={styles.receiver}>{[name, phone].join('\u00A0\u00A0\u00A0')}</Text>
        <Text style={styles.address}>{text}</Text>
      </View>
      {isCurrent && <KitIcon name="tick" size={20} color={themes.$primaryColor} />}
    </>
  )
  return (
    <Section flush style={[styles.card, isCurrent && styles.currentCard]}>
      {onChoose ? (
        <Touchable
          role="radio"
          aria-checked={isCurrent}
          style={[styles.facts, styles.choice]}
          onPress={() => onChoose()}
        >
          {facts}
        </Touchable>
      ) : (
        <View style={styles.facts}>{facts}</View>
      )}
      <CardFoot
        text={t('trade.address.setDefault')}
        isDefault={address.isDefault}
        onMakeDefault={onMakeDefault}
        {...(!onChoose && {
          onEdit: () => NavigationService.navigate('CreateAddress', {addressId: address.id}),
          onRemove,
        })}
      />
    </Section>
  )
}
