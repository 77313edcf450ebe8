/*
 * Draws a bar of fixed height in which messages turn over one at a time. They come from the launch
 * schedule if it has a plan, and otherwise from the widget's own settings. A `Ticker` moves the
 * rows, and a press on one is reported before its link opens. While the schedule is pending and
 * there is no message yet, a grey block holds the place.
 */
import {clamp} from 'es-toolkit/math/clamp'
import {View} from 'react-native'
import {SkeletonBlock} from '@/components/common/skeleton/block'
import {Touchable} from '@/components/common/touchable'
import {useLaunchSchedule} from '@/design/blocks/launch-schedule'
import type {ScheduleSettings} from '@/design/blocks/launch-schedule'
import {listOf, numberOr, positiveOr, weightOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {Text} from '@/kit/text'
import {Ticker} from '@/kit/ticker'
import {links} from '@/platform/links'
import {ExposeView} from '@/services/analytics'
import {t} from '@/services/intl'
import {lengthOf, screenScale} from '@/utils/scale'
import {MessageRow} from './message-row'
import type {Message} from './message-row'
import {HEIGHT, styles} from './style'

interface Settings extends ScheduleSettings {
  message: Message[]
  fontSize: Numeric
  /** A multiple of the font size. */
  lineHeight: Numeric
  fontColor: string
  fontWeight: Numeric
  moreLink: string
  moreLinkMarginRight: Numeric
}

const TURN_MS = 2000
/**
 * The link for more is 40 wide, so with the default margin of 5 it ends 45 from the right edge.
 * Text stops at 5 + 75 = 80, which leaves 35 between them.
 */
const ROOM_FOR_MORE = 75
const CORNERS = ['borderTopLeftRadius', 'borderTopRightRadius', 'borderBottomLeftRadius', 'borderBottomRightRadius']

export function Announcement(props: DesignWidgetProps<Settings>) {
  const {designContext: settings, gotoPage} = props
  const {moreLink, __styles} = settings
  const {plan, isPending, exposure, reportPress} = useLaunchSchedule(props)
  // A plan replaces the settings even if its own list is empty. Its news carry the icon as a plain
  // address, which is wrapped here into the picture that `MessageRow` expects.
  const all: Message[] = plan
    ? listOf(plan.newsList).map((news) => ({...news, iconImg: {src: news.iconUrl}}))
    : listOf(settings.message)
  const messages = all.filter(({content}) => content)
  // Must stay below the hook above, which has to run on every render. A pending schedule may still
  // bring messages, so the bar stays until that is settled.
  if (!messages.length && !isPending) return null

  // Expects a trimmed link. A message without one is still reported, but then nothing opens. The
  // link for more doesn't pass through here, so its presses aren't reported by this function.
  function open(link: string) {
    reportPress(link, {Um_Key_SalePrice: ''})
    if (link.startsWith('http')) links.open(link).catch((error) => console.error(`Cannot open ${link}`, error))
    else if (link) gotoPage(link)
  }

  const right = numberOr(settings.moreLinkMarginRight, 5)
  const textStyle = [fontOf(settings), {marginRight: right + ROOM_FOR_MORE}]
  return (
    <View style={[styles.bar, Object.fromEntries(CORNERS.map((corner) => [corner, lengthOf(__styles?.[corner])]))]}>
      {messages.length ? (
        <ExposeView {...exposure}>
          <Ticker height={HEIGHT} interval={TURN_MS}>
            {messages.map((message, index) => (
              <MessageRow key={index} {...{message, textStyle}} onPress={() => open(message.linkUrl?.trim() ?? '')} />
            ))}
          </Ticker>
        </ExposeView>
      ) : (
        <SkeletonBlock width="50%" height={14} style={styles.waiting} />
      )}
      {!!moreLink && (
        <Touchable role="link" style={[styles.more, {right}]} onPress={() => gotoPage(moreLink)}>
          <Text style={styles.moreText}>{t('common.viewMoreModal.viewMore')}</Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * With a size of 16, a line height of 1 and a screen scale of 1, 16 is wanted, but the lower bound
 * of 16 * 1.25 = 20 wins. A line height of 3 would want 48 and gets 40.
 */
function fontOf({fontColor, fontWeight, ...settings}: Partial<Settings>) {
  const fontSize = positiveOr(settings.fontSize, 16)
  const wanted = fontSize * screenScale * positiveOr(settings.lineHeight, 1)
  return {
    fontSize,
    fontWeight: weightOf(fontWeight),
    // A smaller line height would cut the letters, and a larger one would leave the row.
    lineHeight: clamp(wanted, fontSize * 1.25, HEIGHT),
    ...(!!fontColor && {color: fontColor}),
  }
}
