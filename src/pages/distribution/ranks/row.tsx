/*
 * Draws one row of the ranking. Together the rows look like a single card: the first has round top
 * corners, the last round bottom ones, and the others a line below them.
 */
import {View} from 'react-native'
import type {Rank} from '@/api/distribute/income'
import {Avatar} from '@/components/common/avatar'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {Place} from './place'
import {distributorNameOf, Score} from './ranked'
import type {RankedBy} from './ranking'
import {styles} from './style'

interface Props {
  rank: Rank
  rankedBy: RankedBy
  /**
   * Counts from 0 and replaces a missing or zero rank, so index 4 shows place 5.
   */
  index: number
  isLast: boolean
}

export const RankRow = ({rank, rankedBy, index, isLast}: Props) => (
  <View style={[styles.row, !index && styles.first, isLast ? styles.last : styles.divided]}>
    <Place place={rank.rank || index + 1} />
    <Avatar size={40} src={rank.avatar} />
    <Text numberOfLines={1} style={styles.name}>
      {distributorNameOf(rank) || t('distribution.rankList.cancelled')}
    </Text>
    <Score rank={rank} rankedBy={rankedBy} size={14} color={themes.$colorText} />
  </View>
)
