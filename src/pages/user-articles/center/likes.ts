import type {UserArticle} from '@/api/item/article'

/** From 10,000 likes on, only full ten thousands are shown: 19999 becomes "1w+". Without likes the text is empty. */
export function formatLikes(count: number) {
  if (count > 9999) return `${Math.floor(count / 10_000)}w+`
  return count > 0 ? String(count) : ''
}

/**
 * Whether the user likes the article, and how many likes it has. `isLikedNow` is what the user has pressed since the
 * article was loaded.
 */
export function getLikes({operated, likeCount}: UserArticle, isLikedNow?: boolean) {
  const wasLiked = !!operated?.includes('LIKE')
  const isLiked = isLikedNow ?? wasLiked
  return {isLiked, count: (likeCount ?? 0) + Number(isLiked) - Number(wasLiked)}
}
