/*
 * Shows a page that the operator laid out as soon as its design site is known. The link's params
 * become a target, the target gives a host, and the page is ready once the data loaded for its
 * scope come from that very host. `frameOf` then derives the title, the buttons and the search
 * from the page's widgets. A searched word goes down to `DesignPage`, and the widgets report back
 * through `onSearched` whether they found nothing.
 */
import {useCallback, useState} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {SearchField} from '@/components/common/search-field'
import {CartButton} from '@/components/shortcuts/cart-button'
import {SHOP_DESIGN_PAGE_REG} from '@/constants/patterns'
import {lanmuLogo} from '@/constants/pictures'
import type {DesignData} from '@/design/engine/formats'
import {pageLoading, retryWidgets} from '@/design/engine/page-view'
import {useDesign} from '@/design/engine/use-design'
import {DesignPage} from '@/design/page'
import {useHasBeen} from '@/hooks/use-has-been'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {useSite} from '@/hooks/use-site'
import {t} from '@/services/intl'
import type {RouteParams} from '@/services/navigation/types'
import {parseUrl, readQuery} from '@/utils/url'
import {ShareButton} from './share-button'
import {useHost} from './use-host'
import {useTarget} from './use-target'

/**
 * Declared as `unknown[]` so that `includes` accepts whatever the link gives as `routeName`, also
 * undefined.
 */
const SEARCHABLE_FROM: unknown[] = ['Home', 'Market']
const SEARCHABLE_WIDGETS = ['design/goods', 'design/shop-goods']

const besideTwoButtons = {marginHorizontal: 20}

/**
 * The config has no fixed shape, so the type is narrowed step by step. A missing, empty or
 * non-text `src` gives the logo.
 */
const pictureOf = (thumb: unknown) =>
  (typeof thumb === 'object' && thumb && 'src' in thumb && typeof thumb.src === 'string' && thumb.src) || lanmuLogo

function frameOf(data?: DesignData) {
  const nodes = data?.designData.flatMap(({map}) => Object.values(map)) ?? []
  // Of several share widgets the last one counts. Without one the config is empty, so the title
  // falls back to the page's name and sharing is off.
  const share = nodes.findLast(({path}) => path === 'design/activity-share')
  const {sharePageTitle, sharePageThumb, isShowShare}: Record<string, unknown> = share?.config ?? {}
  const name = data?.page?.title || data?.page?.name || ''
  return {
    name,
    title: (typeof sharePageTitle === 'string' && sharePageTitle) || name,
    picture: pictureOf(sharePageThumb),
    canBeShared: isShowShare === 'show',
    sellsGoods: nodes.some(({path}) => path === 'design/goods'),
    canBeSearched: nodes.some(({path = ''}) => SEARCHABLE_WIDGETS.includes(path)),
  }
}

export function DesignerPage({params}: {params: RouteParams['Activity']}) {
  // The query is spread last, so `_pre_` and `routeName` in the query of `path` win over the
  // link's own params.
  const {_pre_, routeName} = {...params, ...readQuery(parseUrl(params.path).querystring)}
  const target = useTarget(params)
  const {path, search} = target
  const host = useHost(target)
  const {ownScope: scope, hasOpened} = useSite({scope: target.scope, host})
  const {scopeData, getPageData} = useDesign()
  // Before the host is known and the scope is loaded, both sides of the comparison are undefined
  // and would count as equal, so the host is checked first.
  const isReady = host !== undefined && scopeData[scope]?.host === host
  const frame = frameOf(isReady ? getPageData(scope, path, search) : undefined)
  const {name} = frame
  const title = SHOP_DESIGN_PAGE_REG.test(path) ? '' : frame.title
  // The buttons and the search stay while the page loads again from another site.
  const hasCart = useHasBeen(frame.sellsGoods)
  const hasShare = useHasBeen(frame.canBeShared)
  const preview = _pre_ === '1' // A preview's data are never kept, so nobody can look up what the page holds.
  const hasSearch = useHasBeen(SEARCHABLE_FROM.includes(routeName) && (preview || frame.canBeSearched))
  const [keyword, setKeyword] = useState('')
  /** Whether the search has found nothing, by the id of each widget that searches. */
  const [emptyWidgets, setEmptyWidgets] = useState<Record<string, boolean>>({})
  // Merging into the latest state keeps the other widgets' reports when several answer at once.
  // The empty dependency list keeps the function the same between renders.
  const onSearched = useCallback(
    (id: string, isEmpty: boolean) => setEmptyWidgets((now) => ({...now, [id]: isEmpty})),
    [],
  )
  const outcomes = Object.values(emptyWidgets)
  // `every` is true for an empty list, so at least one report is required. With {a: true, b:
  // false} widget b has found something, and the notice stays away.
  const hasFoundNothing = !!keyword && outcomes.length > 0 && outcomes.every(Boolean)

  return (
    <PageContainer
      title={title}
      trackTitle={name}
      titleStyle={hasCart && hasShare && besideTwoButtons}
      rightContent={
        (hasCart || hasShare) && (
          <>
            {hasCart && <CartButton />}
            {hasShare && <ShareButton {...{target, host, title}} picture={frame.picture} />}
          </>
        )
      }
    >
      {isReady ? (
        <>
          {hasSearch && params.path !== '/category' && (
            <SearchField
              placeholder={t('design.activity.searchPlaceholder')}
              onSearch={(word) => (word === keyword ? retryWidgets() : setKeyword(word))}
            />
          )}
          {hasFoundNothing && <ListFooter endText="common.empty.noResults" />}
          <DesignPage
            {...{path, search, scope, preview, onSearched}}
            currentPageName={name}
            activityKeyword={keyword}
            // A page that the stored list lacks may be in the site's new list, which is still loading.
            failed={hasOpened ? undefined : () => pageLoading}
          />
        </>
      ) : (
        pageLoading
      )}
    </PageContainer>
  )
}
