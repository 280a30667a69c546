/*
 * Fills its parent with the announcement of the jackpot: fading lines of text, a picture of the
 * sum, an animation that plays once, the minimum and two buttons. The amount in the store is used
 * for the minimum alone, as the sum is a picture with a fixed label. The popup has no open or
 * closed state of its own, so whoever shows it must also take it away when either press is
 * reported.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import X from 'lucide-react-native/icons/x';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { SimpleText } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { EA, EC } from '../rewardsEvents';
import { RewardsSelectors } from '../RewardsSelectors';
import { FadedWords } from './FadedWords';
import { jackpotMinimum } from './jackpotSums';
import { jackpotTestId } from './jackpotTestId';

interface JackpotPopupProps {
  onCtaPress: () => void;
  onCrossCtaPress: () => void;
}

const { chanceToWin, capsCashback, capsEveryDay, payNow } = otherServicesStrings;
const { white, white_1, white_246_1, white_217, grey_97_1 } = COLORS;

/** What can be won today, over the whole page. */
export const JackpotPopup = ({ onCtaPress, onCrossCtaPress }: JackpotPopupProps) => {
  const minimum = jackpotMinimum(useSuiteSelector(RewardsSelectors.getJackpotAmount));
  // The empty list makes this run once per mount, so a change of the jackpot's amount doesn't
  // count as another view. The arrow hands the result of `trackEvent` to React as the effect's
  // cleanup, so that result has to be nothing or a function.
  useEffect(() => trackEvent(EC.POC_REWARDS_PAGE, EA.JACKPOT_POPUP_SEEN), []);
  // Each stop is an offset, a colour and an opacity, which is 1 unless given. In the first line,
  // 26 high, the white stays full down to 0.4, which is 10.4 from the top, and then fades to
  // nothing at the foot.
  return (
    <View style={styles.popup} testID="jackpot_popup">
      <FadedWords
        size={[22, 26]}
        stops={[
          [0.4, white],
          [1, white, 0],
        ]}
        text={chanceToWin}
      />
      <KitImage accessibilityLabel="₹9,999" source={REWARDS_IMAGES.jackpot9999} style={styles.amount} />
      <View pointerEvents="none" style={styles.room}>
        <LottieAnimation
          autoPlay
          loop={false}
          source={REWARDS_IMAGES.jackpotFullScreenLottie}
          style={styles.animation}
        />
      </View>
      <FadedWords
        isBold
        size={[30, 36]}
        stops={[
          [0, white_1],
          [0.5, white_246_1],
          [1, white_217],
        ]}
        text={capsCashback}
      />
      <View style={styles.everyDay}>
        <FadedWords
          isBold
          size={[20, 24]}
          stops={[
            [0, white_1],
            [0.5, white_246_1],
            [1, grey_97_1],
          ]}
          text={capsEveryDay}
        />
      </View>
      {minimum ? <SimpleText style={styles.minimum} text={minimum} /> : null}
      <PressArea
        activeOpacity={0.7}
        debounceTime={800}
        onPress={onCtaPress}
        style={styles.button}
        testID={jackpotTestId.popupPayNow}
      >
        <SimpleText fontType="medium" style={styles.label} text={payNow} />
      </PressArea>
      <PressArea
        accessibilityLabel="Close"
        hitSlop={14}
        onPress={onCrossCtaPress}
        style={styles.cross}
        testID={jackpotTestId.popupCross}
      >
        <X color={COLORS.white} size={13} />
      </PressArea>
    </View>
  );
};

/**
 * The animation is 400 high in a room of 300 and begins 40 above it, so it reaches 40 over what
 * stands above and 60 over what follows (400 − 40 − 300). Being absolute, it doesn't push the
 * texts apart. The room takes no touches, so the overhang can't catch a press.
 */
const styles = StyleSheet.create({
  popup: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.whiteOpacity2 },
  amount: { width: 96, height: 40 },
  // The chest stands on the texts, and its coins fly over those above.
  room: { width: 300, height: 300 },
  animation: { position: 'absolute', top: -40, width: 300, height: 400 },
  everyDay: { width: '100%', marginTop: 2 },
  minimum: { marginTop: 8, color: COLORS.starDust, fontSize: 10, lineHeight: 12, letterSpacing: 0.6 },
  button: {
    marginTop: 18,
    marginBottom: 3,
    paddingHorizontal: 46,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: COLORS.purple,
  },
  label: { color: COLORS.white, fontSize: 12, lineHeight: 16, letterSpacing: 0.2 },
  cross: {
    width: 23,
    height: 23,
    marginTop: 31,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.grey5,
  },
});
