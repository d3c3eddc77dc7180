/** Phones have no mouse, and no keyboard to speak of. */
export function useBrowserPaging(_scroller: unknown, _options: unknown): void {}
