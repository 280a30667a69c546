/*
 * Puts together the home loan dashboard of a broker and asks for the data behind it. The requests
 * start in usePartnerData when the page gains focus, their answers land in the store, and the
 * sections read them from there through selectors. Until the partner's standing is first known a
 * spinner fills the panel, and after that the sections stay mounted while data is fetched again.
 * Which optional sections appear depends on flags from the store, on the standing and on whether
 * the user is a sub-broker. Only the help sheet's open state is kept in the screen itself.
 */
import { useIsFocused } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Headset from 'lucide-react-native/icons/headset';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { GradientPair } from '@tavreno/common/ui/theme/gradient';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../../shared/analytics';
import { NetInfoSelectors } from '../../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../../shared/sellerEvents';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import {
  getAllSubbrokers,
  getAssignedSubBrokers,
  getHelpAndSupportContactInfo,
  getOnboardingStatus,
  getPartnerDetails,
  getReasonsForRejection,
  getUserInvoiceReadyStatus,
  getUserStats,
} from '../MortgageActions';
import { MORTGAGE_DASHBOARD_FAQS } from '../MORTGAGE_DASHBOARD_FAQS';
import { MortgageCoreSelector } from '../mortgageCore';
import { MortgageUserSelector } from '../mortgageUser';
import { PartnerSheets } from '../sheets/PartnerSheets';
import { useAgreementActionGate } from '../sheets/useAgreementActionGate';
import { AgreementCard } from './AgreementCard';
import { BankAccountCard } from './BankAccountCard';
import { DashboardStatsList } from './DashboardStatsList';
import { EarningsArrivedBanner } from './EarningsArrivedBanner';
import { HelpAndSupportSheet } from './HelpAndSupportSheet';
import { HomeLoanCalculatorCard } from './HomeLoanCalculatorCard';
import { MortgageDashboardHeader } from './MortgageDashboardHeader';
import { MortgageFaqSection } from './MortgageFaqSection';
import { MortgageSubBrokerSection } from './MortgageSubBrokerSection';
import { PartnerGreetingCard } from './PartnerGreetingCard';
import { useDashboardStatsCards } from './useDashboardStatsCards';
import { usePartnerPage } from './usePartnerPage';
import { useToggleList } from './useToggleList';

const { HELP_AND_SUPPORT, MORTGAGE_FAQ, MORTGAGE_FAQ_LOAD_MORE } = Analytics.EVENT_CATEGORY;
const { MORTGAGE_DASHBOARD, PARTNER_HELP, VIEW_ALL_FAQS, VIEW_FEWER_FAQS } = SELLER_CONSTANTS;

const GOLDEN: GradientPair = ['#5f3b07', VELTO_COLORS.goldenBrown];
const PURPLE: GradientPair = [ROLES.light.accent, VELTO_COLORS.purple98];

/** So many questions show at first. */
const FAQ_LIMIT = 4;

/**
 * Puts the dashboard's name on each click event. The label is spread last, so a label with its own
 * from would replace it.
 */
const tell = (category: string, label?: Readonly<Record<string, unknown>>): void =>
  trackEvent(category, Analytics.EVENT_ACTION.CLICKED, { from: MORTGAGE_DASHBOARD, ...label });

/** Everything is asked for whenever the page comes to the front. What has failed comes with the connection. */
const usePartnerData = (): void => {
  const dispatch = useSellerDispatch();
  const isInFront = useIsFocused();
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  // Read here for askAgain alone. It is not a dependency of either effect, so a request that fails
  // while the connection holds does not set off the next one by itself.
  const hasFailed = useSellerSelector(MortgageUserSelector.getPartnerStanding) === 'failed';
  const leadsTeam = Boolean(useSellerSelector(MortgageCoreSelector.getDashboardSections).ASSIGN_SUBBROKERS);
  const lacksContacts = useSellerSelector(MortgageCoreSelector.shouldHideHelpAndSupport);
  // An effect event sees the latest lacksContacts without making it a dependency, so the arrival
  // of the contacts does not start another round. The team flag comes in as an argument because
  // the effect below does depend on it.
  const ask = useEffectEvent((hasTeam: boolean): void => {
    dispatch(getUserStats());
    dispatch(getOnboardingStatus());
    dispatch(getPartnerDetails());
    dispatch(getUserInvoiceReadyStatus());
    // The way to them is hidden while they are asked for.
    if (lacksContacts) dispatch(getHelpAndSupportContactInfo());
    // The last three requests concern the team, so they are left out for someone whose dashboard
    // has no team section.
    if (!hasTeam) return;
    dispatch(getReasonsForRejection());
    dispatch(getAllSubbrokers());
    dispatch(getAssignedSubBrokers());
  });
  const askAgain = useEffectEvent((): void => {
    // A page in the background does nothing when the connection returns, since the effect below
    // asks for everything once it is in front again.
    if (isInFront && hasFailed) ask(leadsTeam);
  });
  // Runs on each return to the front and also when the team flag changes while the page is in
  // front. If the flag is still false on the first visit, ask(false) goes out, and when it turns
  // true ask(true) repeats the general requests and adds the three for the team.
  useEffect(() => {
    if (isInFront) ask(leadsTeam);
  }, [isInFront, leadsTeam]);
  // Depends on the connection alone, so it runs at mount and whenever the connection changes. With
  // a standing other than 'failed' askAgain does nothing.
  useEffect(() => {
    if (isOnline) askAgain();
  }, [isOnline]);
};

/** Until it is known for the first time who they are here. Later it may be asked for again. */
const useIsFirstLoad = (): boolean => {
  const standing = useSellerSelector(MortgageUserSelector.getPartnerStanding);
  // The initial value counts only at mount. Someone who comes back to a page mounted anew with a
  // known standing sees no spinner.
  const [isFirst, setFirst] = useState(standing === 'unknown');
  // Set while rendering, so React renders again at once, before the spinner of this pass is shown.
  // The check of isFirst stops the loop, and nothing sets it back to true. A standing of 'failed'
  // ends the first load too, otherwise LoadFailure would stay hidden behind the spinner.
  if (isFirst && standing !== 'unknown') setFirst(false);
  return isFirst;
};

const LoadFailure = () => {
  const dispatch = useSellerDispatch();
  const hasFailed = useSellerSelector(MortgageUserSelector.lacksPartnerData);
  // Repeats just the three requests for the figures, the onboarding status and the details, not
  // the whole round of usePartnerData.
  const ask = (): void => {
    dispatch(getUserStats());
    dispatch(getOnboardingStatus());
    dispatch(getPartnerDetails());
  };
  return hasFailed && <TryAgain onPress={ask} style={styles.failure} />;
};

const Totals = () => {
  const cards = useDashboardStatsCards();
  const gate = useAgreementActionGate();
  const openPage = usePartnerPage();
  // The action is handed to gate, and what gate returns becomes the press handler, so the
  // agreement is considered before the page for a new customer opens.
  return <DashboardStatsList data={cards} onCtaPress={gate(() => openPage('addCustomer'))} />;
};

/** For the partner alone: who adds customers for them has neither. */
const OwnPapers = () => {
  const isPartner = useSellerSelector(MortgageUserSelector.getPartnerStanding) === 'partner';
  const isSubBroker = useSellerSelector(UserSelectors.isUserSubbroker);
  // Both checks are needed: the first drops those whose standing is anything but 'partner', such
  // as unknown or failed, and the second drops sub-brokers whatever their standing.
  if (!isPartner || isSubBroker) return null;
  return (
    <View style={styles.papers}>
      <AgreementCard />
      <BankAccountCard />
    </View>
  );
};

const Faqs = () => {
  const [shown, isWhole, toggle] = useToggleList(MORTGAGE_DASHBOARD_FAQS, FAQ_LIMIT, {
    onToggleShowAllData: (willBeWhole) => {
      // Only the step to the whole list is reported. Folding it back to the first four sends no
      // event.
      if (willBeWhole) tell(MORTGAGE_FAQ_LOAD_MORE);
    },
  });
  const Caret = isWhole ? ChevronUp : ChevronDown;
  // The footer's key changes with isWhole, so each toggle mounts a fresh PressArea in place of the
  // one just pressed.
  return (
    <MortgageFaqSection
      data={shown}
      onTrackEvent={(wasExpanded, label) => {
        // The flag tells how the question stood before the press, so opening one is tracked and
        // closing it is not.
        if (!wasExpanded) tell(MORTGAGE_FAQ, label);
      }}
      renderFooter={() => (
        <PressArea
          key={String(isWhole)}
          hitSlop={12}
          onPress={toggle}
          style={styles.moreFaqs}
          testID="toggleFaqs"
        >
          <RoleText style={styles.underlined} tone="accent">
            {isWhole ? VIEW_FEWER_FAQS : VIEW_ALL_FAQS}
          </RoleText>
          <Caret color={ROLES.light.accent} size={12} />
        </PressArea>
      )}
    />
  );
};

/** Some open by themselves. One that opened behind another page would count as seen. */
const SheetsInFront = () => useIsFocused() && <PartnerSheets />;

/**
 * Needs nothing from a render and so lives outside the component, where it stays the same function
 * throughout. The calculator is opened by a message over the bridge, not by this app's own
 * navigation.
 */
const openCalculator = (): void =>
  NewBridgeModule.sendNavigationEvent({
    action: 'navigateToCalculator',
    params: { calculatorType: 'emiCalculator' },
  });

/** What a broker earns by bringing customers for home loans. */
export const MortgageDashboardScreen = () => {
  usePartnerData();
  const isLoading = useIsFirstLoad();
  // The greeting card requires a string, so a missing name becomes an empty one.
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  const picture = useSellerSelector(UserSelectors.getUserImageUrl);
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  const sections = useSellerSelector(MortgageCoreSelector.getDashboardSections);
  const hidesHelp = useSellerSelector(MortgageCoreSelector.shouldHideHelpAndSupport);
  // Kept here because the button in the header and the sheet below share it. The setter goes to
  // the sheet directly, which calls it with false to close.
  const [isHelpOpen, setHelpOpen] = useState(false);

  const openHelp = (): void => {
    tell(HELP_AND_SUPPORT);
    setHelpOpen(true);
  };
  // Gives false while the contacts are lacking, which React renders as nothing. That is the same
  // selector by which usePartnerData decides to ask for them.
  const renderHelp = () =>
    !hidesHelp && (
      <PressArea hitSlop={8} onPress={openHelp} style={styles.help} testID="openHelpAndSupport">
        <Headset color={VELTO_COLORS.white} size={16} />
        <BaseText look={styles.helpLabel}>{PARTNER_HELP}</BaseText>
      </PressArea>
    );

  // Screen gets a null header because the page draws its own as part of the content. The header
  // and both kinds of sheets stand outside the loading switch, so the greeting is there while the
  // panel still spins.
  return (
    <Screen contentStyle={styles.content} header={null} style={styles.page} testID="mortgageDashboard">
      <MortgageDashboardHeader gradientColors={isPaid ? GOLDEN : PURPLE} renderRightComponent={renderHelp}>
        <PartnerGreetingCard isPaidProfile={isPaid} name={name} profileImageUrl={picture} />
      </MortgageDashboardHeader>
      <View style={styles.panel}>
        {isLoading ? (
          <Loading style={styles.loading}>
            <ActivityIndicator color={ROLES.light.accent} size="large" />
          </Loading>
        ) : (
          <>
            <LoadFailure />
            <EarningsArrivedBanner />
            <Totals />
            <OwnPapers />
            {sections.ASSIGN_SUBBROKERS && <MortgageSubBrokerSection />}
            {sections.HOME_LOAD_CALCULATOR && <HomeLoanCalculatorCard onPress={openCalculator} />}
            {sections.FAQ_SECTION && <Faqs />}
          </>
        )}
      </View>
      <HelpAndSupportSheet isVisible={isHelpOpen} toggleBottomSheet={setHelpOpen} />
      <SheetsInFront />
    </Screen>
  );
};

/**
 * The panel's negative margin of 30 equals its corner radius, so the rounded corners lie over the
 * header's gradient. Its hidden overflow is needed because the sections bring backgrounds of their
 * own, which would otherwise paint square corners over the round ones.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { paddingBottom: 24 },
  panel: {
    flexGrow: 1,
    marginTop: -30,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: ROLES.light.card,
  },
  loading: { paddingVertical: 80 },
  failure: { margin: 16, marginBottom: 0 },
  papers: { rowGap: 12, padding: 16, backgroundColor: ROLES.light.page },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: '#00000040',
  },
  helpLabel: { ...TEXT_STYLES.note, color: VELTO_COLORS.white },
  moreFaqs: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    columnGap: 4,
    marginTop: 12,
  },
  underlined: { textDecorationLine: 'underline' },
});
