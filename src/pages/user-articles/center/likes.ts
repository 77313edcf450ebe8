import type {UserArticle} from '@/api/item/article'

/** Tens of thousands are counted whole: 19999 reads "1w+". Nothing shows for none. */
export function formatLikes(count: number) {
  if (count > 9999) return `${Math.floor(count / 10_000)}w+`
  return count > 0 ? String(count) : ''
}

/** Whether the user likes the article, and how many do. `isLikedNow`: they have pressed since the article was loaded. */
export function getLikes({operated, likeCount}: UserArticle, isLikedNow?: boolean) {
  const wasLiked = !!operated?.includes('LIKE')
  const isLiked = isLikedNow ?? wasLiked
  return {isLiked, count: (likeCount ?? 0) + Number(isLiked) - Number(wasLiked)}
}
