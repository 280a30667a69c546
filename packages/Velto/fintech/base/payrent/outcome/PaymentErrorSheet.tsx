/*
 * Puts the message into a bottom sheet and decides what follows each press. `hasChosen` keeps two
 * ways out apart: `hide` marks a choice and passes its follow-up to `closeModal`, while the cross
 * closes without a mark, which `closed` then treats as a dismissal. A retry or secondary action
 * given in the options is called directly, so it has to get the sheet closed by itself.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { showPocModal } from '../modal/showPocModal';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import type { PaymentErrorParams } from '../payrentRoutes';
import { ErrorDetails } from './ErrorDetails';
import { outcomeEvents } from './outcomeEvents';
import { PaymentErrorMessage } from './PaymentErrorMessage';
import { SupportFormSheet } from './SupportFormSheet';

export interface PaymentErrorPlace {
  /** Of the page on which it opens. */
  serviceName?: string;
  dark?: boolean;
  /** Where "home" leads after a lost connection, once rent has been paid. */
  goBack?: () => void;
  buyingProduct?: { readonly fromNativeOrderHandle?: boolean };
}

export interface PaymentErrorSheetHandle {
  /**
   * Works once. After a choice, further calls do nothing and their `whenGone` is dropped.
   */
  hide: (whenGone?: () => void) => void;
}

interface PaymentErrorSheetProps extends PaymentErrorPlace {
  ref?: Ref<PaymentErrorSheetHandle>;
  options: PaymentErrorParams;
  /** The sheet is gone. What the payer chose follows. */
  onClosed: () => void;
}

/** The message about a payment in its sheet, and where its buttons lead. */
export const PaymentErrorSheet = ({
  ref,
  options,
  serviceName,
  dark = false,
  goBack,
  buyingProduct,
  onClosed,
}: PaymentErrorSheetProps) => {
  const navigation = useSuiteNavigation();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  // A ref, so that a second press and `closed` see the change at once, without waiting for a
  // render. It is never set back, so a new opening needs a new mount; `PaymentErrorModal` gets one
  // by raising its `key`.
  const hasChosen = useRef(false);
  const isRentPaid = useSuiteSelector(({ rentPay }) => rentPay.isRentPaid);
  const { type, onRetry, onSecondaryButtonPress, onDismiss, transactionId } = options;
  const { category } = ErrorDetails[type].event;

  const hide = (whenGone?: () => void): void => {
    // Another press while it slides out is a slip.
    if (hasChosen.current) return;
    hasChosen.current = true;
    sheet.current?.closeModal(whenGone);
  };
  useImperativeHandle(ref, () => ({ hide }));

  // After a `NETWORK_ERROR` with rent still unpaid this only closes the sheet, and the payer stays
  // on the page. Other types go home whether or not rent is paid, and don't look at `goBack`.
  const goHome = (): void => {
    trackEvent(category, outcomeEvents.GO_HOME_CLICKED);
    hide(() => {
      if (type !== 'NETWORK_ERROR') resetActionOnHomePressed();
      else if (isRentPaid) (goBack ?? resetActionOnHomePressed)();
    });
  };

  // Runs after a choice and after a dismissal. `onClosed` has to come before the check, or the
  // owner would keep the sheet once a choice was made; the lines after the check are for a
  // dismissal alone.
  const closed = (): void => {
    onClosed();
    if (hasChosen.current) return;
    onDismiss?.();
    if (type.endsWith('_TM')) trackEvent(category, outcomeEvents.CROSS_CLICKED);
    if (buyingProduct?.fromNativeOrderHandle) backPress(navigation);
  };

  // The service name of the page wins over the one in the options. `onSupportClosed` is tied to
  // the closing of the support form, not of this sheet.
  const askSupport = (error: string): void => {
    const service = serviceName ?? options.serviceName;
    hide(() =>
      showPocModal({
        renderedComponent: () => (
          <SupportFormSheet error={error} serviceName={service} transactionId={transactionId} />
        ),
        onModalClose: options.onSupportClosed,
      }),
    );
  };

  return (
    <DraggableBottomSheet
      ref={sheet}
      backgroundColor={ROLES[dark ? 'dark' : 'light'].card}
      closeOnPressOutside={false}
      draggerColor={ROLES[dark ? 'dark' : 'light'].quiet}
      onModalClose={closed}
      useBottomInset
    >
      <DarkLook value={dark}>
        <PaymentErrorMessage
          onCross={() => sheet.current?.closeModal()}
          onRetry={onRetry ?? (() => hide())}
          onSecondaryButtonPress={onSecondaryButtonPress ?? goHome}
          onSupportPress={askSupport}
          options={options}
          serviceName={serviceName}
        />
      </DarkLook>
    </DraggableBottomSheet>
  );
};
