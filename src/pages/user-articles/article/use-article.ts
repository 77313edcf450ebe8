import {useEffect} from 'react'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {noteArticleView} from '@/api/item/user-operations'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'

type Reading = Parameters<typeof getApiItemContentArticleQuery>[0]

/** Some letters name no article. */
const getArticle = async (reading: Reading) => (reading.id ? getApiItemContentArticleQuery(reading) : null)

/** An article with those of its products that the reader can buy. `uid` is the id of the user who shared it. */
export function useArticle(articleId: number | string, uid: number | undefined) {
  const {user, merchantInfo} = useCommonData()
  const {longitude, latitude} = useCommonPosition().location
  const answer = useAnswer(getArticle, {
    id: articleId,
    uid,
    sharedUid: user.id,
    lon: longitude,
    lat: latitude,
    inStock: true,
    areaMerchantIds: merchantInfo.merchantIds,
    areaMerchantId: merchantInfo.merchantId,
  })

  const {id, createdBy} = answer.data?.article ?? {}
  const authorId = createdBy?.id
  useEffect(() => {
    // For guests this request would open the login page.
    if (user.id && id) void noteArticleView(id, authorId).catch(() => {})
  }, [user.id, id, authorId, longitude, latitude])

  return answer
}
