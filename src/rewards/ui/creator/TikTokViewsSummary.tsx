/*
 * Loads the programme and, once there is data, hands it to Summary, which lays out the heading,
 * the linked account, the tiles, the age of the figures and the ladder. Loading and error screens
 * appear just while there is no data, so a refresh keeps the old figures in view. Summary combines
 * the account's state with the tier reached to decide whether the account can be verified, and
 * that one answer steers both the account link and the tiles.
 */
import { StackActions } from '@react-navigation/native';
import { RefreshControl, ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DateFormatter } from '@/core/dates/DateFormatter';
import {
	DEFAULT_SPONSORED_TIERS,
	type SponsoredProgramResponse,
} from '@/core/user/SponsoredProgram';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useSponsoredAPI } from '@/queries/creatorProgram';
import { Images } from '@/ui/images/Images';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { useRefresh } from '@/ui/screen/useRefresh';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Highlighter } from '@/ui/text/Highlighter';
import { StyleHelper } from '@/ui/theme/Style';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { getTierIndexByViews } from '../../model/creator/ladder';
import { summaryHeading } from '../../model/creator/summaryHeading';
import { AccountLink, useNamedAccount } from './AccountLink';
import { LadderTable } from './LadderTable';
import { SummaryTiles } from './SummaryTiles';

const { errors, profile } = LocalizedStrings;
const { summary: texts } = profile.tiktok;

/** The earnings from a creator's videos, and the way to the next tier. */
export function TikTokViewsSummary() {
	const { data, isFetching, error, refetch } = useSponsoredAPI();
	// Comes before the tests for loading and error, so that a failed or running refetch does not
	// take away figures that are already there.
	if (data) return <Summary program={data} refetch={refetch} />;
	if (isFetching || !error) return <LoadingScreen />;
	return (
		<NoResultsScreen
			buttonAction={refetch}
			buttonTitle={errors.retry}
			fetchError={error}
			image={Images.shared.noResults}
			message={errors.somethingWentWrong}
			showButton
		/>
	);
}

interface Props {
	program: SponsoredProgramResponse;
	refetch: () => Promise<unknown>;
}

/**
 * Split from the loading part so that its hooks run with a program that is certain to exist.
 */
function Summary({ program, refetch }: Props) {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding(Space.l, Space.l);
	const { bottom } = useSafeAreaInsets();
	const navigation = useAppNavigation();
	const { isRefreshing, refresh } = useRefresh(refetch);
	const account = useNamedAccount();

	// The default tiers step in when the field is undefined; an empty list from the backend would
	// be used as it is.
	const { summary, tiers = DEFAULT_SPONSORED_TIERS, tiktok } = program;
	// Missing views count as 0, so the tier lookup and the ladder always get a number.
	const { views = 0, last_updated: age } = summary;
	// Needs both an unverified account and a tier index above 0; views that give index 0 are not
	// enough. When true, it offers verification in AccountLink and at the same time locks the
	// tiles, so the two must keep using the same value.
	const canVerify = account.isUnverified && getTierIndexByViews(tiers, views) > 0;
	// Text and highlights come from one call, which lets the Highlighter look for phrases made
	// along with that text.
	const heading = summaryHeading(summary, tiers);
	// Replaces a route instead of pushing one, so that going between summary and landing page does
	// not pile up screens.
	const showLanding = () => navigation.dispatch(StackActions.replace('TikTokLanding'));
	// The age line is left out just for an undefined time; a value of 0 would still be shown. In
	// the information text, the link's words serve three times: as part of the sentence, as the
	// search word and as the key of its press handler. They have to be the same string for the tap
	// to work.
	return (
		<ScrollView
			contentContainerStyle={{ paddingBottom: bottom, paddingHorizontal }}
			indicatorStyle={StyleHelper.indicatorStyle}
			refreshControl={<RefreshControl onRefresh={refresh} refreshing={isRefreshing} />}
			style={styles.screen}
		>
			<Highlighter
				highlightStyle={styles.bold}
				searchWords={heading.highlights}
				style={styles.heading}
				textToHighlight={heading.text}
			/>
			<AccountLink account={account} canVerify={canVerify} isLinkedBySignIn={tiktok.sso} />
			<SummaryTiles isLocked={canVerify} summary={summary} />
			{age !== undefined && (
				<Text style={styles.age}>
					{texts.lastUpdated(DateFormatter.lastUpdatedTimeFormat(age))}
				</Text>
			)}
			<Highlighter
				highlightStyle={styles.link}
				onPresses={{ [texts.addLatestInformationLink]: showLanding }}
				searchWords={[texts.addLatestInformationLink]}
				style={styles.information}
				textToHighlight={texts.addLatestInformation(texts.addLatestInformationLink)}
			/>
			<LadderTable tiers={tiers} views={views} />
		</ScrollView>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		heading: {
			color: colors.text,
			fontFamily: Fonts.light,
			fontSize: 18,
			lineHeight: 26,
			paddingVertical: 20,
			textAlign: 'center',
		},
		bold: { fontFamily: Fonts.bold },
		age: {
			...Typography.label,
			color: colors.mutedText,
			marginTop: Space.m,
			textAlign: 'center',
		},
		information: {
			...Typography.body2,
			color: colors.text,
			lineHeight: 22,
			marginTop: Space.l,
			textAlign: 'center',
		},
		link: { color: colors.accent, fontFamily: Fonts.medium },
	}),
);
