/*
 * Draws the header of a flash sale: a title, and if wanted a band with the time left and a hint at
 * more goods. All of it is one link to the search page for the campaign. The caller says whether
 * the sale has started and which moment to count down to, and both go along to the search page.
 */
import {View} from 'react-native'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import type {RestTime} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {Touchable} from '@/components/common/touchable'
import type {Picture} from '@/design/engine/types'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {pictureUrl} from '@/utils/picture-url'
import {OWN_TITLE, styles} from './style'

export interface SaleHeaderSettings {
  /** With "customization", `columnTitleImage` takes the place of the app's title. */
  columnTitleType?: string
  columnTitleImage?: Picture
  showCountdown?: boolean
}

interface Props extends SaleHeaderSettings {
  campaignId: number | string
  isStart: boolean
  /**
   * The end of a running sale, or the start of one to come. Without it the countdown is left out
   * and the search page gets no `purpose`, but the link and the hint at more goods stay.
   */
  deadline?: number | null
}

export function Header({campaignId, columnTitleType, columnTitleImage, isStart, deadline, showCountdown}: Props) {
  // Both are needed: a picture without "customization" is ignored, and "customization" without a
  // picture falls back to the app's title.
  const src = columnTitleType === 'customization' && columnTitleImage?.src
  return (
    <Touchable
      role="link"
      style={styles.header}
      onPress={() =>
        NavigationService.navigate('Search', {
          campaignId: Number(campaignId),
          purpose: deadline ? {sale: {isStart, deadline}} : undefined,
        })
      }
    >
      {src ? (
        <Image
          accessibilityLabel={t('design.flashSale.title')}
          source={{uri: pictureUrl({src, ...OWN_TITLE})}}
          style={styles.ownTitle}
        />
      ) : (
        <Title />
      )}
      {showCountdown && (
        <View style={styles.band}>
          {!!deadline && (
            <RestTimeCountdown restTime={restTimeUntil(deadline)} style={styles.countdown}>
              {(left) => <TimeRow {...left} isStart={isStart} />}
            </RestTimeCountdown>
          )}
          <Text style={styles.more}>{`${t('common.viewMoreModal.viewMore')}>`}</Text>
        </View>
      )}
    </Touchable>
  )
}

/**
 * The path is drawn for the 14 by 22 `viewBox` in Title, so the two must change together.
 */
const BOLT = [{d: 'M9.6 0 0 12.6h5.7L3.9 22 14 8.6H8z', fill: '#FF8A1F'}]

const Title = () => (
  <View style={styles.title}>
    <Vector viewBox="0 0 14 22" paths={BOLT} style={styles.bolt} />
    <Text role="heading" style={styles.titleText}>
      {t('design.flashSale.title')}
    </Text>
  </View>
)

/**
 * The value stays a string to keep its leading zero: "03" gives a box with 0 and one with 3. With
 * the place as key, a box stays mounted when its digit changes.
 */
const Digits = ({value}: {value: string}) =>
  [...value].map((digit, place) => (
    <View key={place} style={styles.box}>
      <Text style={styles.digit}>{digit}</Text>
    </View>
  ))

/**
 * Whole days have a label of their own and are not added to the hours: a day and two hours show as
 * one day and 02. Below one day the label is dropped.
 */
const TimeRow = ({isStart, d, h, m, s}: RestTime & {isStart: boolean}) => (
  <View style={styles.time}>
    <View style={styles.labels}>
      <Text style={styles.label}>{t(isStart ? 'design.flashSale.startLabel' : 'design.flashSale.unStartLabel')}</Text>
      {Number(d) > 0 && <Text style={styles.label}>{t('common.days', {day: Number(d)})}</Text>}
    </View>
    <Digits value={h} />
    <Text style={styles.colon}>:</Text>
    <Digits value={m} />
    <Text style={styles.colon}>:</Text>
    <Digits value={s} />
  </View>
)
