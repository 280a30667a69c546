/*
 * Shows a waiting page until the store holds a recommended package or an error message, then
 * either the package or a toast on the way out. One effect drives this: an outcome starts a timer,
 * and the outcome is acted on when the timer ends. Opened with fromDeeplink, the page skips the
 * wait and shows the result view at once. This component sends no request for the package itself,
 * it only watches the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { leaveAllOf } from '@tavreno/common/frame/navigation/leaveAllOf';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { trackEvent } from '../../shared/analytics';
import { openFront } from '../../shared/resets';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { CloseIcon } from '../../shared/widgets/CloseIcon';
import { setErrorMessage } from './finderActions';
import type { FinderRoutes } from './finderRoutes';
import { LoadingScreen } from './LoadingScreen';
import { getErrorMessage, getRecommendedpackage } from './ownerRecommendations';
import { RecommendedPackageView } from './RecommendedPackageView';

/** So long an owner sees at least that something is done for them, in milliseconds. */
const SUSPENSE = 4400;

const { PACKAGE_RECOMMENDATION, QUESTIONNAIRE_SCREEN } = SCREENS;

interface PackageRecommendationScreenProps {
  route: { params?: FinderRoutes['PACKAGE_RECOMMENDATION'] };
}

/** The package that suits an owner’s answers. */
export const PackageRecommendationScreen = ({ route: { params } }: PackageRecommendationScreenProps) => {
  const { originalSource = '', fromDeeplink = false } = params ?? {};
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // An empty package object counts as no package, so a search that finds nothing has to set an
  // error message to end the wait.
  const hasPackage = !isEmpty(useSellerSelector(getRecommendedpackage));
  const errorMessage = useSellerSelector(getErrorMessage);
  // Read on the first render only: a later change of the params doesn’t start the wait again.
  const [isLooking, setLooking] = useState(!fromDeeplink);

  useEffect(() => {
    // The time counts from the outcome, not from the opening of the page: a package that comes
    // after 2000 ms shows at 2000 + 4400 = 6400 ms.
    if (!isLooking || (!hasPackage && !errorMessage)) return undefined;
    const timer = setTimeout(() => {
      // A package wins over an error message if the store has both.
      if (hasPackage) return setLooking(false);
      leaveScreen(navigation);
      dispatch(showNewToast(errorMessage));
      // The message has to go, or the next visit would find it and close after the same delay.
      dispatch(setErrorMessage(''));
    }, SUSPENSE);
    // Leaving early cancels the timer, so it can’t close whatever screen is shown by then.
    return () => clearTimeout(timer);
  }, [dispatch, errorMessage, hasPackage, isLooking, navigation]);

  const tellOfClose = (): void =>
    trackEvent(EC.RECOMMENDED_PLAN, EA.CLICK, {
      screen: EC.RECOMMENDED_PLAN,
      cta: EA.CLOSE,
      originalSource,
    });
  const giveUp = (): void => {
    tellOfClose();
    leaveScreen(navigation);
  };
  // Opened from a link, only this screen is left. Otherwise the questionnaire goes with it, and
  // the front page opens if the two couldn’t be left together.
  const close = (): void => {
    if (fromDeeplink) return giveUp();
    tellOfClose();
    // The questions beneath are answered.
    if (!leaveAllOf([QUESTIONNAIRE_SCREEN, PACKAGE_RECOMMENDATION], navigation)) openFront();
    dispatch(fetchDashboardProperties());
  };

  // Nothing sets isLooking back to true, so the result stays even if the package in the store is
  // emptied later.
  if (!isLooking) return <RecommendedPackageView onClose={close} originalSource={originalSource} />;
  return (
    <Screen
      header={<CloseIcon onClose={giveUp} />}
      // Whoever presses back out of impatience still gets their package.
      onBack={tellOfClose}
      scroll={false}
      style={styles.ground}
      testID="packageRecommendation"
    >
      <View style={styles.middle}>
        <LoadingScreen duration={4} originalSource={originalSource} />
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.grey22 },
  middle: { flex: 1, justifyContent: 'center' },
});
