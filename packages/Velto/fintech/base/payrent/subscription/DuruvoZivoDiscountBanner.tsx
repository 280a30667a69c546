/*
 * Puts two texts together from the plan's details: the discount in percent, and below it the most
 * that can be saved over the plan's months. The second appears only when maxDiscount is above 0,
 * and a missing one counts as 0. The figures are nested inside the outer text, so that they flow
 * and wrap with the words around them.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings as words } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { SubscriptionDetails } from './DuruvoZivoActions';

/** How much the plan takes off the fees. */
export const DuruvoZivoDiscountBanner = ({
  subscriptionDetails: { discount, maxDiscount = 0, validityInMonths },
}: {
  /**
   * A missing discount or validityInMonths is written as 0, so the caller should draw the banner
   * only once the plan is known.
   */
  subscriptionDetails: SubscriptionDetails;
}) => (
  <View style={styles.banner}>
    <SimpleText style={styles.text} text={words.get} type={textTypes.large}>
      <SimpleText fontType="medium" style={styles.large} text={String(discount ?? 0)} />
      <SimpleText fontType="medium" style={styles.large} text={words.percent} />
      {words.onTheConvenience}
    </SimpleText>
    {maxDiscount > 0 && (
      <SimpleText style={styles.text} text={words.saveUpto} type={textTypes.regular}>
        <SimpleText
          fontType="bold"
          style={styles.text}
          text={getFormattedPrice(maxDiscount, true, false)}
          type={textTypes.regular}
        />
        {` in ${validityInMonths ?? 0} ${words.months}`}
      </SimpleText>
    )}
  </View>
);

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 6 },
  text: { textAlign: 'center', color: COLORS.white },
  large: { fontSize: 18, lineHeight: 24, color: COLORS.white },
});
