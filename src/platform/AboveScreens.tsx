import type { PropsWithChildren } from 'react';

/** What comes last in the page lies above all screens already. */
export const AboveScreens = ({ children }: PropsWithChildren) => children;
