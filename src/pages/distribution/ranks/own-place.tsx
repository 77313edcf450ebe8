/*
 * Shows the user's own entry above the ranking, with the same name and score helpers as the rows.
 * The parent draws it only if there are rows and an own entry. A missing or zero rank shows a text
 * instead of a number.
 */
import {View} from 'react-native'
import type {Rank} from '@/api/distribute/income'
import {Avatar} from '@/components/common/avatar'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {distributorNameOf, Score} from './ranked'
import type {RankedBy} from './ranking'
import {styles} from './style'

/**
 * The number is a Text within a Text, so it stays in the sentence's line with its own weight and
 * color.
 */
export const OwnPlace = ({rank, rankedBy}: {rank: Rank; rankedBy: RankedBy}) => (
  <Section style={styles.own}>
    <Avatar size={48} src={rank.avatar} />
    <View style={styles.ownWords}>
      <Text numberOfLines={1} style={styles.ownName}>
        {distributorNameOf(rank)}
      </Text>
      <Text style={styles.ownRank}>
        {rank.rank ? (
          <>
            {t('distribution.rankList.ownerRanking')}
            <Text style={styles.ownNumber}>{rank.rank}</Text>
            {t('distribution.rankList.place')}
          </>
        ) : (
          t('distribution.rankList.noRanking')
        )}
      </Text>
    </View>
    <Score rank={rank} rankedBy={rankedBy} size={16} color={themes.$primaryDeep} />
  </Section>
)
