/*
 * Binds the shared account deletion screens to this suite's routes and dark look. The way leads
 * from the settings to the reasons, then to a confirmation, a verification and the success page,
 * with a further page in between for a reason outside the list. The chosen reason travels as the
 * route parameter `deleteReason` as far as the verification. The confirmation and the page for
 * another reason also offer a way back to the profile.
 */
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { AccountDeleteConfirmation as Confirmation } from '@tavreno/common/domain/accounts/deletion/AccountDeleteConfirmation';
import { AccountDeleteObjective as Objective } from '@tavreno/common/domain/accounts/deletion/AccountDeleteObjective';
import {
  AccountDeleteReason as Reason,
  OTHER_REASON,
  type DeleteReason,
} from '@tavreno/common/domain/accounts/deletion/AccountDeleteReason';
import { AccountDeleteSuccess as Success } from '@tavreno/common/domain/accounts/deletion/AccountDeleteSuccess';
import { AccountDeleteVerification as Verification } from '@tavreno/common/domain/accounts/deletion/AccountDeleteVerification';
import { AccountSettingsScreen as Settings } from '@tavreno/common/domain/accounts/deletion/AccountSettingsScreen';
import { leaveAllOf } from '@tavreno/common/frame/navigation/leaveAllOf';
import { TncLinkText } from '@tavreno/common/ui/sections/TncLinkText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { openInstead, resetActionOnHomePressed } from '../payrent/navigator/openInstead';
import type { SuiteRoutes } from '../shared/SuiteRoutes';
import { useSuiteNavigation } from '../shared/useSuiteNavigation';
import type { DeletionRoutes } from './accountsRoutes';
import { DeleteAccountActions } from './deleteAccountActions';

export const DELETE_ACCOUNT_REASONS: readonly DeleteReason[] = [
  { id: 1, msg: 'I have privacy concerns' },
  { id: 2, msg: 'I am getting too many SMS/Email from Pay Rent' },
  OTHER_REASON,
];

/** The pages on the way to a deletion. */
const ON_THE_WAY: Record<keyof DeletionRoutes | 'ACCOUNT_SETTINGS', true> = {
  ACCOUNT_SETTINGS: true,
  ACCOUNT_SETTING_REASON: true,
  ACCOUNT_DELETE_OBJECTIVE: true,
  ACCOUNT_SETTING_SELECTION: true,
  DELETE_USER_ACCOUNT_VERIFY: true,
};

/** Back to where the account's settings were opened. */
const useBackToProfile = () => {
  // The hook can run only while rendering, so the navigation is fetched here and the action is
  // returned for a later press.
  const navigation = useSuiteNavigation();
  return (): void => {
    // If `leaveAllOf` reports that it couldn't leave these pages, the profile replaces the current
    // one. The names come from a record typed by `DeletionRoutes`, so a route added there must be
    // listed too or the code won't compile.
    if (!leaveAllOf(Object.keys(ON_THE_WAY), navigation)) navigation.replace('PROFILE_TAB');
  };
};

/**
 * The link to the terms opens a route of the app and not an outside browser.
 */
export const AccountSettingsScreen = () => {
  const navigation = useSuiteNavigation();
  return (
    <Settings
      dark
      onDelete={() => navigation.navigate('ACCOUNT_SETTING_REASON')}
      terms={
        <TncLinkText
          label="Terms and Condition"
          linkColor={VELTO_COLORS.white}
          openLink={({ url }) => navigation.navigate('IN_APP_WEB_VIEW', { url })}
          text=""
        />
      }
    />
  );
};

/**
 * A listed reason goes straight to the confirmation, while the other one takes a detour through
 * its own page and carries no parameter yet.
 */
export const AccountDeleteReason = () => {
  const navigation = useSuiteNavigation();
  return (
    <Reason
      dark
      onOther={() => navigation.navigate('ACCOUNT_DELETE_OBJECTIVE')}
      onReason={(deleteReason) => navigation.navigate('ACCOUNT_SETTING_SELECTION', { deleteReason })}
      reasons={DELETE_ACCOUNT_REASONS}
    />
  );
};

/**
 * Ends at the same route with the same parameter as a listed reason, so the confirmation needn't
 * know which way was taken. `useBackToProfile()` is called on each render, as a hook must be, and
 * only its result waits for the press.
 */
export const AccountDeleteObjective = () => {
  const navigation = useSuiteNavigation();
  return (
    <Objective
      dark
      onBackToProfile={useBackToProfile()}
      onReason={(deleteReason) => navigation.navigate('ACCOUNT_SETTING_SELECTION', { deleteReason })}
    />
  );
};

interface ConfirmationProps {
  navigation: StackNavigationProp<SuiteRoutes, 'ACCOUNT_SETTING_SELECTION'>;
  route: RouteProp<SuiteRoutes, 'ACCOUNT_SETTING_SELECTION'>;
}

/**
 * The route may have been opened without a reason. 'other' then stands in, so that the
 * verification is still given one.
 */
export const AccountDeleteConfirmation = ({ navigation, route }: ConfirmationProps) => (
  <Confirmation
    dark
    onBackToProfile={useBackToProfile()}
    onDelete={() =>
      navigation.navigate('DELETE_USER_ACCOUNT_VERIFY', {
        deleteReason: route.params?.deleteReason ?? 'other',
      })
    }
  />
);

/**
 * Takes no `navigation` prop, as `openInstead` needs just the name of the route.
 */
export const AccountDeleteVerification = () => (
  <Verification dark actions={DeleteAccountActions} onDeleted={() => openInstead('ACCOUNT_DELETED')} />
);

/**
 * `resetActionOnHomePressed` is handed over directly, so it receives whatever `onOk` is called
 * with.
 */
export const AccountDeleteSuccess = () => <Success dark onOk={resetActionOnHomePressed} />;
