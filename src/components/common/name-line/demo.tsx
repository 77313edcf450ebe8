/*
 * Shows a short and a very long name beside the same fact. The long one must wrap and be cut while
 * the number stays whole.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import {Section} from '@/components/common/section'
import type {Demos} from '@/kit/demo'
import {NameLine} from '.'

const style = {fontSize: 15, lineHeight: 22}

const card = (name: string) => () => (
  <DemoPage>
    <Section>
      <NameLine name={name} fact="*******1234" style={style} />
    </Section>
  </DemoPage>
)

export default {
  姓名: card('小满'),
  很长的姓名: card('María del Carmen Rodríguez Fernández de la Vega y Castellanos'),
} satisfies Demos
