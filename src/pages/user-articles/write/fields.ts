import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {styles} from './style'

// The backend counts an emoji as two characters; a rule with `max` would count one.
const TITLE = /^[\s\S]{0,20}$/
const MOST_IN_TEXT = 1000

export const getFields = (): FieldDeclaration[] => [
  {
    name: 'title',
    label: t('contentArea.postArticle.header'),
    rules: [{pattern: TITLE, message: t('contentArea.postArticle.headerTip')}],
    fieldProps: {
      inline: false,
      placeholder: t('contentArea.postArticle.headerPlaceholder'),
      inputStyle: styles.typedTitle,
    },
  },
  {
    name: 'content',
    label: t('contentArea.postArticle.context'),
    rules: [{max: MOST_IN_TEXT, message: t('contentArea.postArticle.contentCharacterLimit')}],
    fieldProps: {
      inline: false,
      rows: 4,
      count: MOST_IN_TEXT,
      placeholder: t('contentArea.postArticle.contextPlaceholder'),
      inputStyle: styles.typed,
    },
  },
]
