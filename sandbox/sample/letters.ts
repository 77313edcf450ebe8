/*
 * Makes the sample letters of a shopper, timed back from `now`, and lists the types they refer to.
 * Fixed letters, offers cycled from `OFFERS` and letters derived from `articleComments` are
 * gathered in one array without ids. Numbering comes last, so an id tells a letter's place in that
 * array and not its order in time.
 */
import {picture} from '../pictures'
import {LETTER_TYPE, type Letter, type LetterType} from '../records/letters'
import {DAY, HOUR} from '../time'
import {articleComments} from './user-articles'

export const letterTypes: LetterType[] = [
  {id: LETTER_TYPE.delivery, name: '交易物流', mark: 'truck', hue: 'blue'},
  {id: LETTER_TYPE.offer, name: '优惠活动', mark: 'ticket', hue: 'orange'},
  {id: LETTER_TYPE.article, name: '互动消息', mark: 'chat-circle-dots', hue: 'green'},
  {id: LETTER_TYPE.medicine, name: '用药提醒', mark: 'bell-ringing', hue: 'teal'},
  {id: LETTER_TYPE.service, name: '服务通知', mark: 'clipboard-text', hue: 'rose'},
]

/**
 * Each row is a title and a text. The texts hold HTML, so a literal angle bracket would need
 * escaping.
 */
const OFFERS = [
  ['换季常备药，第二件半价', '感冒灵颗粒、维生素C片等 <b>40 款</b>常备药参加，同款第二件半价。'],
  ['会员日：积分可抵现金', '每月 18 日，下单时 100 积分抵 1 元，<b>最多抵一半</b>。'],
  ['血压计以旧换新', '带旧血压计到店，换购电子血压计立减 50 元。'],
  ['家庭药箱整理服务', '药师上门帮您清点过期药品，本周预约<b>免费</b>。'],
]

/** A letter for each way in which letters can lead on. Offers and comments fill more than a page. */
export function letters(now: number): Letter[] {
  // A letter inserted here shifts the ids of all that follow it. As it stands, the offers get 4 to
  // 17 and the comment letters start at 19.
  const list: Omit<Letter, 'id'>[] = [
    {
      typeId: LETTER_TYPE.delivery,
      at: now - 3 * HOUR,
      isRead: false,
      title: '商品已上架门店',
      text: '您关注的<b>维生素C片</b>在滨江路店有货了，约 30 分钟可送达。',
      targetUrl: '/items/301/10501',
    },
    {
      typeId: LETTER_TYPE.delivery,
      at: now - 9 * DAY,
      isRead: true,
      title: '配送范围调整',
      text: '滨江路店的配送范围扩大到 3 公里。',
    },
    {
      typeId: LETTER_TYPE.article,
      at: now - 5 * HOUR,
      isRead: false,
      title: '青禾赞了您的文章',
      text: '《我家的小药箱》收到了新的点赞。',
      businessType: 'LIKE',
      articleId: 70001,
      senderId: 90002,
    },
    ...Array.from({length: 14}, (_, index) => {
      // The four texts take turns: index 5 gives `5 % 4 = 1`, the second text, dated 15 days and 6
      // hours back. Indexes 0 to 2 are unread, and only index 0 has a cover.
      const [title, text] = OFFERS[index % OFFERS.length]
      return {
        typeId: LETTER_TYPE.offer,
        at: now - 6 * HOUR - index * 3 * DAY,
        isRead: index > 2,
        title,
        text,
        cover: index ? undefined : picture.articleCover('ticket', 'orange'),
        targetUrl: '/season',
      }
    }),
    {
      typeId: LETTER_TYPE.article,
      at: now - 39 * DAY,
      isRead: true,
      title: '《一周瘦十斤的秘方》未通过审核',
      text: '文章未通过审核，请修改后重新发布',
      businessType: 'OFFICIAL',
      articleId: 70003,
    },
    ...articleComments(now)
      .filter(({parentId, authorId}) => !parentId && authorId !== 90001)
      .map(({authorId, text, createdAt}, index) => ({
        typeId: LETTER_TYPE.article,
        at: createdAt,
        isRead: index > 0,
        title: '《我家的小药箱》有新评论',
        text: `评论：${text}`,
        businessType: 'COMMENT',
        articleId: 70001,
        senderId: authorId,
      })),
  ]
  return list.map((letter, index) => ({id: index + 1, ...letter}))
}
