/*
 * Loads the change log of one batch of coins and shows it in pages of five. One answer holds the
 * whole log and a page is a slice of it, so turning pages sends no request. Answered gets the
 * loading and empty views, and signedAmount writes the amount of a change with its sign.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {getMemberCardChangeLog} from '@/api/member/coins'
import type {CoinBatch} from '@/api/member/coins'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {signedAmount} from './signed-amount'
import {styles} from './style'

interface Props {
  ruleId: CoinBatch['ruleId']
  /**
   * Comes from the batch rather than from the log, so the head can show it before the log has
   * loaded.
   */
  amount: number
  card: {merchantId?: number | string; cardNo?: string}
}

const PAGE_SIZE = 5

export function Changes({ruleId, amount, card}: Props) {
  const log = useAnswer(getMemberCardChangeLog, {...card, ruleId}, {once: true})
  // Pages count from 1. The state lives in this component, which Batch hides without unmounting,
  // so a user who closes the list on page 3 finds page 3 again.
  const [page, setPage] = useState(1)
  return (
    <View style={styles.changes}>
      <View style={styles.head}>
        <Text style={styles.name}>{t('user.member.coins.changes')}</Text>
        <Text style={styles.detail}>{t('user.member.coins.leftAmount', {amount})}</Text>
      </View>
      <Answered
        answer={log}
        size="small"
        skeleton={<Skeleton fits />}
        empty={<NoData kind="money" size="small" />}
        isEmpty={({coinChangeLogVOList}) => !coinChangeLogVOList?.length}
      >
        {({coinChangeLogVOList}) => {
          // A missing list falls back to an empty one here, just as isEmpty above counts it as
          // empty.
          const changes = coinChangeLogVOList ?? []
          // With 13 changes there are ceil(13 / 5) = 3 pages. Page 3 is slice(10, 15), which ends
          // at the last change and so holds three rows.
          const pageCount = Math.ceil(changes.length / PAGE_SIZE)
          return (
            <>
              {changes.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map((change, index) => (
                <View key={index} style={styles.change}>
                  <View style={styles.place}>
                    <Text style={styles.placeName}>{change.placePointName}</Text>
                    <Text style={styles.detail}>{change.createDate}</Text>
                  </View>
                  <Text style={styles.signed}>{signedAmount(change)}</Text>
                </View>
              ))}
              <View style={styles.pager}>
                <Turn to="left" isIdle={page === 1} onPress={() => setPage(page - 1)} />
                <Text style={styles.detail}>{`${page}/${pageCount}`}</Text>
                <Turn to="right" isIdle={page === pageCount} onPress={() => setPage(page + 1)} />
              </View>
            </>
          )
        }}
      </Answered>
    </View>
  )
}

/**
 * Turns one page. The button is disabled at its end of the list, which keeps the page between 1
 * and pageCount, as the handlers themselves don't check the range. The icon alone has no words, so
 * aria-label names the direction.
 */
const Turn = ({to, isIdle, onPress}: {to: 'left' | 'right'; isIdle: boolean; onPress: () => void}) => (
  <Touchable
    aria-label={t(to === 'left' ? 'user.member.coins.newer' : 'user.member.coins.older')}
    disabled={isIdle}
    style={styles.turn}
    onPress={onPress}
  >
    <KitIcon name={to} size={16} color={isIdle ? themes.$colorBtnBorder : themes.$colorIconBase} />
  </Touchable>
)
