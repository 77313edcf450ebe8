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
      /** The person to change. If the user has no such person, the form certifies somebody new. */
      id?: number | undefined
      /** The new person wants to buy medicine. If they are an adult, they become the default person. */
      isBuyer?: boolean
      /** Called once the new person is saved. Without it the page goes back. */
      afterCreate?: () => unknown
    }
  }
}

export default function CertificationForm() {
  const {id, isBuyer, afterCreate} = useRouteParams<'CreateCertification'>({
    id: 'number',
    isBuyer: 'flag',
    afterCreate: 'object',
  })
  const answer = useAnswer(id ? findPerson : null, id ?? 0, {once: true})
  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      {id ? (
        <Answered answer={answer} empty={<PersonForm isBuyer={isBuyer} />}>
          {(person) => <PersonForm person={person} />}
        </Answered>
      ) : (
        <PersonForm isBuyer={isBuyer} afterCreate={afterCreate} />
      )}
    </PageContainer>
  )
}
