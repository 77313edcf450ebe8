// Plays React Native's native animations. Each one jumps to its last value when its time is over. The results aren't in
// the views' props, so `of` returns them.
import type {Clock} from './clock'

const FRAME = 16
/**
 * The length of an animation that comes without a list of frames.
 */
const SPRING_MS = 300

/**
 * A node of the animation graph: the config from React Native, plus `from`, the id of the node
 * that an interpolation reads.
 */
interface Part {
  type: string
  from?: number
  [setting: string]: any
}

/**
 * `nodeTag` names the node that gives the value. Without it, `value` itself counts.
 */
interface Transform {
  property: string
  value?: unknown
  nodeTag?: number
}

export class Animations {
  private readonly parts = new Map<number, Part>()
  /**
   * From a view's tag to the id of its props node, the way round that `of` needs.
   */
  private readonly views = new Map<number, number>()

  constructor(private readonly clock: Clock) {}

  /**
   * For an unknown id the value lands in an object that is thrown away, so late calls do no harm.
   */
  private set = (id: number, value: number) => void Object.assign(this.parts.get(id) ?? {}, {value})

  /** Calls that aren't listed here are ignored. */
  readonly module = {
    // Android has this function for many calls at once. Without it, React Native makes each call by itself.
    queueAndExecuteBatchedOperations: undefined,
    // The offset comes first so that the config can override it. Without a default, `read` would
    // add undefined and return NaN.
    createAnimatedNode: (id: number, config: Part) => void this.parts.set(id, {offset: 0, ...config}),
    updateAnimatedNodeConfig: (id: number, config: Part) => void Object.assign(this.parts.get(id) ?? {}, config),
    connectAnimatedNodes: (from: number, id: number) => void Object.assign(this.parts.get(id) ?? {}, {from}),
    connectAnimatedNodeToView: (id: number, view: number) => void this.views.set(view, id),
    disconnectAnimatedNodeFromView: (_: number, view: number) => void this.views.delete(view),
    setAnimatedNodeValue: this.set,
    getValue: (id: number, done: (value: number) => void) => this.clock.later(() => done(this.read(id) ?? 0)),
    // Nothing changes until the time is over: 30 frames take 30 * 16 = 480 ms, then the value
    // jumps. An endless animation (-1 iterations) gets its value too, but `done` isn't called,
    // since it never finishes.
    startAnimatingNode: (_: number, id: number, {toValue, frames, iterations}: any, done?: (end: object) => void) => {
      const value = toValue ?? 0
      const end = () => {
        this.set(id, value)
        if (iterations !== -1) done?.({finished: true, value, offset: 0})
      }
      this.clock.start(end, frames ? frames.length * FRAME : SPRING_MS)
    },
  }

  /**
   * Values are worked out anew at each call by following the graph, so a changed input needs no
   * notice to the nodes that depend on it.
   */
  private read(id?: number): number | undefined {
    const part = this.parts.get(id!)
    if (!part) return undefined
    const {type, value, offset, from, input = [], inputRange, outputRange} = part
    const inputs: number[] = input.map((one: number) => this.read(one) ?? 0)
    if (type === 'value') return value + offset
    if (type === 'addition') return inputs.reduce((sum, one) => sum + one, 0)
    if (type === 'multiplication') return inputs.reduce((product, one) => product * one, 1)
    if (type !== 'interpolation') return undefined
    const x = this.read(from) ?? 0
    // Finds the segment that holds x. With inputs [0, 1, 2], outputs [0, 10, 30] and x = 1.5, the
    // first end not below x has index 2, so `at` is 1 and the result is 10 + 0.5 * 20 = 20. At x =
    // 0 the index would be -1, which the limit raises to 0.
    const at = Math.max(0, Math.min(inputRange.findIndex((end: number) => end >= x) - 1, inputRange.length - 2))
    const [a, b] = [outputRange[at], outputRange[at + 1]]
    // Outputs that aren't numbers can't be blended here, so the segment's upper end is returned.
    return typeof a === 'number' ? a + ((x - inputRange[at]) / (inputRange[at + 1] - inputRange[at])) * (b - a) : b
  }

  /**
   * Follows the graph from the view to its props node, then to the style and transform nodes.
   * Where a link is missing, the view's own props count.
   */
  of(view: number, {transform, opacity = 1}: Record<string, any>) {
    const props = this.parts.get(this.views.get(view)!)
    const style = this.parts.get(props?.props.style)?.style ?? {}
    const own: Transform[] = [transform ?? []]
      .flat()
      .flatMap((one: object) => Object.entries(one).map(([property, value]) => ({property, value})))
    const transforms: Transform[] = this.parts.get(style.transform)?.transforms ?? own
    const sum = (wanted: string) =>
      transforms
        .filter(({property}) => property === wanted)
        .reduce((all, {value, nodeTag}) => all + (Number(nodeTag === undefined ? value : this.read(nodeTag)) || 0), 0)
    return {x: sum('translateX'), y: sum('translateY'), opacity: this.read(style.opacity) ?? opacity}
  }
}
