/*
 * Draws a bar that shrinks while the discount runs out, with the amount and the minutes left on
 * top. The end, the length and the amount come from the store; only the clock and the measured
 * width are kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getOfferAmount, getOfferEnd, getOfferTime } from './exitOffer';
import { spinColorsArr, spinStrings } from './spinStrings';
import { getRemainingWidth } from './spinUtils';

const TICK = 1000;
const MINUTE = 60_000;

/** How long the discount from the wheel still holds. Nothing without one. */
export const ExitOfferTimer = () => {
  const end = useSuiteSelector(getOfferEnd);
  const total = useSuiteSelector(getOfferTime);
  const amount = useSuiteSelector(getOfferAmount);
  const [now, setNow] = useState(Date.now);
  // Zero until the first layout, as the width of the gradient is worked out from the measured bar.
  const [width, setWidth] = useState(0);
  useEffect(() => {
    if (!end) return undefined;
    // Each tick reads the clock instead of taking off a second, so late or skipped ticks don't add
    // up to an error.
    const ticking = setInterval(() => setNow(Date.now()), TICK);
    return () => clearInterval(ticking);
  }, [end]);
  if (!end) return null;
  // Kept between 0 and total. The clock may be older than the offer: if it was read 20 s before a
  // 600 s offer began, 620 s would be left until the next tick. Minutes are rounded up, so 90 s
  // reads as 2.
  const left = Math.min(total, Math.max(0, end - now));
  return (
    <View
      accessible
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.bar}
      testID="exitOfferTimer"
    >
      <Gradient
        colors={spinColorsArr.progress}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={[styles.left, { width: getRemainingWidth(width, total, left) }]}
      />
      <BaseText look={styles.text}>
        <BaseText look={styles.amount}>{getFormattedPrice(amount, true, false)}</BaseText>
        {spinStrings.expiresIn(Math.ceil(left / MINUTE))}
      </BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: VELTO_COLORS.black_18,
  },
  left: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  text: { ...TEXT_STYLES.body, color: VELTO_COLORS.white },
  amount: { fontFamily: TEXT_STYLES.heading.fontFamily, color: spinColorsArr.discountText[1] },
});
