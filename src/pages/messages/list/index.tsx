/*
 * Lists the letters of one message type page by page. The type's id travels from the route into
 * the first arguments of the pagination, and from there into each request. Whether a letter is
 * read is asked of `useReadMarks`, which is also told when a letter opens its target.
 */
import {useCallback} from 'react'
import {getApiBasicNoticeStationLetterPage} from '@/api/basic/station-letter'
import type {StationLetter} from '@/api/basic/station-letter'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useReadMarks} from '@/hooks/use-read-marks'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Letter} from './letter'
import {styles} from './style'

/**
 * Merges this page's parameters into the shared interface, which gives `useRouteParams` their
 * type.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The id of a message type. */
    MessageList: {id: number | string}
  }
}

interface Query extends PageArgs {
  typeId: number | string | undefined
}

/**
 * Translates the paging names into those of the endpoint: `{typeId: 3, pageNo: 2, pageSize: 10}`
 * becomes `{typeId: 3, no: 2, size: 10}`.
 */
const getMessageList = ({typeId, pageNo: no = 1, pageSize: size = 10}: Query) =>
  getApiBasicNoticeStationLetterPage({typeId, no, size})

export default function MessageList() {
  const {id} = useRouteParams<'MessageList'>()
  const list = usePagination({getData: getMessageList, initArgs: {typeId: id}})
  const {isRead, read} = useReadMarks()
  // Keeps its identity until the marks change, so that the rows are given a new function just when
  // the dots may differ.
  const renderItem = useCallback(
    ({item}: {item: StationLetter}) => <Letter letter={item} isRead={isRead(item)} onOpen={read} />,
    [isRead, read],
  )
  return (
    <PageContainer title={t('user.userMessage.messageList')}>
      <PagedList
        list={list}
        renderItem={renderItem}
        keyExtractor={(letter) => String(letter.id)}
        empty={<NoData kind="messages" />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  )
}
