/*
 * Shows a dialog whose picture leads to the page where a member card is opened. Pressing the
 * picture accepts, while the cross and the escape action refuse; both go through `answer`, which
 * saves the choice, closes the dialog and, after acceptance, navigates. The optional cancel button
 * takes another path, which saves nothing.
 */
import {useState} from 'react'
import {Pressable, useWindowDimensions} from 'react-native'
import {Icon} from '@/components/common/icon'
import {NoData} from '@/components/common/no-data'
import {Touchable} from '@/components/common/touchable'
import {cardGift} from '@/constants/pictures'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Image} from '@/kit/image'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t, useLocale} from '@/services/intl'
import {saveCardOffer} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  visible: boolean
  onClose: () => void
  /** A text above the picture, for staff who serve a customer. */
  tipText?: string
  /** The text of a button that goes on without a card. */
  cancelText?: string
  /**
   * Called after `onClose`, and just for the button with `cancelText`; the cross doesn't call it.
   */
  onCancel?: () => void
}

const MAX_SIZE = 400

/** Offers the free member card of the merchant who serves the area. */
export function MemberCardModal({visible, onClose, tipText, cancelText, onCancel}: Props) {
  const {width} = useWindowDimensions()
  const side = Math.min(width, MAX_SIZE)
  const [hasPicture, setPicture] = useState(false)
  const isChinese = useLocale() === 'zh-CN' // The picture contains Chinese text.

  const [answer, , isStillShown] = useSendOnce(async (isReject: boolean) => {
    const {merchantId = ''} = getCommonData().merchantInfo
    // A failure to save is logged and goes no further, so the dialog still closes and the shopper
    // still gets to the next page.
    await saveCardOffer(merchantId, {isOpen: false, isReject}).catch(console.error)
    // Asked before `onClose`, so that closing the dialog can't affect the result. Whoever has left
    // in the meantime isn't pulled to another page.
    const isShown = await isStillShown()
    onClose()
    if (!isReject && isShown) NavigationService.navigate('MemberChooseRegisterStore', {from: 'modal'})
  })
  const refuse = () => void answer(true)
  const skip = () => {
    onClose()
    onCancel?.()
  }

  return (
    <Modal
      visible={visible}
      title={t('member.offer.title')}
      maskClosable={false}
      onEscape={refuse}
      style={styles.column}
    >
      {!!tipText && <Text style={styles.tip}>{tipText}</Text>}
      <Pressable
        role="link"
        aria-label={t('member.offer.open')}
        style={[styles.offer, {width: side, height: side}]}
        onPress={() => void answer(false)}
      >
        {!hasPicture && (
          <NoData kind="cards" text={t('member.offer.title')} style={styles.standIn}>
            <Text style={styles.get}>{t('member.offer.open')}</Text>
          </NoData>
        )}
        {isChinese && <Image source={{uri: cardGift}} style={styles.picture} onLoad={() => setPicture(true)} />}
      </Pressable>
      {!!cancelText && (
        <Touchable style={styles.skip} onPress={skip}>
          <Text style={styles.skipText}>{cancelText}</Text>
        </Touchable>
      )}
      <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={refuse}>
        <Icon type="cross-empty" size={30} color={themes.$white} />
      </Touchable>
    </Modal>
  )
}
