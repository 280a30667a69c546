/*
 * Offers the buttons under the verification views and starts a verification by asking for its
 * address. The press takes an attempt, reads the user's ids from the store and dispatches the
 * request; its callback ends the attempt, closes an open modal and, without an error, moves on to
 * the verification page. The prompt card uses it with the single button, the failure view with
 * both.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, isModalVisible } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchDigioUrl } from './kycActions';
import type { KycNavigation } from './KycNavigation';
import { SELLER_E_KYC } from './SELLER_E_KYC';
import { KycSellerSelectors } from './sellerEKyc';

interface KycActionFooterProps {
  navigation: KycNavigation;
  /** Of the button that begins the verification. */
  upActionBtnTitle?: string;
  /**
   * Has no effect together with singleButton, which leaves the second button out; the same goes
   * for its handler.
   */
  downActionBtnTitle?: string;
  onPressDownActionBtn?: () => void;
  bgColor?: string;
  /** The one that begins, alone. */
  singleButton?: boolean;
}

/** Where the service leads at the end, in the path of whatever host it takes. */
export const KYC_COMPLETED_PATH = 'digio/kyc-flow-completed';

const { DO_IT_LATER, TAVRENO_COM, DOES_NOT, AADHAR_DETAILS } = SELLER_E_KYC;

/**
 * Shown only beside two buttons. The inner text is nested so that a part of the sentence can have
 * another weight and still wrap with the rest.
 */
const Assurance = () => (
  <View style={styles.assurance}>
    <ShieldCheck color={ROLES.light.success} size={16} />
    <RoleText kind="note" style={styles.words} tone="quiet">
      {TAVRENO_COM} <RoleText kind="note" style={FONTS.getFontStyle('500')}>{`${DOES_NOT} `}</RoleText>
      {AADHAR_DETAILS}
    </RoleText>
  </View>
);

/** Begins a verification, or puts it off. */
export const KycActionFooter = ({
  navigation,
  upActionBtnTitle = '',
  downActionBtnTitle = DO_IT_LATER,
  onPressDownActionBtn,
  bgColor = COLORS.white,
  singleButton = false,
}: KycActionFooterProps) => {
  // The store itself is taken instead of selectors, because the ids matter only at the press;
  // changes to them do not render the footer again.
  const { dispatch, getState } = useStore<SellerState>();
  const [isBusy, begin] = useAttempt();
  // A flag from the store, in contrast to isBusy, which belongs to this footer. Either of them
  // makes the button busy.
  const isChecking = useSellerSelector(KycSellerSelectors.getLoaders);

  const openPage = (): void => navigation.navigate('SELLER_E_KYC');
  const start = (): void => {
    // Without an end function no attempt was begun, and nothing is requested. Otherwise the
    // callback has to call it, whether the request worked or not.
    const end = begin();
    if (!end) return;
    const state = getState();
    const callback = (error: unknown): void =>
      end(() => {
        // An error leaves nothing to open, but the modal is closed all the same.
        const next = error ? undefined : openPage;
        // The footer may stand in the modal box or on a page. In the box the next step is handed
        // to hideModal, to run when the box has gone; on a page it runs at once.
        if (isModalVisible()) hideModal({ whenGone: next });
        else next?.();
      });
    dispatch(
      fetchDigioUrl({
        userUUid: UserSelectors.getUserUuid(state) ?? '',
        profileUUid: UserSelectors.getProfileUuid(state) ?? '',
        redirectionURL: KYC_COMPLETED_PATH,
        callback,
      }),
    );
  };

  return (
    <View style={[styles.footer, singleButton && styles.single, { backgroundColor: bgColor }]}>
      {!singleButton && <Assurance />}
      <PrimaryButton
        isBusy={isBusy || isChecking}
        onPress={start}
        testID="startKyc"
        title={upActionBtnTitle}
      />
      {!singleButton && (
        <ActionButton
          backgroundColor={bgColor}
          containerStyle={styles.later}
          onPress={onPressDownActionBtn}
          testID="kycLater"
          title={downActionBtnTitle}
          titleColor={COLORS.purple}
          titleStyle={TEXT_STYLES.button}
        />
      )}
    </View>
  );
};

/**
 * With a single button its style comes after the footer's and wins: the sides go from 20 to 0 and
 * the bottom from 16 to 0, while the top keeps the 16 of paddingVertical. The host, such as the
 * prompt card, brings its own padding.
 */
const styles = StyleSheet.create({
  footer: { rowGap: 12, paddingHorizontal: 20, paddingVertical: 16 },
  single: { alignSelf: 'stretch', paddingHorizontal: 0, paddingBottom: 0 },
  assurance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 6 },
  words: { flexShrink: 1 },
  later: { height: 48, borderRadius: 8 },
});
