/*
 * Lets the user pick a home airport and saves it as soon as it is picked. The screen passes `save`
 * to the list of suggestions, and the hook below it runs the request, reports it and calls back to
 * close the screen. While saving, a loading screen replaces the list, so no second airport can be
 * picked. The header folds its picture away while the keyboard is up.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { keyboard } from '@/platform/screen/keyboard';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useKeyboardFrame } from '@/ui/keyboard/useKeyboardFrame';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { saveHomeAirport } from '../../data/homeAirport';
import type { SearchModalRoutes } from '../../routes';
import { LocationSuggestions } from './LocationSuggestions';

/** Asks for the airport that the user usually leaves from. */
export function HomeAirport({
	route: { params },
}: {
	route: RouteProp<SearchModalRoutes, 'HomeAirport'>;
}) {
	const { text, surface } = Roles[useTheme()];
	// A keyboard frame exists only while the keyboard is there. Typing folds the header and also
	// brings the current location into the list.
	const isTyping = useKeyboardFrame() !== undefined;
	const close = useCloseScreen();
	const { isSaving, save } = useSaveHomeAirport(() => {
		// `close` tells whether the screen was still open. `onClose` runs only in that case, so
		// leaving during the save doesn't trigger it from here.
		const wasOpen = close();
		if (wasOpen) params?.onClose?.value();
		return wasOpen;
	});
	if (isSaving) {
		return (
			<LoadingScreen
				alignContent="top"
				style={{ backgroundColor: surface, paddingTop: 48 }}
				title={LocalizedStrings.homeAirport.saving}
				titleStyle={{ color: text }}
			/>
		);
	}
	return (
		<LocationSuggestions
			direction="homeAirport"
			header={<HomeAirportHeader isFolded={isTyping} />}
			hideCurrentLocation={!isTyping}
			onPress={save}
			skipAutoFocus
		/>
	);
}

/**
 * Called once without a result when a save starts and once more with `ok` or `fail` when it ends.
 */
const reportSave = (result?: string, parameters?: { reason: string }) =>
	AnalyticsHelper.addTapButtonEvent('save', 'HomeAirport', parameters, result);

/**
 * Saves an airport as soon as it is picked. `finish` closes the screen and returns whether it was
 * still open.
 */
function useSaveHomeAirport(finish: () => boolean) {
	// Stays true once a save has begun. Both outcomes call `finish`, so the list isn't needed
	// again.
	const [isSaving, setIsSaving] = useState(false);
	const save = async (picked: PickedPlace) => {
		keyboard.dismiss();
		reportSave();
		setIsSaving(true);
		// Undefined when the pick doesn't convert to a flight place. `saveHomeAirport` is called
		// even then.
		const code = convertMetaTypeToSuggestion(picked)?.code;
		try {
			await saveHomeAirport(code);
			reportSave('ok');
			finish();
		} catch (error) {
			AnalyticsHelper.handleError('RequestType.USER_UPDATE_PROFILE / _didTapSave', error);
			// Analytics gets the raw error text, while the user gets the printable message made
			// further down. Anything thrown that isn't an `Error` is turned into a string.
			reportSave('fail', { reason: error instanceof Error ? error.message : String(error) });
			// Closes the screen first, then shows the alert through `afterPopup`. If the user had
			// already left, the failure is only reported.
			if (finish()) {
				const message = Router.printableErrorMessage(error);
				afterPopup(() => AlertHelper.showInfo(LocalizedStrings.alerts.error, message));
			}
		}
	};
	return { isSaving, save };
}

const pictureHeight = 160;

/** Explains what the airport is for. The picture folds away to make room for the keyboard. */
function HomeAirportHeader({ isFolded }: { isFolded: boolean }) {
	const styles = getStyles(useTheme());
	// Starts at 0, so a header that mounts with the keyboard up folds from the open state. The
	// native driver is off because it can't animate layout values such as `height` and
	// `marginTop`.
	const fold = useAnimatedNumber(isFolded ? 1 : 0, {
		from: 0,
		duration: 200,
		easing: Easing.linear,
		useNativeDriver: false,
	});
	// Turns the fold into a size that shrinks to 0. Halfway, at 0.5, the box is 80 high with a
	// margin of 24 and an opacity of 0.5.
	const shrinkFrom = (size: number) =>
		fold.interpolate({ inputRange: [0, 1], outputRange: [size, 0] });

	// The picture keeps its full size while the box around it shrinks. `overflow: 'hidden'` on
	// that box cuts it off; without it, the picture would cover the list below.
	return (
		<View style={styles.header}>
			<Text accessibilityRole="header" style={styles.title}>
				{LocalizedStrings.homeAirport.title}
			</Text>
			<Text style={styles.subtitle}>{LocalizedStrings.homeAirport.subtitle}</Text>
			<Animated.View
				style={[
					styles.picture,
					{ height: shrinkFrom(pictureHeight), marginTop: shrinkFrom(48), opacity: shrinkFrom(1) },
				]}
			>
				<Picture size={pictureHeight} source={Images.shared.house} />
			</Animated.View>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: { alignItems: 'center', marginBottom: 16, paddingHorizontal: 40 },
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		subtitle: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			marginTop: Space.m,
			textAlign: 'center',
		},
		picture: { overflow: 'hidden' },
	}),
);
