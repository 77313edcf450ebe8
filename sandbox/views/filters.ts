/*
 * Collects the filters that a search result can offer, with counts for most of them. The values
 * come from the goods found, so a choice without a match doesn't appear; the records add category
 * names.
 */
import {countBy, groupBy, sortBy, uniq, uniqBy} from 'es-toolkit'
import type {SearchAggregations} from '@/api/item/search'
import type {Data} from '../records'
import type {Goods} from '../trade/goods'
import {traitsOf} from '../trade/traits'

export function filters(data: Data, found: Goods[]): SearchAggregations {
  const traits = countBy(
    found.flatMap(({product}) => traitsOf(product)),
    (trait) => trait,
  )
  const values = Object.entries(traits).map(([trait, count]) => {
    // A trait is written as group and name with a colon between, so neither part may contain one.
    // Two goods with '剂型:片剂' give that name a count of 2.
    const [group, name] = trait.split(':')
    return {group, name, count}
  })
  // The negative count sorts the most frequent names to the front of their group.
  return {
    attributes: Object.entries(groupBy(values, ({group}) => group)).map(([group, all]) => ({
      group,
      nameAndCounts: sortBy(all, [({count}) => -count]).map(({name, count}) => ({name, count})),
    })),
    brands: uniqBy(
      found.map(({product}) => product.brand),
      ({id}) => id,
    ).map(({id, name}) => ({key: id, name})),
    frontCategories: categoriesOf(data, found),
    shopBusinessTypes: counted(found.map(({shop}) => (shop.selfManagement ? 'SELF_SUPPORT' : 'POP'))),
    shopTypes: counted(found.map(({shop}) => shop.shopType)),
    commerceTypes: counted(found.map(({product}) => product.commerceType)),
  }
}

const counted = (keys: string[]) => Object.entries(countBy(keys, (key) => key)).map(([key, count]) => ({key, count}))

/** Offers the categories of the first level on which the goods differ. */
function categoriesOf(data: Data, found: Goods[]) {
  const levels = [0, 1, 2].map((level) => uniq(found.map(({product}) => product.categoryIds[level])))
  // If the first level is the same for the whole result, the second is tried, then the third. When
  // none differs, the third is offered, which is an empty list if nothing was found.
  const ids = levels.find((level) => level.length > 1) ?? levels[2]
  return ids.map((id) => ({key: id, name: data.categories[id].name}))
}
