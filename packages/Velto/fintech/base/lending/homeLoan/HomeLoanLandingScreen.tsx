/*
 * Runs a home loan request as a stack of four cards over a landing picture: three forms, then the
 * banks that answer. StepCardStack does the moving between cards; this screen steers it through a
 * ref, with onLoginFinish to go on and edit to return to a card. The answers live in the homeLoan
 * part of the store, for which a reset is dispatched when the screen unmounts. Going on from the
 * first card and sending the request both pass through whenLoggedIn. The way out, the questions
 * and the explanation are shown as modals.
 */
import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { RentPayExitFeedback } from '../../payrent/exit/RentPayExitFeedback';
import { hideModal, showModal } from '../../shared/modalBox';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { HowItsWorkHelper } from '../services/homeServiceTables';
import { HIStrings } from '../services/HIStrings';
import { HowItWorksList } from '../services/HowItWorksList';
import { SERVICE_IMAGES } from '../services/SERVICE_IMAGES';
import { ServiceFaqSheet } from '../services/ServiceFaqSheet';
import { ServiceLandingHeader } from '../services/ServiceLandingHeader';
import { StepCardStack, type StepCardStackHandle } from '../services/StepCardStack';
import { withWhatsAppOptIn, type WithWhatsAppOptIn } from '../services/withWhatsAppOptIn';
import { BankOffersCard } from './BankOffersCard';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { EC } from './homeLoanEvents';
import { HomeLoans } from './HomeLoans';
import { homeLoanStrings } from './homeLoanStrings';
import { LoanDetailsCard } from './LoanDetailsCard';
import { PersonalDetailsCard } from './PersonalDetailsCard';
import { ProfessionalDetailsCard } from './ProfessionalDetailsCard';

/**
 * A fixed distance, while the picture grows with the window. At a width of 360 the picture is 640
 * high, so the cards begin near its middle.
 */
const CARDS_TOP = 326;
/**
 * Also the last stop of the gradient, so the picture fades into the page without an edge. The
 * other two stops are this same colour with an alpha added and must change along with it.
 */
const DARK_BLUE = '#1c0f4f';

const HOW_IT_WORKS = [
  { image: SERVICE_IMAGES.shareDetails, text: texts.shareFewDetails },
  { image: SERVICE_IMAGES.compareOffers, text: texts.shareYourDetails },
  { image: SERVICE_IMAGES.sitBack, text: texts.sitBackAndRelax },
];

const showHowItWorks = (): void =>
  showModal({
    renderedComponent: () => (
      <HowItWorksList
        headerData={{
          headerText: HIStrings.HOW_IT_WORKS,
          text1: HowItsWorkHelper.SUB_TEXT1,
          text2: HowItsWorkHelper.SUB_TEXT2,
          text3: HowItsWorkHelper.SUB_TEXT3,
        }}
        hiwData={HOW_IT_WORKS}
      />
    ),
  });

/**
 * Reads the questions from the store itself, so an open sheet turns from the retry notice into the
 * list as soon as they arrive. An empty list shows the notice whether the fetch failed, is still
 * running or brought nothing.
 */
const Faqs = ({ eventLabel }: { eventLabel: Label }) => {
  const dispatch = useDispatch();
  const faqs = useSuiteSelector(({ homeLoan }) => homeLoan.faqs);
  if (!faqs.length)
    return (
      <View style={styles.sheet}>
        <TryAgain onPress={() => dispatch(Actions.fetchFAQ())} text="The questions didn’t load" />
      </View>
    );
  return <ServiceFaqSheet eventLabel={eventLabel} faqList={faqs} source={EC.HOME_LOANS_FLOW} />;
};

/** A person tells what they need in three cards, and chooses among the banks that answer. */
const HomeLoanLanding = ({ enableWhatsAppOptIn }: WithWhatsAppOptIn) => {
  const dispatch = useDispatch();
  // For code that runs at a press: whenLoggedIn and openExitModal read the state of that moment,
  // not that of the last render.
  const { getState } = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const homeLoan = useSuiteSelector((state) => state.homeLoan);
  const service = useSuiteSelector(ServiceSelectors.getServiceName);
  const stack = useRef<StepCardStackHandle>(null);
  const [titlePosition, setTitlePosition] = useState(0);
  useInAppNotificationOnFocus({ screenName: 'HL_HOME_SCREEN' });

  // Runs once for each mount, as dispatch stays the same. The reset sits in the cleanup, so it
  // covers each way of leaving that unmounts the screen, not just the exit modal.
  useEffect(() => {
    dispatch(Actions.fetchFAQ());
    dispatch(Actions.fetchCities());
    return () => void dispatch(Actions.resetHomeLoans());
  }, [dispatch]);

  // submitLead carries the function itself, and whoever receives it calls it for the labels. The
  // service in them is that of the render in which the function was made.
  const trackingLabels = (): Label => ({ service });

  /** Who gives up the login stays where they are. */
  const whenLoggedIn = (goOn: () => void): void => {
    // With a login, goOn runs within the same press. Without one the login screen receives it as
    // onLoginComplete, so goOn must not count on running at once.
    if (getIsLoggedIn(getState())) goOn();
    else navigation.navigate('LOGIN_GATEWAY', { onLoginComplete: goOn });
  };

  const openExitModal = (): void => {
    // Read once, when the modal opens: its words stay the same even if the request ends while it
    // is shown.
    const isSending = getState().homeLoan.loaders.submitLeads;
    showModal({
      // Leaving hands backPress to hideModal as a callback instead of calling the two in a row.
      // Staying just hides the modal.
      renderedComponent: () => (
        <View style={styles.sheet}>
          <RentPayExitFeedback
            disableFeedback
            goBack={() => hideModal(() => backPress(navigation))}
            onClose={() => hideModal()}
            text={isSending ? homeLoanStrings.sendingText : homeLoanStrings.leaveText}
            title={isSending ? homeLoanStrings.sendingTitle : homeLoanStrings.leaveTitle}
          />
        </View>
      ),
    });
  };

  // Despite the name of the handle's method, the second and third cards go on through it as well.
  // If the stack is gone by the time a login completes, the empty ref makes this do nothing.
  const goOn = (): void => stack.current?.onLoginFinish();
  const send = (wantsWhatsApp: boolean): void =>
    whenLoggedIn(() => {
      // Stays inside the callback, so a person who gives up the login neither opts in nor sends
      // anything.
      if (wantsWhatsApp) enableWhatsAppOptIn();
      dispatch(Actions.submitLead({ trackingLabels }));
    });

  // The index counts from 0 in the order of HomeLoans.homeLoanCardList. The flags for
  // isCardDataValid and the summaries in HomeLoans follow the same order, so a card that is added
  // or moved must change in all of them.
  const renderCard = (index: number) => {
    // The next card shows the verified number.
    if (index === 0) return <LoanDetailsCard onContinue={() => whenLoggedIn(goOn)} />;
    if (index === 1) return <PersonalDetailsCard onContinue={goOn} />;
    if (index === 2) return <ProfessionalDetailsCard onContinue={goOn} />;
    // The last card has no onContinue. Its way on is send, which takes the WhatsApp choice, and
    // onEdit leads back to an earlier card.
    if (index === 3) return <BankOffersCard onEdit={(card) => stack.current?.edit(card)} onSend={send} />;
    return null;
  };

  // Each step brings one validity flag, listed below in card order. The stack counts as loading
  // while the banks are being asked or the request is being sent.
  const { homeLoanStep1, homeLoanStep2, homeLoanStep3, homeLoanStep4, loaders } = homeLoan;
  return (
    <View style={styles.page} testID="home_loans">
      <StatusBar backgroundColor={DARK_BLUE} barStyle="light-content" />
      <StepCardStack
        ref={stack}
        cardHeaderData={HomeLoans.getCollapsedCardHeaders}
        cardList={HomeLoans.homeLoanCardList}
        changeTitlePosition={setTitlePosition}
        initialCardHtFromTop={CARDS_TOP}
        isCardDataValid={[homeLoanStep1, homeLoanStep2, homeLoanStep3, homeLoanStep4].map(
          ({ isDataValid }) => isDataValid,
        )}
        loaders={loaders.bankOffers || loaders.submitLeads}
        openExitModal={openExitModal}
        renderBackground={() => (
          <View style={StyleSheet.absoluteFill}>
            <KitImage source={SERVICE_IMAGES.homeLoanLanding} style={styles.picture} />
            <Gradient colors={['#1c0f4f66', '#1c0f4f00', DARK_BLUE]} style={styles.picture} />
            <View style={{ paddingTop: top }}>
              <ServiceLandingHeader
                changeTitlePosition={titlePosition}
                onClosePress={openExitModal}
                openFAQ={() => showModal({ renderedComponent: () => <Faqs eventLabel={trackingLabels()} /> })}
                openHIW={showHowItWorks}
                subTitle={texts.homeLoansDesc}
                title={texts.homeLoans}
              />
            </View>
          </View>
        )}
        renderCardContent={(index) => (
          <View style={[styles.card, { paddingBottom: bottom }]}>{renderCard(index)}</View>
        )}
        safeAreaHeight={top}
        serviceReducer={homeLoan}
        trackingData={{ ...HomeLoans.trackingData, eventLabel: trackingLabels() }}
      />
    </View>
  );
};

/**
 * The wrapper supplies enableWhatsAppOptIn, which the bare component can't do without.
 */
export const HomeLoanLandingScreen = withWhatsAppOptIn(HomeLoanLanding);

/**
 * The picture keeps a shape of 360 by 640 at any width: a window 411 wide makes it about 731 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DARK_BLUE },
  picture: { position: 'absolute', top: 0, left: 0, width: WINDOW_WIDTH, height: (WINDOW_WIDTH * 640) / 360 },
  card: { flex: 1 },
  sheet: {
    paddingTop: 40,
    paddingBottom: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ROLES.light.card,
  },
});
