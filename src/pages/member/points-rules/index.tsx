/*
 * Shows the points rules as an article, loaded for the merchant that the route names.
 */
import {ArticleBasePage} from '@/components/article/article-base-page'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {getPointsRules} from '@/pages/member/shared/points-rules'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PointsArticleView: {shopMerchant?: number | string | undefined}
  }
}

export default function PointsRules() {
  const {shopMerchant} = useRouteParams<'PointsArticleView'>()
  // The getter is passed without a condition, so a route without shopMerchant hands on undefined
  // instead of holding back the request.
  const rules = useAnswer(getPointsRules, shopMerchant, {once: true})
  return <ArticleBasePage answer={rules} headTitle={t('member.card.rights')} />
}
