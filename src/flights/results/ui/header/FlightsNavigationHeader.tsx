import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationBarBackButton } from '@/ui/screen/NavigationBarBackButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { useTheme } from '@/ui/theme/useTheme';
import { SearchDetails, type SearchDetailsProps } from './SearchDetails';
import { SearchedPlaces, type SearchedPlacesProps } from './SearchedPlaces';

interface Props extends SearchedPlacesProps, SearchDetailsProps {
	/** Unless given, the screen closes. */
	backAction?: () => void;
	/** Buttons at the right end. */
	children?: ReactNode;
}

/** Shows the search on show, and changes each part of it on a tap. */
export function FlightsNavigationHeader({ backAction, children, ...search }: Props) {
	const { top } = useSafeAreaInsets();
	const background = useTheme() === 'dark' ? DarkColors.lightNavyTwo : Colors.lightNavyTwo;
	return (
		<View style={[styles.header, { backgroundColor: background, paddingTop: top + 6 }]}>
			<NavigationBarBackButton
				_testID={TestIDGenerator.Flights.navigation.button.back}
				action={backAction}
			/>
			{/* Between the controls a tap changes the destination; they cover it for whoever goes by names. */}
			<Pressable
				accessible={false}
				onPress={search.onChangeDestinationAirport}
				style={styles.search}
				tabIndex={-1}
			>
				<SearchedPlaces {...search} />
				<SearchDetails {...search} />
			</Pressable>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({
	header: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 2,
		paddingBottom: 8,
		paddingHorizontal: 6,
	},
	search: {
		backgroundColor: Colors.white10,
		borderRadius: 10,
		flex: 1,
		paddingHorizontal: 12,
	},
});
