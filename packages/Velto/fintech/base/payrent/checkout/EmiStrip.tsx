/*
 * Shows one line with a monthly instalment, which a press area leads on from. The plan comes from
 * the state, the chosen one before the longest; its duration and rate go with the amount to
 * getMonthlyInstalment, whose answer is kept in local state. Until a duration and an instalment
 * other than zero are known, the strip takes no room.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { useRzpCardNumber } from './useRzpCardNumber';

interface EmiStripProps {
  /** Rupees that are to be paid. */
  amount: number;
  /**
   * The strip only reports the press; where it leads is up to the caller.
   */
  onPress: () => void;
  fromSavedCard?: boolean;
}

/** What the chosen instalments are, or the lowest would be. Nothing, as long as nobody can tell. */
export const EmiStrip = ({ amount, onPress, fromSavedCard = false }: EmiStripProps) => {
  const chosen = useSuiteSelector(CheckoutSelectors.getSelectedEmiPlan);
  const longest = useSuiteSelector(CheckoutSelectors.getMaxDuration);
  const rzpKeyId = useSuiteSelector(CheckoutSelectors.apiKeyId);
  const { getMonthlyInstalment, sdkReady } = useRzpCardNumber({ rzpKeyId });
  const [instalment, setInstalment] = useState(0);
  // A chosen plan of 6 months wins over a longest one of 12. With neither, duration is 0, which
  // stops both the calculation and the drawing.
  const { duration = 0, interestRate = 0 } = chosen ?? longest ?? {};

  // As an effect event it stays out of the dependencies, so a new function on a later render
  // doesn't start the calculation again.
  const calculate = useEffectEvent(getMonthlyInstalment);
  useEffect(() => {
    // The wait for the SDK applies only where there is a key; without one the calculation starts
    // at once.
    if (!duration || (rzpKeyId && !sdkReady)) return;
    // Cleared when the inputs change or the strip goes, so a late answer for an old amount can't
    // overwrite the newer one.
    let isAwaited = true;
    void calculate(amount, duration, interestRate).then((rupees) => {
      if (isAwaited) setInstalment(rupees);
    });
    return () => {
      isAwaited = false;
    };
  }, [amount, duration, interestRate, rzpKeyId, sdkReady]);

  if (!duration || !instalment) return null;
  return (
    <View style={[styles.strip, fromSavedCard ? styles.onCard : styles.onPage]}>
      <RoleText kind="note" tone="quiet">
        {chosen ? checkoutStrings.chosenPlan(chosen.duration) : otherServicesStrings.emiAvailable}
      </RoleText>
      <PressArea hitSlop={8} onPress={onPress} style={styles.row}>
        <RoleText style={styles.text}>{otherServicesStrings.emiStripAmountText(instalment)}</RoleText>
        <KitImage
          source={COMMON_ICONS.arrowGreyDown}
          style={styles.chevron}
          tintColor={VELTO_COLORS.veryLightBlue}
        />
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { borderRadius: 12, paddingHorizontal: 12, paddingVertical: 10 },
  onPage: { backgroundColor: VELTO_COLORS.grey37 },
  onCard: { marginTop: 12, backgroundColor: VELTO_COLORS.white_012 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  text: { flexShrink: 1 },
  chevron: { width: 10, height: 10, transform: [{ rotate: '-90deg' }] },
});
