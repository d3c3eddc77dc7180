/** Phones move between days with the arrow keys by themselves, if each can have the focus. */
export const tabStop: (isStop: boolean) => object = () => ({});
