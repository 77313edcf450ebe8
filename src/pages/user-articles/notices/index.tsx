/*
 * Shows the user's letters in three tabs, one for each business type. The tabs and PagedList share
 * one paginated list: a tab stands for a value of the query's businessType, and getNotices fetches
 * the pages for that query. Whether a letter counts as read comes from a separate hook, whose two
 * functions are handed to the rows.
 */
import {useCallback} from 'react'
import {getApiBasicNoticeStationLetterPage} from '@/api/basic/station-letter'
import type {LetterBusinessType, StationLetter} from '@/api/basic/station-letter'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {MESSAGE_BUSINESS_TYPE} from '@/constants/content'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useReadMarks} from '@/hooks/use-read-marks'
import {t} from '@/services/intl'
import {Notice} from './notice'
import {styles} from './style'

const tabs = [
  {title: 'ugc.message.tab.comment', value: MESSAGE_BUSINESS_TYPE.comment},
  {title: 'ugc.message.tab.like', value: MESSAGE_BUSINESS_TYPE.like},
  {title: 'ugc.message.tab.official', value: MESSAGE_BUSINESS_TYPE.official},
] as const

interface Query extends PageArgs {
  businessType: LetterBusinessType
}

/**
 * Renames the paging fields to those that the endpoint takes. If they are missing, it asks for
 * page 1 with 10 letters.
 */
const getNotices = ({businessType, pageNo: no = 1, pageSize: size = 10}: Query) =>
  getApiBasicNoticeStationLetterPage({businessType, no, size})

/** Letters about the user's own articles: comments, likes and decisions of the mall. */
export default function ArticleNotices() {
  // Starts with the type of the first tab, so that the first request already fits what the tabs
  // show.
  const list = usePagination({getData: getNotices, initArgs: {businessType: MESSAGE_BUSINESS_TYPE.comment}})
  const {isRead, read} = useReadMarks()
  // isRead has to be a dependency: a callback that held on to an old one would go on drawing the
  // dot on letters that were opened since.
  const renderItem = useCallback(
    ({item}: {item: StationLetter}) => <Notice letter={item} isRead={isRead(item)} onOpen={read} />,
    [isRead, read],
  )
  return (
    <PageContainer title={t('ugc.center.message')}>
      <ListTabs list={list} by="businessType" tabs={tabs} />
      <PagedList
        list={list}
        renderItem={renderItem}
        empty={<NoData kind="messages" />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  )
}
