import {AgreementUpdate} from './agreement-update'
import {CardOffer} from './card-offer'
import {LiveFloat} from './live-float'

type Props = Parameters<typeof CardOffer>[0] & Parameters<typeof LiveFloat>[0]

/** The layers over Home's page, from bottom to top. Pop-ups lie above all of them. */
export default function Layers({isPageDrawn, ...offer}: Props) {
  return (
    <>
      <LiveFloat isPageDrawn={isPageDrawn} />
      <CardOffer {...offer} />
      <AgreementUpdate />
    </>
  )
}
