/*
 * Shows one payment as three parts, of which the open one has its fields and the others fold to a
 * line of text. Whether a part is complete comes from the payrent state through one table of
 * checks, while the choice of the open part is local to the form, so completing a part by typing
 * doesn't fold it. The footer follows the first incomplete part: a continue button as long as
 * there is one, the pay bar as soon as there is none.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { ProtectionAddOn } from '../../insurance/ProtectionAddOn';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { AmountField } from '../categories/AmountField';
import { useJudgedAmount } from '../categories/useJudgedAmount';
import { getMaskedAccountNumber } from '../payment/payeeAccount';
import { SecurePayments } from '../shared/SecurePayments';
import type { PayrentState } from '../state/PayrentState';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { DuruvoZivoFormCheckbox } from './DuruvoZivoFormCheckbox';
import { FormPayBar } from './FormPayBar';
import { NUContinueButton } from './NUContinueButton';
import { PayeeSection } from './PayeeSection';
import { PayerName } from './PayerName';
import { PAGE_PADDING, PaymentPage } from './PaymentPage';
import { getIsAmountComplete, getIsPayeeComplete, getIsTooMuchForUpi } from './payeeRules';
import { usePayerName } from './useFilledName';
import { useFocusOnEntry } from './useFocusOnEntry';

/**
 * The order matters: getMissing takes the first incomplete part from here, so this is the way the
 * payer is led. The page below lays the parts out in the same order by hand.
 */
const PARTS = ['amount', 'payee', 'payer'] as const;
type Part = (typeof PARTS)[number];

const TITLES: Readonly<Record<Part, string>> = { amount: 'Amount', payee: 'Paying to', payer: 'Paid by' };

const IS_COMPLETE: Readonly<Record<Part, (state: PayrentState) => boolean>> = {
  amount: getIsAmountComplete,
  // An amount above the UPI limit counts against the payee and not the amount. Raising the amount
  // of a finished payment can therefore make the payee the missing part again.
  payee: (state) => getIsPayeeComplete(state) && !getIsTooMuchForUpi(state),
  payer: POCSelectors.getIsTenantNameValid,
};

/**
 * With a valid amount but neither payee nor payer this gives 'payee'. Undefined means that nothing
 * is missing, which brings the pay bar.
 */
const getMissing = (state: PayrentState): Part | undefined => PARTS.find((part) => !IS_COMPLETE[part](state));

const getPayeeText = (state: PayrentState): string => {
  // The same test chooses the branch in getIsPayeeComplete, so the line shows the account that is
  // being checked and not one left in the other form.
  const account = POCSelectors.getIsUpiValid(state)
    ? POCSelectors.getUpiInputValue(state)
    : getMaskedAccountNumber(POCSelectors.getAcctNumber(state));
  // Empty pieces are dropped, so a missing name leaves no blank first line. If both are empty the
  // result is '', which FormPart takes as nothing filled in.
  return [POCSelectors.getLandlordName(state), account].filter(Boolean).join('\n');
};

const TEXTS: Readonly<Record<Part, (state: PayrentState) => string>> = {
  amount: (state) => {
    const amount = POCSelectors.getAmount(state);
    // An empty amount is passed on as '' instead of being formatted, because FormPart compares
    // with '' to choose between adding and changing.
    return amount && getFormattedPrice(amount, true, false);
  },
  payee: getPayeeText,
  payer: POCSelectors.getTenantName,
};

interface FormPartProps {
  part: Part;
  isOpen: boolean;
  onOpen: () => void;
  /** Its fields. */
  children: ReactNode;
}

/** A line of the payment. A press on it brings its fields. */
const FormPart = ({ part, isOpen, onOpen, children }: FormPartProps) => {
  const { line } = useRoles();
  const text = useSuiteSelector(TEXTS[part]);
  // Sets the tone of the word on the closed line: text that isn't complete turns it to danger,
  // while an empty part keeps the accent tone and merely offers to be added.
  const isComplete = useSuiteSelector(IS_COMPLETE[part]);
  const title = <RoleText tone="quiet">{TITLES[part]}</RoleText>;
  return (
    <View style={[styles.part, { borderBottomColor: line }]}>
      {isOpen ? (
        <>
          {part === 'payee' && title}
          <View style={styles.fields}>{children}</View>
        </>
      ) : (
        <PressArea onPress={onOpen} style={styles.closed}>
          <View style={styles.texts}>
            {title}
            {text !== '' && (
              <RoleText kind="heading" accessibilityRole="text">
                {text}
              </RoleText>
            )}
          </View>
          <RoleText tone={isComplete || text === '' ? 'accent' : 'danger'}>
            {text === '' ? otherServicesStrings.add : otherServicesStrings.change}
          </RoleText>
        </PressArea>
      )}
    </View>
  );
};

interface PaymentFormProps {
  flow: PocPaymentFlow;
  title: string;
  /**
   * Handed on to PaymentPage, where leaving without a step asks the payer first.
   */
  step?: number;
  /** Whether the keyboard opens by itself. */
  autoFocus?: boolean;
  testID?: string;
}

/** The whole payment on a page. What is complete takes a line, and one part at a time is open to be changed. */
export const PaymentForm = ({ flow, title, step, autoFocus = true, testID }: PaymentFormProps) => {
  useJudgedAmount();
  usePayerName();
  const amountField = useRef<FieldControl>(null);
  const missing = useSuiteSelector(getMissing);
  // Only the first render reads the missing part. Later changes of it move nothing until a press,
  // and if everything is complete at the start, all parts begin closed.
  const [open, setOpen] = useState(missing);
  // With no part open this is true, so the continue button can be pressed. If the payer opens the
  // amount and clears it, it is false and the button is disabled until the amount is valid again.
  const isOpenPartComplete = useSuiteSelector((state) => !open || IS_COMPLETE[open](state));
  // Only the amount gets its focus from here; the payee section is given autoFocus and deals with
  // it itself.
  useFocusOnEntry(amountField, autoFocus && open === 'amount');

  // A single value holds the open part, so opening one closes the other.
  const partProps = (part: Part) => ({ part, isOpen: part === open, onOpen: () => setOpen(part) });
  return (
    <PaymentPage
      canChangeCategory
      footer={
        missing ? (
          <NUContinueButton
            ctaText={otherServicesStrings.continue}
            disabled={!isOpenPartComplete}
            onPress={() => setOpen(missing)}
          />
        ) : (
          <FormPayBar flow={flow} />
        )
      }
      step={step}
      testID={testID}
      title={title}
    >
      <FormPart {...partProps('amount')}>
        <AmountField ref={amountField} inset={PAGE_PADDING} />
      </FormPart>
      <FormPart {...partProps('payee')}>
        <PayeeSection autoFocus={autoFocus} />
      </FormPart>
      <FormPart {...partProps('payer')}>
        <PayerName />
      </FormPart>
      <View style={styles.addOns}>
        <DuruvoZivoFormCheckbox />
        <ProtectionAddOn />
      </View>
      <SecurePayments style={styles.secure} />
    </PaymentPage>
  );
};

const styles = StyleSheet.create({
  part: { borderBottomWidth: 1, paddingBottom: 12, marginBottom: 12 },
  fields: { marginTop: 12 },
  closed: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  texts: { flex: 1, gap: 2 },
  addOns: { gap: 12 },
  secure: { marginTop: 16 },
});
