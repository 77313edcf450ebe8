/*
 * Lets a buyer evaluate all products of an order at once, or add something to one evaluation.
 * `getLines` loads what can still be evaluated, and `written` collects the input by line id, so
 * that a failed submission loses nothing. On submission the form checks each line, turns the lines
 * into one request with `requestFor`, and leaves after the success message. The same `getLines`
 * later tells whether a request whose answer was lost has been stored.
 */
import {useState} from 'react'
import {postApiTradeOrderComment} from '@/api/trade/evaluation'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {cut, withSize} from '@/components/common/product-name/shorten'
import {Sections} from '@/components/common/section'
import {describeProduct} from '@/components/evaluation/product'
import {useAnswer} from '@/hooks/use-answer'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {LineCard} from './line-card'
import {getLines, requestFor} from './lines'
import type {Writing} from './lines'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CreateComment: {
      orderId?: number
      /** The evaluation to which the buyer adds something. */
      commentId?: number
      /** "comment-center" if the buyer comes from the page with all evaluations, and returns there. */
      from?: string
    }
  }
}

const TOAST_SECONDS = 2
/** In units of the font size. A long name would take more than two seconds to read. */
const TOAST_WIDTH = 16
/**
 * Stands in for a line until the buyer changes something. It is also what gets sent, so untouched
 * stars count as five.
 */
const blank: Writing = {text: '', images: [], stars: 5, isPending: false}

export default function EvaluationForm() {
  const {orderId, commentId, from} = useRouteParams<'CreateComment'>({orderId: 'number', commentId: 'number'})
  const lines = useAnswer(getLines, {orderId, commentId}, {once: true})
  const [written, setWritten] = useState<Record<number, Writing>>({})
  const writingOf = (lineId: number) => written[lineId] ?? blank
  // Builds on the newest state instead of `written`. Two changes before the next drawing, such as
  // a new picture and the end of its upload, would otherwise overwrite each other.
  const change = (lineId: number, part: Partial<Writing>) =>
    setWritten((now) => ({...now, [lineId]: {...(now[lineId] ?? blank), ...part}}))

  // Tells whether the evaluation is already stored: `getLines` leaves out what can't be evaluated
  // any more, so an empty list means yes.
  const makeOnce = useSafeRetry(async () => !(await getLines({orderId, commentId})).length)
  const [submit, isSubmitting, isStillShown] = useSendOnce(async () => {
    // After a failed load the button serves to try again, and nothing is sent by that press.
    if (!lines.data) return lines.refetch()
    const writings = lines.data.map(({id}) => writingOf(id))
    // One line without a text holds back the whole order, since all lines go out in a single
    // request. The message names the first such line.
    const missing = lines.data.find(({id}) => !writingOf(id).text)
    if (missing) {
      const {name, pack} = describeProduct(missing.sku)
      const product = cut(withSize(name ?? '', pack), pack ?? '', TOAST_WIDTH, 2)
      return Toast.info(t('member.comment.produceHaveNotEvaluated', {product}), TOAST_SECONDS)
    }
    if (writings.some(({isPending}) => isPending)) return Toast.info(t('common.inputImage.pending'))

    const about = {commentId, userId: getCommonData().user.id}
    const commentCreateRequestList = lines.data.map((line) => requestFor(line, writingOf(line.id), about))
    const answer = await makeOnce(() => postApiTradeOrderComment({commentCreateRequestList}), writings)
    // The answer can be plain `true`, which has no message. Then, as with an empty `msg`, the
    // form's own text is shown.
    Toast.info((answer !== true && answer?.msg) || t('member.comment.commentSuccessful'), TOAST_SECONDS)
    // Waits as long as the message shows. A buyer who has left the page meanwhile is not moved
    // again.
    if (!(await isStillShown(TOAST_SECONDS * 1000))) return
    // The page with all evaluations already lies below the form in the first case. In the other
    // case it replaces the form, so that going back doesn't return to it.
    if (from === 'comment-center') NavigationService.goBack()
    else NavigationService.replace('CommentList', {initialPage: 1})
  })

  return (
    <PageContainer title={t(commentId ? 'member.comment.submitReissueEvaluate' : 'member.comment.submitEvaluate')}>
      <Answered answer={lines} empty={<NothingLeft />}>
        {(rows) => (
          <Sections>
            {rows.map((line) => (
              <LineCard
                key={line.id}
                line={line}
                writing={writingOf(line.id)}
                isAddition={!!commentId}
                onChange={(part) => change(line.id, part)}
              />
            ))}
          </Sections>
        )}
      </Answered>
      <BottomBar>
        <BarButton loading={isSubmitting} disabled={lines.isPending || lines.data?.length === 0} onPress={submit}>
          {t('member.comment.submit')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}

/**
 * Shown if the order or evaluation has no line left that can be evaluated, for example after it
 * was extended once.
 */
const NothingLeft = () => (
  <NoData
    kind="reviews"
    text={t('member.comment.nothingToEvaluate')}
    actions={[{text: t('member.comment.commentCenter'), onPress: () => NavigationService.navigate('CommentList')}]}
  />
)
