import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { PaymentErrorParams } from '../payrentRoutes';
import { PaymentErrorSheet, type PaymentErrorPlace, type PaymentErrorSheetHandle } from './PaymentErrorSheet';

export interface PaymentErrorModalHandle {
  openModal: (options: PaymentErrorParams) => void;
  /** The payer has made a choice. What follows the message begins in `whenGone`. */
  onClose: (whenGone?: () => void) => void;
}

/** For a page that tells of payments itself: the message stands in its own view, and is opened by its reference. */
export const PaymentErrorModal = ({
  ref,
  ...place
}: PaymentErrorPlace & { ref?: Ref<PaymentErrorModalHandle> }) => {
  const [{ key, options }, setOpening] = useState<{ key: number; options?: PaymentErrorParams }>({ key: 0 });
  const sheet = useRef<PaymentErrorSheetHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      openModal: (next) => setOpening((last) => ({ key: last.key + 1, options: next })),
      onClose: (whenGone) => {
        if (sheet.current) sheet.current.hide(whenGone);
        else whenGone?.();
      },
    }),
    [],
  );
  if (!options) return null;
  return (
    <PaymentErrorSheet
      key={key}
      ref={sheet}
      {...place}
      onClosed={() => setOpening((last) => (last.key === key ? { key } : last))}
      options={options}
    />
  );
};
