/*
 * Shows the total cashback from the store and asks for it anew at each focus. When a new sum
 * arrives, the card remembers the one before it, so the number counts up from there and not from
 * zero. A sum that isn't known is drawn as a dash, to keep it apart from a true zero.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { CountUpNumber } from '../../shared/CountUpNumber';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponActions } from '../coupons/CouponActions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { RewardsSelectors } from '../RewardsSelectors';
import { useOnFocus } from '../useOnFocus';

/** Rupees. A larger rise takes its time. */
const SMALL_RISE = 50;

/** All that the payer has won, counting up to each new sum. */
export const TotalCashbackCard = () => {
  const dispatch = useDispatch();
  const total = useSuiteSelector(RewardsSelectors.getTotalCashback);
  const isKnown = useSuiteSelector(RewardsSelectors.isTotalCashbackKnown);
  // At mounting, the count starts from 0 even if the store already holds a sum. After that, `from`
  // is the sum that was last shown.
  const [count, setCount] = useState({ from: 0, to: total });
  // Set while rendering, so React renders again with the new pair before it draws the children. It
  // can't go round in circles, as `to` then equals the total. From 100 to 180 the pair becomes 100
  // and 180: a rise of 80 is above 50 and takes 2000 ms, while a rise to 130 takes 1000 ms. A fall
  // is negative and takes the short time too.
  if (count.to !== total) setCount({ from: count.to, to: total });
  useOnFocus(() => void dispatch(CouponActions.fetchTotalCashbackCoupon()));
  // A total of 0 doesn't reach the counter. It falls to the plain text, which reads ₹0 when the
  // sum is known and ₹ – when it isn't.
  return (
    <Gradient
      colors={[VELTO_COLORS.gunMetal00, VELTO_COLORS.dullLavender10, VELTO_COLORS.dullLavender70]}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={styles.card}
    >
      <KitImage resizeMode="cover" source={REWARDS_IMAGES.cashbackBg} style={styles.picture} />
      <KitImage source={REWARDS_IMAGES.cashbackCircle} style={styles.coin} />
      {total ? (
        <CountUpNumber
          end={total}
          fontFamily={FONTS.appFontMedium}
          formatNumber={false}
          prefix={SYMBOLS.RUPEE_SYMBOL}
          start={count.from}
          style={styles.amount}
          testID="total_cashback"
          time={count.to - count.from > SMALL_RISE ? 2000 : 1000}
        />
      ) : (
        <SimpleText
          fontType="medium"
          style={styles.amount}
          testID="total_cashback"
          text={`${SYMBOLS.RUPEE_SYMBOL}${isKnown ? 0 : ' –'}`}
          type={textTypes.large}
        />
      )}
      <SimpleText style={styles.label} text={otherServicesStrings.totalCashback} type={textTypes.regular} />
    </Gradient>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginHorizontal: 24,
    marginBottom: 16,
    paddingLeft: 11,
    paddingRight: 17,
    borderWidth: scale(1),
    borderColor: COLORS.white20,
    borderRadius: 10,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  coin: { width: 50, height: 44 },
  amount: { marginLeft: 16, color: COLORS.white, fontSize: 16, lineHeight: 19 },
  label: { marginLeft: 16, color: COLORS.white80 },
});
