import type { FlightCellProps } from './FlightCellProps';

/** Whether a cell would be drawn as it stands: its trip may be another object that says the same. */
export const isSameCell = (before: FlightCellProps, after: FlightCellProps) =>
	before.trip.getMetaHash() === after.trip.getMetaHash() &&
	before.trip.getCost() === after.trip.getCost() &&
	before.isSelected === after.isSelected &&
	before.isChosenDeparture === after.isChosenDeparture &&
	before.isCovered === after.isCovered &&
	before.density === after.density &&
	before.separateTicketsSavings === after.separateTicketsSavings;
