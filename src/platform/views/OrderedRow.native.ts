/** The lists' own row: on phones, screen readers go by what is above and below. */
export const OrderedRow = undefined;
