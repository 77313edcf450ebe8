import type {DesignDataAnswer} from '@/api/design'
import {RequestError} from '@/api/request'
import {formatDesignData} from './formats'

// If these counted as pages, the shopper would see a blank page without a way to try again.
test.each<DesignDataAnswer | null>([null, {}, {designData: {}}, {designData: {body: null}}])(
  '%j is no page',
  (answer) => expect(() => formatDesignData(answer)).toThrow(RequestError),
)
