import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import type {IconProps} from '@/components/common/icon'
import {pressPagesBackKey} from '@/kit/overlay/use-back-key'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {HeaderButton} from './header-button'
import {styles} from './style'
import {useFollowStatusBar} from './use-follow-status-bar'

export interface HeaderProps {
  /** A string gets the look of a title. An element is shown as it is. */
  title?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  /** A small line below a title that is a string. The analytics don't get it. */
  subtitle?: string | undefined
  /** Replaces the back button. `null` removes it. */
  leftContent?: ReactNode
  leftIconName?: IconProps['type']
  leftIconStyle?: StyleProp<TextStyle>
  /** Only for an arrow that leads to another place than the other ways back. A page that asks calls `useBackKey`. */
  onLeftClick?: () => void
  rightContent?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  headerLeftStyle?: StyleProp<ViewStyle>
}

const goBack = () => pressPagesBackKey() || NavigationService.goBack()

export function Header({title, subtitle, leftContent, rightContent, ...props}: HeaderProps) {
  useFollowStatusBar()
  const back = (
    <HeaderButton
      icon={props.leftIconName ?? 'left'}
      label={t('common.modal.backBtn')}
      style={props.leftIconStyle}
      onPress={props.onLeftClick ?? goBack}
    />
  )
  return (
    <View style={[styles.header, props.headerStyle]}>
      <View style={styles.title}>
        {typeof title !== 'string'
          ? title
          : !!title.trim() && (
              <Text role="heading" numberOfLines={1} style={[styles.titleText, props.titleStyle]}>
                {title}
              </Text>
            )}
        {!!subtitle?.trim() && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      <View style={[styles.side, styles.left, props.headerLeftStyle]}>
        {leftContent === undefined ? back : leftContent}
      </View>
      {!!rightContent && <View style={[styles.side, styles.right]}>{rightContent}</View>}
    </View>
  )
}
