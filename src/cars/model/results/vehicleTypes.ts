import type { VehicleType } from '../CarOffer';

/** The options of a filter; true means selected. If all are selected, the filter hides nothing. */
export type Options = Readonly<Record<string, boolean>>;

/** The ids of a type and all its subtypes. */
export const idsWithin = ({ id, subtypes }: VehicleType): string[] => [
	id,
	...subtypes.flatMap(idsWithin),
];

/** A type with subtypes is selected if all of them are. */
export function withParents(types: readonly VehicleType[], options: Options): Options {
	const settled = { ...options };
	const settle = ({ id, subtypes }: VehicleType): boolean => {
		if (subtypes.length > 0) settled[id] = subtypes.map(settle).every(Boolean);
		return settled[id] ?? true;
	};
	types.forEach(settle);
	return settled;
}

/** Selects or deselects a vehicle type with all its subtypes. */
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

/** Whether only some of the subtypes are selected. */
export const isPartlyOn = (type: VehicleType, options: Options) =>
	!options[type.id] && isAnyOn(type, options);
