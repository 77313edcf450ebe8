/*
 * Shows the shop tabs with a colour for the chosen one.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ShopTab from '.'
import type {Settings} from '.'

export default {一般: () => <ShopTab {...demoProps<Settings>({fontColor: '#31B7AA'})} />} satisfies Demos
