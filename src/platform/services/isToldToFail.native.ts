/** Only browsers have the panel that makes services fail. */
export const isToldToFail = (_service: string): boolean => false;
