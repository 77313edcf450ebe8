/*
 * Draws one stage: an icon between connecting lines, with a title and an optional description. The
 * position props and `status` are turned into flags, and the last true flag names the state. That
 * name then picks the icon, its spoken label and the style entries for lines and texts. Direction
 * picks a second set of entries, prefixed "h_" or "v_".
 */
import {isValidElement} from 'react'
import type {ReactElement, ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {IconName} from '@/kit/icon'
import {getComponentLocale} from '@/kit/locale'
import {TextOrElement} from '@/kit/text/text-or-element'
import {ThemeManager, themed} from '@/kit/theme'
import type {StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

type Status = 'finish' | 'process' | 'wait' | 'skip' | 'error'

export interface StepItemProps {
  status?: Status
  title?: ReactNode
  description?: ReactNode
  icon?: ReactElement
  /** Lines and texts beside an icon of the caller's own keep their plain colours. */
  renderIcon?: (
    isFinished: boolean,
    isSkipped: boolean,
    isInProgress: boolean,
    isWaiting: boolean,
    isFailed: boolean,
  ) => ReactNode
  /** This is ignored if the stages stand below each other. */
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>

  // `Steps` sets the props below.
  direction?: 'horizontal' | 'vertical'
  current?: number
  index?: number
  length?: number
  isNextWaiting?: boolean
}

/** A stage may be several things at once, such as the current one and failed. The last one that is true shows. */
function getFlags({status, current = NaN, index = 0}: StepItemProps) {
  // The order of these keys is the order of precedence. With `current` 1, a failed stage at index
  // 2 has both `error` and `wait` set and shows as waiting. Without `current`, the NaN makes each
  // comparison false, so only `status` counts.
  return {
    finish: index < current || status === 'finish',
    skip: status === 'skip',
    process: index === current || status === 'process',
    error: status === 'error',
    wait: index > current || status === 'wait',
  }
}

/**
 * Colours are functions so that the theme is read when a stage is drawn and not when the module
 * loads.
 */
const icons: Record<Status, {name: IconName; getColor: () => string | string[]}> = {
  finish: {name: 'complete', getColor: () => ThemeManager.get('color_primary')},
  skip: {name: 'jump-overt', getColor: () => ThemeManager.get('color_primary')},
  process: {name: 'single-choice', getColor: () => ThemeManager.get('color_primary')},
  error: {name: 'error', getColor: () => ['#DF3409', '#ffffff']},
  wait: {name: 'single-choice', getColor: () => '#F0F0F0'},
}

export function StepItem(props: StepItemProps) {
  const {title, description, icon, renderIcon, style, styles, direction = 'horizontal', index = 0, length = 1} = props
  const texts = getComponentLocale({}, 'Steps')
  const look = themed(sheet, styles)
  const flags = getFlags(props)
  // This is undefined if no flag is true, as for a stage with neither `current` nor `status`. It
  // then has no label and no default icon.
  const shown = (Object.keys(flags) as Status[]).findLast((name) => flags[name])
  // With `renderIcon` no status styles apply, but `shown` still supplies the label for screen
  // readers. A plain `icon` keeps the status colours.
  const status = renderIcon ? undefined : shown

  const isRow = direction === 'horizontal'
  const side = isRow ? 'h' : 'v'
  const numberOfLines = isRow ? 1 : undefined
  // An `icon` element wins over `renderIcon`, and the built-in icon comes last.
  const getIcon = () => {
    if (isValidElement(icon)) return icon
    if (renderIcon) return renderIcon(flags.finish, flags.skip, flags.process, flags.wait, flags.error)
    return status && <KitIcon name={icons[status].name} size={20} color={icons[status].getColor()} />
  }

  // Later styles win, so `waitBottomLine` has to stay last: it overrides the colour of a finished
  // or current stage when the next one still waits. The end lines are hidden by style and not left
  // out. A column has no top line, and `style` reaches only the row layout.
  return (
    <View style={isRow ? [length > 4 ? look.narrow : look.h_frame, style] : look.v_frame}>
      <View style={look[`${side}_iconPart`]}>
        {isRow && (
          <View
            testID="steps-topLine"
            style={[look.h_line, index === 0 && look.hidden, status && look[`${status}TopLine`]]}
          />
        )}
        <View accessible={!!shown} role="img" aria-label={shown && texts[shown]} style={look.iconWrap}>
          {getIcon()}
        </View>
        <View
          testID="steps-botLine"
          style={[
            look[`${side}_line`],
            index === length - 1 && look.hidden,
            status && look[`${status}BottomLine`],
            status && props.isNextWaiting && look.waitBottomLine,
          ]}
        />
      </View>
      <View style={[look[`${side}_descWrap`], look.textPart]}>
        <TextOrElement
          content={title}
          numberOfLines={numberOfLines}
          style={[look.title, look[`${side}_title`], status && look[`${status}Title`]]}
        />
        {description != null && (
          <TextOrElement
            content={description}
            numberOfLines={numberOfLines}
            style={[look.desc, look[`${side}_desc`], status && look[`${status}Desc`]]}
          />
        )}
      </View>
    </View>
  )
}
