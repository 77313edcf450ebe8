export const CommentBar = (_: {onPress: () => void}) => null
