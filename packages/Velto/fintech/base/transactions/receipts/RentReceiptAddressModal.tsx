/*
 * Collects a month and a property address and asks for a rent receipt to be made from them.
 * Submitting checks the address, marks the button busy and dispatches the request with a callback.
 * That callback either closes the sheet and opens the receipt in the browser, or leaves the sheet
 * up with an error so that the payer can try again with what was entered.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { generateNewRentReceipt } from '../../payrent/support/supportActions';
import type { TransactionOrder } from '../transactionRecord';
import { transactionStrings } from '../transactionStrings';
import { getPrevCurNextMonth, RentMonthChooser, type MonthItem } from './RentMonthChooser';

interface RentReceiptAddressModalProps {
  order: TransactionOrder;
  /** Once the sheet is gone. */
  onClose: () => void;
}

/** A rent receipt is made for a month and an address. It opens as soon as it is there. */
export const RentReceiptAddressModal = ({ order, onClose }: RentReceiptAddressModalProps) => {
  const dispatch = useDispatch();
  const { card, quiet } = useRoles();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  // Fixed at the first render: the payment date, else the creation date, else now. Later renders
  // keep it, so the months on offer don't shift under the payer's selection.
  const [date] = useState(() => order.paymentDate ?? order.createdAt ?? Date.now());
  // Index 1 is the month of the date itself, between the one before and the one after, so the
  // month of the payment is selected first.
  const [month, setMonth] = useState<MonthItem | undefined>(() => getPrevCurNextMonth(date)[1]);
  const [address, setAddress] = useState('');
  const [error, setError] = useState('');
  const [isMaking, setMaking] = useState(false);

  // Ends the busy state whatever the outcome. The browser opens from closeModal's callback, after
  // the sheet is gone, and not on top of it.
  const callback = (isMade: boolean, url = ''): void => {
    setMaking(false);
    if (isMade) sheet.current?.closeModal(() => void openInBrowser(url));
    else setError(API_ERROR_MSG.COMMON_ERROR);
  };
  const submit = (): void => {
    const propertyAddress = address.trim();
    // Trimming first means that an address of spaces alone counts as missing. With a real address
    // this same line clears the error of an earlier try.
    setError(propertyAddress ? '' : transactionStrings.noAddress);
    if (!propertyAddress || !month) return;
    Keyboard.dismiss();
    setMaking(true);
    // Month and year are joined by a space, as in "January 2024". The year matters, because the
    // row can reach into a neighbouring year.
    const selectedMonth = `${month.month} ${month.year}`;
    dispatch(generateNewRentReceipt({ orderId: order.id, propertyAddress, selectedMonth, callback }));
  };

  return (
    <DraggableBottomSheet
      ref={sheet}
      adjustHeightBasedOnKeyboard
      backgroundColor={card}
      draggerColor={quiet}
      onModalClose={onClose}
      useBottomInset
    >
      <View style={styles.sheet} testID="rentReceiptAddress">
        <RoleText kind="heading">{transactionStrings.receiptTitle}</RoleText>
        {month && <RentMonthChooser date={date} selectedMonth={month} setSelectedMonth={setMonth} />}
        <PocTextInputV2
          onChangeText={(typed) => {
            setAddress(typed);
            // An error goes away at the next keystroke and doesn't stand beside an address that is
            // being corrected; the check runs again on submit.
            setError('');
          }}
          placeholder={transactionStrings.propertyAddress}
          resourceId="propertyAddress"
          type="generic"
          value={address}
        />
        {error !== '' && (
          <RoleText accessibilityRole="alert" tone="danger">
            {error}
          </RoleText>
        )}
        <PrimaryButton
          isBusy={isMaking}
          onPress={submit}
          testID="rentReceiptSubmit"
          title={transactionStrings.getReceipt}
        />
      </View>
    </DraggableBottomSheet>
  );
};

const styles = StyleSheet.create({ sheet: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 } });
