/*
 * Lets a user add, change or remove prepayments on the EMI form. Nothing is stored here: the
 * presence of prePayment in the form decides between the single add row and the open fields, and
 * each change goes back as a whole new value for the page to merge. The limits on amount and date
 * depend on the rest of the form, so they are worked out again on each render.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { CALCULATOR_IMAGES } from '../CALCULATOR_IMAGES';
import { NumberField } from '../form/NumberField';
import { PRE_PAYMENT_FREQUENCIES } from '../sums/emi';
import {
  dateMessage,
  getNextMonthStart,
  lastPrePayment,
  prePaymentRule,
  type LoanForm,
  type LoanKind,
} from './loanForm';

interface PrePaymentFieldsProps {
  kind: LoanKind;
  form: LoanForm;
  /**
   * Gets the complete prepayment, not just the changed part; undefined removes it.
   */
  onChange: (prePayment: LoanForm['prePayment']) => void;
}

/** One row while there are none; then what is paid, how often and from when. */
export const PrePaymentFields = ({ kind, form, onChange }: PrePaymentFieldsProps) => {
  // Must stay above the early return, since React needs the same hooks in the same order on every
  // render.
  const dates = useRef<DatePickerHandle>(null);
  const { prePayment } = form;

  // Adding fills in all three values at once, so the open fields never meet a half-filled
  // prepayment. The date starts at the first of next month, the earliest the picker offers.
  if (!prePayment)
    return (
      <PressArea
        onPress={() => onChange({ amount: '10,000', frequency: 'Monthly', startDate: getNextMonthStart() })}
        style={styles.row}
        testID="prepayment_add"
      >
        <KitImage source={CALCULATOR_IMAGES.addIcon} style={styles.add} />
        <SimpleText fontType="medium" style={styles.action} type={textTypes.regular}>
          Add prepayments
        </SimpleText>
      </PressArea>
    );

  // Checked on each render because the date can become too late without being touched. Cutting the
  // tenure to 1 year on 31 December 2026 makes 30 November 2027 the last day, so a stored date of
  // 1 December 2027 is kept but marked as wrong.
  const problem = dateMessage(form);
  // Each handler copies the current prepayment and replaces one value, so the other two survive.
  // The highest amount is the loan itself, or the largest loan of this kind while the loan amount
  // is wrong. The picker is opened through its ref, at the stored date.
  return (
    <View style={styles.open}>
      <PressArea onPress={() => onChange(undefined)} style={styles.row} testID="prepayment_delete">
        <KitImage source={CALCULATOR_IMAGES.deleteIcon} style={styles.delete} />
        <SimpleText fontType="medium" style={styles.action} type={textTypes.regular}>
          Remove prepayments
        </SimpleText>
      </PressArea>
      <NumberField
        onChange={(amount) => onChange({ ...prePayment, amount })}
        rule={prePaymentRule(kind, form)}
        testID="prepayment_amount"
        text={prePayment.amount}
      />
      <Choice
        label="How often"
        onChange={(frequency) => onChange({ ...prePayment, frequency })}
        options={PRE_PAYMENT_FREQUENCIES}
        testID="prepayment_frequency"
        value={prePayment.frequency}
      />
      <PressArea
        accessibilityLabel={`First prepayment: ${formatTimeStampToDate(prePayment.startDate)}`}
        onPress={() => dates.current?.show(prePayment.startDate)}
        style={styles.date}
        testID="prepayment_date"
      >
        <SimpleText style={styles.label}>First prepayment</SimpleText>
        <View style={[styles.dateLine, problem !== '' && styles.wrong]}>
          <SimpleText style={styles.dateText} type={textTypes.regular}>
            {formatTimeStampToDate(prePayment.startDate)}
          </SimpleText>
          <KitImage source={COMMON_ICONS.chevronDownIcon} style={styles.chevron} />
        </View>
      </PressArea>
      {problem !== '' && (
        <SimpleText role="alert" style={styles.problem}>
          {problem}
        </SimpleText>
      )}
      <DatePickerModal
        ref={dates}
        maximumDate={lastPrePayment(form)}
        minimumDate={getNextMonthStart()}
        onDateSelect={(startDate) => onChange({ ...prePayment, startDate })}
        resourceId="prepayment_calendar"
      />
    </View>
  );
};

/**
 * The wrong style is listed after dateLine where they are combined, so its red border colour wins.
 */
const styles = StyleSheet.create({
  open: { marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  add: { width: scale(16), height: scale(16), marginRight: 10 },
  delete: { width: scale(13), height: scale(16), marginRight: 10 },
  action: { color: COLORS.purple },
  date: { marginTop: 16 },
  label: { color: COLORS.grey4 },
  dateLine: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: COLORS.black10,
  },
  dateText: { flex: 1 },
  chevron: { width: 14, height: 14 },
  wrong: { borderColor: COLORS.red },
  problem: { marginTop: 4, textAlign: 'right', color: COLORS.red },
});
