/*
 * Draws one type of letters as a row that leads to the list of that type. The latest letter gives
 * the title and the text, and the type's name and a standard text step in where it has none. The
 * date and the badge are left out when there is nothing to show in them.
 */
import {View} from 'react-native'
import type {StationLetterGroup} from '@/api/basic/station-letter'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {pictureUrl} from '@/utils/picture-url'
import {readLetter} from '../shared/read-letter'
import {styles} from './style'

/**
 * The highest number shown in full: 99 appears as "99", and 100 as "99+".
 */
const MOST = 99

export function MessageType({group: {id, name, icon, unReadCount, latest}}: {group: StationLetterGroup}) {
  // Stays empty for a type without letters. The fallbacks below use `||`, so they also replace an
  // empty title or text.
  const letter = latest && readLetter(latest)
  return (
    <Touchable style={styles.row} onPress={() => NavigationService.navigate('MessageList', {id})}>
      <CommonImage source={{uri: pictureUrl({src: icon, width: 48, height: 48})}} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title}>
            {letter?.title || name}
          </Text>
          {!!latest?.updatedAt && (
            <Text style={styles.time}>{formatDate(latest.updatedAt, 'custom', 'MM-dd HH:mm')}</Text>
          )}
        </View>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.text}>
            {letter?.text || t('user.userCenter.noMessage')}
          </Text>
          {unReadCount > 0 && (
            <View style={styles.badge}>
              <Text style={styles.count}>{unReadCount > MOST ? `${MOST}+` : unReadCount}</Text>
            </View>
          )}
        </View>
      </View>
    </Touchable>
  )
}
