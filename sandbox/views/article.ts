/*
 * Shapes articles and their comments for the app. An article with an `authorId` was written by a
 * user, one without belongs to the shop, and this decides its type, its writer and how its page is
 * built. `userArticle` extends the short `articleRecord`, and shares `writerOf` with the comments.
 */
import type {ArticleComment as ArticleCommentView} from '@/api/item/comment'
import type {ArticleRecord, UserArticle, Writer} from '@/api/item/article'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Article, ArticleComment} from '../records/content'
import {nameOf} from '../trade/articles'
import {idsOf} from '../trade/ids'
import {imagesOf} from './images'

/**
 * A drawn cover wins over the first picture. With neither, the result is undefined.
 */
const coverOf = ({cover, pictures}: Article) => (cover ? picture.articleCover(cover.mark, cover.hue) : pictures?.at(0))

export const articleRecord = (article: Article): ArticleRecord => ({
  id: article.id,
  articleType: article.authorId ? 'UGC' : 'NORMAL',
  title: article.title,
  headImageUrl: coverOf(article),
  createdAt: article.createdAt,
  lookCount: article.lookCount,
  shareCount: article.shareCount,
})

/**
 * The result follows the order of `ids`, and ids without an article drop out.
 */
export const pickedArticles = (data: Data, ids: unknown) =>
  idsOf(ids).flatMap((id) => data.articles.filter((article) => article.id === id).map(articleRecord))

/**
 * Id 0, also used when none is given, stands for the shop. A user without an avatar gets a drawn
 * one.
 */
export const writerOf = (data: Data, id = 0): Writer => ({
  id,
  nickname: nameOf(data, id),
  avatar: id ? (data.users[id]?.profile.avatar ?? picture.avatar(id)) : picture.shop(301),
})

/** `userId` is the person who is asking. */
export const userArticle = (data: Data, article: Article, userId?: number): UserArticle => ({
  ...articleRecord(article),
  content: article.content,
  status: article.status ?? 'PUBLISHED',
  createdBy: writerOf(data, article.authorId),
  images: imagesOf(article.pictures),
  likeCount: article.likedBy?.length ?? 0,
  operated: userId !== undefined && article.likedBy?.includes(userId) ? ['LOOK', 'LIKE'] : ['LOOK'],
  updatedAt: article.updatedAt ?? article.createdAt,
})

/**
 * One pass handles all signs, so the `&` of a new `&#60;` isn't escaped again. Single quotes stay,
 * so attributes need double ones.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`)

/**
 * A user's text is escaped and split at line breaks: "a\n\nb" gives two paragraphs. The shop's
 * content is already HTML and goes in unchanged.
 */
export const pageOf = ({authorId, title, content, pictures = []}: Article) =>
  `<h1>${escapeHtml(title)}</h1>` +
  (authorId
    ? [
        ...content.split(/\n+/).map((line) => `<p>${escapeHtml(line)}</p>`),
        ...pictures.map((url) => `<p><img src="${escapeHtml(url)}"></p>`),
      ].join('')
    : content)

/**
 * A deleted comment keeps its place and its replies but loses text and pictures. Replies are shown
 * one level deep, since the inner call passes none.
 */
export function articleComment(data: Data, said: ArticleComment, replies: ArticleComment[] = []): ArticleCommentView {
  const answered = said.parentId && data.articleComments.find(({id}) => id === said.parentId)
  return {
    id: said.id,
    parentId: said.parentId ?? -1,
    targetId: said.articleId,
    statusDict: said.isDeleted ? 'DELETED' : 'PUBLISHED',
    commentator: writerOf(data, said.authorId),
    commentRecipient: answered ? writerOf(data, answered.authorId) : undefined,
    content: said.isDeleted ? '' : said.text,
    images: said.isDeleted ? undefined : imagesOf(said.pictures),
    createdAt: said.createdAt,
    replyComments: replies.map((reply) => articleComment(data, reply)),
  }
}
