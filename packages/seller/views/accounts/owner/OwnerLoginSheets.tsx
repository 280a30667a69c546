import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { SlideInLeft, SlideInRight } from 'react-native-reanimated';
import {
  LOGIN_STEP_CARDS,
  type LoginStepName,
  type LoginSteps,
} from '@tavreno/common/domain/accounts/gateway/LOGIN_STEP_CARDS';
import type { TypedPhone } from '@tavreno/common/domain/accounts/gateway/LoginPhoneCard';
import { LOGIN_CARDS } from '@tavreno/common/domain/accounts/gateway/loginCards';
import { useFlipLogin } from '@tavreno/common/domain/accounts/gateway/useFlipLogin';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { disableOnboardingAuth } from '@tavreno/common/frame/state/common/commonActions';
import type { UserState } from '@tavreno/common/frame/state/common/user';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { getStepAfterLogin, SELLER_CARDS } from '../login/sellerCards';
import {
  loggedInOwner,
  openAfterOwnerLogin,
  OWNER_LOGIN_SCREENS as SHEETS,
  settleDiscount,
} from './ownerLogin';
import { OwnerNonLoggedInDiscount } from './OwnerNonLoggedInDiscount';
import { OwnerOneStepAwayHeader } from './OwnerOneStepAwayHeader';
import type { OwnerLoginParams } from './ownerRoutes';

interface OwnerLoginSheetsProps extends Pick<OwnerLoginParams, 'onLoginSuccessCallback'> {
  /** As far as it is known. */
  phone: TypedPhone;
  /** The number is meant: its code goes out at once. */
  sendsCode?: boolean;
}

const NAMES: Partial<Record<LoginStepName, string>> = {
  PHONE_NO_SELLER: SHEETS.OWNER_PHONE_NO,
  OTP_SELLER: SHEETS.OWNER_OTP_LOGIN,
  PASSWORD_SELLER: SHEETS.OWNER_PASSWORD_LOGIN,
  RESET_PASSWORD_SELLER: SHEETS.OWNER_RESET_PASSWORD,
  CITY_SELECT_SELLER: SHEETS.CITY_SELECT_SELLER,
  COMPLETE_PROFILE: SHEETS.COMPLETE_PROFILE_SELLER,
  EMAIL_OTP_SELLER: SHEETS.OTP_SELLER_EMAIL_VERIFY,
};

const STEPS = Object.fromEntries(
  Object.entries(LOGIN_STEP_CARDS).map(([name, step]) => [
    name,
    { ...step, screenName: NAMES[name as LoginStepName] ?? step.screenName },
  ]),
) as unknown as LoginSteps;

const CARDS = { ...LOGIN_CARDS, ...SELLER_CARDS };
/** Before these somebody may still wonder why they should log in. */
const WITH_HEADER: readonly LoginStepName[] = ['PHONE_NO_SELLER', 'OTP_SELLER', 'PASSWORD_SELLER'];

/** The login’s cards on a sheet. */
export const OwnerLoginSheets = ({
  phone,
  onLoginSuccessCallback,
  sendsCode = false,
}: OwnerLoginSheetsProps) => {
  const dispatch = useSellerDispatch();
  const { bottom } = useDeviceInsets();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  const close = (whenGone?: () => void): void => sheet.current?.closeModal(whenGone);

  const finish = (user: UserState): void => {
    if (onLoginSuccessCallback) {
      close(() => onLoginSuccessCallback(true, loggedInOwner(user)));
      return;
    }
    openAfterOwnerLogin(user);
    dispatch(settleDiscount());
  };
  const login = useFlipLogin({
    steps: STEPS,
    firstStep: 'PHONE_NO_SELLER',
    phone,
    trackEvent,
    stepAfterLogin: (isNewUser, user) => {
      dispatch(disableOnboardingAuth());
      return onLoginSuccessCallback ? undefined : getStepAfterLogin(isNewUser, user);
    },
    onLoginComplete: finish,
    onOwnerReady: finish,
  });
  const begin = useEffectEvent(() => {
    if (sendsCode) login.sendCode(login.phone);
  });
  useEffect(() => begin(), []);
  const { step, turn } = login;
  const card = CARDS[step];
  const leave = (): void => close();
  useFocusedBack(() => card?.goBack?.(login, { leave, skipSignUp: leave }));

  const renderFace = (): ReactNode => (
    <Animated.View
      key={step}
      entering={turn && (turn === 'left' ? SlideInRight : SlideInLeft).duration(250)}
      style={styles.face}
    >
      {card?.draw(login)}
    </Animated.View>
  );
  const hasHeader = WITH_HEADER.includes(step);
  return (
    <DraggableBottomSheet
      ref={sheet}
      adjustHeightBasedOnKeyboard
      backgroundColor={ROLES.light.card}
      closeOnAndroidBack={false}
      draggerColor={hasHeader ? undefined : ROLES.light.line}
      extraView={hasHeader && <View style={styles.top} />}
      headerHeight={0}
    >
      <View style={{ maxHeight: 0.8 * getHeight(), paddingBottom: bottom }} testID="ownerLogin">
        {hasHeader && <OwnerOneStepAwayHeader onClose={leave} />}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroller}>
          {renderFace()}
        </ScrollView>
        {hasHeader && <OwnerNonLoggedInDiscount />}
      </View>
    </DraggableBottomSheet>
  );
};

const styles = StyleSheet.create({
  top: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.darkPurple },
  scroller: { flexGrow: 0, flexShrink: 1 },
  face: { width: '100%' },
});
