/*
 * Shows the outcome of a claim and leads back to the page beneath. The discount in the store,
 * written when the claim succeeded, decides whether there is confetti and a title and what the
 * button says. Its offer type decides whether one more action goes out before the screen closes.
 */
import { StyleSheet, View } from 'react-native';
import { LottieAnimation } from '@tavreno/common/ui/images/LottieAnimation';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { showHideNudgeTpTrial } from '../../premiumPlanActions';
import { DISCOUNT_TYPE } from '../../state/buyerTypes';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { GAME_IMAGES } from '../GAME_IMAGES';
import { GameButton } from '../GameBox';
import { gamificationString as strings } from '../gameStrings';
import { RevealedRearCard } from './RevealedRearCard';

/** What the game has given, and the way back to the plans with it. */
export const WonOffer = () => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  // The flag decides here, and not the value: cashback arrives with discountApplied true and a
  // value of 0, and is still celebrated. Only an offer of the type GAME_RELAX has the flag false.
  const { discountApplied, offerType } = useSuiteSelector(TpPlanSelectors.isGamificationDiscount);
  // The action goes out before goBack, so the store already holds it when the plans come back into
  // view. The discount needs no saving here.
  const take = (): void => {
    // A small plan is sold apart from the others.
    if (offerType === DISCOUNT_TYPE.PACKAGE_DISCOUNT) dispatch(showHideNudgeTpTrial(true));
    navigation.goBack();
  };
  return (
    <View style={styles.whole}>
      {discountApplied && (
        <>
          <View style={styles.confetti}>
            <LottieAnimation
              autoPlay
              loop={false}
              resizeMode="cover"
              source={GAME_IMAGES.confetti}
              style={styles.fill}
            />
          </View>
          <BaseText accessibilityRole="header" look={styles.title}>
            {strings.CONGRATULATIONS}
          </BaseText>
        </>
      )}
      <View style={styles.card}>
        <RevealedRearCard />
      </View>
      <GameButton
        onPress={take}
        testID="gameTakeOffer"
        title={discountApplied ? strings.TAKE_OFFER : strings.BACK_TO_PLANS}
      />
    </View>
  );
};

/**
 * The confetti covers the whole screen, so it has to let touches through to the button. The card
 * takes the height that is left over, which keeps the button at the lower edge.
 */
const styles = StyleSheet.create({
  whole: { flex: 1, paddingHorizontal: 24, paddingBottom: 24 },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { width: '100%', height: '100%' },
  title: { ...Headings.h28_500, color: COLORS.white, textAlign: 'center' },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
