/*
 * Catches errors that the views inside throw while rendering, and shows a fallback in their place.
 * React calls `getDerivedStateFromError` first, so that the next render leaves out the failed
 * views, and then `componentDidCatch`, which reports the error. `resetError` clears the state,
 * which renders the children again.
 */
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';

export type ErrorFallbackProps = {
	error: Error;
	/** Renders the guarded views again. */
	resetError: () => void;
};

type Props = {
	/** Replaces the views that failed; without it they disappear. */
	FallbackComponent?: ComponentType<ErrorFallbackProps>;
	onError?: (error: Error, componentStack: string) => void;
	children: ReactNode;
};

type State = { error: Error | null };

/** Limits the effect of a render error to the views inside. */
export class ErrorBoundary extends Component<Props, State> {
	override state: State = { error: null };

	static getDerivedStateFromError(thrown: unknown): State {
		return { error: toError(thrown) };
	}

	override componentDidCatch(thrown: unknown, { componentStack }: ErrorInfo) {
		// A given `onError` replaces the report to analytics rather than adding to it.
		const { onError = reportCrash } = this.props;
		onError(toError(thrown), componentStack ?? '');
	}

	/**
	 * An arrow function keeps `this` when the fallback calls it as a plain prop. If the cause
	 * persists, the children throw again and the fallback returns.
	 */
	resetError = () => this.setState({ error: null });

	override render() {
		const { FallbackComponent, children } = this.props;
		const { error } = this.state;
		if (!error) return children;
		return FallbackComponent && <FallbackComponent error={error} resetError={this.resetError} />;
	}
}

/**
 * JavaScript can throw any value: the string "oops" becomes an Error with that message, while a
 * real Error keeps its stack.
 */
const toError = (thrown: unknown) => (thrown instanceof Error ? thrown : new Error(String(thrown)));

function reportCrash(error: Error) {
	if (error.message) AnalyticsHelper.handleError('[CRASH] ErrorBoundary', error);
}
