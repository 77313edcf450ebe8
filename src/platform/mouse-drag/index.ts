/** Does nothing: a phone has no mouse. */
export function dragWithMouse() {}
