/*
 * Shows an alert while the amount is above what a UPI id can take, and nothing otherwise; the
 * check and the limit both come from payeeRules.
 */
import { StyleSheet } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getIsTooMuchForUpi, MAX_UPI_AMOUNT } from './payeeRules';

/**
 * Formatted once, when the module loads, from the same constant that getIsTooMuchForUpi compares
 * with, so the text and the rule can't drift apart.
 */
const LIMIT = getFormattedPrice(MAX_UPI_AMOUNT, true, false);

/** Says why this payee can't get so much, and what helps. */
export const UpiLimitNotice = () =>
  useSuiteSelector(getIsTooMuchForUpi) ? (
    <RoleText accessibilityRole="alert" style={styles.notice} tone="danger">
      {`A UPI ID takes up to ${LIMIT}. Pay to a bank account, or change the amount.`}
    </RoleText>
  ) : null;

const styles = StyleSheet.create({ notice: { marginBottom: 12 } });
