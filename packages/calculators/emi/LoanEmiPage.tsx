/*
 * Collects a loan, its fee and any prepayments, and sends them to the graph screen. All inputs
 * write to one form state, while the rules and checks come from loanForm and are applied to the
 * current form. Submitting checks first, then navigates with the converted values, so the graph
 * gets only a form that passed. The chosen bank is kept apart, because it affects the rate and the
 * hint but isn't sent on.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { NavigationProp } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { EA } from '@tavreno/common/frame/analytics/events';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { SimpleText } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../analytics';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { CALCULATOR_ROUTES, type CalculatorParams } from '../CALCULATOR_ROUTES';
import { NumberField } from '../form/NumberField';
import { showFormMessage } from '../form/showFormMessage';
import { BankField } from '../offers/BankField';
import type { BankOffer } from '../offers/bankOffers';
import { useBankOffers } from '../offers/useBankOffers';
import { CalculatorPage } from '../page/CalculatorPage';
import {
  FEE_TYPES,
  feeRule,
  loanMessage,
  loanParams,
  withFeeType,
  type LoanForm,
  type LoanKind,
} from './loanForm';
import { PrePaymentFields } from './PrePaymentFields';

interface LoanEmiPageProps {
  title: string;
  kind: LoanKind;
  /**
   * Read on the first render only; a later change of this prop doesn't reset the form.
   */
  start: LoanForm;
  /** What the banks' offers are for: their rates are those of home loans. */
  offersCountFor: 'rate' | 'name';
  navigation: NavigationProp<CalculatorParams>;
  cardExtra?: ReactNode;
  children?: ReactNode;
}

/** The loan that the graph then shows. */
export const LoanEmiPage = ({
  title,
  kind,
  start,
  offersCountFor,
  navigation,
  cardExtra,
  children,
}: LoanEmiPageProps) => {
  const dispatch = useDispatch();
  // What is left besides the offers is passed straight to BankField.
  const { offers, ...loading } = useBankOffers();
  const [form, setForm] = useState(start);
  const [bank, setBank] = useState<BankOffer>();

  // Merges into the latest form, so changes made close together don't undo each other. A
  // prePayment of undefined overwrites the old one, which is how prepayments are removed.
  const set = (change: Partial<LoanForm>): void => setForm((current) => ({ ...current, ...change }));

  const choose = (offer: BankOffer): void => {
    setBank(offer);
    // Takes the first listed rate. A bank without rates leaves the typed rate alone, which is also
    // the case on a page where offers count for the name, as their rates are emptied below.
    const rate = offer.interest_rates[0]?.interest_rate;
    if (rate !== undefined) set({ interestRate: String(rate) });
  };

  const submit = (): void => {
    // A second press comes when the form has already been left.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    // Holds the first problem found, or an empty text when the form can be sent.
    const message = loanMessage(kind, form);
    if (message) {
      dispatch(showFormMessage(message));
      return;
    }
    trackEvent('calculator', EA.CLICKED, { element: 'calculate' });
    // Fees leave here as rupees: 0.5 percent of 50,00,000 goes on as 25,000, and a fixed fee as it
    // stands.
    navigation.navigate(CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION, loanParams(form));
    // Asked for after navigating, and skipped where the native module has no such method.
    if (isAndroid()) NewBridgeModule.processInAppReview?.(CALCULATOR_CONSTANTS.TRIGGER_4);
  };

  // Takes just the three names that LoanKind and LoanForm share, so one name finds the rule, the
  // text and the key to change.
  const renderNumber = (name: keyof LoanKind) => (
    <NumberField
      hasSlider
      onChange={(text) => set({ [name]: text })}
      rule={kind[name]}
      testID={name}
      text={form[name]}
    />
  );

  // The fee field is keyed by its type, so switching between percent and fixed mounts a new field
  // instead of reusing one set up for the other unit. The switch goes through withFeeType, which
  // also converts the fee: 0.5 percent of 50,00,000 becomes 25,000.
  return (
    <CalculatorPage title={title}>
      <Card extra={cardExtra} title="Your loan">
        <BankField
          {...loading}
          offers={
            offersCountFor === 'rate' ? offers : offers.map((offer) => ({ ...offer, interest_rates: [] }))
          }
          onChange={choose}
          value={bank}
        />
        {bank && offersCountFor === 'name' && (
          <SimpleText style={styles.hint}>
            {`Enter the rate that ${bank.bank} offers you for a personal loan.`}
          </SimpleText>
        )}
        {renderNumber('loanAmount')}
        {renderNumber('interestRate')}
        {renderNumber('tenure')}
        <View style={styles.fee}>
          <View style={styles.feeField}>
            <NumberField
              key={form.feeType}
              isNarrow
              onChange={(fee) => set({ fee })}
              rule={feeRule(kind, form)}
              testID="fee"
              text={form.fee}
            />
          </View>
          <View style={styles.feeType}>
            <Choice
              label="Fee type"
              onChange={(feeType) => setForm((current) => withFeeType(current, feeType))}
              options={FEE_TYPES}
              testID="fee_type"
              value={form.feeType}
            />
          </View>
        </View>
        <PrePaymentFields form={form} kind={kind} onChange={(prePayment) => set({ prePayment })} />
        <View style={styles.button}>
          <PrimaryButton onPress={submit} testID="calculate" title="Calculate EMI" />
        </View>
      </Card>
      {children}
    </CalculatorPage>
  );
};

const styles = StyleSheet.create({
  hint: { marginBottom: 8, color: COLORS.grey10 },
  fee: { flexDirection: 'row', alignItems: 'center' },
  feeField: { flex: 1 },
  feeType: { width: 148, marginLeft: 16 },
  button: { marginTop: 4 },
});
