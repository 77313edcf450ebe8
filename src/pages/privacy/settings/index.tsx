import {useState} from 'react'
import {postAutoRecommendUpdate} from '@/api/user/account'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {MALL_NAME} from '@/constants/names'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Modal} from '@/kit/modal'
import {exitApp} from '@/platform/app-exit'
import {refresh, useCommonData} from '@/services/common-data'
import {withdrawConsent} from '@/services/consent'
import {useScreenFocusEffect} from '@/services/navigation'
import {styles} from './style'

const WITHDRAWAL = '取消基础功能隐私政策授权'
const LEAVING = `您即将退出APP，如需继续使用${MALL_NAME}请点击“取消”；如您点击“确定”将退出APP，无法继续体验APP的功能。`

const reloadUser = () => void refresh(['user'])

/** What the mall may do with what it knows of the user. */
export default function PrivacySetting() {
  useScreenFocusEffect(reloadUser)
  // The switch shows what the backend says of the user, and so moves only when a change has arrived there.
  const isRecommending = useCommonData().user.extra?.enableAutoRecommend !== 'false'
  const [recommend, isBusy] = useSendOnce(async (enableAutoRecommend: boolean) => {
    await postAutoRecommendUpdate({enableAutoRecommend})
    await refresh(['user'])
  })

  const [hasConsent, setConsent] = useState(true)
  async function withdraw(close: () => void) {
    await withdrawConsent()
    setConsent(false)
    close()
    await exitApp()
  }
  const askToWithdraw = () =>
    Modal.alert({
      title: WITHDRAWAL,
      remark: LEAVING,
      actions: [
        {text: '取消', escape: true, style: styles.stay, onPress: (close) => close()},
        {text: '确定', style: styles.leave, onPress: (close) => withdraw(close).catch(console.error)},
      ],
    })

  return (
    <PageContainer title="隐私设置">
      <Loading toast visible={isBusy} />
      <Sections>
        <Section>
          <InfoRow
            label="个性化推荐"
            hint="开启后将展示个性化推荐商品，提升您的体验"
            toggle={{value: isRecommending, onChange: recommend}}
          />
          <InfoRow
            label="隐私政策授权"
            hint="取消授权后，无法享受授权对应的服务"
            toggle={{value: hasConsent, onChange: askToWithdraw}}
          />
        </Section>
      </Sections>
    </PageContainer>
  )
}
