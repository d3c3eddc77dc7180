import { Radius } from './theme';

/** A card with a shadow. */
export const raisedCard = ({ surface }: { surface: string }) => ({
	backgroundColor: surface,
	borderRadius: Radius.large,
	boxShadow: '0 1px 6px rgba(0, 0, 0, 0.12)',
});
