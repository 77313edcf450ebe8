/*
 * Shows a buyer the orders that still wait for an evaluation and the evaluations already made, as
 * two tabs. Each tab has a paged list of its own, and both lists use the page size from the
 * address. `page` decides which list is drawn, and choosing a tab sets it and reloads that tab's
 * list.
 */
import {useState} from 'react'
import {postApiTradeOrderCommentLinePage, postApiTradeOrderCommentQueryPage} from '@/api/trade/evaluation'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {EvaluationCard} from '@/components/evaluation/card'
import {OrderEvaluationCard} from '@/components/evaluation/order-card'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CommentList: {
      /** 0 shows the orders without an evaluation, and 1 the evaluations. */
      initialPage?: number
      pageSize?: number
    }
  }
}

export default function EvaluationCenter() {
  const {initialPage, pageSize = 10} = useRouteParams<'CommentList'>({initialPage: 'number', pageSize: 'number'})
  // Just 1 opens the second tab; a missing number or another one, such as 2, opens the first. The
  // address gives no more than the start value, and later the state decides.
  const [page, setPage] = useState(initialPage === 1 ? 1 : 0)
  // Both lists are loaded at once, so that the count in the first tab's title is right on either tab.
  const initArgs = {pageNo: 1, pageSize}
  const waiting = usePagination({getData: postApiTradeOrderCommentQueryPage, initArgs, refreshOnReturn: true})
  const done = usePagination({getData: postApiTradeOrderCommentLinePage, initArgs, refreshOnReturn: true})
  // Tab 0 is falsy and reloads `waiting`, and tab 1 reloads `done`. The reload matters because the
  // other list may have been loaded long before its tab is chosen.
  const open = (tab: number) => {
    setPage(tab)
    ;(tab ? done : waiting).reload()
  }

  // With 0 orders, or before the total is known, the title stands without a number.
  const count = waiting.result.total
  const toEvaluate = t('member.comment.haveNotEvaluate')
  return (
    <PageContainer title={t('member.comment.commentCenter')}>
      <Tabs
        tabs={[
          {title: count ? t('common.withNote', {text: toEvaluate, note: count}) : toEvaluate},
          {title: t('member.comment.haveEvaluated')},
        ]}
        page={page}
        onChange={open}
      />
      {page === 0 ? (
        <PagedList
          key="waiting"
          list={waiting}
          renderItem={({item}) => <OrderEvaluationCard order={item} />}
          empty={<NoData kind="reviews" hasLink />}
        />
      ) : (
        <PagedList
          key="done"
          list={done}
          renderItem={({item}) => (item.comment ? <EvaluationCard evaluation={item.comment} line={item} /> : null)}
          empty={<NoData kind="reviews" hasLink />}
        />
      )}
    </PageContainer>
  )
}
