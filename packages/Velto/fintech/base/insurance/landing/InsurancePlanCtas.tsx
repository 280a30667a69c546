/*
 * Draws the buttons below a plan: one for the plan that renews itself, with its monthly price, and
 * one for buying it once. The store says whether renewing is on at all, and the data brings the
 * texts and the monthly amounts. What a press does is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { PlanCtaData } from '../insurancePlans';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { insurancePlanIdMapper } from '../insuranceTypes';

interface InsurancePlanCtasProps {
  data: PlanCtaData;
  /** For the plan that renews itself. */
  onSelectPrimaryCta: () => void;
  onBuyOnce: () => void;
  /**
   * Left out, it excludes nothing: the button for renewing then hangs on the other two conditions
   * alone.
   */
  insurancePlanId?: number | null;
}

/** Of a price that is missing only the sign stands there. */
const rupees = (amount: number): string =>
  amount ? getFormattedPrice(amount, true, false) : SYMBOLS.RUPEE_SYMBOL;

/** The two ways to have a plan: renewed by itself, where that is possible, and once. */
export const InsurancePlanCtas = ({
  data: { primaryCta, secondaryCta, subTitle, nextScreen },
  onSelectPrimaryCta,
  onBuyOnce,
  insurancePlanId = null,
}: InsurancePlanCtasProps) => {
  const { tint } = useRoles();
  const isRenewing = useSuiteSelector(InsuranceSelectors.getInsuranceRenewalEnabled);
  // Only the first option counts. An empty list gives undefined here, which has to be caught
  // before its amounts are read.
  const [option] = nextScreen.options;
  // All three must hold, so RENT_PROTECT_365 can only be bought once, even where an option came
  // with it. The check of the option also narrows its type for the button below.
  const hasPrimary =
    isRenewing && option !== undefined && insurancePlanId !== insurancePlanIdMapper.RENT_PROTECT_365;
  // Marks the main choice. It goes to renewing where that is offered and otherwise to buying once,
  // so exactly one button is filled.
  const filled = { backgroundColor: VELTO_COLORS.purple };
  return (
    <View style={styles.buttons}>
      {hasPrimary && (
        <PressArea onPress={onSelectPrimaryCta} style={[styles.button, filled]} testID="insurance_auto_renew">
          <RoleText kind="button" style={styles.text}>
            {`${primaryCta} `}
            <RoleText style={styles.struck}>{rupees(option.monthlyActualAmount)}</RoleText>
            {` ${rupees(option.monthlyDiscountedAmount)}/Month.`}
          </RoleText>
        </PressArea>
      )}
      <PressArea
        onPress={onBuyOnce}
        style={[styles.button, hasPrimary ? { backgroundColor: tint } : filled]}
        testID="insurance_buy_once"
      >
        <RoleText kind="button" style={styles.text} tone={hasPrimary ? 'accent' : 'text'}>
          {secondaryCta}
        </RoleText>
        {subTitle !== '' && (
          <RoleText kind="note" style={styles.text} tone={hasPrimary ? 'accent' : 'text'}>
            {subTitle}
          </RoleText>
        )}
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  button: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  text: { textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
