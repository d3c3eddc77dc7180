/** Phones have no mouse. */
export function useMousePaging(_scroller: unknown, _isLocked: boolean): void {}
