/*
 * Chooses an arrangement by the image type and fills it with the pictures of a launch plan or, if
 * there is no plan, with those of the settings. The schedule hook also supplies what is needed to
 * report exposure and presses.
 */
import type {ComponentType} from 'react'
import {SkeletonBlock} from '@/components/common/skeleton/block'
import {useLaunchSchedule} from '@/design/blocks/launch-schedule'
import {listOf} from '@/design/blocks/settings'
import type {DesignWidgetProps} from '@/design/engine/types'
import {ExposeView} from '@/services/analytics'
import {Banners, IconPages, iconPageHeight, pictureHeight, Stack, Strip} from './arrangements'
import type {ArrangementProps, Settings} from './arrangements'

const ARRANGEMENTS: Record<string, ComponentType<ArrangementProps> | undefined> = {
  single: Stack,
  carousel: Banners,
  bigImageScroll: Strip,
  smallImageScroll: IconPages,
}

export default function ImageGroup(props: DesignWidgetProps<Settings>) {
  const {designContext: settings} = props
  const {plan, isPending, exposure, reportPress} = useLaunchSchedule(props)
  const Arrangement = ARRANGEMENTS[String(settings.imageType)]
  // An unknown type draws nothing. The check stands below the hook, which has to run on each
  // render.
  if (!Arrangement) return null

  // A plan without pictures isn't filled up from the settings.
  const pictures = plan
    ? listOf(plan.imageList).map(({imageUrl, linkUrl, title}) => ({src: imageUrl, link: linkUrl, title}))
    : listOf(settings.imageItems)
  if (!pictures.length) {
    // The number of icons isn't known yet, so their placeholder has the height of a full page.
    const height = Arrangement === IconPages ? iconPageHeight(settings) : pictureHeight(settings)
    return isPending ? <SkeletonBlock height={height} /> : null
  }

  // The press is reported before the page changes.
  function gotoPage(link: string) {
    reportPress(link)
    props.gotoPage(link)
  }
  return (
    <ExposeView {...exposure}>
      <Arrangement {...{pictures, settings, gotoPage}} />
    </ExposeView>
  )
}
