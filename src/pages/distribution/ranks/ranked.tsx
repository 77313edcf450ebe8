/*
 * Holds what the ranking's rows and the user's own entry have in common, a masked name and a
 * score, so that both show them alike.
 */
import type {Rank} from '@/api/distribute/income'
import {Money} from '@/components/common/money'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {maskForDistributors} from '@/utils/mask'
import type {RankedBy} from './ranking'
import {styles} from './style'

/** The name, or a masked phone number, since distributors don't learn who the others are. */
export const distributorNameOf = ({distributorName, distributorPhone, mobile}: Rank) =>
  maskForDistributors(distributorName || distributorPhone || mobile)

interface Props {
  rank: Rank
  rankedBy: RankedBy
  size: number
  color: string
}

/**
 * A missing amount or count is shown as 0. The caller sets size and color: a row uses 14, the own
 * entry 16.
 */
export const Score = ({rank: {totalProfit, totalCustomer}, rankedBy, size, color}: Props) =>
  rankedBy === 'profit' ? (
    <Money amount={totalProfit ?? 0} size={size} sideSize={size} color={color} />
  ) : (
    <Text style={[styles.count, {fontSize: size, color}]}>
      {t('distribution.rankList.accumulationQuantity', {totalCustomer: totalCustomer ?? 0})}
    </Text>
  )
