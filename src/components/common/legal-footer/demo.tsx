import {LEGAL_LINES} from '@/constants/settings'
import type {Demos} from '@/kit/demo'
import {LegalFooter} from '.'

export default {
  版权: () => <LegalFooter lines={LEGAL_LINES.copyright} />,
  证照: () => <LegalFooter lines={LEGAL_LINES.licences} />,
} satisfies Demos
