import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  fields: {flexDirection: 'row', flexWrap: 'wrap'},
  hidden: {display: 'none'},

  required: {fontSize: '$form_builder_require_font_size', color: '$color_link'},
  labelText: {
    fontSize: '$form_builder_label_font_size',
    lineHeight: '$form_builder_label_line_height + 6',
    color: '$form_builder_label_color',
  },
  labelAbove: {paddingTop: 12, paddingHorizontal: '$form_builder_text_input_padding'},

  labelOfArea: {marginBottom: 8},

  // The error looks like a part of the row, not like a strip of its own.
  error: {marginTop: -6, paddingTop: 0, paddingBottom: 10, borderTopWidth: 0, backgroundColor: 'transparent'},

  item: {paddingVertical: '$form_builder_input_padding'},
  inlineItem: {},
  listItemLine: {justifyContent: 'space-between', borderBottomWidth: 0},
  extra: {
    flex: 1,
    maxWidth: 'auto',
    marginLeft: '$form_builder_extra_margin_left',
    fontSize: '$form_builder_extra_font_size',
    color: '$form_builder_extra_color',
  },
  // The label is as wide as its text, and the editor takes the rest.
  label: {flexGrow: 0, flexShrink: 1, flexBasis: 'auto'},
  editor: {flex: 1, alignItems: 'flex-end', minWidth: '40%', marginLeft: '$form_builder_extra_margin_left'},
  editorBelow: {alignItems: 'flex-start', marginLeft: 0},

  textInput: {
    padding: '$form_builder_text_input_padding',
    textAlign: 'left',
    backgroundColor: '$form_builder_text_input_background_color',
  },
  line: {minHeight: '$form_builder_height'},
  lines: {minHeight: 'auto'},
  growing: {height: 'auto'},
})
