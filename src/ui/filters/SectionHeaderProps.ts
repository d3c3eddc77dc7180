import type { ComponentType } from 'react';
import type { HeaderProps } from '../headers/Header';

/** What the headers of all filter sections share. */
export interface SectionHeaderProps {
	label: string;
	/** The link that resets the section, while there is something to reset. */
	resetLabel?: string;
	/** Draws the header: the small one by default, `BigHeader` in a sheet of one filter. */
	headerRenderer?: ComponentType<HeaderProps>;
}
