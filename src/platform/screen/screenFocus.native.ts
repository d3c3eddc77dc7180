/** Phones lead screen readers to a new screen by themselves. */
export function focusScreen(): void {}
export function focusPart(_part: unknown): void {}
