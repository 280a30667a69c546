/*
 * Shows a coloured strip that tells whether a boost succeeded or no credits are left, and animates
 * it in and out. The `show` prop drives one shared value between 0 and 1, from which opacity and
 * offset are both derived. The state `isShown` lags behind `show` on the way out, so the strip
 * stays mounted until its animation has had time to finish.
 */
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const LOOKS = {
  SUCCESS: {
    Icon: ThumbsUp,
    color: ROLES.light.success,
    ground: '#e9f8ef',
    title: SELLER_CONSTANTS.BOOSTED_SUCCESSFULLY,
    text: SELLER_CONSTANTS.CHANGES_WILL_REFLECT,
  },
  EXHAUSTED: {
    Icon: ThumbsDown,
    color: ROLES.light.danger,
    ground: '#fdecec',
    title: SELLER_CONSTANTS.YOU_HAVE_ZERO_CREDIT_BALANCE,
    text: SELLER_CONSTANTS.BUY_MORE_PACKAGES_TO_GET_CREDITS,
  },
};

const DELAY = 100;
const DURATION = 300;
const ABOVE = -60;

interface PromotionInfoBannerProps {
  show?: boolean;
  variant: keyof typeof LOOKS;
}

/** How a boost has gone. It slides down into its place, and leaves the same way. */
export const PromotionInfoBanner = ({ show = false, variant }: PromotionInfoBannerProps) => {
  const [isShown, setShown] = useState(show);
  // Set while rendering, so the strip is there before the effect starts its animation. The check
  // on `isShown` keeps this from looping.
  if (show && !isShown) setShown(true);
  const way = useSharedValue(0);
  // At 0 the strip is transparent and 60 above its place, at 0.5 half visible and 30 above, at 1
  // opaque and at rest.
  const moved = useAnimatedStyle(() => ({ opacity: way.get(), top: ABOVE * (1 - way.get()) }));
  useEffect(() => {
    const run = withTiming(Number(show), { duration: DURATION });
    // The way out has no delay, because the timer below unmounts after DURATION alone.
    way.set(show ? withDelay(DELAY, run) : run);
    if (show) return undefined;
    const timer = setTimeout(() => setShown(false), DURATION);
    // If `show` turns true again within those 300 ms, the pending timer must go, or it would hide
    // the strip that is coming back.
    return () => clearTimeout(timer);
  }, [show, way]);

  if (!isShown) return null;
  const { Icon, color, ground, title, text } = LOOKS[variant];
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      style={[styles.banner, { borderColor: color, backgroundColor: ground }, moved]}
      testID={`promotion-${variant}`}
    >
      <Icon color={color} size={16} />
      <RoleText style={styles.text}>
        <RoleText style={styles.title}>{title}</RoleText>
        {` ${text}`}
      </RoleText>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', columnGap: 8, padding: 10, borderWidth: 1, borderRadius: 8 },
  text: { flex: 1 },
  title: { fontFamily: FONTS.appFontBold },
});
