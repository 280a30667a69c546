/*
 * Ties the shared screens for deleting an account to the sellers' routes. The path runs from the
 * settings to the reasons, for some through a page for their own words, then to the confirmation,
 * the verification and the final page. The chosen reason travels along as a route parameter as far
 * as the verification page. Turning back before that goes through one shared hook, whereas a
 * finished deletion resets the navigator.
 */
import type { RouteProp } from '@react-navigation/native';
import { AccountDeleteConfirmation } from '@tavreno/common/domain/accounts/deletion/AccountDeleteConfirmation';
import { AccountDeleteObjective } from '@tavreno/common/domain/accounts/deletion/AccountDeleteObjective';
import {
  AccountDeleteReason,
  OTHER_REASON,
  type DeleteReason,
} from '@tavreno/common/domain/accounts/deletion/AccountDeleteReason';
import { AccountDeleteSuccess } from '@tavreno/common/domain/accounts/deletion/AccountDeleteSuccess';
import { AccountDeleteVerification } from '@tavreno/common/domain/accounts/deletion/AccountDeleteVerification';
import { AccountSettingsScreen } from '@tavreno/common/domain/accounts/deletion/AccountSettingsScreen';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { leaveAllOf } from '@tavreno/common/frame/navigation/leaveAllOf';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { openOverFront } from '../../shared/resets';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import type { SellerRoutes } from '../../shared/SellerRoutes';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { DeletionActions } from './deletionActions';
import type { DeletionRoutes } from './deletionRoutes';

/**
 * OTHER_REASON comes from the shared page, which has a separate callback for it; the reasons
 * listed here lead straight to the confirmation.
 */
const DELETE_REASONS: readonly DeleteReason[] = [
  { id: 1, msg: 'I have privacy concerns' },
  { id: 2, msg: 'I am getting too many SMS/Email from Tavreno' },
  { id: 3, msg: 'I am getting too many seller calls' },
  OTHER_REASON,
];

/**
 * The pages that turning back should leave together. The final page is missing because it is
 * opened by a reset and has no way back. A new page on this path belongs in the list as well.
 */
const ON_THE_WAY: readonly (keyof DeletionRoutes)[] = [
  'ACCOUNT_SETTINGS',
  'DELETE_ACCOUNT_INIT',
  'DELETE_ACCOUNT_OBJECTIVE',
  'ACCOUNT_SETTING_CONFIRMATION',
  'USER_ACCOUNT_VERIFICATION',
];

/** Back to where the account’s settings were opened. */
const useBackToProfile = () => {
  const navigation = useSellerNavigation();
  const hasOwnPage = isBroker(useSellerSelector(UserSelectors.getUserType));
  return (): void => {
    // A true result means that the pages were left and nothing remains to be done. The lines below
    // are the fallback for when that did not work.
    if (leaveAllOf(ON_THE_WAY, navigation)) return;
    // Brokers have a profile page of their own; for others the profile is a tab of the home, which
    // takes the place of the current page instead of lying on top of it.
    if (hasOwnPage) openOverFront('PROFILE');
    else navigation.replace('sellerHome', { screen: 'profileTab' });
  };
};

export const SettingsScreen = () => {
  const navigation = useSellerNavigation();
  return (
    <AccountSettingsScreen
      onDelete={() => navigation.navigate('DELETE_ACCOUNT_INIT')}
      terms={
        <PressArea
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => void openUrl(SELLER_URLS.tncUrl)}
          testID="termsOfUse"
        >
          <RoleText style={{ textDecorationLine: 'underline' }}>{BUTTONS_TXT.TERMS_AND_CONDITION}</RoleText>
        </PressArea>
      }
    />
  );
};

/**
 * Two ways on: a listed reason skips the page for own words and goes to the confirmation with its
 * text, while the other reason opens that page first and carries nothing yet.
 */
export const DeleteAccountInitPage = () => {
  const navigation = useSellerNavigation();
  return (
    <AccountDeleteReason
      onOther={() => navigation.navigate('DELETE_ACCOUNT_OBJECTIVE')}
      onReason={(deleteReason) => navigation.navigate('ACCOUNT_SETTING_CONFIRMATION', { deleteReason })}
      reasons={DELETE_REASONS}
    />
  );
};

/**
 * Sends the typed reason to the confirmation under the same parameter name as a listed one, so
 * that page need not tell them apart. The hook for turning back is called within the JSX, yet on
 * each render, as React requires; it must not be moved into a callback.
 */
export const DeleteAccountObjective = () => {
  const navigation = useSellerNavigation();
  return (
    <AccountDeleteObjective
      onBackToProfile={useBackToProfile()}
      onReason={(deleteReason) => navigation.navigate('ACCOUNT_SETTING_CONFIRMATION', { deleteReason })}
    />
  );
};

/**
 * The route's parameters may be undefined as a whole, not just the reason.
 */
interface ConfirmationProps {
  route: RouteProp<SellerRoutes, 'ACCOUNT_SETTING_CONFIRMATION'>;
}

export const AccountSettingConfirmationPage = ({ route }: ConfirmationProps) => {
  const navigation = useSellerNavigation();
  // The verification route requires a reason, so opening this page without parameters gives
  // 'other'. An empty string would pass through unchanged, as ?? replaces only null and undefined.
  const deleteReason = route.params?.deleteReason ?? 'other';
  return (
    <AccountDeleteConfirmation
      onBackToProfile={useBackToProfile()}
      onDelete={() => navigation.navigate('USER_ACCOUNT_VERIFICATION', { deleteReason })}
    />
  );
};

/** No way leads back to pages of somebody who is gone. */
const openDeleted = (): void =>
  getSellerNavigator()?.resetRoot({ index: 0, routes: [{ name: 'ACCOUNT_DELETED' }] });

/**
 * Takes the same actions that the deletion epics are built with. Its way out uses the navigator
 * directly and so needs no hook.
 */
export const UserAccountVerificationPage = () => (
  <AccountDeleteVerification actions={DeletionActions} onDeleted={openDeleted} />
);

/**
 * Does not navigate within this navigator: the onboarding status is set first, then the bridge is
 * sent the event for the landing flow.
 */
const openLanding = (): void => {
  NewBridgeModule.setSellerOnboardingStatus();
  NewBridgeModule.sendNavigationEvent({ action: 'navigateToAppLandingFlow' });
};

/**
 * Reached by a reset as the only route, so its button is the way on from here.
 */
export const AccountSettingActionOutcomePage = () => <AccountDeleteSuccess onOk={openLanding} />;
