/*
 * Invites the payer to pay, with the jackpot's amount, a minimum if there is one, and a button.
 * The amount comes from the store and becomes text through `jackpotTitle` and `jackpotMinimum`.
 * Whether there are winners settles the height, the picture and the link together, so these three
 * have to be changed as a set.
 */
import { StyleSheet, View } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { RewardsSelectors } from '../RewardsSelectors';
import { jackpotCardHeight, jackpotCardHeightV4, jackpotCardWidth } from './jackpotLook';
import { jackpotMinimum, jackpotTitle } from './jackpotSums';
import { useHasWinners, WinnersLink } from './WinnersLink';

/**
 * Both presses are left to the parent: the banner itself neither tracks them nor opens anything.
 */
interface JackpotPayBannerProps {
  ctaOnPress: () => void;
  ctaText: string;
  linkOnPress: () => void;
}

const { getAChanceToWin, everyDay } = otherServicesStrings;

/** For who can still win today. */
export const JackpotPayBanner = ({ ctaOnPress, ctaText, linkOnPress }: JackpotPayBannerProps) => {
  const hasWinners = useHasWinners();
  const jackpot = useSuiteSelector(RewardsSelectors.getJackpotAmount);
  // When this is empty, the ternary below puts `null` in its place and no gap is left, as the
  // margin belongs to the text. With `&&`, an empty string would itself become a child of the
  // `View`.
  const minimum = jackpotMinimum(jackpot);
  // The title is one nested text. Its first part ends in a line break, so the amount and
  // `everyDay` begin the second line, and only the amount has its own colour. As a single text it
  // wraps and aligns to the right as a whole.
  return (
    <View
      style={[styles.banner, { height: hasWinners ? jackpotCardHeight : jackpotCardHeightV4 }]}
      testID="jackpot_pay_banner"
    >
      <KitImage
        resizeMode="contain"
        source={REWARDS_IMAGES[hasWinners ? 'jackpotBackgroundImage' : 'jackpotBackgroundImageV4']}
        style={styles.picture}
      />
      <SimpleText fontType="medium" style={styles.title} text={`${getAChanceToWin}\n`} type={textTypes.large}>
        <SimpleText
          fontType="medium"
          style={styles.amount}
          text={jackpotTitle(jackpot)}
          type={textTypes.large}
        />
        {everyDay}
      </SimpleText>
      {minimum ? <SimpleText style={styles.subtitle} text={minimum} type={textTypes.smaller} /> : null}
      <PressArea
        activeOpacity={0.7}
        debounceTime={800}
        onPress={ctaOnPress}
        style={styles.button}
        testID="jackpot_pay"
      >
        <SimpleText fontType="medium" style={styles.label} text={ctaText} type={textTypes.small} />
      </PressArea>
      {hasWinners && (
        <View style={styles.link}>
          <WinnersLink onPress={linkOnPress} />
        </View>
      )}
    </View>
  );
};

/**
 * The button's size and the gaps above the subtitle, button and link go through `scale`, while the
 * banner's own margin and padding are fixed. The button's vertical padding is chosen once, when
 * the module loads: 9 on iOS and 7 elsewhere.
 */
const styles = StyleSheet.create({
  banner: {
    width: jackpotCardWidth,
    marginHorizontal: 24,
    paddingRight: 15,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { color: COLORS.white, textAlign: 'right' },
  amount: { color: COLORS.yellow_250_1 },
  subtitle: { marginTop: scale(9), color: COLORS.grey_153 },
  button: {
    width: scale(127),
    height: scale(32),
    marginTop: scale(16),
    paddingHorizontal: 20,
    paddingVertical: isIos() ? 9 : 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.white_08,
  },
  label: { color: COLORS.purple_5e },
  link: { marginTop: scale(15) },
});
