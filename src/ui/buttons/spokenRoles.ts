/** Spread into a tab, beside `aria-selected`. */
export const asTab = { role: 'tab' } as const;

/** Spread into a slider, whose `onAccessibilityAction` gets "increment" and "decrement". */
export const asSlider = { role: 'slider' } as const;
