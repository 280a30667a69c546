/*
 * Offers the ways from the rewards tab to the wallet page and, if referrals are enabled, to the
 * invitation page. On focus it asks for the balance and the referral settings, and the store's
 * answers fill in the door texts and decide whether the second door is there. Until an answer
 * arrives, the doors show what the store already holds.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { ReferralSelectors } from '../referral/ReferralSelectors';
import { ReferralV2Actions } from '../referral/ReferralV2Actions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { useOnFocus } from '../useOnFocus';
import { WalletActions } from '../wallet/WalletActions';
import { WalletSelectors } from '../wallet/WalletSelectors';
import { Door } from './Door';

/** To the wallet, and to inviting friends. */
export const RewardsDoors = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const balance = useSuiteSelector(WalletSelectors.getWalletBalText);
  // Zero or a missing value gives the sentence about the fee instead of an offer of nothing; 1500
  // gives the offer with that amount.
  const most = useSuiteSelector(ReferralSelectors.getMaxReferrerCashbackValue);
  const isInviting = useSuiteSelector(ReferralSelectors.getIsReferralEnabled);
  // Focus is used because a mount effect would not run again when the user returns to a page that
  // stayed mounted, and the balance may have changed by then.
  useOnFocus(() => {
    dispatch(WalletActions.fetchWalletBalance());
    dispatch(ReferralV2Actions.fetchReferralConfig());
  });
  return (
    <View style={styles.doors}>
      <Door
        onPress={() => navigation.navigate('FENDLOW_WALLET')}
        picture={REWARDS_IMAGES.wallet}
        testID="wallet_door"
        text={otherServicesStrings.balanceAmt(balance)}
        title={otherServicesStrings.wallet}
      />
      {isInviting && (
        <Door
          onPress={() => navigation.navigate('REFERRAL_INVITE')}
          picture={REWARDS_IMAGES.invite}
          testID="invite_door"
          text={
            most
              ? `Earn up to ${SYMBOLS.RUPEE_SYMBOL}${numberWithCommas(most)}`
              : 'Both of you save on the fee'
          }
          title="Invite a friend"
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ doors: { gap: 12, marginHorizontal: 24, marginBottom: 28 } });
