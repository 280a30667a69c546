/*
 * Reads the wallet's part of the store. The balance is 0 both for an empty wallet and before
 * loading; the text version tells the two apart by showing a dash until `isBalanceKnown` is true.
 */
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import type { WalletState } from './walletReducer';

interface State {
  readonly walletReducer: WalletState;
}

export const WalletSelectors = {
  /** Rupees. */
  getWalletBal: ({ walletReducer }: State): number => walletReducer.balance,
  /** For who reads it. */
  getWalletBalText: ({ walletReducer: { balance, isBalanceKnown } }: State): string =>
    isBalanceKnown ? numberWithCommas(balance) : ' –',
  // Null before the first answer and after a failed request.
  getExpiringBalance: ({ walletReducer }: State) => walletReducer.expiring,
  getWalletHistoryFetchLoader: ({ walletReducer }: State): boolean => walletReducer.loaders.history,
  /** The wallet is ticked in the payment form. */
  isCheckedForm: ({ walletReducer }: State): boolean => walletReducer.isCheckedForm,
};
