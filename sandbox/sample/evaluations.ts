/*
 * Generates product reviews without any randomness. The product id and the index of a review
 * choose its author, text, stars, pictures and replies, so a product has the same reviews each
 * time, and only the dates follow `now`.
 */
import {picture} from '../pictures'
import type {Evaluation} from '../records/content'
import {DAY, HOUR} from '../time'
import {pictured} from './pages/parts'
import {shelves} from './products'

const names = [
  '林间小鹿',
  '阿禾',
  '晚风',
  '橘子汽水',
  '北岸',
  '小满的妈妈',
  '青柠',
  '木子',
  '山月',
  '豆豆爸',
  '阿遥',
  '一只松鼠',
]

// oxfmt-ignore
const texts = [
  '附近门店送的，半小时就到了。包装完好，日期也很新。',
  '给爸妈买的，药师在电话里把用法讲得很清楚。他们用了一段时间，说比之前买的方便，下次还会在这里买。',
  '和说明书上写的一样，价格比楼下便宜几块。',
  '家里常备，已经回购好几次了。',
  '收到时外盒有一点压痕，里面没有影响。客服很快回复，还补了一张优惠券，态度很好。',
  '第一次在这里买，下单时不确定选哪个规格，问了药师才决定的。到货后仔细看了批号和有效期，都没有问题。配送小哥也很客气，送到楼上还提醒我放在阴凉干燥的地方。总的来说很省心，推荐给同样要照顾家人的朋友。',
  '还没开始用，先给个好评。',
  '发货快，物流信息更新也及时。',
]

const shots = ['刚收到', '生产日期', '说明书', '外包装']

/** The blood pressure monitor has enough reviews to scroll. Gifts, services and every seventh product have none. */
const countOf = (productId: number) => (productId === 701 ? 25 : productId > 1500 ? 0 : productId % 7)

export const evaluations = (now: number): Evaluation[] =>
  shelves.flatMap(({categoryId, products}) =>
    products.flatMap((_, place) => {
      // The same rule as in `goods.ts`: the first product of category 7 is 701. Moving a product
      // on its shelf changes its reviews.
      const productId = categoryId * 100 + place + 1
      return Array.from({length: countOf(productId)}, (__, index): Evaluation => {
        // Review 1 of product 701 has the seed 2108, and 2108 % 12 gives author 8. Steps of 5
        // share no factor with the 12 names, so a product's first twelve reviews have different
        // authors.
        const seed = productId * 3 + index * 5
        const author = seed % names.length
        // Reviews are two days apart and shift by at most ten hours, so they stay in order from
        // new to old.
        const createdAt = now - (index * 2 + 1) * DAY - (seed % 11) * HOUR
        // The id leaves room for 100 reviews per product. Only every third review has pictures:
        // index 0 has all four, index 3 just the last.
        return {
          id: productId * 100 + index,
          productId,
          skuId: productId * 10 + 1 + (index % 2),
          author: {name: names[author], avatar: picture.avatar(700 + author)},
          stars: index % 6 === 4 ? 4 : 5,
          text: texts[(seed + index) % texts.length],
          pictures: shots
            .slice(index % 3 === 0 ? index % 4 : shots.length)
            .map((size) => picture.product({...pictured(productId), size})),
          createdAt,
          isFeature: index === 1,
          addition:
            index % 5 === 2
              ? {text: '用了一周，来补充一下：和刚买时一样满意。', createdAt: createdAt + DAY}
              : undefined,
          answer:
            index % 4 === 1
              ? {text: '谢谢您的信任，有用药问题随时联系门店药师。', createdAt: createdAt + HOUR}
              : undefined,
        }
      })
    }),
  )
