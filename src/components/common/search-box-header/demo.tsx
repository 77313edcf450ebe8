/*
 * Shows the search box header empty, and with a word too long for the box next to a button. A
 * press on the box only raises a toast.
 */
import {HeaderButton} from '@/components/common/header/header-button'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {SearchBoxHeader} from '.'

const open = () => Toast.info('输入')

export default {
  空: () => (
    <DemoPage>
      <SearchBoxHeader onPress={open} />
    </DemoPage>
  ),
  很长和按钮: () => (
    <DemoPage>
      <SearchBoxHeader word="复方氨酚烷胺胶囊 维生素C泡腾片 医用外科口罩 电子体温计" onPress={open}>
        <HeaderButton icon="shopping-cart" label="购物车" onPress={() => Toast.info('购物车')} />
      </SearchBoxHeader>
    </DemoPage>
  ),
} satisfies Demos
