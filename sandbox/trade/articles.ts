/*
 * Publishes articles, takes likes and comments on them, and sends letters about these to the users
 * concerned. Every letter goes through `tell`, which drops news of what users did themselves.
 * `praiseNewArticles` lets a reader react through the same `like` and `comment`, so the author is
 * told in the usual way.
 */
import type {Data} from '../records'
import type {Article, ArticleComment} from '../records/content'
import {LETTER_TYPE} from '../records/letters'
import {newId} from '../service'
import {SECOND} from '../time'
import {sendLetter} from './letters'
import {isRefused} from './review'

export const isPublished = ({status = 'PUBLISHED'}: Article) => status === 'PUBLISHED'

/**
 * No id, or 0, stands for the editors, which is how `publish` signs its refusals. An unknown id
 * gives an empty name.
 */
export function nameOf({users, readers}: Data, id?: number) {
  if (!id) return '松果湾健康编辑部'
  const {nickname, username} = users[id]?.profile ?? {}
  return nickname ?? username ?? readers[id]?.name ?? ''
}

interface News {
  senderId: number
  businessType: 'COMMENT' | 'LIKE' | 'OFFICIAL'
  text: string
  at: number
}

function tell(data: Data, userId: number | undefined, {id, title}: Article, {senderId, ...news}: News) {
  const user = userId && userId !== senderId ? data.users[userId] : undefined
  const letter = {title: `${nameOf(data, senderId)}：《${title}》`, articleId: id, senderId, ...news}
  if (user) sendLetter(user, letter, LETTER_TYPE.article)
}

export function like(data: Data, article: Article, userId: number, now: number) {
  article.likedBy ??= []
  if (article.likedBy.includes(userId)) return
  article.likedBy.push(userId)
  tell(data, article.authorId, article, {senderId: userId, businessType: 'LIKE', text: '喜欢了你的文章', at: now})
}

export function comment(data: Data, article: Article, said: Omit<ArticleComment, 'id' | 'articleId'>) {
  data.articleComments.push({id: newId(), articleId: article.id, ...said})
  const text = `${said.parentId ? '回复' : '评论'}：${said.text || '［图片］'}`
  const answered = data.articleComments.find(({id}) => id === said.parentId)
  // The set keeps an author whose own comment is answered from getting two letters.
  for (const userId of new Set([article.authorId, answered?.authorId])) {
    tell(data, userId, article, {senderId: said.authorId, businessType: 'COMMENT', text, at: said.createdAt})
  }
}

const PRAISED_AFTER = 20 * SECOND
const praises = ['写得很实用，收藏了！', '谢谢分享，正好家里用得上。', '讲得很清楚，转给爸妈看看。']

export function publish(data: Data, article: Article, now: number) {
  article.status = isRefused(`${article.title}${article.content}`) ? 'INTERCEPTED' : 'PUBLISHED'
  article.createdAt = now
  if (article.status === 'PUBLISHED') return
  const text = '未通过审核，请修改后重新发布'
  tell(data, article.authorId, article, {senderId: 0, businessType: 'OFFICIAL', text, at: now})
}

export function praiseNewArticles(data: Data, now: number) {
  for (const article of data.articles) {
    // The reaction is dated when it was due, not when this runs, so a late call still shows it 20
    // seconds after publication.
    const at = article.createdAt + PRAISED_AFTER
    if (!article.authorId || article.isPraised || !isPublished(article) || now < at) continue
    // This mark stays when an article is published again, so it is praised only once.
    article.isPraised = true
    // The id decides who reacts and how: article 21 gets the reader at index 5 and the praise at
    // index 0. This needs at least eight readers.
    const reader = Object.values(data.readers)[article.id % 8]
    like(data, article, reader.id, at)
    comment(data, article, {authorId: reader.id, text: praises[article.id % praises.length], createdAt: at})
  }
}
