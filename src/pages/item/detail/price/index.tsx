/*
 * Draws the head of an item's page, from the price down to the advertisement, out of the item's
 * context. The points mall gets PointPrice where other items get ItemPrice, and both stand with
 * MemberBar inside LastPrice, which marks them as outdated while a new choice is unanswered. An
 * item in the points mall without a pointPriceType brings up a modal whose one action goes back.
 */
import {View} from 'react-native'
import {DeliveryLabel} from '@/components/common/delivery-label'
import {PointPrice} from '@/components/common/point-price'
import {withSize} from '@/components/common/product-name/shorten'
import {NameTags} from '@/components/common/name-tags'
import {Modal} from '@/kit/modal'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useItemDetail} from '../data/context'
import {packOf} from '../data/pack'
import {ItemPrice} from './item-price'
import {LastPrice} from './last-price'
import {MemberBar} from './member-bar'
import {styles} from './style'
import {getPromise, getTags} from './tags'

/**
 * The modal keeps no state: its visibility follows from the item's data, so a press has to leave
 * the page to be rid of it.
 */
const leave = () => NavigationService.goBack()

export function BaseInfo({nameExtra = ''}: {nameExtra?: string}) {
  const item = useItemDetail()
  const {staticData, dynamicData, isPointsMall} = item
  const {itemName, manufacturer, advertise} = staticData.itemInfo
  const {pointPriceType, pointPrc, cashPrc} = dynamicData
  // An empty promise, as for a presale or a service, leaves out the label. The label sits inside
  // the heading's Text, so it shares the two lines of the name.
  const promise = getPromise(staticData, dynamicData)
  return (
    <View style={styles.head}>
      <LastPrice>
        {isPointsMall ? (
          <View style={styles.prices}>
            <PointPrice {...{pointPriceType, pointPrc, cashPrc}} />
          </View>
        ) : (
          <ItemPrice />
        )}
        <MemberBar />
      </LastPrice>
      <View style={styles.facts}>
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {!!promise && (
            <View style={styles.promise}>
              <DeliveryLabel delivery={promise} />
            </View>
          )}
          {withSize(`${itemName ?? ''}${nameExtra}`, packOf(item))}
        </Text>
        {!!manufacturer && <Text style={styles.quiet}>{manufacturer}</Text>}
        <NameTags shop={staticData.site} appendTags={getTags(staticData)} containerStyle={styles.tags} />
        {!!advertise && (
          <Text numberOfLines={3} style={styles.quiet}>
            {advertise}
          </Text>
        )}
      </View>
      <Modal
        alert
        visible={isPointsMall && !pointPriceType}
        maskClosable={false}
        title={t('common.modal.tipTitle')}
        remark={t('trade.itemDetail.notSoldForPoints')}
        actions={[{confirm: true, onPress: leave}]}
      />
    </View>
  )
}
