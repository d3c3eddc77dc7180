/*
 * Lays out the four steps of a car booking as collapsible sections. Each goes through one wrapper,
 * which asks the model for the step's condition, passes it to the section and then calls its
 * children with a flag that picks the summary or the form. What is shown is read from the state in
 * the props, while edits and moves between steps go out through the booking object.
 */
import type { ReactNode } from 'react';
import { useAddressSearch } from '@/booking/ui/address/useAddressSearch';
import { PaymentInformation } from '@/booking/ui/payment/PaymentInformation';
import { PaymentInformationDisclaimer } from '@/booking/ui/payment/PaymentInformationDisclaimer';
import { CollapseSection } from '@/booking/ui/steps/CollapseSection';
import { useUserAuth } from '@/contexts/session';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { CollapseSectionType } from '../../../model/booking/CarBookState';
import { stepOf } from '../../../model/booking/steps';
import type { OpenCarBooking } from '../useCarBooking';
import { CarDriverInformationForm, CarDriverInformationSummary } from './CarDriverInformation';
import { CarSpecialRequestsForm, CarSpecialRequestsSummary } from './CarSpecialRequests';

const { cars, flights } = LocalizedStrings;
const texts = cars.booking;

/**
 * The Record type makes the compiler demand a title for each section type, so a new section cannot
 * be added without one.
 */
const titles: Record<CollapseSectionType, string> = {
	driver_information: texts.driverInformation.title,
	special_requests: texts.specialRequests.title,
	payment_information: flights.booking.paymentInformation.title,
	insurance: texts.insurance.title,
};

/** The steps of the booking. Closed ones stay mounted to keep their state. */
export const CarBookSteps = (props: OpenCarBooking) => (
	<>
		<Step {...props} section="driver_information">
			{(isSummary) =>
				isSummary ? (
					<CarDriverInformationSummary {...props} />
				) : (
					<CarDriverInformationForm {...props} />
				)
			}
		</Step>
		<Step {...props} section="special_requests">
			{(isSummary) =>
				isSummary ? <CarSpecialRequestsSummary {...props} /> : <CarSpecialRequestsForm {...props} />
			}
		</Step>
		<Step {...props} section="payment_information">
			{(isSummary) => <Payment {...props} isSummary={isSummary} />}
		</Step>
		<Step {...props} section="insurance">
			{(isSummary) =>
				!isSummary && <PaymentInformationDisclaimer text={texts.insurance.description} />
			}
		</Step>
	</>
);

type StepProps = OpenCarBooking & {
	section: CollapseSectionType;
	/**
	 * A function instead of plain nodes, because the wrapper must first work out the step's
	 * condition. It gets true for the summary and false for the form.
	 */
	children: (isSummary: boolean) => ReactNode;
};

function Step({ booking, state, accountEmail, section, children }: StepProps) {
	const step = stepOf(section, state, accountEmail);
	// The summary needs two things: the step is not active and its input is good enough to
	// continue. A closed step that cannot continue yet gets false, so its form stays mounted with
	// what was typed.
	return (
		<CollapseSection
			{...step}
			onChange={(index) => booking.openSection(index)}
			onContinue={() => booking.continue()}
			title={titles[section]}
		>
			{children(step.displayState !== 'active' && step.canContinue)}
		</CollapseSection>
	);
}

function Payment({ booking, state, isSummary }: OpenCarBooking & { isSummary: boolean }) {
	const openAddressSearch = useAddressSearch('Cars');
	const isSignedIn = useUserAuth().isLoggedIn;
	const { bookInfo, payment } = state;
	// This also covers a bookInfo that has not arrived yet. With no card required, the open step
	// shows only the pay-at-counter text and its summary renders nothing.
	if (!bookInfo?.price.cc_required) {
		return !isSummary && <PaymentInformationDisclaimer text={texts.paymentPayAtCounter} />;
	}
	const { price, company } = bookInfo;
	// A missing pay_now counts as 0. An amount of 25 leaves the disclaimer empty, while 0 or no
	// amount shows the text with the company's name.
	const isPaidNow = (price.pay_now ?? 0) > 0;
	// The stored payment is spread first, so the fixed props after it win over fields of the same
	// name. On the way back isValid is split off and the rest of the report becomes the new
	// payment value.
	return (
		<PaymentInformation
			{...payment}
			affiliateEnabled={false}
			bookingType="cars"
			disclaimerText={isPaidNow ? '' : texts.paymentDisclaimer(company.name)}
			hidePaymentTab
			isSignedIn={isSignedIn}
			onAddressAutocomplete={openAddressSearch}
			onSignIn={() => {}}
			onUpdatePaymentInformation={({ isValid, ...report }) =>
				booking.store.setState({ payment: report })
			}
			price={price.total}
			showSummary={isSummary}
		/>
	);
}
