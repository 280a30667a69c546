/*
 * Shows the login details of a seller, with the stored picture and a password link put into the
 * shared details screen. The details are asked for again whenever the token changes, and both
 * parts read the user from the store, so an answer that changes it also changes the link.
 */
import { useEffect, useState, type ComponentProps } from 'react';
import { initSendForgotPasswordOtp, initUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import { ProfileDetailsScreen } from '@tavreno/common/domain/accounts/details/ProfileDetailsScreen';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { inSize } from './profilePictures';

/** The way to another password, or to the first that is one’s own. */
const PasswordLink = () => {
  const dispatch = useSellerDispatch();
  const { navigate } = useSellerNavigation();
  // is_password_random picks both the words and the way: true leads to the screen for a first
  // password, otherwise a code is sent to the stored phone.
  const { is_password_random: isRandom, phone_number: phone } = useSellerSelector(UserSelectors.getUserData);
  const [isAsking, setAsking] = useState(false);
  // Creating a password returns before the link is blocked, since nothing is requested on that
  // way.
  const open = (): void => {
    if (isRandom) return navigate('CREATE_PASSWORD_SCREEN');
    setAsking(true);
    dispatch(
      initSendForgotPasswordOtp({
        userdata: { phone },
        source: LOGIN_CONSTANTS.SOURCE_PROFILE,
        onOtpSent: () => setAsking(false),
      }),
    );
  };
  // The key differs between the two kinds, so React mounts a new press area when the kind changes
  // instead of keeping the old one's state.
  return (
    <PressArea
      key={isRandom ? 'create' : 'change'}
      disabled={isAsking}
      hitSlop={12}
      onPress={open}
      testID="passwordLink"
    >
      <RoleText kind="heading" tone={isAsking ? 'quiet' : 'accent'}>
        {isRandom ? 'Create Password' : 'Change Password'}
      </RoleText>
    </PressArea>
  );
};

/** The details of a seller’s login. */
export const AccountDetailsScreen = (props: ComponentProps<typeof ProfileDetailsScreen>) => {
  const dispatch = useSellerDispatch();
  const token = useSellerSelector(UserSelectors.getLoginAuthToken);
  const picture = useSellerSelector(UserSelectors.getUserImageUrl) ?? '';
  useEffect(() => {
    // Without a token there is nobody to ask about, so nothing is sent until one is there.
    if (token) dispatch(initUserDetails(token));
  }, [dispatch, token]);
  return (
    <ProfileDetailsScreen {...props} picture={inSize(picture)}>
      <PasswordLink />
    </ProfileDetailsScreen>
  );
};
