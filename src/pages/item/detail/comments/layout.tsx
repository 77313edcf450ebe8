/**
 * Draws nothing: this component takes no props and returns null.
 */
export const CommentLayout = () => null
