/** Only browsers need this. */
export function useArrowKeys(_scroller: unknown, _isOn: boolean): void {}
