import type { VehicleType } from '../CarOffer';

/** What a filter lets through, by key: true for what may be shown. All true hides nothing. */
export type Options = Readonly<Record<string, boolean>>;

/** Of a type and all that is narrower. */
export const idsWithin = ({ id, subtypes }: VehicleType): string[] => [
	id,
	...subtypes.flatMap(idsWithin),
];

/** A type with narrower ones is on while all of those are. */
export function withParents(types: readonly VehicleType[], options: Options): Options {
	const settled = { ...options };
	const settle = ({ id, subtypes }: VehicleType): boolean => {
		if (subtypes.length > 0) settled[id] = subtypes.map(settle).every(Boolean);
		return settled[id] ?? true;
	};
	types.forEach(settle);
	return settled;
}

/** Switches a vehicle type with all that is narrower. */
export const switchType = (
	types: readonly VehicleType[],
	options: Options,
	type: VehicleType,
	isOn: boolean,
) => {
	const within = idsWithin(type).map((id) => [id, isOn]);
	return withParents(types, { ...options, ...Object.fromEntries(within) });
};

export const isAnyOn = (type: VehicleType, options: Options) =>
	idsWithin(type).some((id) => options[id]);

/** Some of what a type stands for is on, and some isn't. */
export const isPartlyOn = (type: VehicleType, options: Options) =>
	!options[type.id] && isAnyOn(type, options);
