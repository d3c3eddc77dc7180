import { type ComponentType, lazy, Suspense } from 'react';

/** A screen whose script is loaded when it is first opened. */
export function lazyScreen<Props extends object>(
	load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
	const Screen = lazy(async () => ({ default: await load() }));
	return function LazyScreen(props: Props) {
		return (
			<Suspense fallback={null}>
				<Screen {...props} />
			</Suspense>
		);
	};
}
