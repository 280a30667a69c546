/*
 * Draws the small labels on reward cards: when the cashback expires or has expired, and whether it
 * was claimed. Two badges get their date as a prop; the other three get an order id and read the
 * card from the store through one shared hook, and the ones that need a date or a number of days
 * draw nothing without it. The words pass through one text component, so font, size and centring
 * are set in a single place and a badge adds only what differs.
 */
import Clock3 from 'lucide-react-native/icons/clock-3';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientPositionConstants } from '@tavreno/common/ui/surfaces/GradientPositionConstants';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponSelector } from '../coupons/CouponSelector';
import { giftCardClColorsJackpot, giftCardUnExInColors, type CouponCardRecord } from '../rewardCards';

type Id = number | string;

const ACROSS = { start: GradientPositionConstants.XY_10, end: GradientPositionConstants.XY_11 };

/**
 * The badges take fields straight out of the result, so the selector has to give back an object
 * for any order id, even when its fields are empty.
 */
const useCardOfOrder = (orderId: Id): CouponCardRecord =>
  useSuiteSelector((state) => CouponSelector.getCardOfOrder(state, orderId));

const BadgeText = ({
  lines = 1,
  style,
  text,
}: {
  /**
   * Badges with a full date ask for two lines; the others have to fit on one.
   */
  lines?: number;
  /**
   * Comes after the shared style in the array, so its values win: `yellow` turns the white,
   * centred text into a yellow one on the left.
   */
  style?: StyleProp<TextStyle>;
  text: string;
}) => (
  <SimpleText
    fontType="medium"
    numberOfLines={lines}
    style={[styles.text, style]}
    text={text}
    type={textTypes.smaller}
  />
);

const TextBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

export const ExpiredOnBadge = ({ expirationDate }: { expirationDate: number }) => (
  <TextBox>
    <BadgeText
      lines={2}
      style={styles.expired}
      text={otherServicesStrings.expiredOn(getHumanReadableDate(expirationDate))}
    />
  </TextBox>
);

export const ExpiresOnBadge = ({ expirationDate }: { expirationDate: number }) => (
  <TextBox>
    <BadgeText lines={2} text={otherServicesStrings.expiresOn(getHumanReadableDate(expirationDate))} />
  </TextBox>
);

/**
 * Today and tomorrow have words of their own: 0 gives `expiresToday`, 1 gives `expiresTom`, and 5
 * goes on to `expiresIn(5)`.
 */
const expiryText = (days: number): string => {
  if (days === 0) return otherServicesStrings.expiresToday;
  return days === 1 ? otherServicesStrings.expiresTom : otherServicesStrings.expiresIn(days);
};

/** There is little time left. `coupon` is the look on a picture. */
export const ExpiresInBadge = ({ orderId, coupon = false }: { orderId: Id; coupon?: boolean }) => {
  const { noOfDaysLeftForExpiry: days } = useCardOfOrder(orderId);
  // Tests for null and undefined only. Zero days is a real value, and a plain truth test would
  // hide the badge on the last day.
  if (days == null) return null;
  const text = expiryText(days);
  // The look on a picture is laid over the bottom of its parent and takes no room; the other one
  // is a strip in the normal flow, as wide as its parent.
  return coupon ? (
    <View style={styles.onPicture}>
      <Clock3 color={COLORS.yellow5} size={12} />
      <BadgeText style={styles.yellow} text={text} />
    </View>
  ) : (
    <Gradient {...ACROSS} colors={giftCardUnExInColors} style={styles.soon}>
      <Clock3 color={COLORS.white} size={10} />
      <BadgeText text={text} />
    </Gradient>
  );
};

export const ClaimedBadge = ({ orderId, isClaimed = false }: { orderId: Id; isClaimed?: boolean }) => {
  const { jackpotCard } = useCardOfOrder(orderId);
  const { claimed, redeemed } = otherServicesStrings;
  // The jackpot look goes first: such a card reads `redeemed` whatever `isClaimed` says. The flag
  // only chooses the word on the other cards.
  return jackpotCard ? (
    <Gradient {...ACROSS} colors={giftCardClColorsJackpot} style={styles.jackpot}>
      <BadgeText style={styles.dark} text={redeemed} />
    </Gradient>
  ) : (
    <BadgeText style={styles.redeemed} text={isClaimed ? claimed : redeemed} />
  );
};

/** Its cashback was claimed, and ran out. */
export const ClaimedExpiredBadge = ({ orderId }: { orderId: Id }) => {
  const { expirationDate, jackpotCard } = useCardOfOrder(orderId);
  if (expirationDate == null) return null;
  // On a jackpot card the second style replaces just the background; padding and corners still
  // come from `veil`.
  return (
    <View style={[styles.veil, jackpotCard && styles.veilOnGold]}>
      <BadgeText text={otherServicesStrings.expiredOnPower(getHumanReadableDate(expirationDate))} />
    </View>
  );
};

/**
 * Stands below the components that use it. That works because they read it while rendering, after
 * the module has been evaluated.
 */
const styles = StyleSheet.create({
  text: { color: COLORS.white, letterSpacing: 0.2, textAlign: 'center' },
  expired: { color: COLORS.whiteRgb07 },
  yellow: { maxWidth: '90%', color: COLORS.yellow5, textAlign: 'left' },
  dark: { color: COLORS.black2 },
  redeemed: { color: COLORS.lightGreen_4B },
  box: { minHeight: 20, justifyContent: 'center', paddingHorizontal: 8 },
  soon: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 20,
  },
  onPicture: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
  },
  jackpot: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8 },
  veil: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, backgroundColor: COLORS.grey_6F },
  veilOnGold: { backgroundColor: COLORS.purple_6B },
});
