/*
 * Turns a window into a promise. The owner calls verify through the ref, the window opens, and the
 * promise settles by whichever comes first: the answer, a failure, or the payer closing the
 * window.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ModalWindow } from '../../../ui/sheets/ModalWindow';
import { checkVpaValidation } from '../variant/checkVpaValidation';
import { useCheckout } from './useCheckout';
import { VpaCheck } from './VpaCheck';

type Verdict = Awaited<ReturnType<typeof checkVpaValidation>>;

export interface VpaVerifyModalHandle {
  /** Whether somebody has the UPI id. Rejects without a reason when the payer doesn't wait for it. */
  verify: (vpa: string) => Promise<Verdict>;
}

/** Stands over the page while a UPI id is checked. */
export const VpaVerifyModal = ({ ref }: { ref: Ref<VpaVerifyModalHandle> }) => {
  const [{ visible, vpa }, setModal] = useState({ visible: false, vpa: '' });
  const giveUp = useRef<() => void>(undefined);
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const key = razorPayConfig.key_id;

  useImperativeHandle(
    ref,
    () => ({
      verify: async (asked) => {
        // Rejects before the window opens, and without a reason, so UpiPage would stay silent. It
        // therefore asks only when it has a key.
        if (!asked || !key) return Promise.reject();
        setModal({ visible: true, vpa: asked });
        try {
          return await new Promise<Verdict>((resolve, reject) => {
            // Closing calls this with no argument, hence the missing reason. The request itself
            // runs on, but its answer no longer counts.
            giveUp.current = reject;
            checkVpaValidation(asked, key).then(resolve, reject);
          });
        } finally {
          // Leaves vpa in place, so the id doesn't vanish from the box while the window fades out.
          setModal((modal) => ({ ...modal, visible: false }));
        }
      },
    }),
    [key],
  );

  return (
    <ModalWindow
      animationType="fade"
      onClose={() => giveUp.current?.()}
      statusBarTranslucent
      transparent
      visible={visible}
    >
      <VpaCheck vpa={vpa} />
    </ModalWindow>
  );
};
