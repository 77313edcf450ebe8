/**
 * Does nothing, since on a phone a finger drags the views.
 */
export function dragWithMouse() {}
