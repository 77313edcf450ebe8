/*
 * Checks the scanned code first, and asks the user only if the backend accepts it. readCode sorts
 * the outcome into three: true leads to Question, false to a hint to scan again, and a thrown
 * error to Answered, from where the check can be repeated.
 */
import {isUnanswered} from '@/api/request'
import type {RequestError} from '@/api/request'
import {getApiUserWebQrcodeResolveByUid as resolveCode} from '@/api/user/qr-code'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {Question} from './question'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    AuthorizedQrcode: {uid?: string}
  }
}

/** Tells whether the computer still waits for an answer. A link may come without its code. */
async function readCode(uid: string) {
  // A missing code ends like a refused one, without a request.
  if (!uid) return false
  try {
    await resolveCode({uid})
    return true
  } catch (error) {
    // An error without a status counts as 0, so only isUnanswered can let it through.
    const {status = 0} = error as RequestError
    // These errors tell nothing about the code itself, so they are passed on and the user can
    // retry. Another status, such as 404, means that the code is of no use.
    if (isUnanswered(error) || status === 401 || status >= 500) throw error
    return false
  }
}

export default function AuthorizedQrcode() {
  const {uid = ''} = useRouteParams<'AuthorizedQrcode'>()
  const code = useAnswer(readCode, uid, {once: true})
  return (
    <PageContainer title={t('common.webLogin.title')}>
      <Answered answer={code} skeleton={<Loading styles={styles.busy} />}>
        {(isWaiting) =>
          isWaiting ? (
            <Question uid={uid} />
          ) : (
            <NoData text={t('common.webLogin.unknown')} hint={t('common.webLogin.scanAgain')} hasLink />
          )
        }
      </Answered>
    </PageContainer>
  )
}
