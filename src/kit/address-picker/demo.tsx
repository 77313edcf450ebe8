/*
 * Shows the picker with a small set of provinces and cities that are there at once. The demo acts
 * as the owner: it keeps the current list in state and swaps it when the picker asks for another
 * step.
 */
import {useState} from 'react'
import {Button} from '@/kit/button'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {AddressPicker} from '.'
import type {AddressPickerProps, District, RegionSelection} from '.'

const district = (id: number, name: string, pinyin: string): District => ({id, name, pinyin, code: `CODE${id}`})

const provinces = [
  district(310000, '上海市', 'shanghai'),
  district(320000, '江苏省', 'jiangsu'),
  district(330000, '浙江省', 'zhejiang'),
]
const cities: Record<string, District[]> = {
  310000: [district(310100, '上海市', 'shanghai')],
  320000: [district(320100, '南京市', 'nanjing'), district(320500, '苏州市', 'suzhou')],
  330000: [
    district(330100, '杭州市', 'hangzhou'),
    district(330200, '宁波市', 'ningbo'),
    district(330300, '温州市', 'wenzhou'),
  ],
}

const report = ({province, city}: RegionSelection) => Toast.info(`${province} ${city ?? ''}`)

/**
 * Returns a component, because each demo needs its own state. `props` is spread last, so an
 * explicit `source: undefined` hides the list in state and brings up the retry button.
 */
const picker = (props: AddressPickerProps) =>
  function AddressPickerDemo() {
    const provinceId = props.initAddress?.provinceId
    // A picker with a chosen province and city opens on the city step, so it must start with the
    // cities of that province.
    const [source, setSource] = useState<District[] | undefined>(provinceId ? cities[provinceId] : provinces)
    return (
      <AddressPicker
        level={2}
        source={source}
        onSelect={({parentId}) => parentId && setSource(cities[parentId])}
        onStepPress={({level, parentId}) => setSource(level ? cities[parentId!] : provinces)}
        handleOk={report}
        {...props}
      >
        <Button>选择城市</Button>
      </AddressPicker>
    )
  }

const ningbo = {province: '浙江省', provinceId: 330000, city: '宁波市', cityId: 330200}

export default {
  还没有选择: picker({}),
  已经选择: picker({initAddress: ningbo}),
  带箭头: picker({showStepArrow: true, title: '配送至'}),
  没有加载成功: picker({source: undefined, onRetry: () => Toast.info('再试一次')}),
} satisfies Demos
