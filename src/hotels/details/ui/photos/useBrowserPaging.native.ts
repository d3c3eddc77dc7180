/** Only browsers need this. */
export function useBrowserPaging(_scroller: unknown, _options: unknown): void {}
