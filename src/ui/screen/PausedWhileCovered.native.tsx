import type { ReactNode } from 'react';

/** On phones a covered screen keeps its size, so lists need no pause. */
export const PausedWhileCovered = ({ children }: { children: ReactNode }) => children;
