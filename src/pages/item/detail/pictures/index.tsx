/*
 * Shows an item's video and pictures in a carousel, and the pictures once more in a viewer that
 * opens on a press. Both follow the state `slide`, which counts the video as slide 0 if there is
 * one. The viewer and the counter know pictures only, so `videos` is subtracted on the way to them
 * and added again to what the viewer reports.
 */
import {memo, use, useCallback, useMemo, useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {Carousel} from '@/kit/carousel'
import {ImageViewer} from '@/kit/image-viewer'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {getCornerPicture} from '@/utils/product'
import {IsCoveredContext, useItemDetail} from '../data/context'
import type {ItemDynamicData, ItemStaticData} from '../data/records'
import {MainVideo} from './main-video'
import {isPackageHidden, picturesOf, videoOf} from './picture-list'
import {Slide} from './slide'
import {styles} from './style'

/**
 * Hands the memoised gallery just the parts it needs, so that other changes of the item's details,
 * such as late evaluations, don't redraw it.
 */
export function Images() {
  const {staticData, dynamicData, hasPaid} = useItemDetail()
  return (
    <Gallery
      item={staticData}
      isHidden={isPackageHidden(staticData, hasPaid)}
      live={dynamicData.shopItemLiveStatusTO}
    />
  )
}

interface Props {
  item: ItemStaticData
  isHidden: boolean
  live: ItemDynamicData['shopItemLiveStatusTO']
}

const Gallery = memo(function Gallery({item, isHidden, live}: Props) {
  const {itemInfo} = item
  const {width} = useWindowDimensions()
  // The page can be out of sight in two ways: another screen is shown, or something on this screen
  // covers it. Either one pauses the video.
  const isShown = useIsScreenShownDeferred() && !use(IsCoveredContext)
  const pictures = useMemo(() => picturesOf(item, isHidden), [item, isHidden])
  const video = videoOf(itemInfo, isHidden)
  const videos = video ? 1 : 0

  const [slide, setSlide] = useState(0)
  // Counts the changes made in the viewer. It serves as the carousel's `key` and has no other use.
  const [turns, setTurns] = useState(0)
  const [isOpen, setOpen] = useState(false)
  const open = useCallback(() => setOpen(true), [])
  // With a video, slide 2 is the second of four pictures: 2 - 1 + 1 gives "2/4". Without one, the
  // same slide gives "3/4". On the video itself the number would be 0, so the counter is hidden
  // there.
  const place = `${slide - videos + 1}/${pictures.length}`

  return (
    <View style={[styles.box, {height: width}]}>
      {/* The carousel ignores later changes of `selectedIndex`. A new `key` mounts it again, at the picture that the viewer shows. */}
      <Carousel key={turns} style={{height: width}} selectedIndex={slide} afterChange={setSlide}>
        {!!video && (
          <MainVideo
            key="video"
            src={video}
            poster={itemInfo.mainImage ?? ''}
            width={width}
            isInSight={!slide && isShown}
          />
        )}
        {pictures.map((picture, index) => (
          <Slide
            key={index}
            picture={picture}
            label={`${itemInfo.itemName ?? ''} ${index + 1}/${pictures.length}`}
            width={width}
            mark={getCornerPicture(itemInfo.itemFootMarkType, itemInfo.itemFootMark)}
            isHidden={isHidden}
            live={live}
            onPress={open}
          />
        ))}
      </Carousel>
      {slide >= videos && (
        <Text pointerEvents="none" style={styles.place}>
          {place}
        </Text>
      )}
      {isOpen && (
        <ImageViewer
          data={pictures.map(({url}) => ({url, description: isHidden && t('common.product.packageHidden')}))}
          index={slide - videos}
          onChange={(index) => {
            // Both updates land in the same draw, so the carousel that is mounted anew already
            // starts at the new slide. With a video, picture index 2 becomes slide 3.
            setSlide(index + videos)
            setTurns(turns + 1)
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
})
