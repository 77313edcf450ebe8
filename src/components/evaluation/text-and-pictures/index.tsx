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
  images: string[]
}

interface Props {
  value: Description
  onChange: (value: Description) => void
  title?: string
  placeholder?: string
  /** Of the pictures, from 0 to 1, the default. */
  quality?: number
  /** Called with `true` while chosen pictures aren't stored yet. */
  onPending?: (isPending: boolean) => void
}

const MAX_CHARACTERS = 500
const MAX_PICTURES = 6

/** A field for text and one for pictures, as two children of a `Section`. */
export function TextAndPictures({value, onChange, title, placeholder, quality, onPending}: Props) {
  const latest = useRef(value) // A picture may be stored before the form has drawn the latest text.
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
          count={MAX_CHARACTERS}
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
          {t('common.inputImage.uploadImage', {length: value.images.length, imageLength: MAX_PICTURES})}
        </Text>
        <PictureField
          maxLength={MAX_PICTURES}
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
