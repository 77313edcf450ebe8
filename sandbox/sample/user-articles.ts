/*
 * Builds the content that users write, with its categories, authors, likes and comments. Articles
 * and comments name their authors by id, and the small functions for readers and pictures supply
 * the likes and the covers. Ids come from the place in a list, so moving an article gives it
 * another id, and the comments hang on the first one. Times count back from the moment passed in.
 */
import {picture} from '../pictures'
import type {Article, ArticleCategory, ArticleComment, Reader} from '../records/content'
import type {Hue} from '../pictures/colours'
import {DAY, HOUR, MINUTE} from '../time'

/**
 * Categories of the first level have products, and those of the second have articles. One category has no second level.
 */
export const articleCategories = (): ArticleCategory[] => [
  {
    id: 10,
    name: '用药指南',
    productIds: [101, 1107, 305],
    subCategories: [
      {id: 1, name: '用药常识'},
      {id: 4, name: '儿童用药'},
      {id: 5, name: '中成药'},
    ],
  },
  {
    id: 20,
    name: '慢病护理',
    productIds: [701, 702],
    subCategories: [
      {id: 2, name: '日常监测'},
      {id: 6, name: '饮食控制'},
    ],
  },
  {
    id: 30,
    name: '健康生活',
    productIds: [501, 602, 1003],
    subCategories: [
      {id: 3, name: '生活习惯'},
      {id: 7, name: '运动健身'},
    ],
  },
  {
    id: 40,
    name: '母婴护理',
    productIds: [403, 308],
    subCategories: [
      {id: 8, name: '备孕与孕期'},
      {id: 9, name: '宝宝护理'},
    ],
  },
  {id: 60, name: '居家急救', productIds: [1107], subCategories: [{id: 11, name: '急救常识'}]},
  {id: 50, name: '门店活动', productIds: [], subCategories: []},
]

/**
 * Keep ten names. The likes and the comments wrap around after ten, so with fewer names they would
 * point to readers who don't exist.
 */
const names = ['林间小鹿', '阿禾', '晚风', '橘子汽水', '北岸', '青柠', '木子', '山月', '豆豆爸', '一只松鼠']

export const readers = (): Reader[] => names.map((name, index) => ({id: 80_001 + index, name}))

/**
 * Gives count ids in a row, starting at the reader with index first and going on from the
 * beginning after the tenth. A count of 6 from 5 gives 80006 to 80010 and then 80001. A count
 * above 10 would list a reader twice.
 */
const readerIds = (count: number, first = 0) =>
  Array.from({length: count}, (_, index) => 80_001 + ((first + index) % 10))

/**
 * The pictures keep the order of the arguments.
 */
const shots = (...motifs: [mark: string, hue: Hue][]) => motifs.map(([mark, hue]) => picture.articleCover(mark, hue))

/** The ids are 70001 to 70006. 小满 has written the first three, of which one was refused. She has no drafts. */
export const userArticles = (now: number): Article[] =>
  [
    {
      authorId: 90001,
      title: '我家的小药箱',
      content:
        '搬家时把药箱彻底清了一遍，扔掉了一半过期药。\n\n现在分成三格：内服、外用、工具。盒子上贴了标签，写着开封日期，家里人都找得到。\n\n每季度第一个周末检查一次，顺手把快到期的放在最前面。',
      pictures: shots(['first-aid-kit', 'green'], ['thermometer', 'teal'], ['bandaids', 'rose']),
      shopItemIds: [11107, 10101, 30305],
      createdAt: now - 9 * DAY,
      likedBy: [...readerIds(10), 90002],
      lookCount: 486,
    },
    {
      authorId: 90001,
      title: '陪妈妈记血压的第三个月',
      content: '早晚各一次，记在同一张表上。复诊时医生翻了两分钟就说：这样的记录最有用。',
      pictures: shots(['heartbeat', 'rose'], ['clipboard-text', 'blue']),
      shopItemIds: [10701],
      createdAt: now - 24 * DAY,
      likedBy: readerIds(4, 3),
      lookCount: 132,
    },
    {
      authorId: 90001,
      title: '一周瘦十斤的秘方',
      content: '朋友转来的，先存着。',
      pictures: shots(['bowl-food', 'orange']),
      status: 'INTERCEPTED' as const,
      createdAt: now - 40 * DAY,
    },
    {
      authorId: 90002,
      title: '药店上班第八年，说说大家常问的三个问题',
      content:
        '一问：感冒药和退烧药能一起吃吗？先看成分，名字不同，里面可能是同一种。\n\n二问：药片能掰开吗？有刻痕的才行，缓释片不行。\n\n三问：没吃完的药怎么办？过期的别丢进水槽，送回门店的回收箱就好。',
      pictures: shots(['storefront', 'teal'], ['pill', 'blue']),
      shopItemIds: [10101, 10102],
      createdAt: now - 5 * DAY,
      likedBy: [...readerIds(8, 2), 90001],
      lookCount: 903,
    },
    {
      authorId: 80003,
      title: '晚饭后走四十分钟，坚持了一百天',
      content: '不追求速度，能边走边说话就行。体重没怎么变，睡得比以前踏实。',
      pictures: shots(['moon-stars', 'violet']),
      createdAt: now - 13 * DAY,
      likedBy: readerIds(6, 5),
      lookCount: 347,
    },
  ].map((article, index) => ({id: 70_001 + index, isPraised: true, ...article}))

/**
 * The texts repeat after six, so the wide address appears in the comments with index 2, 8 and 14.
 */
const said = [
  '标签这个办法好，今晚就照着做。',
  '请问开封后的眼药水能放多久？',
  '我家也有一半是过期的。照着这个做的标签：notes.example/home/medicine-box/labels-with-dates.pdf', // This address is wider than a phone.
  '孩子的药要单独放一格，别混在一起。',
  '第二张图里的体温计是哪一款？',
  '收藏了，周末和爸妈一起整理。',
]

const replies = ['多数是四周，看说明书更稳妥。', '谢谢，我回去看看。', '不客气！', '我也是这么做的。']

/** Comments on the first article. They fill two pages, and the replies to the second comment fill more than one. */
export function articleComments(now: number): ArticleComment[] {
  // The newest comes first: index 0 is 8 hours old and index 15 is 113 hours old, still younger
  // than the article with its 9 days. The deleted comment stays in the list with a flag. For all
  // but index 2 the spread of false adds nothing, so the key pictures is absent there.
  const comments = Array.from({length: 16}, (_, index): ArticleComment => ({
    id: 71_001 + index,
    articleId: 70_001,
    authorId: index === 3 ? 90001 : 80_001 + (index % 10),
    text: said[index % said.length],
    createdAt: now - 8 * HOUR - index * 7 * HOUR,
    isDeleted: index === 5,
    ...(index === 2 && {pictures: [picture.articleCover('first-aid-kit', 'orange')]}),
  }))
  // Builds a chain of replies. The first answers the comment itself and each later one the reply
  // before it, while threadId stays that of the comment. Under comment 71002 the ids run from
  // 7100200 to 7100213. A thread has room for 100 replies before its ids reach those of the next
  // comment. The two authors take turns.
  const below = (thread: ArticleComment, count: number) =>
    Array.from({length: count}, (_, index): ArticleComment => ({
      id: thread.id * 100 + index,
      articleId: 70_001,
      authorId: index % 2 ? 80_004 : 90001,
      text: replies[index % replies.length],
      createdAt: thread.createdAt + (index + 1) * 9 * MINUTE,
      parentId: index ? thread.id * 100 + index - 1 : thread.id,
      threadId: thread.id,
    }))
  // Comments and replies share one flat list. Only parentId and threadId, which the comments lack,
  // tell them apart.
  return [...comments, ...below(comments[1], 14), ...below(comments[4], 2)]
}
