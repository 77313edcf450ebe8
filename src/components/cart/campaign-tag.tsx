/*
 * A small tag for the text of a campaign. It draws nothing if the text is empty, null or missing.
 */
import {Tag} from '@/kit/tag'
import {createStyle} from '@/utils/style'

const styles = createStyle({
  tag: {flexShrink: 0, height: 16, backgroundColor: '$promotionTagBg'},
  text: {fontSize: 12, lineHeight: 16, color: '$colorTextAmber'},
})

export const CampaignTag = ({children}: {children?: string | null}) =>
  !!children && (
    <Tag viewStyle={styles.tag} textStyle={styles.text}>
      {children}
    </Tag>
  )
