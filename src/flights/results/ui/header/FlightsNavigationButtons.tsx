/*
 * Draws the tracking and share buttons of the navigation bar. It holds no state: the flags decide
 * the icon, label and test ID of the tracking button, and presses go to the callbacks. The caller
 * has to update the flags once a change is through.
 */
import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { NavigationBarShareButton } from '@/ui/screen/NavigationBarShareButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

interface Props {
	hasResults: boolean;
	/** Only the search of a single traveller can be tracked. */
	showFavoriteButton: boolean;
	isFavorited: boolean;
	isFavoriteChanging: boolean;
	didToggleFavoritesButton: () => void;
	didTapShare: () => Promise<unknown>;
}

const ids = TestIDGenerator.Flights.navigation.button;

export function FlightsNavigationButtons({
	hasResults,
	showFavoriteButton,
	isFavorited,
	isFavoriteChanging,
	didToggleFavoritesButton,
	didTapShare,
}: Props) {
	// Tracking waits for results and for a running change to end. With results present but a
	// change under way, this is false: the tracking button is disabled, which keeps a second press
	// from starting another change, and the row fades to 0.4.
	const isReady = hasResults && !isFavoriteChanging;
	const texts = LocalizedStrings.flights.favorites;
	return (
		<View style={[styles.row, !isReady && styles.waiting]}>
			{showFavoriteButton && (
				<HeaderButton
					_testID={isFavorited ? ids.unfavorite : ids.favorite}
					disabled={!isReady}
					label={isFavorited ? texts.untrackButtonTitle : texts.trackButtonTitle}
					onPress={didToggleFavoritesButton}
					source={isFavorited ? Images.navigation.favoritesSelected : Images.navigation.favorites}
				/>
			)}
			<NavigationBarShareButton onPress={didTapShare} />
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: 'row' },
	waiting: { opacity: 0.4 },
});
