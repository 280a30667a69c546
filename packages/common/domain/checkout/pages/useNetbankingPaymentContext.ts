import { createContext, use } from 'react';
import type { SubPaymentMode } from '../variant/checkoutState';

export interface NetbankingPayment {
  /** In the order of their display. */
  topBanks: readonly SubPaymentMode[];
  selectedBank: SubPaymentMode | null;
  onSelectBank: (bank: SubPaymentMode) => void;
  /** Shows or hides the list of all banks. */
  onToggleBankList: () => void;
}

export const NetbankingPaymentContext = createContext<NetbankingPayment>({
  topBanks: [],
  selectedBank: null,
  onSelectBank: () => {},
  onToggleBankList: () => {},
});

export const useNetbankingPaymentContext = (): NetbankingPayment => use(NetbankingPaymentContext);
