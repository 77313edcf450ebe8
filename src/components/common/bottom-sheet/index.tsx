import type {ComponentProps, PropsWithChildren, ReactNode} from 'react'
import {ScrollView, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BarButton} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {useIsSending, Veil, WhileSending} from '@/components/common/page-container/sending'
import {Touchable} from '@/components/common/touchable'
import type {ButtonProps} from '@/kit/button'
import {Modal} from '@/kit/modal'
import {outOfReach} from '@/kit/out-of-reach'
import {TextOrElement} from '@/kit/text/text-or-element'
import {t} from '@/services/intl'
import {SheetButtons} from './buttons'
import {styles} from './style'

interface FooterProps extends Omit<ButtonProps, 'children'> {
  btnText?: ButtonProps['children']
  /** Adds a button to cancel. */
  onCancel?: () => void
  /** In place of the buttons. */
  renderFooter?: () => ReactNode
}

interface Props extends Omit<ComponentProps<typeof Modal>, 'title' | 'closable' | 'children'> {
  title?: ReactNode
  /** In the header, across from the cross. */
  leftContent?: ReactNode
  /** A cross in the header. It only calls `onClose`, as the mask does: the sheet goes when `visible` does. */
  closable?: boolean
  /** Off, the body doesn't scroll: for a list, or content that fills the sheet. */
  useScrollView?: boolean
  /** The button below the body, "confirm" unless `btnText` says otherwise. */
  footerProps?: FooterProps
  /** Keeps clear of the phone's own bar, for a sheet as high as the screen. */
  needSafeTop?: boolean
  bodyStyle?: StyleProp<ViewStyle>
}

/** The shop's sheet: choices and small forms, over three quarters of the screen. */
export function BottomSheet({
  title,
  leftContent,
  closable = true,
  children,
  style,
  ...props
}: PropsWithChildren<Props>) {
  const {useScrollView = true, footerProps = {}, needSafeTop = false, bodyStyle, ...modalProps} = props
  const {onClose} = modalProps
  const insets = useSafeAreaInsets()
  const padding = {paddingTop: needSafeTop ? insets.top : 0, paddingBottom: insets.bottom}
  return (
    <Modal popup title={title} closable={closable} {...modalProps} style={[styles.sheet, style]}>
      <View style={[styles.container, padding]}>
        {(!!title || closable) && (
          <View style={styles.header}>
            {!!leftContent && <View style={styles.left}>{leftContent}</View>}
            <TextOrElement content={title} role="heading" numberOfLines={1} style={styles.title} />
            {closable && <Cross onPress={onClose} />}
          </View>
        )}
        <WhileSending>
          <Body {...{useScrollView, bodyStyle}}>{children}</Body>
          {Object.keys(footerProps).length > 0 && <Footer {...footerProps} />}
        </WhileSending>
      </View>
    </Modal>
  )
}

function Body({useScrollView, bodyStyle, children}: PropsWithChildren<Pick<Props, 'useScrollView' | 'bodyStyle'>>) {
  const isSending = useIsSending()
  const props = {style: [styles.body, bodyStyle], ...outOfReach(isSending)}
  const content = (
    <>
      {children}
      {isSending && <Veil />}
    </>
  )
  if (!useScrollView) return <View {...props}>{content}</View>
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...props}>
      {content}
    </ScrollView>
  )
}

function Cross({onPress}: {onPress: (() => void) | undefined}) {
  return (
    <Touchable aria-label={t('common.modal.closeBtn')} style={styles.close} onPress={() => onPress?.()}>
      <Icon type="cross" size={16} style={styles.closeIcon} />
    </Touchable>
  )
}

function Footer({renderFooter, onCancel, btnText, ...button}: FooterProps) {
  if (renderFooter) return renderFooter()
  return (
    <SheetButtons>
      {onCancel && (
        <BarButton type="default" onPress={onCancel}>
          {t('common.action.cancel')}
        </BarButton>
      )}
      <BarButton {...button}>{btnText ?? t('order.pointPickModal.ok')}</BarButton>
    </SheetButtons>
  )
}
