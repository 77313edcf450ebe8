/*
 * Shows every kind of skeleton, and one with shapes of its own.
 */
import type {ComponentProps} from 'react'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Skeleton, SkeletonBlock} from '.'

/**
 * Empty props give the default kind, `rows`. In the last demo the `children` take the place of the
 * kind's shapes, so it needs no `kind`.
 */
const demo = (props: ComponentProps<typeof Skeleton>) => () => (
  <DemoPage height={360}>
    <Skeleton {...props} />
  </DemoPage>
)

export default {
  行: demo({}),
  卡片: demo({kind: 'cards'}),
  商品: demo({kind: 'products'}),
  两列商品: demo({kind: 'grid'}),
  详情: demo({kind: 'detail'}),
  自己的形状: demo({
    children: (
      <>
        <SkeletonBlock height={140} style={{margin: 12, marginBottom: 0}} />
        <Section>
          <SkeletonBlock round width={56} height={56} />
          <SkeletonBlock width="40%" />
          <SkeletonBlock />
        </Section>
      </>
    ),
  }),
} satisfies Demos
