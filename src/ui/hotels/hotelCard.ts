import { Radius, type Roles, type ThemeName } from '../theme/theme';

/** The ground on which every list shows a hotel. */
export const hotelCard = ({ surface }: (typeof Roles)[ThemeName]) => ({
	backgroundColor: surface,
	borderRadius: Radius.large,
	boxShadow: '0 1px 6px rgba(0, 0, 0, 0.12)',
});
