/*
 * Draws the seller’s profile page from a header, a list of sections and the app’s version. The
 * sections come from `profileSections`: each decides from the state whether it is shown, and gets
 * the navigation as its prop. Each time the page gains focus, `useOpening` tracks the visit, asks
 * about the RERA tab and may start the in-app review.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { AppVersionLabel } from '@tavreno/common/frame/developer/AppVersionLabel';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { StyleSheet } from 'react-native';
import { profileSections } from '../../profileSections';
import { trackEvent } from '../../shared/analytics';
import { ProfileDetailsHeader } from '../../shared/ProfileDetailsHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { EA, EC } from '../../shared/sellerEvents';
import { TRIGGER_POINTS } from '../../shared/shouldShowRatingModal';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getCheckReraTabVisibility } from '../rera/reraActions';
import { ProfileHeaderMenu } from './ProfileHeaderMenu';

const useOpening = (): void => {
  // The store is read directly, not through a selector, so a change of state neither redraws the
  // page nor makes a new callback. A new callback would run the effect again while the page is
  // still in focus.
  const { dispatch, getState } = useStore<SellerState>();
  useFocusEffect(
    useCallback(() => {
      trackEvent(EC.SELLER_PROFILE, EA.POC_BANNER_SEEN);
      dispatch(getCheckReraTabVisibility());
      // For owners on Android only. The `?.` skips the call where the native module has no such
      // method.
      if (isAndroid() && UserSelectors.getIsOwner(getState()))
        NewBridgeModule.processInAppReview?.(TRIGGER_POINTS.TRIGGER_15);
    }, [dispatch, getState]),
  );
};

const Sections = () => {
  const navigation = useSellerNavigation();
  // A filtered array would be new at every store update and redraw the page each time, whereas a
  // joined text is compared by value. Sections a and c give 'a,c', split back into two keys, so a
  // key must not contain a comma. With none shown the split gives one empty text, which matches no
  // section with a real key.
  const shown = useSellerSelector((state) =>
    profileSections
      .filter(({ isShown }) => isShown(state))
      .map(({ key }) => key)
      .join(),
  ).split(',');
  return profileSections
    .filter(({ key }) => shown.includes(key))
    .map(({ key, getComponent }) => {
      // `getComponent` has to return the same component at each drawing; a new one would make
      // React unmount the section and lose its state.
      const Shown = getComponent();
      return (
        <Section key={key} name={`profile ${key}`}>
          <Shown navigation={navigation} />
        </Section>
      );
    });
};

/** A seller's own page: who they are to buyers and tenants, and what they can do about it. */
export const SellerProfileScreen = () => {
  useOpening();
  // Until there is a profile, only the title and the menu are drawn. The hooks above run either
  // way.
  const hasProfile = !isEmpty(useSellerSelector(UserSelectors.getProfile));
  return (
    <Screen
      contentStyle={styles.content}
      headerRight={<ProfileHeaderMenu />}
      style={styles.page}
      testID={SELLER_TEST_IDS.SELLER_PROFILE_CARD}
      title={SELLER_CONSTANTS.PROFILE}
    >
      {hasProfile && (
        <>
          <ProfileDetailsHeader userDataFieldOrder={['NAME', 'PACKAGES', 'PHONE_NUMBER']} />
          <Sections />
          <AppVersionLabel />
        </>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 13, padding: 16 },
});
