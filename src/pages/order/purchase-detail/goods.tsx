/*
 * Loads the products of one purchase and lists them, each with a button that opens its details.
 * `Line` reports a press through `onInfo`, `showInfo` stores the line and opens the one dialog
 * that the rows share. While the products load, a skeleton takes their place.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {postApiTradeConsumptionDetail} from '@/api/trade/consumption'
import type {ConsumptionLine} from '@/api/trade/consumption'
import {Answered} from '@/components/common/answered'
import {ProductImage} from '@/components/common/product-image'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {GoodsInfo} from './goods-info'
import {styles} from './style'

/** The products load on their own, so the rest of the page doesn't wait for them. */
export function Goods({orderSn}: {orderSn: string}) {
  const lines = useAnswer(postApiTradeConsumptionDetail, {orderSn}, {once: true})
  // Closing resets `isOpen` alone. The last line stays here, so the dialog still has its text
  // until another product is opened.
  const [opened, setOpened] = useState<ConsumptionLine>()
  const [isOpen, setOpen] = useState(false)
  const showInfo = (line: ConsumptionLine) => {
    setOpened(line)
    setOpen(true)
  }
  // An answer that isn't an array counts as empty, because `rows.map` would throw on it. In that
  // case nothing is shown in place of the products.
  return (
    <>
      <Answered
        answer={lines}
        size="small"
        isEmpty={(rows) => !Array.isArray(rows) || !rows.length}
        empty={null}
        skeleton={<LineSkeleton />}
      >
        {(rows) => rows.map((line, place) => <Line key={place} line={line} onInfo={() => showInfo(line)} />)}
      </Answered>
      {/* The dialog stays mounted, so that its text doesn't vanish while it fades out. */}
      <GoodsInfo line={opened} visible={isOpen} onClose={() => setOpen(false)} />
    </>
  )
}

/**
 * Each field may be missing: the id then becomes a dash, while name, specification and amount
 * become empty texts instead of the word "undefined".
 */
const Line = ({line, onInfo}: {line: ConsumptionLine; onInfo: () => void}) => (
  <View style={styles.line}>
    <ProductImage src={line.picture ?? ''} size={80} style={styles.picture} />
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.name}>{`${line.goodsName ?? ''}${line.spec ?? ''}`}</Text>
      <Text style={styles.quiet}>{t('trade.consumption.goodsId', {id: line.goodsId ?? '-'})}</Text>
      <View style={styles.row}>
        <Text style={styles.price}>{formatPrice({price: line.price})}</Text>
        <Text style={styles.quiet}>{`× ${line.goodsQty ?? ''}`}</Text>
      </View>
      <Button size="small" capsule style={styles.info} onPress={onInfo}>
        {t('trade.consumption.goodsInfo')}
      </Button>
    </View>
  </View>
)

/**
 * The block of 80 by 80 matches the size of the product image, and `styles.facts` is shared with
 * `Line`, so the content moves little when the products arrive.
 */
const LineSkeleton = () => (
  <Skeleton fits style={styles.skeleton}>
    <SkeletonBlock width={80} height={80} />
    <View style={styles.facts}>
      <SkeletonBlock />
      <SkeletonBlock width="60%" />
    </View>
  </Skeleton>
)
