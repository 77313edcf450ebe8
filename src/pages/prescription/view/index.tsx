import {useState} from 'react'
import {getInnerPurchaseDetail} from '@/api/item/purchase'
import type {PrescriptionDemand} from '@/api/item/purchase'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {isReady} from '@/components/pharmacy/demands/status'
import {useAnswer} from '@/hooks/use-answer'
import {useIsSlow} from '@/hooks/use-is-slow'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {ImageViewer} from '@/kit/image-viewer'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {buyDemand} from '@/services/checkout/demand'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {readJson} from '@/utils/json'
import {Banner} from './banner'
import {Medicines} from './medicines'
import {getPictures} from './original'
import {Patient} from './patient'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PrescriptionView: {
      /** JSON of the pictures' addresses. */
      preScImageListByObs?: string
      /** Of the demand. */
      id: number
    }
  }
}

async function getDemand(id: number | undefined) {
  return id ? (await getInnerPurchaseDetail({purchaseOrderId: id}))?.purchaseOrder : null
}

/** The prescription behind a demand. */
export default function PrescriptionView() {
  const {id, preScImageListByObs: links} = useRouteParams<'PrescriptionView'>({id: 'number'})
  const answer = useAnswer(getDemand, id)
  return (
    <PageContainer title={t('prescription.view.title')}>
      <Answered answer={answer} empty={<NoDemand />} skeleton={<Skeleton kind="detail" />}>
        {(demand) =>
          answer.isOutdated ? ( // a link has led on to another patient's
            <Skeleton kind="detail" />
          ) : (
            <Prescription key={links} demand={demand} links={readJson<string[]>(links, [])} />
          )
        }
      </Answered>
    </PageContainer>
  )
}

const NoDemand = () => (
  <NoData
    actions={[{text: t('prescription.list.title'), onPress: () => NavigationService.navigate('PrescriptionList')}]}
  />
)

function Prescription({demand, links}: {demand: PrescriptionDemand; links: string[]}) {
  const [pictures, setPictures] = useState<{url: string}[]>([])
  const originals = links.length ? links : (demand.baseData?.preScImageListByObs ?? [])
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
          <BarButton onPress={() => void buyDemand(demand, {shopId: demand.baseData?.shop?.id})}>
            {t('prescription.view.buy')}
          </BarButton>
        </BottomBar>
      )}
      <Loading toast visible={useIsSlow(isOpening)} />
      {pictures.length > 0 && <ImageViewer data={pictures} closeOnPress onClose={() => setPictures([])} />}
    </>
  )
}
