/*
 * Shows `Place` with an address and with a store, each inside a `Section` as on real pages. The
 * variants differ in what stands at the end of the row: nothing, an arrow, a note, both, or a
 * button of its own.
 */
import {HeaderButton} from '@/components/common/header/header-button'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {Place} from '.'

/**
 * `as const` keeps `icon` a literal type. As a plain `string` it wouldn't fit `IconType`.
 */
const address = {
  icon: 'address',
  title: '小满',
  phone: '*******1234',
  detail: '上海市黄浦区人民大道 100 号 3 号楼 1202 室',
} as const
/**
 * The long title has to share the row with a note or a button.
 */
const store = {
  icon: 'outlet-fill',
  title: '安心大药房（人民广场地铁站二号出口旗舰店）',
  detail: '上海市黄浦区南塘街 52 号',
} as const

export default {
  地址和门店: () => (
    <DemoPage>
      <Section>
        <Place {...address} />
      </Section>
      <Section>
        <Place {...address} onPress={() => Toast.info('选择地址')} />
      </Section>
      <Section>
        <Place {...address} isFormer note="原地址" />
      </Section>
      <Section>
        <Place {...store} note="切换门店" onPress={() => Toast.info('切换门店')} />
      </Section>
      <Section>
        <Place {...store}>
          <HeaderButton icon="telephone" label="门店电话" onPress={() => Toast.info('门店电话')} />
        </Place>
      </Section>
    </DemoPage>
  ),
} satisfies Demos
