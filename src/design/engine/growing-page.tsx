import {startTransition, use, useEffect, useEffectEvent, useMemo, useRef, useState} from 'react'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Steady} from '@/components/common/rows/steady'
import {SightContext} from '@/components/common/scroller/sight'
import {usePlace} from '@/components/common/scroller/use-place'
import {Loading} from '@/kit/loading'
import {drawNodes} from './node'
import type {Outline} from './outline'
import {styles} from './style'
import type {PageFacts} from './types'
import type {Widget} from './widgets'

/** These fill about one screen. */
const FIRST_WIDGETS = 4

interface Props {
  outline: Outline
  facts: PageFacts
  loading: ReactNode
  onDrawn?: () => void
}

/**
 * Draws a page from the top down. The next widget follows when its file has loaded and the end of the page has come
 * within reach. So no height needs guessing, and nothing is pushed away by what arrives.
 */
export function GrowingPage({outline: {parts, widgets, nodes}, facts, loading, onDrawn}: Props) {
  const ready = useReadyCount(widgets)
  const [reached, setReached] = useState(FIRST_WIDGETS)
  const wanted = use(SightContext) ? Math.min(ready, reached) : ready
  // When the page comes again with more widgets, those that were drawn stay. Otherwise the page would become shorter for
  // a moment, and throw the shopper upwards.
  const lastDrawn = useRef<string>(undefined)
  const count = Math.max(wanted, nodes.findIndex(({id}) => id === lastDrawn.current) + 1)
  useEffect(() => void (lastDrawn.current = nodes[count - 1]?.id))
  const targets = useMemo(() => nodes.map((node) => JSON.stringify(node)), [nodes])

  const hasBegun = count > 0 || !widgets.length
  const tellDrawn = useEffectEvent(() => onDrawn?.())
  useEffect(() => {
    if (hasBegun) tellDrawn()
  }, [hasBegun])

  if (!hasBegun) return loading
  return (
    <>
      <Steady targets={targets}>{drawNodes(parts, {count, facts})}</Steady>
      {count < widgets.length && (
        <More
          key={count}
          isWaiting={count >= ready}
          onNear={() => startTransition(() => setReached((now) => Math.max(now, count + 1)))}
        />
      )}
    </>
  )
}

const isLoaded = (widget: Widget) => widget.isLoaded?.() ?? true

/**
 * The number of widgets from the top whose files have loaded. This includes widgets whose file has failed, which show a
 * message in their own place.
 */
function useReadyCount(widgets: Widget[]) {
  const [ready, setReady] = useState(() => {
    const lacking = widgets.findIndex((widget) => !isLoaded(widget))
    return lacking < 0 ? widgets.length : lacking
  })
  useEffect(() => {
    async function loadFiles() {
      const files = widgets.map((widget) => widget.preload?.().catch(() => {}))
      for (const [index, file] of files.entries()) {
        await file
        setReady((now) => Math.max(now, index + 1))
      }
    }
    const timer = setTimeout(loadFiles) // The delay lets the first screen be painted before the files load.
    return () => clearTimeout(timer)
  }, [widgets])
  return ready
}

/** Marks the end of what is drawn so far, and reports when it comes near. */
function More({isWaiting, onNear}: {isWaiting: boolean; onNear: () => void}) {
  const [isNear, setNear] = useState(false)
  const {ref, measure} = usePlace((top, {bottom, reach}) => {
    if (isNear || top > bottom + reach) return
    setNear(true)
    onNear()
  })
  useEffect(measure, [measure])
  return (
    <View ref={ref} collapsable={false} style={styles.more}>
      {isWaiting && isNear && <Loading size="normal" />}
    </View>
  )
}
