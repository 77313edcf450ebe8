/*
 * Shows the ranking's title on a gradient, with the chosen period's first and last minute below
 * it. The dates come from spanOf and not from the ranking's answer, so the banner can be drawn
 * before any rows have loaded.
 */
import type {RankPeriod} from '@/api/distribute/income'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {spanOf} from './period'
import {styles} from './style'

export const Banner = ({period}: {period: RankPeriod}) => (
  <GradientWrapper start="#9A4208" end="#B45B0C" style={styles.banner}>
    <Icon type="leaderboard" size={112} color="rgba(255,255,255,.18)" style={styles.picture} />
    <Text style={styles.title}>{t('distribution.rankList.title')}</Text>
    <Text style={styles.span}>
      {t('distribution.rankList.statisticalTime')}: {t('distribution.rankList.period', spanOf(period))}
    </Text>
  </GradientWrapper>
)
