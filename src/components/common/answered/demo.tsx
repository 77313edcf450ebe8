/*
 * Shows `Answered` with a real product search. A button in `SearchDemo` sets the keyword,
 * `useAnswer` gets it as a parameter, and the result is drawn as a section of rows.
 */
import {useState} from 'react'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import type {Demos} from '@/kit/demo'
import {Answered} from '.'
import {SearchDemo} from './search-demo'

function Products() {
  // Undefined means a search without a keyword. Setting the same keyword again changes no state.
  const [keyword, setKeyword] = useState<string>()
  const products = useAnswer(postApiItemSearchFrontItem, {pageNo: 1, pageSize: 5, keyword})
  // The answer is an object with a `total`, not a list, so the default `isEmpty` would never find
  // it empty.
  return (
    <SearchDemo onSearch={setKeyword}>
      <Answered answer={products} isEmpty={({total}) => !total} empty={<NoData kind="search" />}>
        {({data, total}) => (
          <Section title={`共 ${total} 件`}>
            {data.map(({id, name}) => (
              <InfoRow key={id} label={name ?? ''} />
            ))}
          </Section>
        )}
      </Answered>
    </SearchDemo>
  )
}

export default {加载失败为空和有内容: Products} satisfies Demos
