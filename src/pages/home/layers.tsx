import {AgreementUpdate} from './agreement-update'
import {CardOffer} from './card-offer'
import {LiveFloat} from './live-float'

type Props = Parameters<typeof CardOffer>[0] & Parameters<typeof LiveFloat>[0]

/** What lies over Home's page, the lowest first. The pop-ups come after it. */
export default function Layers({isPageDrawn, ...offer}: Props) {
  return (
    <>
      <LiveFloat isPageDrawn={isPageDrawn} />
      <CardOffer {...offer} />
      <AgreementUpdate />
    </>
  )
}
