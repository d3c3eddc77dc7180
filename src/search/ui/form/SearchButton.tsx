import { Button } from '@/ui/buttons/Button';
import { useTheme } from '@/ui/theme/theme';
import { getFormStyles } from './getFormStyles';

type Props = {
	title: string;
	/** Absent while something is missing. */
	onPress?: () => void;
};

/** Keeps its colour when it can't be tapped: only the text turns grey. */
export const SearchButton = ({ title, onPress }: Props) => (
	<Button
		disabled={!onPress}
		onPress={onPress}
		style={getFormStyles(useTheme()).button}
		text={title}
	/>
);
