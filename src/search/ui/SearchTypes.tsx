/*
 * Draws the row of buttons that switches the kind of search, and provides the hook that holds the
 * selected kind. The row keeps no selection itself: a tap goes out through onSelect, and the new
 * selection comes back as a prop. The hook joins two sources, the user's taps and the route, and
 * whichever spoke last wins.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { chosen } from '@/ui/buttons/chosen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { didTap } from './form/didTap';

type Props = { selected: SuggestionsViewType; onSelect: (type: SuggestionsViewType) => void };

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
const { icoFlights, icoHotel, icoCars } = Images.search;

/** Switches between flights, hotels and cars. */
export function SearchTypes({ selected, onSelect }: Props) {
	const styles = getStyles(useTheme());
	const { typeFlights, typeStays, typeHotels, typeCards } = LocalizedStrings.search;
	const saysStays = useSwitch('isStaysLabelEnabled');
	const hotelsFirst = useSwitch('isHotelSearchTabDefault');
	const hasCars = useSwitch('isCarsSearchEnabled');
	const flights = { type: FLIGHTS, name: 'flight', icon: icoFlights, title: typeFlights } as const;
	const hotels = {
		type: HOTELS,
		name: 'hotel',
		icon: icoHotel,
		title: saysStays ? typeStays : typeHotels,
	} as const;
	const cars = { type: CARS, name: 'car', icon: icoCars, title: typeCards } as const;
	// The order on the screen is the order here. With hotels first and cars switched off it is
	// hotels, flights; cars come last when they are there.
	const types = [
		...(hotelsFirst ? [hotels, flights] : [flights, hotels]),
		...(hasCars ? [cars] : []),
	];
	return (
		<View style={styles.row}>
			{types.map(({ type, name, icon, title }) => (
				<TypeButton
					key={type}
					icon={icon}
					isSelected={type === selected}
					onTap={() => {
						// Every tap is reported, including one on the type that is already
						// selected.
						didTap('change_type', name);
						onSelect(type);
					}}
					title={title}
				/>
			))}
		</View>
	);
}

type TypeButtonProps = {
	isSelected: boolean;
	icon: PictureSource;
	title: string;
	onTap: () => void;
};

function TypeButton({ isSelected, icon, title, onTap }: TypeButtonProps) {
	const theme = useTheme();
	// The theme itself is needed besides the styles, because the picture takes its tint as a prop
	// and not from a style.
	const styles = getStyles(theme);
	return (
		<AnimatedTouchableOpacity onPress={onTap} style={styles.button} {...chosen(isSelected)}>
			<View style={[styles.holder, isSelected && styles.selected]}>
				<Picture
					size={40}
					source={icon}
					tint={isSelected ? palette[theme].selectedTint : '#5C5C72'}
				/>
			</View>
			<FittedText style={styles.title}>{title}</FittedText>
		</AnimatedTouchableOpacity>
	);
}

/**
 * Reads the configuration directly, since it is called from a state initializer, where hooks are
 * not allowed. A later change of the value doesn't move the selection.
 */
const firstType = () => (Config.getBooleanValue('isHotelSearchTabDefault') ? HOTELS : FLIGHTS);

/** The selected type: the user's choice, until the route asks for another one. */
export function useViewType(wanted?: SuggestionsViewType) {
	const [viewType, setViewType] = useState(() => wanted ?? firstType());
	// Remembers what the route asked for last, so that a new request can be told from a mere
	// render. If the route asked for flights and the user tapped hotels, further renders with
	// flights keep hotels; a request for cars then selects cars.
	const [lastWanted, setLastWanted] = useState(wanted);
	if (wanted !== lastWanted) {
		// Setting state while rendering makes React render again at once, before the children are
		// drawn with the old type. This line ends the cycle: without it the comparison would
		// differ on every pass.
		setLastWanted(wanted);
		// A route that stops asking leaves the user's choice in place.
		if (wanted !== undefined) setViewType(wanted);
	}
	return [viewType, setViewType] as const;
}

/**
 * The roles are spread first, so the colours named here replace roles of the same name. The tints
 * are read straight from here by the button.
 */
const palette = {
	light: {
		...Roles.light,
		holder: Colors.background,
		selected: '#F1F2F2',
		selectedTint: Colors.clearBlueThree,
	},
	dark: {
		...Roles.dark,
		holder: '#212121',
		selected: 'rgba(178, 185, 207, 0.2)',
		selectedTint: DarkColors.clearBlueTwo,
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		row: {
			flexDirection: 'row',
			justifyContent: 'center',
			paddingBottom: Space.m,
			paddingTop: Space.l,
		},
		button: {
			alignItems: 'center',
			flexShrink: 1,
			gap: Space.s,
			marginHorizontal: 5,
			minWidth: 84,
		},
		holder: { backgroundColor: colors.holder, borderRadius: 30, padding: 10 },
		selected: { backgroundColor: colors.selected },
		title: { ...Typography.heading, color: colors.text },
	}),
);
