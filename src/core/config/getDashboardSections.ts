import type { DashboardSection } from './DashboardSection';
import { remoteText } from './remoteValue';

/** The sections that the remote setting asks for, or nothing when it can't be read. */
export function getDashboardSections(): DashboardSection[] | undefined {
	try {
		const sections: unknown = JSON.parse(remoteText('dashboard'));
		return Array.isArray(sections) ? sections.filter(isSection) : undefined;
	} catch {
		return undefined;
	}
}

function isSection(value: unknown): value is DashboardSection {
	return (
		typeof value === 'object' && value !== null && 'name' in value && typeof value.name === 'string'
	);
}
