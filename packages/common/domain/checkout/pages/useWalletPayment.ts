/*
 * Carries the wallets and the choice from WalletPage to WalletsContent. Outside a provider the
 * list is empty and choosing does nothing.
 */
import { createContext, use } from 'react';
import type { SubPaymentMode } from '../variant/checkoutState';

export interface WalletPayment {
  /** In the order of their display. */
  wallets: readonly SubPaymentMode[];
  selectedItem: SubPaymentMode | null;
  onSetWallet: (wallet: SubPaymentMode) => void;
}

export const WalletPaymentContext = createContext<WalletPayment>({
  wallets: [],
  selectedItem: null,
  onSetWallet: () => {},
});

export const useWalletPayment = (): WalletPayment => use(WalletPaymentContext);
