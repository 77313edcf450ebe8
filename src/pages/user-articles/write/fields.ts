/*
 * Declares the title and the content of the article form, with their limits. The form reports
 * changes under these names, and they go into the written article as they are, so each `name` has
 * to be one of its keys.
 */
import {atMost, matches, placeholder} from '@/components/common/form-section/rules'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import type {WrittenArticle} from '../shared/written-article'
import {styles} from './style'

// The backend counts an emoji as two characters. This pattern does too, but a rule with `max` would count one.
const TITLE = /^[\s\S]{0,20}$/
/**
 * The rule and the field's `count` share this number, so that they can't drift apart.
 */
const MOST_IN_TEXT = 1000

/**
 * This is a function, so that the texts are looked up on each call and not once when the module
 * loads. `TITLE` also accepts an empty string and thus sets no minimum.
 */
export const getFields = (): FieldDeclaration<WrittenArticle>[] => [
  {
    name: 'title',
    label: t('contentArea.postArticle.header'),
    rules: [matches(TITLE, 'contentArea.postArticle.headerTip')],
    fieldProps: {
      inline: false,
      ...placeholder('contentArea.postArticle.headerPlaceholder'),
      inputStyle: styles.typedTitle,
    },
  },
  {
    name: 'content',
    label: t('contentArea.postArticle.context'),
    rules: [atMost(MOST_IN_TEXT, 'contentArea.postArticle.contentCharacterLimit')],
    fieldProps: {
      inline: false,
      rows: 4,
      count: MOST_IN_TEXT,
      ...placeholder('contentArea.postArticle.contextPlaceholder'),
      inputStyle: styles.typed,
    },
  },
]
