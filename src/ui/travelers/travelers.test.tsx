/*
 * Drives the sheet through its labels and texts, and checks what "Done" hands to the callback. The
 * first test relies on infants and classes being enabled; the second disables both before
 * rendering, because the sheet reads these flags while it renders.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Passengers } from '@/core/passengers/Passengers';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { TravelersClassSelection } from './TravelersClassSelection';

const show = (sheet: ReactElement) =>
	render(<SafeAreaProvider initialMetrics={initialWindowMetrics}>{sheet}</SafeAreaProvider>);
/**
 * The minus is the character "−" that StepButton puts into its label; a hyphen would find nothing.
 */
const tap = (name: string) => fireEvent.click(screen.getByLabelText(name));

test('returns the travellers and the class, once a class is selected', () => {
	const onDone = jest.fn();
	show(<TravelersClassSelection onDone={onDone} passengers={new Passengers(2, 0, 2)} />);
	// From 2 adults with 2 lap infants to 1 with 1: the adult takes an infant along.
	tap('− Adult');
	tap('+ Infant (seat)');
	fireEvent.click(screen.getByText('Done'));
	// No class is selected yet, so the button is still disabled.
	expect(onDone).not.toHaveBeenCalled();
	fireEvent.click(screen.getByText('Class'));
	fireEvent.click(screen.getByText('Business'));
	fireEvent.click(screen.getByText('Done'));
	expect(onDone).toHaveBeenCalledWith(new Passengers(1, 0, 1, 1), 'business');
});

test('without infants and classes, infants are left out and "Done" only needs travellers', () => {
	LocalDataStorage.setConfigOverrides({
		isInfantsSupportEnabled: false,
		isFareClassSelectionEnabled: false,
	});
	const onDone = jest.fn();
	show(<TravelersClassSelection onDone={onDone} passengers={new Passengers(1, 1, 1, 1)} />);
	expect(screen.queryByText('Class')).toBeNull();
	fireEvent.click(screen.getByText('Done'));
	expect(onDone).toHaveBeenCalledWith(new Passengers(1, 1), undefined);
});
