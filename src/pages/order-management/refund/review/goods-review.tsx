/*
 * Shows the pieces of one kind of goods on a card and lets staff fill in a batch and a trace code
 * for each. The entries are not kept here: PieceRow and LotSheet report a change, and `onChange`
 * passes it up with the piece's index, after which new `pieces` come down. One sheet serves all
 * rows, so `openIndex` remembers which piece it was opened for.
 */
import {Fragment, memo, useState} from 'react'
import {View} from 'react-native'
import {postApiGetLotNo} from '@/api/order-management/goods'
import type {CheckedPiece, Lot, ReviewInfo, Thing} from '@/api/order-management/goods'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {useSheet} from '@/hooks/use-sheet'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {GoodsCard} from '../goods-card'
import {LotSheet} from './lot-sheet'
import {PieceRow} from './piece-row'
import {Progress} from './progress'
import {isComplete} from './rules'
import type {Goods} from './rules'
import {styles} from './style'

interface Props extends Goods {
  allotOrderId: ReviewInfo['allotOrderId']
  /**
   * `index` counts from 0 within the pieces of this kind, not through the whole order.
   */
  onChange: (thing: Thing, index: number, changed: Partial<CheckedPiece>) => void
}

const FIRST = 3

export const GoodsReview = memo(function GoodsReview({thing, pieces, allotOrderId, onChange}: Props) {
  const [isFolded, setFolded] = useState(false)
  // With 3 pieces or fewer the list is whole from the start and has no button for more. With 4,
  // the first 3 show until staff press it. Nothing sets this back to false, so folding and
  // unfolding keeps the whole list.
  const [isWhole, setWhole] = useState(pieces.length <= FIRST)
  // The request depends on the kind and not on the piece, so the rows share this one answer.
  const lots = useAnswer(postApiGetLotNo, {pageNo: 1, pageSize: 10, posCode: thing.posCode, allotOrderId}, {once: true})
  // Most pieces are of one batch, so the last chosen batch is ready for the next piece.
  const [lot, setLot] = useState<Lot>()
  // After a reload there may be fewer pieces than this index, hence the `?.` where the sheet reads
  // the piece's batch.
  const [openIndex, setOpenIndex] = useState(0)
  // The sheet is not mounted while `key` is 0. A new key mounts it afresh, so its text field
  // starts again from the batch of the pressed piece.
  const {key, open, ...sheet} = useSheet()

  return (
    <GoodsCard goods={thing} quantity={thing.dealQty ?? pieces.length}>
      <Progress
        total={pieces.length}
        complete={pieces.filter((piece) => isComplete(thing, piece)).length}
        isFolded={isFolded}
        onPress={() => setFolded(!isFolded)}
      />
      {!isFolded &&
        pieces.slice(0, isWhole ? undefined : FIRST).map((piece, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={styles.rule} />}
            <PieceRow
              {...{thing, piece}}
              onCode={(traceCode) => onChange(thing, index, {traceCode, isRepeatOrderTraceCode: false})}
              onLotPress={() => {
                setOpenIndex(index)
                open()
              }}
            />
          </Fragment>
        ))}
      {!isFolded && !isWhole && (
        <Touchable style={styles.more} onPress={() => setWhole(true)}>
          <Text style={styles.moreText}>{t('shop.info.more')}</Text>
          <Icon type="zhankaiMore" size={12} style={styles.moreIcon} />
        </Touchable>
      )}
      {key > 0 && (
        <LotSheet
          key={key}
          {...sheet}
          lots={lots}
          now={pieces[openIndex]?.lotIdModel}
          chosen={lot}
          onChoose={setLot}
          onSubmit={(lotIdModel) => onChange(thing, openIndex, {lotIdModel})}
        />
      )}
    </GoodsCard>
  )
})
