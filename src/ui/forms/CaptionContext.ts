import { createContext } from 'react';

/** The caption above a field: a screen reader reads it as the field's name. */
export const CaptionContext = createContext<string | undefined>(undefined);
