import {useState} from 'react'
import {ArticleRichText} from '@/components/article/article-rich-text'
import {LoadFailed} from '@/components/common/load-failed'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {getPointsRules} from '@/pages/member/shared/points-rules'
import {t} from '@/services/intl'

/** The rules of the first merchant stay on the page even if the user switches to another merchant's card. */
export function PointsRules({merchantId}: {merchantId: number | string}) {
  const [firstMerchant] = useState(merchantId)
  const {data, isError, error, refetch} = useAnswer(getPointsRules, firstMerchant, {once: true})
  const title = t('user.member.pointsRules')
  if (data) {
    return (
      <Section flush title={title}>
        <ArticleRichText data={data} headTitle={title} />
      </Section>
    )
  }
  return isError && <LoadFailed size="small" error={error} onRetry={refetch} />
}
