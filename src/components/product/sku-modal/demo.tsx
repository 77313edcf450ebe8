/*
 * Samples of the whole sheet, each behind a button that opens it, and one of the rows of values
 * alone, with SKUs made up here.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {ItemSkuModal, Skus} from '.'

const of = (shopItemId: number) => ({fetchStaticParams: {shopItemId}})

/**
 * This returns a component, since each sample needs its own state. `props` are spread last, so a
 * sample can replace the handlers above them.
 */
const demo = (props: Omit<ComponentProps<typeof ItemSkuModal>, 'visible' | 'onClose'>) =>
  function Demo() {
    // The number of openings serves as the sheet's `key`, so each opening mounts a new sheet
    // without the earlier choice. At 0 nothing is mounted yet. Closing only hides the sheet.
    const [turn, setTurn] = useState(0)
    const [isOpen, setOpen] = useState(false)
    const open = () => {
      setTurn(turn + 1)
      setOpen(true)
    }
    return (
      <>
        <Button onPress={open}>打开</Button>
        {turn > 0 && (
          <ItemSkuModal
            key={turn}
            visible={isOpen}
            handleSubmit={({selectedSku}) => void Toast.info(selectedSku?.skuName ?? '')}
            onClose={() => setOpen(false)}
            {...props}
          />
        )}
      </>
    )
  }

const LONG = '国家统一医保编码版，三盒疗程装，每盒 100 粒，附赠分装药盒与用药提醒卡'
const values = (attrKey: string, ...texts: string[]) => ({
  attrKey,
  attributes: texts.map((attrVal) => ({attrKey, attrVal})),
})
/**
 * The names of the parameters become the `attrKey` of each attribute, so they must equal the keys
 * of the rows below.
 */
const sku = (id: number, 规格: string, 颜色: string) => ({
  id,
  skuStatusDict: 'ENABLED',
  attributes: Object.entries({规格, 颜色}).map(([attrKey, attrVal]) => ({attrKey, attrVal})),
})

export default {
  两行选项: demo({options: of(10701), defaultShopSkuId: 107011}),
  未选: demo({options: of(10101)}),
  没有商品: demo({options: of(0)}),
  很长的选项: () => (
    <Skus
      skuAttributes={[values('规格', '10 粒', '20 粒', '50 粒', '100 粒', '200 粒', LONG), values('颜色', '白', '红')]}
      skuList={[sku(1, '10 粒', '白'), sku(2, '20 粒', '红'), sku(3, '50 粒', '白'), sku(4, LONG, '红')]}
      selectedSku={sku(4, LONG, '红')}
    />
  ),
} satisfies Demos
