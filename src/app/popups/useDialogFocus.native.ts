/** Phones move the screen reader into a modal view by themselves. */
export function useDialogFocus(_dialog: unknown, _goBack: () => void): void {}
