/*
 * Shows rights as a carousel of tiles, with a panel that explains the selected one. One state
 * holds both the selected index and a counter that serves as the carousel's key. A swipe reports
 * its index through afterChange and keeps the counter, while a press raises it as well. The panel
 * follows the index in both cases.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {MemberBenefit} from '@/api/member/levels'
import {CommonImage} from '@/components/common/image'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import {DarkBand} from '@/pages/member/shared/rights/dark-page'
import {styles, TILE} from './style'

interface Props {
  rights: MemberBenefit[]
  /**
   * Read only for the initial state. A later change has no effect unless the parent also gives
   * Rights a new key.
   */
  firstIndex: number
}

/** A strip of rights to swipe, and below it an explanation of the one in the middle. */
export function Rights({rights, firstIndex}: Props) {
  // The strip moves to another right only if it is mounted again, so its key changes.
  const [{index, strip}, setPlace] = useState({index: firstIndex, strip: 0})
  // Undefined if the index lies outside the list, for example 9 with five rights. The strip still
  // shows then, but the panel is left out.
  const right = rights[index]
  // A press on place 3 while strip is 0 sets index 3 and strip 1, so the carousel mounts anew with
  // place 3 selected. A swipe must keep strip, or the carousel would be mounted again after each
  // one.
  return (
    <>
      <DarkBand>
        <Carousel
          key={strip}
          itemWidth={TILE.width}
          itemHeight={TILE.height}
          style={styles.strip}
          selectedIndex={index}
          afterChange={(next) => setPlace({index: next, strip})}
        >
          {rights.map(({benefitName, benefitIcon}, place) => (
            <Touchable
              key={place}
              role="tab"
              aria-selected={place === index}
              style={styles.tile}
              onPress={() => setPlace({index: place, strip: strip + 1})}
            >
              <CommonImage source={{uri: benefitIcon ?? undefined}} style={styles.icon} />
              <Text numberOfLines={1} style={styles.name}>
                {benefitName}
              </Text>
            </Touchable>
          ))}
        </Carousel>
      </DarkBand>
      {right && (
        <View style={styles.panel}>
          <View style={styles.tip} />
          <View style={styles.heading}>
            <View style={styles.underline} />
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {right.benefitName}
            </Text>
          </View>
          <Text style={styles.text}>{right.benefitDesc}</Text>
        </View>
      )}
    </>
  )
}

/**
 * This is an element rather than a component, created once when the module loads. That works
 * because it depends on no props.
 */
export const rightsSkeleton = (
  <Skeleton>
    <DarkBand>
      <SkeletonBlock style={styles.tileSkeleton} />
    </DarkBand>
    <SkeletonBlock style={styles.panelSkeleton} />
  </Skeleton>
)
