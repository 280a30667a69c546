/*
 * Congratulates the reader on a discount, with a banner, a gem that fades in while it grows, and
 * two lines of text from the offer in the store. The offer's fields are read as untyped data and
 * turned into text here. One shared value running from 0 to 1 drives both the fading and the
 * growing, so they end together.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { GRADIENT_COLORS, GRADIENT_CONST } from '../../kit/planGradients';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { useFirstName } from './headerContent';
import { headerStyles } from './headerStyles';

const APPEAR = { duration: 1000 };
/**
 * The gem ends slightly larger than its style says: 48 times 1.1 is 52.8. When the shared value is
 * at 0.5, its opacity is 0.5 and its scale 0.55.
 */
const FULL_SIZE = 1.1;

/** For who has won a discount in the card game. */
export const TpGamificationHeader = () => {
  const { offerMetaData } = useSuiteSelector(TpPlanSelectors.gamificationOfferData);
  const { lpHeaderText, lpSubText } = fieldsOf(offerMetaData);
  // Only the first two parts are used, the second in italics. Parts reading "You won" and "20%
  // off" give "You won 20% off", with the name and a comma in front if there is one. If the list
  // is no array, both are undefined and the title shows no offer text.
  const [first, second] = (Array.isArray(lpHeaderText) ? lpHeaderText : []).map((part) =>
    textOf(fieldsOf(part).text),
  );
  const name = useFirstName();
  const shown = useSharedValue(0);
  // The shared value keeps its identity between renders, so the gem appears once per mount and
  // does not start over when the offer or the name changes.
  useEffect(() => shown.set(withTiming(1, APPEAR)), [shown]);
  const appearing = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: shown.get() * FULL_SIZE }],
  }));

  return (
    <View style={headerStyles.content}>
      <Gradient
        colors={GRADIENT_COLORS.COLOR_1}
        end={GRADIENT_CONST.XY_10}
        start={GRADIENT_CONST.XY_00}
        style={styles.banner}
      >
        <BaseText look={styles.congratulations}>Congratulations</BaseText>
      </Gradient>
      <Animated.View style={[styles.picture, appearing]}>
        <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.gem} style={styles.gem} />
      </Animated.View>
      <BaseText accessibilityRole="header" look={headerStyles.title}>
        {name ? `${name}, ` : ''}
        {`${first ?? ''} `}
        <BaseText look={styles.italic}>{second}</BaseText>
      </BaseText>
      <BaseText look={headerStyles.text}>{textOf(lpSubText)}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', paddingHorizontal: 24, paddingVertical: 6, borderRadius: 16 },
  congratulations: { ...Titles.t14_500, color: COLORS.white },
  picture: { alignSelf: 'center' },
  gem: { width: 48, height: 48 },
  italic: { fontStyle: 'italic' },
});
