import type {ComponentProps, PropsWithChildren, ReactNode} from 'react'
import {ScrollView, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BarButton} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import type {ButtonProps} from '@/kit/button'
import {Modal} from '@/kit/modal'
import {HeldView, WhileSending} from '@/kit/sending'
import {Text} from '@/kit/text'
import {TextOrElement} from '@/kit/text/text-or-element'
import {t} from '@/services/intl'
import {SheetButtons} from './buttons'
import {styles} from './style'

interface FooterProps extends Omit<ButtonProps, 'children'> {
  btnText?: ButtonProps['children']
  onCancel?: () => void
  renderFooter?: () => ReactNode
}

interface Props extends Omit<ComponentProps<typeof Modal>, 'title' | 'closable' | 'children'> {
  title?: ReactNode
  /** Names the record that the sheet is about. Stands below the title. */
  about?: string | null | undefined
  leftContent?: ReactNode
  /** Shows a cross. Like a press on the mask, it only calls `onClose`: the sheet closes when `visible` is false. */
  closable?: boolean
  /** Turn this off for a list, or for content that fills the sheet. */
  useScrollView?: boolean
  /** Adds a button below the body. It reads "Confirm" without a `btnText`. */
  footerProps?: FooterProps
  /** Keeps a sheet that is as high as the screen clear of the status bar. */
  needSafeTop?: boolean
  bodyStyle?: StyleProp<ViewStyle>
}

/** A sheet for choices and small forms. It covers three quarters of the screen. */
export function BottomSheet({
  title,
  about,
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
        {!!about && (
          <Text numberOfLines={4} style={styles.about}>
            {about}
          </Text>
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
  const style = [styles.body, bodyStyle]
  if (!useScrollView) return <HeldView style={style}>{children}</HeldView>
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={style}>
      <HeldView>{children}</HeldView>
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
