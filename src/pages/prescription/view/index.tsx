/*
 * Shows a demand as a prescription: banner, patient, medicines, a notice and, while it is ready to
 * buy, a button to the checkout. AskedDemand provides the demand, and its parts are passed down
 * from there. Pictures of the original are fetched only when the user asks for them.
 */
import {useState} from 'react'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {isReady} from '@/components/pharmacy/demands/status'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {ImageViewer} from '@/kit/image-viewer'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {openDemandCheckout} from '@/services/checkout/demand'
import {t} from '@/services/intl'
import {AskedDemand} from '../shared/asked-demand'
import {Banner} from './banner'
import {Medicines} from './medicines'
import {getPictures} from './original'
import {Patient} from './patient'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The id of the demand for this prescription. */
    PrescriptionView: {id: number}
  }
}

export default function PrescriptionView() {
  const {id} = useRouteParams<'PrescriptionView'>({id: 'number'})
  return (
    <PageContainer title={t('prescription.view.title')}>
      <AskedDemand id={id}>{(demand) => <Prescription demand={demand} />}</AskedDemand>
    </PageContainer>
  )
}

function Prescription({demand}: {demand: PrescriptionDemand}) {
  // The array is also the switch of the viewer: pictures open it, and closing it empties the
  // array. If the fetch gives none, no viewer appears.
  const [pictures, setPictures] = useState<{url: string}[]>([])
  // Without originals, Patient gets no onOpen, so the fetch below can't be started with an empty
  // list.
  const originals = demand.baseData?.preScImageListByObs ?? []
  // Closing discards the pictures, so the next opening fetches them again. The loading toast is
  // visible for as long as isOpening holds.
  const [open, isOpening] = useSendOnce(async () => setPictures(await getPictures(originals)))
  return (
    <>
      <Sections>
        <Banner demand={demand} />
        <Patient demand={demand} onOpen={originals.length ? open : undefined} />
        <Medicines demand={demand} />
        <Text style={styles.notice}>{t('prescription.view.notice')}</Text>
      </Sections>
      {isReady(demand) && (
        <BottomBar>
          <BarButton onPress={() => void openDemandCheckout(demand, demand.baseData?.shop?.id)}>
            {t('prescription.view.buy')}
          </BarButton>
        </BottomBar>
      )}
      <Loading toast visible={isOpening} />
      {pictures.length > 0 && <ImageViewer data={pictures} closeOnPress onClose={() => setPictures([])} />}
    </>
  )
}
