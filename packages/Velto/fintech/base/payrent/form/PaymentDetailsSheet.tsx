import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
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

const CLOSE_DISTANCE = 100;
const IDS = PAY_BUTTON_TEST_IDS;

interface RowTestIds {
  leftTextTestID: string;
  rightTextTestID: string;
  ctaTestID?: string;
}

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
  const { bottom } = useDeviceInsets();
  const sheet = useSheet();
  const { open, close } = sheet;
  useImperativeHandle(ref, () => ({ openModal: open, closeModal: (whenGone) => close('caller', whenGone) }), [
    open,
    close,
  ]);
  const { totalPayableAmount } = data.convenienceData;
  const toggles: Readonly<Record<string, () => void>> = { subscription: onSubscriptionPress };
  return (
    <SheetWindow sheet={sheet}>
      <DarkLook value>
        <SheetBackdrop onPress={() => close('outside')} sheet={sheet} style={styles.backdrop} />
        <SheetPanel sheet={sheet} style={[styles.panel, { maxHeight: 0.9 * getHeight() }]}>
          <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet} style={styles.grip}>
            <DragHandle color={VELTO_COLORS.white35} />
            <RoleText kind="heading" testID={IDS.HEADER}>
              {otherServicesStrings.paymentDetails}
            </RoleText>
          </SheetGrip>
          <ScrollView style={styles.rows} testID={IDS.MODAL}>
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
          </ScrollView>
          <View style={[styles.button, { paddingBottom: 16 + bottom }]}>{renderCta()}</View>
        </SheetPanel>
      </DarkLook>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: VELTO_COLORS.black75 },
  panel: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ROLES.dark.card,
    overflow: 'hidden',
  },
  grip: { paddingHorizontal: 16, paddingBottom: 8 },
  rows: { flexGrow: 0, paddingHorizontal: 16 },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 8,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: ROLES.dark.line,
  },
  button: { paddingHorizontal: 16 },
});
