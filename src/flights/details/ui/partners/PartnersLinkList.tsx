import { ScrollView, StyleSheet } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PartnerLinkOption } from '../../model/whereToBook';
import { PartnerLink } from './PartnerLink';
import { PartnerLinksHeader } from './PartnerLinksHeader';

interface Props {
	options: readonly PartnerLinkOption[];
	shouldShowPriceDiscrepancyNotice: boolean;
	showBookOtherFlightReminder?: Direction;
	/** Told before the partner's page opens. */
	onBookNow: (option: PartnerLinkOption) => void;
}

/** The partners that sell the trip. Few enough to be drawn at once. */
export function PartnersLinkList({ options, onBookNow, ...notices }: Props) {
	const didTapBookNow = (option: PartnerLinkOption) => {
		onBookNow(option);
		InAppBrowser.openTarvolinRedirect(option.bookUrl);
	};
	return (
		<ScrollView alwaysBounceVertical contentContainerStyle={styles.list}>
			<PartnerLinksHeader
				{...notices}
				style={styles.header}
				title={LocalizedStrings.flights.booking.partnersLinks.bookingLinks}
			/>
			{options.map((option) => (
				<PartnerLink key={option.bookUrl} onBookNow={() => didTapBookNow(option)} option={option} />
			))}
		</ScrollView>
	);
}

const styles = StyleSheet.create({
	list: {
		alignSelf: 'center',
		gap: 10,
		maxWidth: 600,
		paddingBottom: 24,
		paddingHorizontal: 16,
		width: '100%',
	},
	header: { marginBottom: 10 },
});
