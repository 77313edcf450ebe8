/*
 * Draws the coloured top of the page with a user's own articles: the way back, the button for
 * letters with its badge, and the user with the total of likes. The user comes from the common
 * data, while both numbers are handed in by the page, which loads them again after a like.
 */
import {View} from 'react-native'
import {Avatar} from '@/components/common/avatar'
import {HeaderButton} from '@/components/common/header/header-button'
import {themes} from '@/constants/themes'
import {Badge} from '@/kit/badge'
import {NativeLinearGradient} from '@/kit/gradient'
import {LightStatusBar} from '@/kit/light-status-bar'
import {Text} from '@/kit/text'
import {writerNameOf} from '@/pages/user-articles/shared/writer-name'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/**
 * Made once outside the component, so the gradient gets the same array on each render.
 */
const GROUND = [themes.$linearStart, themes.$linearEnd] as const

interface Props {
  likedTimes: number
  /**
   * Covers only letters about articles; the page adds them up before passing them on.
   */
  unreadCount: number
}

export function Head({likedTimes, unreadCount}: Props) {
  const {user} = useCommonData()
  // The two discs come before the bar and the user, so they are drawn beneath them, and the head
  // cuts off what sticks out. For the name, `id: 0` only fills in for a user without an id: `user`
  // is spread after it, so an id of its own wins.
  return (
    <NativeLinearGradient colors={GROUND} style={styles.head}>
      <LightStatusBar />
      <View style={[styles.disc, styles.largeDisc]} />
      <View style={[styles.disc, styles.smallDisc]} />
      <View style={styles.bar}>
        <HeaderButton
          icon="left"
          label={t('common.modal.backBtn')}
          style={styles.barIcon}
          onPress={NavigationService.goBack}
        />
        <Badge text={unreadCount} containerStyle={styles.badge}>
          <HeaderButton
            icon="message"
            label={t('ugc.center.message')}
            style={styles.barIcon}
            onPress={() => NavigationService.navigate('NoticeCenter')}
          />
        </Badge>
      </View>
      <View style={styles.user}>
        <Avatar src={user.avatar} size={64} resizeMode="cover" />
        <View style={styles.who}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {writerNameOf({id: 0, ...user})}
          </Text>
          <Text style={styles.liked}>{t('ugc.center.likedTimes', {likedTime: likedTimes})}</Text>
        </View>
      </View>
    </NativeLinearGradient>
  )
}
