import {useState} from 'react'
import {LEAVING_REASON} from '@/api/user/account'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Choices} from '@/components/common/choices'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {InputItem} from '@/kit/input-item'
import {ask} from '@/pages/settings/shared/ask'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

const QUESTION = '可以告诉我们原因吗？'
const reasons = [
  {value: LEAVING_REASON.unused, label: '没有使用诉求/注销多余账号'},
  {value: LEAVING_REASON.newNumber, label: '换了新手机号'},
  {value: LEAVING_REASON.other, label: '其他'},
]

/** Who only has a new number needs no new account. */
const offerNumberChange = () =>
  ask('若换了新手机号，修改当前账号的手机号后，即可继续使用', () => NavigationService.replace('UpdatePhone'))

/** Asks why the account is to go, before it does. */
export default function LogoutCause() {
  const [SelectedId, select] = useState<number>()
  const [InputItemText, setText] = useState('')

  const choose = (code: number) => {
    select(code)
    if (code !== LEAVING_REASON.other) setText('')
  }
  const goOn = () =>
    SelectedId === LEAVING_REASON.newNumber
      ? offerNumberChange()
      : NavigationService.navigate('DestroyAccount', {SelectedId, InputItemText})

  return (
    <PageContainer title={t('user.destroyAccount.logoutAccount')}>
      <Sections>
        <Section flush title={QUESTION}>
          <Choices question={QUESTION} choices={reasons} chosen={SelectedId} onChoose={choose} />
          {SelectedId === LEAVING_REASON.other && (
            <InputItem
              inline={false}
              rows={3}
              count={300}
              placeholder="请输入详细原因"
              value={InputItemText}
              onChange={setText}
            />
          )}
        </Section>
      </Sections>
      <BottomBar>
        <BarButton type="secondary" onPress={() => NavigationService.navigate('DestroyAccount', {SelectedId: 0})}>
          跳过
        </BarButton>
        <BarButton disabled={!SelectedId} onPress={goOn}>
          下一步
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
