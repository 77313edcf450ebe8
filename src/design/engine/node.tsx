import {Component, memo, use, useEffect} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {ServiceData} from '@/api/design'
import {SteadyRow} from '@/components/common/rows/steady'
import {SightContext} from '@/components/common/scroller/sight'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {gotoPage} from './goto-page'
import {backgroundOf, growingStyle, styleOf} from './node-style'
import type {Branch} from './outline'
import {styles} from './style'
import type {PageFacts} from './types'

interface Props {
  branch: Branch
  /** The number of the page's widgets that are drawn so far. */
  count: number
  facts: PageFacts
}

/** Draws the nodes that the page has reached. A complete node isn't redrawn when the page grows. */
export const drawNodes = (branches: Branch[], {count, ...page}: Omit<Props, 'branch'>) =>
  branches
    .filter(({first, end}) => first < count || end <= count)
    .map((branch) => (
      <Contained key={branch.node.id} branch={branch}>
        <Node branch={branch} count={Math.min(count, branch.end)} {...page} />
      </Contained>
    ))

const Node = memo(function Node({branch, ...page}: Props) {
  const sight = use(SightContext)
  const {id, path, config = {}} = branch.node
  const isContainer = 'children' in branch
  const own = styleOf(config.__styles)
  const style = sight ? growingStyle(own, isContainer) : own

  if (isContainer) {
    const background = backgroundOf(config.__styles)
    return (
      <View style={[sight ? styles.growing : styles.filling, style]}>
        {background && (
          <Image
            source={{uri: background.uri}}
            resizeMode="stretch"
            style={[styles.background, {height: background.height}]}
          />
        )}
        {drawNodes(branch.children, page)}
      </View>
    )
  }

  const serviceDatas = branch.serviceDatas as ServiceData<never> // Only the widget knows the type of its data.
  if (serviceDatas.__ERROR__) return <ServiceFailed path={path} error={serviceDatas.__ERROR__} />
  return (
    <SteadyRow
      index={branch.first}
      style={[style, branch.fillsScreen && (sight ? {height: sight.height} : styles.filling)]}
    >
      <branch.Widget {...page.facts} {...{id, serviceDatas, gotoPage}} designContext={config} />
    </SteadyRow>
  )
})

function ServiceFailed({path, error}: {path?: string; error: NonNullable<ServiceData['__ERROR__']>}) {
  useEffect(() => console.error(`${path} invoke service error`, error.message, error.stack), [path, error])
  return <Text style={styles.serviceError}>{`${path} render error!`}</Text>
}

type Held = {branch: Branch}

/** A node that fails to draw leaves only its own place empty, and tries again when it comes with other settings or data. */
class Contained extends Component<PropsWithChildren<Held>, Held & {hasFailed: boolean}> {
  override state = {branch: this.props.branch, hasFailed: false}

  static getDerivedStateFromProps({branch}: Held, last: Held) {
    return branch === last.branch ? null : {branch, hasFailed: false}
  }

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
