import {Component, memo, use, useEffect} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {ServiceData} from '@/api/design'
import {SightContext} from '@/components/common/scroller/sight'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {gotoPage} from './goto-page'
import {backgroundOf, styleOf} from './node-style'
import type {Branch} from './outline'
import {styles} from './style'
import type {PageFacts} from './types'

interface Props {
  branch: Branch
  /** So many of the page's widgets are drawn. */
  count: number
  facts: PageFacts
}

/** Draws the nodes that have been reached. One that is complete doesn't redraw when the page grows on. */
export const drawNodes = (branches: Branch[], {count, ...page}: Omit<Props, 'branch'>) =>
  branches
    .filter(({first, end}) => first < count || end <= count)
    .map((branch) => (
      <Contained key={branch.node.id}>
        <Node branch={branch} count={Math.min(count, branch.end)} {...page} />
      </Contained>
    ))

const Node = memo(function Node({branch, ...page}: Props) {
  const sight = use(SightContext)
  const {id, path, config = {}} = branch.node
  const style = styleOf(config.__styles)

  if ('children' in branch) {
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

  const serviceDatas = branch.serviceDatas as ServiceData<never> // only the widget knows what its data are
  if (serviceDatas.__ERROR__) return <ServiceFailed path={path} error={serviceDatas.__ERROR__} />
  return (
    <View style={[style, branch.fillsScreen && (sight ? {height: sight.height} : styles.filling)]}>
      <branch.Widget {...page.facts} {...{id, serviceDatas, gotoPage}} designContext={config} />
    </View>
  )
})

function ServiceFailed({path, error}: {path?: string; error: NonNullable<ServiceData['__ERROR__']>}) {
  useEffect(() => console.error(`${path} invoke service error`, error.message, error.stack), [path, error])
  return <Text style={styles.serviceError}>{`${path} render error!`}</Text>
}

/** What fails to draw costs only its own place. */
class Contained extends Component<PropsWithChildren, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
