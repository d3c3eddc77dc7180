import { type Ref, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = ScrollViewProps & { ref?: Ref<ScrollView> };

/** What scrolls in a popup, and pages of text. When it is higher than its frame the keyboard stops at it: a text alone has no other stop. */
export function ScrollingBody(props: Props) {
	const [heights, setHeights] = useState({ frame: 0, content: 0 });
	return (
		<ScrollView
			alwaysBounceVertical={false}
			keyboardShouldPersistTaps="handled"
			onContentSizeChange={(_, content) => setHeights((before) => ({ ...before, content }))}
			onLayout={({ nativeEvent }) =>
				setHeights((before) => ({ ...before, frame: nativeEvent.layout.height }))
			}
			// Both are rounded.
			tabIndex={heights.content > heights.frame + 1 ? 0 : undefined}
			{...props}
		/>
	);
}
