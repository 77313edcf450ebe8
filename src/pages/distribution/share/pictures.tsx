/*
 * Lets a distributor look through the posters one at a time, choose some for sharing, and hide or
 * show the code on each. Which poster stands large is state of this component alone, while the
 * choices and the drawn addresses live in `usePosters` and come in through the `posters` prop. A
 * tap on a thumbnail only moves `current`; the two buttons then pass that index to `choose` or
 * `switchCode`, and the hook's new state returns as new props.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import {Button} from '@/kit/button'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {usePosterSize} from './poster-size'
import {styles} from './style'
import type {Posters} from './use-posters'

/**
 * The outer `posters` is the whole result of `usePosters`, the inner one its list. `all` gathers
 * what is left: the flags, the error, `retry` and `switchCode`.
 */
export function Pictures({posters: {posters, chosen, choose, ...all}}: {posters: Posters}) {
  const [current, setCurrent] = useState(0)
  // With an empty list, index 0 gives `undefined`, and `NoData` takes the place of stage, buttons
  // and thumbnails.
  const poster = posters[current]
  // The frame and the image get the same size, so the buttons don't jump when a poster replaces
  // the loading sign.
  const size = usePosterSize()
  // An empty `url` means that the poster isn't drawn: the stage then shows the failure or the
  // loading sign, and both buttons are disabled. The thumbnails show the plain product pictures,
  // so they can be tapped meanwhile.
  return (
    <Section
      title={t('distribution.share.choosePictures')}
      extra={<Text style={styles.count}>{t('distribution.share.chosen', {count: chosen.length})}</Text>}
    >
      {poster ? (
        <>
          <View style={styles.stage}>
            <View style={[styles.poster, size]}>
              {poster.url ? (
                <ProductImage
                  src={poster.url}
                  alt={t('distribution.shareSheet.poster')}
                  {...size}
                  style={styles.paper}
                />
              ) : all.isFailed ? (
                <LoadFailed size="small" error={all.error} onRetry={all.retry} />
              ) : (
                <Loading />
              )}
            </View>
          </View>
          <View style={styles.buttons}>
            <Button
              capsule
              type={poster.isChosen ? 'default' : 'secondary'}
              disabled={!poster.url}
              style={styles.button}
              onPress={() => choose(current)}
            >
              {t(poster.isChosen ? 'distribution.share.dropPicture' : 'distribution.share.usePicture')}
            </Button>
            <Button
              capsule
              type={poster.hasNoCode ? 'secondary' : 'default'}
              disabled={!poster.url}
              loading={all.isSwitching}
              style={styles.button}
              onPress={() => all.switchCode(current)}
            >
              {t(poster.hasNoCode ? 'distribution.share.showCode' : 'distribution.share.hideCode')}
            </Button>
          </View>
          <SideScroller contentContainerStyle={styles.strip}>
            {posters.map(({picture, isChosen}, index) => (
              <Touchable
                key={index}
                role="tab"
                aria-selected={index === current}
                aria-label={t('common.comment.picture', {place: index + 1})}
                style={[styles.thumbnail, index === current && styles.current]}
                onPress={() => setCurrent(index)}
              >
                <ProductImage src={picture} size={60} resizeMode="cover" />
                {isChosen && (
                  <View style={styles.corner}>
                    <Icon type="checkmark" size={14} color="white" />
                  </View>
                )}
              </Touchable>
            ))}
          </SideScroller>
        </>
      ) : (
        <NoData size="small" />
      )}
    </Section>
  )
}
