/*
 * Chooses what stands between the validity row and the plan heads: a coupon banner, a blank
 * spacer, the countdown or nothing. The applied coupon comes from useTP, the banner's template and
 * the won discount from the store. The checks run in a fixed order, and the first that fits
 * decides.
 */
import { StyleSheet, View } from 'react-native';
import { TimerGradientBackground } from '@tavreno/common/domain/countdown/TimerGradientBackground';
import { replaceAll } from '@tavreno/common/shared/strings/replaceAll';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { countdownOfPlans } from '../countdown/countdownOfPlans';
import { ImprovedTimer } from '../countdown/ImprovedTimer';
import { hasWonDiscount } from '../game/hasWonDiscount';
import { useTP } from '../kit/useTP';
import { getCouponDisplayText } from '../state/ConfigDataSelectors';
import { getCouponMetaData } from '../state/coupons';

const CouponAppliedBanner = ({ title }: { title: string }) => (
  <TimerGradientBackground style={styles.banner}>
    <Gradient colors={[COLORS.white10, COLORS.white0]} style={StyleSheet.absoluteFill} />
    <BaseText look={styles.title}>{title}</BaseText>
  </TimerGradientBackground>
);

/** What lowers the prices below it: a coupon, or else the countdown. */
export const TimerWrapper = () => {
  const { state, timerDiscount } = useTP();
  const { couponMetaInfo, isPgService } = state;
  const hasWon = useSuiteSelector(hasWonDiscount);
  const template = useSuiteSelector(getCouponDisplayText);
  const { value } = fieldsOf(getCouponMetaData(couponMetaInfo));
  // Puts the coupon's value in place of the discount_value placeholder. A missing value leaves
  // that place empty, while 0 is kept as "0" because ?? replaces only null and undefined.
  const banner = replaceAll(template, { '<discount_value>': String(value ?? '') });

  // An applied coupon with a banner text comes first, even over a won discount. Without that text,
  // a running timer discount leaves just a spacer; with neither, the coupon falls through to the
  // checks below.
  if (couponMetaInfo) {
    if (banner) return <CouponAppliedBanner title={banner} />;
    if (timerDiscount) return <View style={styles.empty} />;
  }
  // Reached without a coupon, or with one that had nothing to show. A won discount then hides the
  // countdown.
  if (hasWon) return null;
  return (
    <View style={styles.timer}>
      <ImprovedTimer {...countdownOfPlans(isPgService)} isDarkTheme />
    </View>
  );
};

/**
 * The spacer keeps 18 of height, where returning null would close the gap.
 */
const styles = StyleSheet.create({
  banner: { marginTop: 5, padding: 10 },
  title: { ...Titles.t14_500, fontWeight: '600', color: COLORS.white, textAlign: 'center' },
  empty: { height: 18 },
  timer: { marginHorizontal: 12 },
});
