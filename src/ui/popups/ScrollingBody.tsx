import { type Ref, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = ScrollViewProps & { ref?: Ref<ScrollView> };

/**
 * The scrolling part of popups and text pages. It takes the keyboard focus when it is higher than
 * its frame: a text has nothing else to focus.
 */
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
			// Both heights are rounded.
			tabIndex={heights.content > heights.frame + 1 ? 0 : undefined}
			{...props}
		/>
	);
}
