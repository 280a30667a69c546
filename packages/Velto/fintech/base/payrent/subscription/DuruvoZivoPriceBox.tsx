/*
 * Shows an introductory line and, in a box below it, the price in large figures and how long the
 * plan is valid. The price follows the rupee symbol just as it comes, without any formatting.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { SubscriptionDetails } from './DuruvoZivoActions';
import { subscriptionTexts } from './subscriptionTexts';

/** What the plan costs, and for how long. */
export const DuruvoZivoPriceBox = ({
  subscriptionDetails: { displayPrice = 0, validityInMonths = 0 } = EMPTY_STATE.OBJECT,
}: {
  /**
   * May be left out: the default object keeps the destructuring from failing on undefined, and
   * price and validity then count as 0. These defaults don't apply to null.
   */
  subscriptionDetails?: SubscriptionDetails;
}) => (
  <View style={styles.place}>
    <SimpleText style={styles.quiet} text={subscriptionTexts.estimatedMessage} type={textTypes.regular} />
    <View style={styles.box}>
      <View style={styles.price}>
        <SimpleText fontType="bold" style={styles.figures} text={`${SYMBOLS.RUPEE_SYMBOL}${displayPrice}`} />
        <SimpleText style={styles.white} text={subscriptionTexts.only} type={textTypes.regular} />
      </View>
      <SimpleText
        style={styles.quiet}
        text={subscriptionTexts.getValidityInMonths(validityInMonths)}
        type={textTypes.regular}
      />
    </View>
  </View>
);

/**
 * The place centres its children, so the box needs stretch to fill the width. The baseline setting
 * puts the small word on the same line as the foot of the 34-point figures.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 8 },
  box: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 2,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: COLORS.black18,
  },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  figures: { fontSize: 34, lineHeight: 42, color: VELTO_COLORS.pink_ff_5a },
  white: { color: COLORS.white },
  quiet: { color: VELTO_COLORS.grey167 },
});
