/** Phones have no mouse. */
export const useWheel = (_zoom: (factor: number) => void) => undefined;
