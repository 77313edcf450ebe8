/*
 * Lays out the page of an item that is a gift: pictures, basic data with a gift label after the
 * name, evaluations and description. The header and the action bar stand outside the scroller, so
 * they stay in place.
 */
import {Scroller} from '@/components/common/scroller'
import {t} from '@/services/intl'
import {EvaluationBar} from '../evaluations/bar'
import {useItemDetail} from '../data/context'
import {Description} from '../description'
import {ItemHeader} from '../header'
import {Images} from '../pictures'
import {BaseInfo} from '../price'
import {ActionBar} from '../purchase/action-bar'

export function GiftLayout() {
  const {showEvaluations} = useItemDetail()
  return (
    <>
      <ItemHeader />
      <Scroller>
        <Images />
        <BaseInfo nameExtra={t('trade.payResult.giftsProduct')} />
        <EvaluationBar onPress={() => showEvaluations(true)} />
        <Description />
      </Scroller>
      <ActionBar />
    </>
  )
}
