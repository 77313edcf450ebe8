/*
 * Shows the card in its two forms, as an entry to manage and as an entry to choose. The presses
 * only show a toast with their name.
 */
import {CardFoot} from '@/components/common/card-foot'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {CertifiedPersonCard} from '.'

const press = (text: string) => () => void Toast.info(text)

export default {
  // Without `onPress` the facts are a plain view, and only the foot reacts.
  管理: () => (
    <DemoPage>
      <CertifiedPersonCard name="林*满" certificateNumber="310101199205201224">
        <CardFoot about="林*满" onEdit={press('编辑')} onRemove={press('删除')} />
      </CertifiedPersonCard>
    </DemoPage>
  ),
  // With `onPress` the facts become a button that reaches below the foot.
  选择: () => (
    <DemoPage>
      <CertifiedPersonCard name="林小满" certificateNumber="310101199205201224" onPress={press('选择')}>
        <CardFoot
          about="林小满"
          text="默认问诊人"
          isDefault
          onMakeDefault={press('设为默认')}
          onRemove={press('删除')}
        />
      </CertifiedPersonCard>
    </DemoPage>
  ),
} satisfies Demos
