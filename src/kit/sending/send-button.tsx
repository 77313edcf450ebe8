import {Button} from '@/kit/button'
import type {ButtonProps} from '@/kit/button'
import {createSheet} from '@/kit/theme'
import {useIsSlow} from '@/kit/use-is-slow'
import {CHECK_MS, useTellSending} from '.'

/**
 * The button that sends what a page or a sheet shows. While it is `loading`, neither the button nor the content around it
 * takes a press, and a spinner stands in the place of its text.
 */
export function SendButton({loading = false, disabled = false, textStyle, ...props}: ButtonProps) {
  useTellSending(loading)
  const isSeen = useIsSlow(loading, CHECK_MS)
  return (
    <Button
      type="primary"
      size="large"
      capsule
      {...(isSeen && {styles: inPlace})}
      {...props}
      textStyle={[textStyle, isSeen && hidden]}
      aria-busy={loading || props['aria-busy']}
      loading={isSeen}
      disabled={disabled || loading}
    />
  )
}

const {hidden, ...inPlace} = createSheet({
  indicator: {position: 'absolute', left: '50%', marginLeft: -10},
  hidden: {opacity: 0},
})
