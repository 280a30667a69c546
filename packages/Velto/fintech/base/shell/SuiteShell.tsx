import type { ReactNode } from 'react';
import { OpenPaymentSheet } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentSheet';
import { BundleShell } from '@tavreno/common/domain/shell/BundleShell';
import { storageKeyOf } from '@tavreno/common/frame/state/persistence';
import { Storage } from '@tavreno/common/platform/storage';
import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { popModalRef, setModalRef } from '../shared/modalRefs';
import { StartupDispatcher } from './StartupDispatcher';

const registerModal = (box: ModalBoxHandle | null) => {
  setModalRef(box);
  return popModalRef;
};

const askLater = (): void => {
  StartupDispatcher.sendLowPriorityDispatches();
  // An older app kept its last payment there: `openPayments` has taken its place.
  void Storage.removeItem(storageKeyOf('paymentRun'));
};

/** Stands around the suite's screens. */
export const SuiteShell = ({ children }: { children: ReactNode }) => (
  <BundleShell
    modalBox={registerModal}
    onStarted={askLater}
    over={
      // Wherever somebody pays, the suite is dark.
      <DarkLook value>
        <OpenPaymentSheet />
      </DarkLook>
    }
  >
    {children}
  </BundleShell>
);
