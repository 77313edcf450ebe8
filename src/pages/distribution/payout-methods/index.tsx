/*
 * Lists the saved ways to pay out a commission and lets the user add or delete one. The rows come
 * from a single backend answer, and a MethodRow draws each of them and reports back through
 * callbacks. Which row is swiped open is kept here rather than in the rows, so that opening one
 * can close another. A deletion goes to the backend first, and the list is then fetched again.
 */
import {useState} from 'react'
import {getApiDistributeWithdrawAddressList, putApiDistributeWithdrawAddressDeleteById} from '@/api/distribute/withdraw'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Rows} from '@/components/common/rows'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendEach} from '@/hooks/use-send-once'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {MethodRow} from './method-row'

/** Asks for the consent to collect an identity number before the form opens. */
const add = () =>
  showConfirmDialog(
    t('distribution.withdraw.consent.title'),
    t('distribution.withdraw.consent.text'),
    () => NavigationService.navigate('DistributionWithdrawSetting'),
    {okText: t('distribution.withdraw.consent.agree'), cancelText: t('distribution.withdraw.consent.refuse')},
  )

/** The methods by which a distributor's commission can be paid out. A press on one chooses it. */
export default function PayoutMethods() {
  const answer = useAnswer(getApiDistributeWithdrawAddressList)
  // Holds one id at most. If row 4 is open and row 7 reports that it opened, isOpen turns false
  // for row 4 and it closes. It starts undefined, so no row is open at first.
  const [openId, setOpenId] = useState<number>()
  // Runs after the user has agreed in the dialog that MethodRow shows, so it doesn't ask again.
  const [remove] = useSendEach(String, async (id: number) => {
    // If this rejects, the two steps below are skipped, and the list stays as it is.
    await putApiDistributeWithdrawAddressDeleteById({id})
    Toast.info(t('member.browserRecord.deleteOk'))
    // Nothing is taken out of the list locally, so the deleted row goes only when the new answer
    // arrives.
    await answer.refetch()
  })

  return (
    <PageContainer title={t('distribution.withdraw.type')}>
      <Answered
        answer={answer}
        empty={
          <NoData
            kind="cards"
            text={t('distribution.withdraw.noMethods')}
            hint={t('distribution.withdraw.noMethods.hint')}
          />
        }
      >
        {(methods) => (
          <Sections>
            <Rows rows={methods}>
              {(method) => (
                <MethodRow
                  method={method}
                  isOpen={openId === method.id}
                  onOpen={() => setOpenId(method.id)}
                  onRemove={() => remove(method.id)}
                />
              )}
            </Rows>
          </Sections>
        )}
      </Answered>
      <BottomBar>
        <BarButton onPress={add}>{t('distribution.withdraw.newMethod')}</BarButton>
      </BottomBar>
    </PageContainer>
  )
}
