/*
 * Puts the jackpot on the page as a heading and one of two banners, chosen by whether the payer
 * has paid today. On focus it asks for the winner's details, while the banners read what they show
 * by themselves. Presses come back here, where each is tracked before the payment begins or the
 * sheet of winners opens.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showPocModal } from '../../payrent/modal/showPocModal';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { RewardActions } from '../RewardActions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { EA, EC } from '../rewardsEvents';
import { RewardsSelectors } from '../RewardsSelectors';
import { useOnFocus } from '../useOnFocus';
import { usePayNow } from '../usePayNow';
import { JackpotPaidBanner } from './JackpotPaidBanner';
import { JackpotPayBanner } from './JackpotPayBanner';
import { JackpotWinnersSheet } from './JackpotWinnersSheet';

/**
 * Needs no props or hooks, so it stands outside the component, and both banners get the same
 * function at each render.
 */
const openWinners = (): void => {
  trackEvent(EC.POC_REWARDS_PAGE, EA.JACKPOT_BANNER_PASTCTA);
  showPocModal({
    showHeader: false,
    // The picture is 162 high and begins 66 above its container, so the lower 96 lie over the
    // content. It takes no touches, which leaves what is under it free to be pressed or scrolled.
    customHeader: () => (
      <View pointerEvents="none" style={styles.header}>
        <KitImage source={REWARDS_IMAGES.jackpotModalHeaderImage} style={styles.picture} />
      </View>
    ),
    renderedComponent: () => <JackpotWinnersSheet />,
  });
};

/** One payer a day wins it. */
export const JackpotSection = () => {
  const dispatch = useDispatch();
  const hasPaidToday = useSuiteSelector(RewardsSelectors.getHasUserMadeSuccPaymentToday);
  const payNow = usePayNow();
  // Asking on focus rather than on mount means that a payer who comes back to the page gets fresh
  // details.
  useOnFocus(() => void dispatch(RewardActions.fetchJackpotWinnerDetail()));
  const pay = (): void => {
    trackEvent(EC.POC_REWARDS_PAGE, EA.JACKPOT_BANNER_PAYCTA);
    payNow();
  };
  return (
    <View style={styles.section}>
      <SimpleText
        accessibilityRole="header"
        fontType="medium"
        style={styles.title}
        text={otherServicesStrings.jackpotCashback}
        type={textTypes.large}
      />
      {hasPaidToday ? (
        <JackpotPaidBanner linkOnPress={openWinners} />
      ) : (
        <JackpotPayBanner ctaOnPress={pay} ctaText={otherServicesStrings.payNow} linkOnPress={openWinners} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  title: { marginLeft: 24, marginBottom: 12, color: COLORS.white },
  header: { position: 'absolute', top: -66, left: 0, right: 0, height: 162, zIndex: 1 },
  picture: { width: '100%', height: '100%' },
});
