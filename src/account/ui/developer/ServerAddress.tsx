import { useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TurningChevron } from '@/ui/motion/TurningChevron';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { leaveSession } from '../../data/signin/leaveSession';
import { ButtonRow, DeveloperSection, PlainField } from './DeveloperSection';

const options = Constants.SERVER_ADDRESS_OPTIONS;
const rowHeight = 44;

/**
 * Changes the backend's address. This signs out, because the other backend doesn't know the user.
 */
export function ServerAddress() {
	const styles = getStyles(useTheme());
	const [address, setAddress] = useState(() => LocalDataStorage.getServerAddress() ?? '');
	const [isOpen, setOpen] = useState(false);
	const height = useAnimatedNumber(isOpen ? options.length * rowHeight : 0, {
		duration: 300,
		useNativeDriver: false,
	});

	const choose = (option: string) => {
		setAddress(option);
		setOpen(false);
	};
	const save = () => {
		if (!address) return;
		LocalDataStorage.setServerAddress(address);
		leaveSession();
	};
	const reset = () => {
		LocalDataStorage.setServerAddress();
		choose('');
		leaveSession();
	};
	return (
		<DeveloperSection caption="Change server address">
			<View style={styles.line}>
				<PlainField
					containerStyle={StyleHelper.flex1}
					onChangeText={setAddress}
					placeholder={options[0]}
					value={address}
				/>
				<Pressable
					accessibilityLabel="Servers"
					accessibilityRole="button"
					aria-expanded={isOpen}
					onPress={() => setOpen(!isOpen)}
					style={styles.chevron}
				>
					<TurningChevron isTurned={isOpen} />
				</Pressable>
			</View>
			<Animated.View aria-hidden={!isOpen} style={[styles.options, { height }]}>
				{options.map((option) => (
					<Pressable
						key={option}
						accessibilityRole="button"
						disabled={!isOpen}
						onPress={() => choose(option)}
						style={({ pressed }) => [styles.option, pressed && styles.pressed]}
					>
						<Text numberOfLines={1} style={styles.text}>
							{option}
						</Text>
					</Pressable>
				))}
			</Animated.View>
			<ButtonRow>
				<Button onPress={save} style={[ButtonShape.normal, StyleHelper.flex1]} text="Save" />
				<Button
					isPrimary={false}
					onPress={reset}
					style={[ButtonShape.normal, StyleHelper.flex1]}
					text="Reset"
				/>
			</ButtonRow>
		</DeveloperSection>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		line: { alignItems: 'center', flexDirection: 'row' },
		chevron: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
		options: { overflow: 'hidden' },
		option: { height: rowHeight, justifyContent: 'center', paddingHorizontal: Space.m },
		pressed: { backgroundColor: colors.pressed },
		text: { ...Typography.body2, color: colors.text },
	}),
);
