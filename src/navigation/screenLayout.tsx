import { type ReactElement, Suspense } from 'react';

/** Given to every navigator: one screen waiting for its script leaves the others on show. */
export function screenLayout({ children }: { children: ReactElement }) {
	return <Suspense fallback={null}>{children}</Suspense>;
}
