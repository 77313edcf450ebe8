import {useLayoutEffect, useRef} from 'react'
import {View} from 'react-native'
import {PictureField} from '@/components/common/picture-field'
import {InputItem} from '@/kit/input-item'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {countUse} from '@/services/usage-counter'
import {styles} from './style'

export interface Description {
  text: string
  /** The addresses of the stored pictures. */
  images: string[]
}

interface Props {
  value: Description
  onChange: (value: Description) => void
  title?: string
  placeholder?: string
  /** Below 1, large pictures are made smaller instead of refused. */
  quality?: number
  /** True while chosen pictures are not stored yet. */
  onPending?: (isPending: boolean) => void
}

const MOST_CHARACTERS = 500
const MOST_PICTURES = 6

/** What somebody has to say, with pictures. In a `Section` it is two of the children. */
export function TextAndPictures({value, onChange, title, placeholder, quality = 1, onPending}: Props) {
  const latest = useRef(value) // a picture may arrive before the form has drawn what was just typed
  useLayoutEffect(() => {
    latest.current = value
  }, [value])
  const change = (part: Partial<Description>) => {
    latest.current = {...latest.current, ...part}
    onChange(latest.current)
  }

  return (
    <>
      <View style={styles.part}>
        <Text style={styles.title}>{title || t('common.inputImage.describe')}</Text>
        <InputItem
          inline={false}
          rows={4}
          count={MOST_CHARACTERS}
          placeholder={placeholder || t('common.inputImage.placeholder')}
          value={value.text}
          onChange={(text) => change({text})}
          style={styles.field}
          inputStyle={styles.text}
        />
      </View>
      <View style={styles.part}>
        <Text style={styles.title}>{t('common.inputImage.image')}</Text>
        <Text style={styles.hint}>
          {t('common.inputImage.uploadImage', {length: value.images.length, imageLength: MOST_PICTURES})}
        </Text>
        <PictureField
          maxLength={MOST_PICTURES}
          rowNum={3}
          quality={quality}
          value={value.images}
          onChange={(images) => change({images})}
          onPending={onPending}
          onStored={() => countUse('useImage')}
          style={styles.pictures}
          imageStyle={styles.picture}
        />
      </View>
    </>
  )
}
