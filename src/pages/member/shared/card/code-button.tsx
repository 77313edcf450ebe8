/*
 * Draws the button that opens the member code of a card. useMemberCode returns both the function
 * that opens the code and the element that displays it.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useMemberCode} from '@/components/member/member-code-modal/use-member-code'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import type {CardData} from '.'
import {styles} from './style'

export function CodeButton({card: {cardNo, storeName}}: {card: CardData}) {
  const {openMemberCode, memberCode} = useMemberCode({cardNo, storeName})
  // memberCode has to be rendered along with the button, or a press would have nothing to show.
  return (
    <>
      <Touchable aria-label={t('member.basic.vipCode')} style={styles.code} onPress={openMemberCode}>
        <View style={styles.codeSquare}>
          <Icon type="qccode" size={20} color={themes.$white} />
        </View>
      </Touchable>
      {memberCode}
    </>
  )
}
