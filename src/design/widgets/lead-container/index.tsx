/*
 * Draws a row of tabs and, below it, the page that the chosen tab links to. The only state is the
 * index of the choice; pressing a tab sets it, and both the look of the tabs and the path of the
 * inner page follow from it. Each tab has a picture or a name on top and a second name in a pill
 * below.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {CommonImage} from '@/components/common/image'
import {Touchable} from '@/components/common/touchable'
import {listOf} from '@/design/blocks/settings'
import type {Numeric} from '@/design/blocks/settings'
import {InnerPage} from '@/design/engine/inner-page'
import type {DesignWidgetProps, Picture} from '@/design/engine/types'
import {Text} from '@/kit/text'
import {pictureSource, lengthOf} from '@/utils/scale'
import {picture, styles} from './style'

/**
 * The name is still the tab's accessible label when the picture is shown, so it matters even then.
 */
interface Tab {
  /** This picture takes the place of the name. */
  mainImage?: Picture
  name?: string
  subName?: string
  link?: string
}

export interface Settings {
  category: Tab[]
  nameColor: string
  nameChosenColor: string
  subNameColor: string
  subNameChosenColor: string
  chosenBackground: string
  chosenRadius: Numeric
}

/** A row of tabs. The page of the chosen tab is shown below it. */
export default function LeadContainer({designContext: settings, preview}: DesignWidgetProps<Settings>) {
  // With no tabs at all the index stays 0 and the inner page gets an undefined path.
  const tabs = listOf(settings.category)
  const [choice, choose] = useState(0)
  const chosen = tabs[choice] ? choice : 0 // The operator may have taken away the last tabs.
  return (
    <View>
      <View role="tablist" style={styles.row}>
        {tabs.map((tab, index) => (
          <LeadTab
            key={index}
            {...{tab, settings}}
            isChosen={index === chosen}
            isLast={index === tabs.length - 1}
            onPress={() => choose(index)}
          />
        ))}
      </View>
      <InnerPage path={tabs[chosen]?.link} preview={preview} />
    </View>
  )
}

interface TabProps {
  tab: Tab
  /**
   * Partial, because any of the colours and the radius can be missing; the stylesheet then
   * decides.
   */
  settings: Partial<Settings>
  isChosen: boolean
  isLast: boolean
  onPress: () => void
}

function LeadTab({tab: {mainImage, name, subName}, settings, isChosen, isLast, onPress}: TabProps) {
  // The operator's colour comes last in the style list, so it wins over the default colour of a
  // chosen tab. Without one, that default stays.
  const nameColor = isChosen ? settings.nameChosenColor : settings.nameColor
  const subNameColor = isChosen ? settings.subNameChosenColor : settings.subNameColor
  // The fallback of 9 is half the pill's height of 18, which makes its ends fully round. The
  // background is applied only to a chosen tab with a second name, as an empty coloured pill would
  // show otherwise.
  const chosenPill = {backgroundColor: settings.chosenBackground, borderRadius: lengthOf(settings.chosenRadius ?? 9)}
  return (
    <Touchable role="tab" aria-label={name} aria-selected={isChosen} style={styles.tab} onPress={onPress}>
      <View style={[styles.top, isLast && styles.last]}>
        {mainImage?.src ? (
          <CommonImage source={pictureSource({src: mainImage.src, ...picture})} style={picture} />
        ) : (
          <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen, !!nameColor && {color: nameColor}]}>
            {name}
          </Text>
        )}
      </View>
      <View style={[styles.pill, isChosen && !!subName && chosenPill]}>
        <Text
          numberOfLines={1}
          style={[styles.subName, isChosen && styles.chosen, !!subNameColor && {color: subNameColor}]}
        >
          {subName}
        </Text>
      </View>
    </Touchable>
  )
}
