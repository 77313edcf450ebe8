import {useEffect} from 'react'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import {noteArticleView} from '@/api/item/user-operations'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'

type Reading = Parameters<typeof getApiItemContentArticleQuery>[0]

/** A letter may name no article. */
const getArticle = async (reading: Reading) => (reading.id ? getApiItemContentArticleQuery(reading) : null)

/** An article, with those of its goods that the reader can buy. `uid`: whose link has led here. */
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
    // A guest's view would lead to the login page, and away from the article.
    if (user.id && id) void noteArticleView(id, authorId).catch(() => {})
  }, [user.id, id, authorId, longitude, latitude])

  return answer
}
