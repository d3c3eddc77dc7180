/*
 * Puts a numeric input for the code into a captioned container and counts as a typed card while it
 * has text. The fixed props follow the spread, so callers can't override them.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { useUnseenCard } from './useUnseenCard';

type Props = Omit<ComponentProps<typeof TarvolinTextInput>, 'style'> & {
	style?: StyleProp<ViewStyle>;
};

/** The card's security code of three or four digits. */
export function SecurityCodeField({ style, isError, ...input }: Props) {
	// Depends on the caller passing `value`: without it, nothing counts as typed.
	useUnseenCard(Boolean(input.value));
	return (
		<CaptionedContainer
			caption={LocalizedStrings.flights.booking.paymentInformation.form.cvv}
			hasError={isError}
			style={style}
		>
			<TarvolinTextInput
				{...input}
				autoComplete="cc-csc"
				isError={isError}
				keyboardType="decimal-pad"
				maxLength={4}
			/>
		</CaptionedContainer>
	);
}
