/*
 * Lets the user edit one traveller, whose data stays with the owner: the inputs show the given
 * traveler and report changes through didUpdate. Validation runs on every render and only affects
 * how fields are marked, so invalid values reach the owner too. For hotels the form ends after the
 * last name; otherwise a middle name, birthday, gender and the extra numbers are added.
 */
import { type ComponentProps, useRef } from 'react';
import {
	type StyleProp,
	StyleSheet,
	type TextInput,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { keyboard } from '@/platform/screen/keyboard';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { Space } from '@/ui/theme/theme';
import { Traveler } from '../../model/Traveler';
import { BirthdatePicker } from './BirthdatePicker';
import { ExtraInfo } from './ExtraInfo';
import { GenderPicker } from './GenderPicker';
import { TrimmedTextInput } from './TrimmedTextInput';

type Props = {
	traveler: Traveler;
	/** Called with the changed fields, valid or not, possibly several times in a row. */
	didUpdate: (fields: Partial<Traveler>) => void;
	/** Returns the error text for a name. By default wrong names are only marked. */
	nameError?: (name?: string) => string | undefined;
	/** Hotels only need first and last name. */
	isHotels?: boolean;
	/** The earliest selectable birthday, in milliseconds. */
	minimumDateTimestamp?: number;
	style?: StyleProp<ViewStyle>;
};

/**
 * These are keys of Traveler, which lets one helper both read a name and build its update.
 */
type NameField = 'name_first' | 'name_middle' | 'name_last';

const texts = LocalizedStrings.profile.travelers.form;

/** The form for one traveller. The owner holds the data. */
export function EditTravelerForm({
	traveler,
	didUpdate,
	nameError,
	isHotels = false,
	minimumDateTimestamp,
	style,
}: Props) {
	// The refs chain the fields by the keyboard's submit key: first, middle and last name, then
	// the birthday picker opens. For hotels the first name leads to the last name, where the
	// keyboard is dismissed.
	const middleName = useRef<TextInput>(null);
	const lastName = useRef<TextInput>(null);
	const birthday = useRef<SelectionListHandle>(null);
	// The minimum width follows the system's text size: at a scale of 1.5 each half wants 198
	// points instead of 132, and the row wraps when two don't fit.
	const { fontScale } = useWindowDimensions();
	// In narrower fields the year of birth would be cut off.
	const half = { flexBasis: 132 * fontScale, flexGrow: 1, flexShrink: 1 };

	const isRight = Traveler.validateFormData(traveler);
	// A name that is undefined hasn't been filled in yet and isn't marked, even if validation
	// rejects it. Once it is a text, including an empty one, the validation result counts.
	// nameError is asked in both cases, so it has to cope with undefined.
	const nameInput = (field: NameField) => ({
		error: nameError?.(traveler[field]),
		hasError: traveler[field] !== undefined && !isRight[field],
		// Sends a single key, so quick successive changes to different fields don't overwrite each
		// other with old values, provided the owner merges them.
		onChangeText: (text: string) => didUpdate({ [field]: text }),
		value: traveler[field],
	});
	return (
		<View style={style}>
			<NameInput
				{...nameInput('name_first')}
				autoComplete="given-name"
				caption={texts.firstName}
				onSubmitEditing={() => (isHotels ? lastName : middleName).current?.focus()}
			/>
			{!isHotels && (
				<NameInput
					{...nameInput('name_middle')}
					autoComplete="additional-name"
					caption={texts.middleName}
					onSubmitEditing={() => lastName.current?.focus()}
					ref={middleName}
				/>
			)}
			<NameInput
				{...nameInput('name_last')}
				autoComplete="family-name"
				caption={texts.lastName}
				onSubmitEditing={() => (isHotels ? keyboard.dismiss() : birthday.current?.open())}
				ref={lastName}
				returnKeyType={isHotels ? 'done' : 'next'}
			/>
			{!isHotels && (
				<>
					<View style={styles.row}>
						<BirthdatePicker
							birthday={traveler.birthday}
							minimumDateTimestamp={minimumDateTimestamp}
							onChange={(birthday) => didUpdate({ birthday })}
							ref={birthday}
							style={half}
						/>
						<GenderPicker
							gender={traveler.gender}
							onChange={(gender) => didUpdate({ gender })}
							style={half}
						/>
					</View>
					<ExtraInfo onChange={didUpdate} traveler={traveler} />
				</>
			)}
		</View>
	);
}

/**
 * isError is left out because it is derived from hasError, which keeps the container and the input
 * marked alike.
 */
type NameInputProps = Omit<ComponentProps<typeof TrimmedTextInput>, 'isError'> & {
	caption: string;
	error?: string;
	hasError: boolean;
};

/**
 * The remaining props are spread last so that a caller can replace the defaults, as the last name
 * does with its return key. A ref also arrives in them and reaches the text input.
 */
const NameInput = ({ caption, error, hasError, ...input }: NameInputProps) => (
	<CaptionedContainer caption={caption} error={error} hasError={hasError}>
		<TrimmedTextInput
			autoCapitalize="words"
			blurOnSubmit={false}
			clearButtonMode="while-editing"
			isError={hasError}
			returnKeyType="next"
			{...input}
		/>
	</CaptionedContainer>
);

const styles = StyleSheet.create({
	row: { columnGap: Space.s, flexDirection: 'row', flexWrap: 'wrap' },
});
