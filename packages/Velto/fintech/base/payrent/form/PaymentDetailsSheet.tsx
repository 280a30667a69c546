/*
 * Shows in a sheet what the total consists of, with a row for each item, the total and a pay
 * button supplied by the caller. The caller owns the data and the toggles and opens or closes the
 * sheet through a ref handle. Each data row becomes a `FeeBreakupRow`, with its test ids and press
 * handler looked up by the row's id. Pressing a row only calls back, and the sheet shows the
 * result when new data comes in.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import { FeeBreakupRow } from './FeeBreakupRow';
import { PAY_BUTTON_TEST_IDS } from './PAY_BUTTON_TEST_IDS';
import type { PaymentDetails, PaymentDetailsRow } from './usePaymentDetailsData';

export interface PaymentDetailsSheetHandle {
  openModal: () => void;
  /** What follows the sheet, such as a payment, begins in `whenGone`. */
  closeModal: (whenGone?: () => void) => void;
}

interface PaymentDetailsSheetProps {
  ref?: Ref<PaymentDetailsSheetHandle>;
  data: PaymentDetails;
  /** The pay button under the rows. */
  renderCta: () => ReactNode;
  /** Takes the protection, or leaves it. */
  onProtectionPress: () => void;
  /** Takes the fee subscription, or leaves it. */
  onSubscriptionPress: () => void;
  source?: PocPaymentFlow;
  fromCheckoutScreen?: boolean;
  fromNewEditFlow?: boolean;
}

const IDS = PAY_BUTTON_TEST_IDS;

interface RowTestIds {
  leftTextTestID: string;
  rightTextTestID: string;
  ctaTestID?: string;
}

/**
 * Keyed by the row's id. The fee row has no button, so it has no `ctaTestID`. An id that isn't
 * listed here gives undefined, which spreads into the row as nothing.
 */
const ROW_TEST_IDS: Readonly<Record<string, RowTestIds>> = {
  convFees: { leftTextTestID: IDS.CONV_FEE_DETAILS_TEXT, rightTextTestID: IDS.CONV_FEE_DETAILS_AMOUNT },
  rentProtect: {
    leftTextTestID: IDS.RENT_PROTECT_DETAILS_TEXT,
    rightTextTestID: IDS.RENT_PROTECT_DETAILS_AMOUNT,
    ctaTestID: IDS.RENT_PROTECT_DETAILS_CTA,
  },
  cyberInsurance: {
    leftTextTestID: IDS.CYBER_SAFE_DETAILS_TEXT,
    rightTextTestID: IDS.CYBER_SAFE_DETAILS_AMOUNT,
    ctaTestID: IDS.CYBER_SAFE_DETAILS_CTA,
  },
  subscription: {
    leftTextTestID: IDS.CREDIT_PLUS_DETAILS_TEXT,
    rightTextTestID: IDS.CREDIT_PLUS_DETAILS_AMOUNT,
    ctaTestID: IDS.CREDIT_PLUS_DETAILS_CTA,
  },
};
const DISCOUNT_TEST_IDS = { leftTextTestID: IDS.DISCOUNT_TEXT, rightTextTestID: IDS.DISCOUNT_AMOUNT };

/**
 * The discount flag wins over the id, so a discount gets the same test ids whatever its id is.
 */
const testIdsOf = ({ id, isDiscount }: PaymentDetailsRow) =>
  isDiscount ? DISCOUNT_TEST_IDS : ROW_TEST_IDS[id];

/** What the total is made of, and the button that pays it. */
export const PaymentDetailsSheet = ({
  ref,
  data,
  renderCta,
  onProtectionPress,
  onSubscriptionPress,
}: PaymentDetailsSheetProps) => {
  const sheet = useSheet();
  const { open, close } = sheet;
  // The handle is rebuilt only when `open` or `close` changes. `whenGone` is passed on to the
  // sheet's `close`, so that the caller's next step waits for the closing and doesn't start with
  // the sheet still up.
  useImperativeHandle(ref, () => ({ openModal: open, closeModal: (whenGone) => close('caller', whenGone) }), [
    open,
    close,
  ]);
  // The total is taken from the fee data and not added up from the rows, so a struck-through
  // add-on needs no special care here.
  const { totalPayableAmount } = data.convenienceData;
  // Only the subscription has a handler of its own; another row that can be toggled falls back to
  // `onProtectionPress`.
  const toggles: Readonly<Record<string, () => void>> = { subscription: onSubscriptionPress };
  // `isApplied` has three meanings: undefined is a fixed item without a button, true can be
  // removed and false can be added. A `rentProtect` row with false isn't in `toggles`, so its
  // button calls `onProtectionPress`. `onPress` stands after the spreads so that this choice
  // holds.
  return (
    <Sheet
      dark
      footer={<View style={styles.button}>{renderCta()}</View>}
      header={
        <RoleText kind="heading" testID={IDS.HEADER}>
          {otherServicesStrings.paymentDetails}
        </RoleText>
      }
      headerStyle={styles.header}
      sheet={sheet}
    >
      <View style={styles.rows} testID={IDS.MODAL}>
        {data.rows.map((row) => (
          <FeeBreakupRow
            key={row.id}
            {...row}
            {...testIdsOf(row)}
            onPress={row.isApplied === undefined ? undefined : (toggles[row.id] ?? onProtectionPress)}
          />
        ))}
        <View style={styles.total}>
          <RoleText kind="heading">{otherServicesStrings.total}</RoleText>
          <RoleText kind="heading" testID={IDS.MODAL_TOTAL_PAY_TEXT}>
            {getFormattedPrice(totalPayableAmount, true, false)}
          </RoleText>
        </View>
      </View>
    </Sheet>
  );
};

/**
 * The sheet is drawn dark whatever the look around it, so the line above the total takes its
 * colour from the dark roles directly.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 8 },
  rows: { paddingHorizontal: 16 },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 8,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: ROLES.dark.line,
  },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
});
