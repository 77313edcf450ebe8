import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {findPerson, PersonForm} from './person-form'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** Names and numbers never go into these parameters: addresses are stored and reported with each visit. */
    CreateCertification: {
      /** The person to change. Without it the form certifies somebody new. */
      id?: number
      /** Called once the new person is saved. Without it the page goes back. */
      afterCreate?: () => unknown
    }
  }
}

export default function CertificationForm() {
  const {id, afterCreate} = useRouteParams<'CreateCertification'>({id: 'number', afterCreate: 'object'})
  const answer = useAnswer(id ? findPerson : null, id ?? 0, {once: true})
  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      {id ? (
        <Answered answer={answer} empty={<PersonForm id={id} />}>
          {(person) => <PersonForm id={id} person={person} />}
        </Answered>
      ) : (
        <PersonForm afterCreate={afterCreate} />
      )}
    </PageContainer>
  )
}
