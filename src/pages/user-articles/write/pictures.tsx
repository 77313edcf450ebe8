import {memo} from 'react'
import {PictureField} from '@/components/common/picture-field'
import {Section} from '@/components/common/section'
import {countUse} from '@/services/usage-counter'
import {changeWritten, useWritten} from '../shared/written-article'
import type {WrittenArticle} from '../shared/written-article'
import {SortableGrid} from './sortable-grid'
import {styles} from './style'

interface Props {
  id?: number | undefined
  onPending: (isPending: boolean) => void
  /** Called when a drag begins and ends, to keep the page from scrolling meanwhile. */
  onDrag: (isDragged: boolean) => void
}

const MOST_MEGABYTES = 10

export function Pictures(props: Props) {
  const {images} = useWritten(props.id)
  return <Grid {...props} images={images} />
}

/** This is a component of its own, because every typed letter changes the article and would draw the pictures again. */
const Grid = memo(function Grid({id, images = [], onPending, onDrag}: Props & Pick<WrittenArticle, 'images'>) {
  const changePictures = (urls: string[]) => {
    // The pictures of a saved article have further fields, which must not be lost.
    const kept = urls.map((url) => images.find((one) => one.url === url) ?? {url})
    changeWritten(id, {images: kept})
  }
  const move = (from: number, to: number) => {
    const moved = [...images]
    moved.splice(to, 0, ...moved.splice(from, 1))
    changeWritten(id, {images: moved})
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
        imageProps={untouchable}
      />
    </Section>
  )
})

/** Without this, a finger that rests on a picture before it drags would open the browser's menu for pictures. */
const untouchable = {pointerEvents: 'none'} as const
