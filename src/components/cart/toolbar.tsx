/*
 * Holds three strips of the cart page: the toolbar with the prescription count and the edit
 * button, the row that asks a guest to sign in, and the heading of the invalid goods. None of them
 * keeps state of its own. The toolbar fetches its count, while editing and clearing are left to
 * the parent's callbacks.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {postApiPurchasePrescriptionCount} from '@/api/item/purchase'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/**
 * Without `onEdit` there is no edit button. `isInternal` keeps the count visible but turns off its
 * link.
 */
interface Props {
  isEdit: boolean
  onEdit?: () => void
  isInternal: boolean
}

export const Toolbar = memo(function Toolbar({isEdit, onEdit, isInternal}: Props) {
  const {user} = useCommonData()
  // For a guest this request could open the login page.
  const {data: demands} = useAnswer(user.id ? postApiPurchasePrescriptionCount : null)
  const openDemands = () => NavigationService.navigate('PrescriptionList')
  // A signed-in user sees "-" until the count arrives, and 0 if the answer is null. A guest sees 0
  // at once, because nothing is being waited for.
  return (
    <View style={styles.toolbar}>
      <Touchable disabled={isInternal} style={styles.demands} onPress={openDemands}>
        <Text numberOfLines={1} style={styles.demandsText}>
          {t('trade.cart.demands', {
            count: <Text style={styles.demandsCount}>{user.id && demands === undefined ? '-' : (demands ?? 0)}</Text>,
          })}
        </Text>
      </Touchable>
      <Text style={styles.hint}>{t('trade.cart.demandsTip')}</Text>
      {onEdit && (
        <Touchable style={styles.edit} onPress={onEdit}>
          <Text style={styles.editText}>{t(isEdit ? 'common.action.complete' : 'common.action.edit')}</Text>
        </Touchable>
      )}
    </View>
  )
})

/** The cart of a guest is kept when they sign in. */
export function LoginRow() {
  // `void` drops the result, as nothing in this row waits for the sign-in.
  const open = () => void loginIntercept()
  return (
    <View style={styles.login}>
      <Button size="small" type="primary" capsule style={styles.loginButton} onPress={open}>
        {t('trade.cart.login.loginBtn')}
      </Button>
      <Text style={styles.loginTip}>{t('trade.cart.login.tip')}</Text>
    </View>
  )
}

/**
 * `isAlone` is for a heading with no rows below it, which then needs round corners at the bottom
 * as well.
 */
export const InvalidHeader = ({isAlone, onClear}: {isAlone: boolean; onClear: () => void}) => (
  <View style={[styles.invalid, isAlone && styles.alone]}>
    <Text role="heading" style={styles.invalidTitle}>
      {t('trade.cart.table.invalidTitle')}
    </Text>
    <Touchable style={styles.clear} onPress={onClear}>
      <Text style={styles.editText}>{t('trade.cart.table.clearInvalidBtn')}</Text>
    </Touchable>
  </View>
)
