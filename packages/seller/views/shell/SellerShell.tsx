import type { ReactNode } from 'react';
import { BundleShell } from '@tavreno/common/domain/shell/BundleShell';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { registerModalBox } from '../shared/modalBox';

/** Stands around the seller app's screens. */
export const SellerShell = ({ children }: { children: ReactNode }) => (
  <BundleShell modalBox={registerModalBox} onStarted={EMPTY_STATE.METHOD}>
    {children}
  </BundleShell>
);
