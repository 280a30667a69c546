/*
 * Shows a discounted price with a countdown, a price breakdown and the choice to buy or leave. One
 * clock value, the seconds left until the end time, drives the whole view: while it runs, the
 * reduced price and the discount row show, and at zero the same render falls back to the earlier
 * price. The buy button is keyed by the sum to pay, so React mounts a new one when that sum
 * changes.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Buttons, Headings, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { priceWithSymbol } from '../kit/planFormats';
import { TpPriceRow } from '../kit/TpPriceRow';
import type { OfferedPrice } from './buyAgain';
import { DropOffButton } from './DropOffButton';
import { purchaseStrings as texts } from './purchaseStrings';

const MINUTE = 60;

/**
 * Splits whole, non-negative seconds into two padded parts: 125 gives 02 min 05 sec. There is no
 * hours part, so 3700 reads 61 min 40 sec. The accessible wrapper makes the label and digits one
 * element for screen readers.
 */
const TimeLeft = ({ seconds }: { seconds: number }) => (
  <View accessible style={styles.time} testID="tpDropOffTime">
    <BaseText look={styles.note}>{texts.offerEnds}</BaseText>
    <View style={styles.pill}>
      <BaseText look={styles.digits}>{String(Math.floor(seconds / MINUTE)).padStart(2, '0')}</BaseText>
      <BaseText look={styles.unit}>min</BaseText>
      <BaseText look={styles.digits}>{String(seconds % MINUTE).padStart(2, '0')}</BaseText>
      <BaseText look={styles.unit}>sec</BaseText>
    </View>
  </View>
);

interface DropOffOfferProps {
  /**
   * Holds the offer and two full price sets, one without it and one with it; both are needed
   * because the view can switch while it is open.
   */
  price: OfferedPrice;
  /** When the offer ends, in milliseconds. */
  endsAt: number;
  /** What stands above the price. */
  header: ReactNode;
  /**
   * Receives true while the offer runs and false once it has ended, so the caller must order at
   * the price last shown.
   */
  onBuy: (withOffer: boolean) => void;
  onLeave: () => void;
}

/** What the plan costs now, and for how long. */
export const DropOffOffer = ({
  price: { offer, before, after },
  endsAt,
  header,
  onBuy,
  onLeave,
}: DropOffOfferProps) => {
  // Pads the end of the scrolled content, so the last link can be scrolled clear of the device's
  // bottom inset.
  const { bottom } = useDeviceInsets();
  const secondsLeft = useSecondsUntil(endsAt);
  // Only exactly zero ends the offer, so this relies on the countdown stopping there.
  const isOver = secondsLeft === 0;
  // Add-ons, GST, the total and the button title all read from this one set, which keeps them in
  // step when the offer ends.
  const now = isOver ? before : after;
  // The discount before GST, matching the plan row, which shows the earlier price without GST.
  // With 1000 before and 800 after, the rows read 1000 and −200. Once the offer ends the discount
  // row goes, and the plan row already agrees with the restored price.
  const taken = before.discountedPriceWithoutGst - after.discountedPriceWithoutGst;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }} showsVerticalScrollIndicator={false}>
      {header}
      <View style={styles.prices}>
        {!isOver && (
          <BaseText look={styles.old} testID="tpDropOffOldPrice">
            {priceWithSymbol(before.finalPriceWithGst)}
          </BaseText>
        )}
        <BaseText look={styles.new}>{priceWithSymbol(now.finalPriceWithGst)}</BaseText>
      </View>
      {isOver ? (
        <BaseText look={styles.note}>{texts.offerIsOver}</BaseText>
      ) : (
        <TimeLeft seconds={secondsLeft} />
      )}
      <View style={styles.box}>
        <TpPriceRow
          isBottomSpace
          price={priceWithSymbol(before.discountedPriceWithoutGst)}
          title={texts.plan}
        />
        {!isOver && (
          <TpPriceRow
            isBottomSpace
            isSubtractive
            price={`−${priceWithSymbol(taken)}`}
            title={texts.extraDiscount(offer.discount)}
          />
        )}
        {now.addOnsPrice > 0 && (
          <TpPriceRow isBottomSpace price={priceWithSymbol(now.addOnsPrice)} title={texts.addOns} />
        )}
        <TpPriceRow isBottomLine price={priceWithSymbol(now.totalApplyingGst)} title={texts.gst} />
        <TpPriceRow
          isFinal
          price={priceWithSymbol(now.finalPriceWithGst)}
          style={styles.total}
          title={texts.toPay}
        />
      </View>
      <DropOffButton
        key={now.finalPriceWithGst}
        onPress={() => onBuy(!isOver)}
        testID="tpDropOffBuy"
        title={texts.pay(priceWithSymbol(now.finalPriceWithGst))}
      />
      <PressArea onPress={onLeave} style={styles.leave} testID="tpDropOffLeave">
        <BaseText look={styles.link}>{texts.noThanks}</BaseText>
      </PressArea>
    </ScrollView>
  );
};

/**
 * Tabular digits share one width, so the time pill does not shift as the seconds change.
 */
const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, marginTop: 16 },
  old: { ...SubTitles.s16_400, color: Generic.white60, textDecorationLine: 'line-through' },
  new: { ...Headings.h28_500, color: COLORS.white },
  note: { ...SubTitles.s12_400, color: Generic.white80, textAlign: 'center' },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: '#12603f',
  },
  digits: { ...Titles.t14_500, fontVariant: ['tabular-nums'], color: COLORS.white },
  unit: { ...SubTitles.s12_400, fontSize: 8, color: COLORS.white },
  box: {
    marginVertical: 20,
    paddingHorizontal: 15,
    paddingVertical: 20,
    borderRadius: 10,
    backgroundColor: COLORS.whiteOpac1,
  },
  total: { marginTop: 10 },
  leave: { alignSelf: 'center', marginTop: 8, padding: 8 },
  link: { ...Buttons.b14_400_u, color: Generic.white60 },
});
