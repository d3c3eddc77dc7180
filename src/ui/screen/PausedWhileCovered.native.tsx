import type { ReactNode } from 'react';

/** On phones a covered screen keeps its size. */
export const PausedWhileCovered = ({ children }: { children: ReactNode }) => children;
