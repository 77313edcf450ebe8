/*
 * Draws one payout method as a row to press or swipe. A press hands the whole method back to the
 * withdrawal page, while the button uncovered by a swipe asks for confirmation before it calls
 * onRemove. The parent decides through isOpen whether the row may stay open.
 */
import {View} from 'react-native'
import type {PayoutMethod} from '@/api/distribute/withdraw'
import {CommonImage} from '@/components/common/image'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {SwipeAction} from '@/kit/swipe-row'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {pictureUrl} from '@/utils/picture-url'
import {styles} from './style'

interface Props {
  method: PayoutMethod
  isOpen: boolean
  onOpen: () => void
  onRemove: () => void
}

/**
 * Sizes the requested picture. The icon style has the same 34, so change both together.
 */
const ICON = 34

export function MethodRow({method, isOpen, onOpen, onRemove}: Props) {
  // Without receiverInfo all four are undefined, and each has its own fallback below.
  const {bankName, account, holderName, mainImage} = method.receiverInfo ?? {}
  const choose = () => NavigationService.handBack('DistributionWithdraw', {payMethod: method})
  const name = bankName || t('distribution.withdraw.salary')
  // Holder "A" with account "12345678" gives "A **** 5678". If both are missing the result is
  // empty, and the second line isn't drawn.
  const whose = [holderName, account && `**** ${account.slice(-4)}`].filter(Boolean).join(' ')
  const okText = t('distribution.withdraw.remove')
  const remove = {
    text: okText,
    style: styles.remove,
    textStyle: styles.removeText,
    // The trim drops the space that is left over when whose is empty.
    onPress: () =>
      showConfirmDialog(t('distribution.withdraw.remove.ask'), null, onRemove, {
        about: `${name} ${whose}`.trim(),
        okText,
      }),
  }
  return (
    <SwipeAction autoClose close={!isOpen} right={[remove]} style={styles.row} onOpen={onOpen}>
      <Touchable style={styles.method} onPress={choose}>
        <CommonImage
          source={{uri: pictureUrl({src: mainImage ?? '', width: ICON, height: ICON})}}
          style={styles.icon}
        />
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {!!whose && (
            <Text style={styles.account} numberOfLines={1}>
              {whose}
            </Text>
          )}
        </View>
        <Arrow />
      </Touchable>
    </SwipeAction>
  )
}
