/** For the browser. A phone has no mouse. */
export function dragWithMouse() {}
