/*
 * Draws the seats from `seatsOf` as a row of overlapping circles, with a portrait for a person and
 * a sign for a free seat or for the others.
 */
import {View} from 'react-native'
import type {GroupOrderInfo} from '@/api/trade/group-buying'
import {Avatar} from '@/components/common/avatar'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {seatsOf} from './seats'
import {styles} from './style'

const signs = {free: '?', others: '…'}

/**
 * The falling `zIndex` (0, -1, -2 and so on) puts earlier seats in front. The sponsor's portrait
 * is 56 wide because the border takes 2 on both sides of the 60.
 */
export const Members = ({group}: {group: GroupOrderInfo}) => (
  <View style={styles.seats}>
    {seatsOf(group).map(({kind, icon}, place) => (
      <View key={place} style={[styles.seat, place > 0 && styles.behind, {zIndex: -place}]}>
        {kind === 'free' || kind === 'others' ? (
          <View style={[styles.face, kind === 'free' ? styles.free : styles.others]}>
            <Text style={styles.sign}>{signs[kind]}</Text>
          </View>
        ) : (
          <View style={[styles.face, kind === 'sponsor' && styles.sponsor]}>
            <Avatar src={icon ?? null} size={kind === 'sponsor' ? 56 : 60} resizeMode="cover" />
          </View>
        )}
        {kind === 'sponsor' && <Text style={styles.sponsorTag}>{t('trade.groupDetail.ownerTagText')}</Text>}
      </View>
    ))}
  </View>
)
