import {memo, useEffect, useRef} from 'react'
import {PictureField} from '@/components/common/picture-field'
import {Section} from '@/components/common/section'
import {useCommonData} from '@/services/common-data'
import {countUse} from '@/services/usage-counter'
import {SortableGrid} from './sortable-grid'
import {styles} from './style'
import {changeWritten} from './written-article'
import type {WrittenArticle} from './written-article'

interface Props {
  /** True while chosen pictures are not stored yet. */
  onPending: (isPending: boolean) => void
  /** The page must not scroll meanwhile. */
  onDrag: (isDragged: boolean) => void
}

const MOST_MEGABYTES = 10

/** The pictures of the article, in the order in which readers see them. */
export function Pictures(props: Props) {
  const {images} = useCommonData().contentAreaArticleInfo ?? {}
  return <Grid {...props} images={images} />
}

/** Apart, since each letter that is typed changes the article. */
const Grid = memo(function Grid({images = [], onPending, onDrag}: Props & Pick<WrittenArticle, 'images'>) {
  // A picture that arrives after the page has gone must not end up in the next article.
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  const put = (urls: string[]) => {
    // A stored picture keeps what else the backend has said of it.
    const kept = urls.map((url) => images.find((one) => one.url === url) ?? {url})
    if (isOpen.current) changeWritten({images: kept})
  }
  const move = (from: number, to: number) => {
    const moved = [...images]
    moved.splice(to, 0, ...moved.splice(from, 1))
    changeWritten({images: moved})
  }

  return (
    <Section flush style={styles.pictures}>
      <PictureField
        rowNum={3}
        limit={MOST_MEGABYTES}
        value={images.map(({url}) => url)}
        onChange={put}
        onPending={onPending}
        onStored={() => countUse('useImage')}
        arrange={(cells) => <SortableGrid {...{cells, onDrag}} movable={images.length} onMove={move} />}
        style={styles.grid}
        imageWrapStyle={styles.tile}
        imageStyle={styles.picture}
        imageProps={undraggable}
      />
    </Section>
  )
})

/** Else a browser's mouse would take the picture out of the page. */
const undraggable = {pointerEvents: 'none'} as const
