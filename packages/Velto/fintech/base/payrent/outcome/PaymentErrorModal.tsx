import { useImperativeHandle, useState, type Ref } from 'react';
import type { PaymentErrorParams } from '../payrentRoutes';
import { PaymentErrorSheet, type PaymentErrorPlace } from './PaymentErrorSheet';

export interface PaymentErrorModalHandle {
  openModal: (options: PaymentErrorParams) => void;
}

/** For a page that tells of payments itself: the message stands in its own view, and is opened by its reference. */
export const PaymentErrorModal = ({
  ref,
  ...place
}: PaymentErrorPlace & { ref?: Ref<PaymentErrorModalHandle> }) => {
  const [{ key, options }, setOpening] = useState<{ key: number; options?: PaymentErrorParams }>({ key: 0 });
  useImperativeHandle(
    ref,
    () => ({ openModal: (next) => setOpening((last) => ({ key: last.key + 1, options: next })) }),
    [],
  );
  if (!options) return null;
  return (
    <PaymentErrorSheet
      key={key}
      {...place}
      onClosed={() => setOpening((last) => (last.key === key ? { key } : last))}
      options={options}
    />
  );
};
