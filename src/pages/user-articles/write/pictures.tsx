import {memo} from 'react'
import {PictureField} from '@/components/common/picture-field'
import {Section} from '@/components/common/section'
import {useCommonData} from '@/services/common-data'
import {countUse} from '@/services/usage-counter'
import {SortableGrid} from './sortable-grid'
import {styles} from './style'
import {changeWritten} from './written-article'
import type {WrittenArticle} from './written-article'

interface Props {
  onPending: (isPending: boolean) => void
  /** Called when a drag begins and ends, to keep the page from scrolling meanwhile. */
  onDrag: (isDragged: boolean) => void
}

const MOST_MEGABYTES = 10

export function Pictures(props: Props) {
  const {images} = useCommonData().contentAreaArticleInfo ?? {}
  return <Grid {...props} images={images} />
}

/** This is a component of its own, because every typed letter changes the article and would draw the pictures again. */
const Grid = memo(function Grid({images = [], onPending, onDrag}: Props & Pick<WrittenArticle, 'images'>) {
  const changePictures = (urls: string[]) => {
    // The pictures of a saved article have further fields, which must not be lost.
    const kept = urls.map((url) => images.find((one) => one.url === url) ?? {url})
    changeWritten({images: kept})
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
        onChange={changePictures}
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

/** Without this, a browser would drag the picture itself out of the page. */
const undraggable = {pointerEvents: 'none'} as const
