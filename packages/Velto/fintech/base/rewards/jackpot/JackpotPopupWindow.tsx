/*
 * Puts the jackpot popup in a modal and decides when it is open. Four things must hold at once:
 * the screen has focus, the store still wants the popup, the payer is eligible, and they haven't
 * paid today. Closing only dispatches; the window goes when the store's answer changes.
 */
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { RewardActions } from '../RewardActions';
import { RewardsSelectors } from '../RewardsSelectors';
import { JackpotPopup } from './JackpotPopup';

/** Once for each payer who can win today. Whatever they answer, it doesn't come again. */
export const JackpotPopupWindow = ({ onPay }: { onPay: () => void }) => {
  const dispatch = useDispatch();
  // A modal lies over the whole app, so without this check it could appear over another screen
  // while this one stays mounted beneath.
  const isFocused = useIsFocused();
  const isWanted = useSuiteSelector(RewardsSelectors.getShowJackpotPopUpRetV2);
  const isOpen = useSuiteSelector(RewardsSelectors.getIsJackpotEligible);
  const hasPaidToday = useSuiteSelector(RewardsSelectors.getHasUserMadeSuccPaymentToday);
  const close = (): void => void dispatch(RewardActions.hideJackpotPopUpRetV2());
  return (
    <ModalWindow
      animationType="fade"
      onClose={close}
      statusBarTranslucent
      transparent
      visible={isFocused && isWanted && isOpen && !hasPaidToday}
    >
      <View style={styles.ground}>
        <JackpotPopup
          onCrossCtaPress={close}
          onCtaPress={() => {
            // The popup is given up before `onPay` runs, so it isn't left standing over what the
            // payment opens.
            close();
            onPay();
          }}
        />
      </View>
    </ModalWindow>
  );
};

// The page shines through a little.
const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#120a2be6' } });
