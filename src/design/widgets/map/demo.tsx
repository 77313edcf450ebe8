import {demoBanners} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DesignMap from '.'

const show = (settings: object) => () => <DesignMap {...demoProps(settings)} />

const half = (title: string, left: number) => ({title, link: `/${title}`, left, top: 0, width: 187.5, height: 160})

export default {
  左右两个热区: show({image: demoBanners[1], areas: [half('左', 0), half('右', 187.5)]}),
} satisfies Demos
