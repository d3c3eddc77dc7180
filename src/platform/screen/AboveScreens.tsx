import type { PropsWithChildren } from 'react';

/** The last element of the page is already above all screens. */
export const AboveScreens = ({ children }: PropsWithChildren) => children;
