import type {ElementField} from '@/kit/form-builder'
import {t} from '@/services/intl'

/**
 * Keeps a form from being sent before its chosen pictures are stored, because it would lack them. The field's element
 * reports by `onPending` whether some still have to be. `unstored` belongs to the page: `useRef(false)`.
 */
export const pictureField = <Name extends string>(
  unstored: {current: boolean},
  field: ElementField<Name>,
): ElementField<Name> => ({
  ...field,
  fieldProps: {...field.fieldProps, onPending: (isPending: boolean) => void (unstored.current = isPending)},
  rules: [
    {
      async validator() {
        if (unstored.current) throw new Error(t('common.inputImage.pending'))
      },
    },
    ...(field.rules ?? []),
  ],
})
