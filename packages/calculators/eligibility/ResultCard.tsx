/*
 * Draws the outcome of an eligibility or affordability sum. A Result is either an amount with its
 * wording and loan, or a refusal with a single text, and the presence of the refusal key decides
 * which card is drawn. The card does no sums and keeps no state; following the repayment link
 * hands the loan back through openPlan.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { CALCULATOR_IMAGES } from '../CALCULATOR_IMAGES';

/** What a person can pay for, with which loan, or why nothing. */
export type Result =
  { heading: string; amount: number; detail: string; loanAmount: number } | { refusal: string };

interface ResultCardProps {
  result: Result;
  /**
   * Gets loanAmount, not the amount in large type: for affordability that is the price of the
   * home, while the plan is about the loan alone.
   */
  openPlan: (loanAmount: number) => void;
  /**
   * Drawn last on the card, and left out with a refusal, so nobody is invited to go on with a loan
   * of nothing.
   */
  action?: ReactNode;
}

export const ResultCard = ({ result, openPlan, action }: ResultCardProps) => {
  // This check also narrows the type: below it, heading, amount, detail and loanAmount are known
  // to exist.
  if ('refusal' in result)
    return (
      <Card aria-live="polite" style={styles.card} testID="result">
        <SimpleText style={styles.refusal} type={textTypes.regular}>
          {result.refusal}
        </SimpleText>
      </Card>
    );
  // The link needs a loan above 0, as a home paid from savings has nothing to pay back. The
  // comparison also yields false rather than a bare 0, which React Native can't render outside a
  // text.
  return (
    <Card aria-live="polite" style={styles.card} testID="result">
      <View style={styles.panel}>
        <KitImage resizeMode="contain" source={CALCULATOR_IMAGES.affordCalcResult} style={styles.picture} />
      </View>
      <SimpleText style={styles.heading} type={textTypes.regular}>
        {result.heading}
      </SimpleText>
      <SimpleText fontType="medium" style={styles.amount} testID="result_amount" type={textTypes.larger}>
        {getFormattedPrice(result.amount)}
      </SimpleText>
      <View style={styles.divider} />
      <SimpleText fontType="medium" style={styles.centred} type={textTypes.large}>
        {result.detail}
      </SimpleText>
      {result.loanAmount > 0 && (
        <ActionButton
          buttonType="TEXT"
          containerStyle={styles.link}
          onPress={() => openPlan(result.loanAmount)}
          testID="result_plan"
          title="See how it is paid back"
          titleColor={COLORS.purple}
        />
      )}
      {action}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  panel: {
    alignSelf: 'stretch',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.lightGreen6,
    overflow: 'hidden',
  },
  picture: { width: scale(301), height: scale(128) },
  heading: { marginTop: 16, textAlign: 'center', color: COLORS.grey10 },
  amount: { marginTop: 6 },
  divider: { width: scale(178), height: 1, marginVertical: 12, backgroundColor: COLORS.grey12 },
  centred: { textAlign: 'center' },
  link: { marginTop: 14, marginBottom: 4 },
  refusal: { textAlign: 'center', lineHeight: 20 },
});
