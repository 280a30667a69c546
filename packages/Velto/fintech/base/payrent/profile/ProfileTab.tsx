/*
 * Shows an invitation to log in or the payer's account, depending on isLoggedIn in the store, so a
 * login or sign-out swaps the view without any navigation. The account view asks for the profile
 * when it mounts, and leads on to the detail screens, the edit sheet and the logout question. The
 * small loader sits beside both views, so it can stay up while a sign-out swaps one for the other.
 */
import LogOut from 'lucide-react-native/icons/log-out';
import Pencil from 'lucide-react-native/icons/pencil';
import Settings from 'lucide-react-native/icons/settings';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { AppVersionLabel } from '@tavreno/common/frame/developer/AppVersionLabel';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import { PocSmallLoader } from '../../shared/PocSmallLoader';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { POCActions } from '../state/POCActions';
import { EditProfileSheet } from './EditProfileSheet';
import { PocProfileSelectors } from './PocProfileSelectors';
import { LastRentTransactions } from '../../transactions/LastRentTransactions';
import { ProfileLogoutModal } from './ProfileLogoutModal';
import { ProfileRowItem, type ProfileRow } from './ProfileRowItem';

/**
 * The order here is the order on the screen. A row listed here can still draw nothing, since
 * ProfileRowItem decides that for the account settings. The last row needs no border below it, and
 * no arrow because it opens a question, not a page.
 */
const ROWS: readonly ProfileRow[] = [
  { key: 'details', title: 'Phone number and email', icon: Smartphone, bottomBorder: true },
  { key: 'acc_setting', title: 'Account settings', icon: Settings, bottomBorder: true },
  { key: 'logout', title: 'Log out', icon: LogOut, hideRightArrow: true },
];

/**
 * The size in the payer's header; the guest page doubles it to 100.
 */
const PICTURE = 50;

/**
 * Whether the login is open is kept here, so once the store says that the payer is logged in, this
 * view and its login modal are unmounted together and nothing has to close the modal first.
 */
const Guest = () => {
  const [isLoginOpen, setLoginOpen] = useState(false);
  return (
    <>
      <Screen contentStyle={styles.guest} dark header={null} testID="profileTab">
        <PersonPicture size={2 * PICTURE} source="" />
        <RoleText kind="title">Who are you?</RoleText>
        <RoleText style={styles.centred} tone="quiet">
          Log in to see your profile, and to pay rent with what you filled in before.
        </RoleText>
        <View style={styles.login}>
          <PrimaryButton onPress={() => setLoginOpen(true)} testID="profileLogin" title="Log in" />
        </View>
        <AppVersionLabel style={styles.version} textStyle={styles.onBand} />
      </Screen>
      <PocLoginModal isOpen={isLoginOpen} onClose={() => setLoginOpen(false)} />
    </>
  );
};

/**
 * Mounted only while someone is logged in. It takes fields straight out of common.user.data, so
 * that has to be an object by then.
 */
const Payer = () => {
  const navigation = useSuiteNavigation();
  const dispatch = useDispatch();
  const [showLogoutModal, setShowLogoutModal] = useState(false);
  const { name: ownName, phone_number: phone } = useSuiteSelector(({ common }) => common.user.data);
  const payerName = useSuiteSelector(PocProfileSelectors.getTenantName);
  const picture = useSuiteSelector(PocProfileSelectors.getSelectedAvatarImage);
  // The name in the user's own data wins, and the profile's name only fills in for a missing one.
  // With neither, the header invites the payer to add a name, while the edit sheet gets the value
  // as it is.
  const name = ownName || payerName;

  // Runs once for each mount, as dispatch doesn't change. Logging out and in again mounts this
  // view anew, and so fetches the profile again.
  useEffect(() => {
    dispatch(POCActions.fetchPocUserProfile());
  }, [dispatch]);

  // The sheet isn't part of this tree: a function that draws it is handed to the modal. That
  // function holds the name as it was when the pencil was pressed.
  const edit = (): void =>
    showPocModal({
      renderedComponent: () => <EditProfileSheet name={name} onClose={hideModal} />,
      showHeader: false,
    });

  // Whatever isn't one of the first two keys opens the logout question, so a new kind of row needs
  // its own branch here before it joins ROWS.
  const open = ({ key }: ProfileRow): void => {
    if (key === 'details') navigation.navigate('PROFILE_DETAILS');
    else if (key === 'acc_setting') navigation.navigate('ACCOUNT_SETTINGS');
    else setShowLogoutModal(true);
  };

  return (
    <>
      <Screen
        contentStyle={styles.rows}
        dark
        header={
          <View style={styles.band}>
            <PersonPicture size={PICTURE} source={picture} />
            <View style={styles.words}>
              <RoleText kind="heading" numberOfLines={1} style={styles.onBand}>
                {name || 'Add your name'}
              </RoleText>
              <RoleText style={styles.onBand}>{phone}</RoleText>
            </View>
            <PressArea
              accessibilityLabel="Edit name and picture"
              hitSlop={8}
              onPress={edit}
              style={styles.edit}
              testID="profileEdit"
            >
              <Pencil color={COLORS.white} size={18} />
            </PressArea>
          </View>
        }
        testID="profileTab"
      >
        <LastRentTransactions />
        {ROWS.map((item) => (
          <ProfileRowItem key={item.key} item={item} onPress={open} />
        ))}
        <AppVersionLabel style={styles.version} textStyle={styles.onBand} />
      </Screen>
      <ProfileLogoutModal closeModals={() => setShowLogoutModal(false)} showLogoutModal={showLogoutModal} />
    </>
  );
};

/** Who pays rent here, and what they can do with their account. */
export const ProfileTab = () => (
  <View style={styles.tab}>
    {useSuiteSelector(({ common }) => common.user.isLoggedIn) ? <Payer /> : <Guest />}
    <PocSmallLoader />
  </View>
);

/**
 * The band's height follows the window's width at 144 to 360: 144 in a window 360 wide, 164 in one
 * of 410. It is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    height: (144 / 360) * WINDOW_WIDTH,
    paddingHorizontal: 24,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: COLORS.darkPurple2,
  },
  words: { flex: 1, rowGap: 2 },
  onBand: { color: COLORS.white },
  edit: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#ffffff26',
  },
  rows: { paddingHorizontal: 24, paddingTop: 8 },
  guest: { alignItems: 'center', justifyContent: 'center', rowGap: 12, paddingHorizontal: 32 },
  centred: { textAlign: 'center' },
  login: { alignSelf: 'stretch', marginTop: 8 },
  version: { backgroundColor: 'transparent' },
});
