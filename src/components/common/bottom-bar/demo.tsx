/*
 * Shows the bottom bar below a short page, with one or two buttons, a summary, a line above the
 * row, and long texts. The buttons that can be pressed answer with a toast, except the one that is
 * loading.
 */
import type {ReactNode} from 'react'
import {InfoRow} from '@/components/common/info-row'
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section, Sections} from '@/components/common/section'
import {Checkbox} from '@/kit/checkbox'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {BarButton, BottomBar} from '.'

const press = () => Toast.info('已按下')

/**
 * Returns a component for one demo. The bar comes after the sections, because it has to be last on
 * the page.
 */
const demo = (bar: ReactNode) => () => (
  <DemoPage height={190}>
    <Sections>
      {['商品金额', '配送费', '优惠券', '健康豆'].map((label) => (
        <Section key={label}>
          <InfoRow label={label} value="¥5.00" />
        </Section>
      ))}
    </Sections>
    {bar}
  </DemoPage>
)

/**
 * The first two demos have no summary, so their buttons share the whole width. With a summary, a
 * button is as wide as its text, within the limits of `ownWidth`.
 */
export default {
  一个按钮: demo(
    <BottomBar>
      <BarButton onPress={press}>新建地址</BarButton>
    </BottomBar>,
  ),
  两个按钮: demo(
    <BottomBar>
      <BarButton type="secondary" onPress={press}>
        删除
      </BarButton>
      <BarButton onPress={press}>Save and use it</BarButton>
    </BottomBar>,
  ),
  合计: demo(
    <BottomBar summary="合计：¥12999.00">
      <BarButton loading onPress={press}>
        提交订单
      </BarButton>
    </BottomBar>,
  ),
  很长: demo(
    <BottomBar summary="已选择 12 件，再买 ¥128.00 可减 ¥30.00" above="处方药须凭处方在药师指导下购买和使用">
      <BarButton onPress={press}>Go to the cart</BarButton>
    </BottomBar>,
  ),
  协议: demo(
    <BottomBar above={<Checkbox>我已阅读并同意《分销协议》</Checkbox>}>
      <BarButton disabled>立即加入</BarButton>
    </BottomBar>,
  ),
} satisfies Demos
