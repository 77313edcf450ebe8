/*
 * A bottom sheet with two states, steered by the id of the chosen group. Without an id it lists
 * the groups, and a press in a row chooses one. With an id it loads that group's details and
 * offers the button that really joins. The choice belongs to the owner of the sheet, so the sheet
 * changes it only through its callbacks. When the chosen group's time is over, the sheet returns
 * to the list.
 */
import {View} from 'react-native'
import {postApiTradeMarketGroupGroupDetailSearch} from '@/api/trade/group-buying'
import type {BuyingGroup} from '@/api/trade/group-buying'
import {Answered} from '@/components/common/answered'
import {Avatar} from '@/components/common/avatar'
import {BottomSheet} from '@/components/common/bottom-sheet'
import {NoData} from '@/components/common/no-data'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {TimeBoxes} from '@/components/common/rest-time-countdown/time-boxes'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Button} from '@/kit/button'
import {Steps} from '@/kit/steps'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {placesLeft, sponsorOf} from './group'
import {GroupRow} from './group-row'
import {styles} from './style'
import {strong} from './title'

interface Props {
  visible: boolean
  groups: readonly BuyingGroup[]
  /** Undefined until the buyer has chosen a group. */
  chosenId: number | undefined
  /**
   * Gets an id from a row of the list, and undefined when the chosen group has ended, which brings
   * the list back.
   */
  onChoose: (id: number | undefined) => void
  onEnd: () => void
  /**
   * Called only from the details of a chosen group. The rows of the list get `onChoose` as their
   * `onJoin`.
   */
  onJoin: (id: number) => void
  onClose: () => void
}

/**
 * While the buyer chooses there is a single step, and its title also serves as the sheet's title
 * when there are no groups.
 */
const CHOOSING = [{status: 'process', title: 'trade.itemDetail.pormotionDesc.selectGroup'}] as const
/**
 * After the choice the first step is finished and has another title, and the group's details
 * follow as the second step.
 */
const CHOSEN = [
  {status: 'finish', title: 'trade.itemDetail.pormotionDesc.selectedGroup'},
  {status: 'process', title: 'trade.itemDetail.pormotionDesc.groupInfo'},
] as const

const stepStyles = {v_descWrap: {marginLeft: 4}}

/** Lists the open groups. Once the buyer has chosen one, the sheet shows that group. */
export function GroupSheet({visible, groups, chosenId, onChoose, onEnd, onJoin, onClose}: Props) {
  // Any group can supply the number of buyers for the title, because it is the same for all groups
  // of the promotion. For an empty list `first` is undefined.
  const [first] = groups
  // Used only for the chosen group. An ended group in the list needs just the refresh, but here
  // the choice has to go as well, or the sheet would keep showing a group that nobody can join any
  // more.
  const leaveEnded = () => {
    onChoose(undefined)
    onEnd()
  }
  return (
    <BottomSheet
      visible={visible}
      title={first ? t('item.groupList.thresholdLabel', {num: first.groupThreshold}) : t(CHOOSING[0].title)}
      bodyStyle={styles.body}
      onClose={onClose}
    >
      <Steps direction="vertical">
        {(chosenId ? CHOSEN : CHOOSING).map(({status, title}) => (
          <Steps.Step
            key={title}
            status={status}
            title={t(title)}
            icon={<View style={[styles.dot, status === 'finish' && styles.done]} />}
            styles={stepStyles}
          />
        ))}
      </Steps>
      {chosenId ? (
        <ChosenGroup id={chosenId} onEnd={leaveEnded} onJoin={onJoin} />
      ) : (
        groups.map((group) => <GroupRow key={group.id} group={group} onJoin={onChoose} onEnd={onEnd} />)
      )}
      {!chosenId && !groups.length && <NoData kind="people" />}
    </BottomSheet>
  )
}

/**
 * Mounted only while a group is chosen, so the details are requested on a choice and not for each
 * row of the list.
 */
function ChosenGroup({id, onEnd, onJoin}: {id: number} & Pick<Props, 'onEnd' | 'onJoin'>) {
  const answer = useAnswer(postApiTradeMarketGroupGroupDetailSearch, {id, includePerson: true})
  return (
    <Answered answer={answer}>
      {(group) => {
        // The details have the same shape as a group in the list, so the masked name and the
        // number of places left come from the same functions.
        const sponsor = sponsorOf(group)
        // One box with a question mark stands for all free places. The exact number is in the text
        // below it.
        return (
          <View style={styles.chosen}>
            <Text numberOfLines={2} style={styles.heading}>
              {t('item.groupList.groupInfoName', {name: sponsor?.name})}
            </Text>
            <View style={styles.time}>
              <Text style={styles.lack}>{t('item.groupList.groupPurchaseEndLabel')}</Text>
              <RestTimeCountdown restTime={restTimeUntil(group.groupExpiredAt)} onEnd={onEnd}>
                {(left) => <TimeBoxes {...left} color={themes.$primaryDeep} />}
              </RestTimeCountdown>
            </View>
            <View style={styles.people}>
              <View>
                <Avatar src={sponsor?.icon ?? null} size={60} />
                <Text style={styles.host}>{t('item.groupList.groupInfoAvaLabel')}</Text>
              </View>
              <View style={styles.free}>
                <Text style={styles.freeText}>?</Text>
              </View>
            </View>
            <Text style={styles.lack}>{t('item.groupList.restCntLabel', {num: strong(placesLeft(group))})}</Text>
            <Button type="primary" capsule style={styles.join} onPress={() => onJoin(id)}>
              {t('item.groupList.joinGroup')}
            </Button>
          </View>
        )
      }}
    </Answered>
  )
}
