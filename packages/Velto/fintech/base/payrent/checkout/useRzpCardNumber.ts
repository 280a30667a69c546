/*
 * Starts the Razorpay SDK with the given key and puts questions about card numbers and instalments
 * to it. Where the SDK rejects a question, the failure is reported and a fallback is returned, so
 * a caller needs no handling of its own for that.
 */
import { useEffect, useState } from 'react';
import {
  fieldLengths,
  getCardNetworkLength,
  isValidCardNumber,
} from '@tavreno/common/domain/checkout/cardRules';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { isIos } from '@tavreno/common/platform/platform';
import { fileNames } from '../../shared/fileNames';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';

/** The payer can go on without the gateway's help, so nobody but us hears of it. */
const report = (message: string, error: unknown, extras: Readonly<Record<string, unknown>> = {}): void =>
  logNonFatalUIEvent({
    errorMsg: JSON.stringify({ message, error: error instanceof Error ? error.message : error }),
    extras: { ...extras, fileName: fileNames.useRzpCardNumber },
  });

/** What Razorpay knows of card numbers and instalments. */
export const useRzpCardNumber = ({ rzpKeyId }: { rzpKeyId?: string }) => {
  // Holds the key that has started instead of a yes or no. When rzpKeyId changes, sdkReady is
  // false from that very render on, until the new key has started too.
  const [readyKey, setReadyKey] = useState<string>();
  const sdkReady = rzpKeyId !== undefined && readyKey === rzpKeyId;

  useEffect(() => {
    if (!rzpKeyId) return;
    // A failed start is only reported: readyKey keeps its value, and sdkReady stays false for this
    // key.
    RazorpaySdk.initRazorpay(rzpKeyId).then(
      () => setReadyKey(rzpKeyId),
      (error: unknown) => report('RZP sdk init error', error),
    );
  }, [rzpKeyId]);

  return {
    sdkReady,
    getCardNumberLength: async (network?: string): Promise<number> => {
      if (!network) return fieldLengths.defaultCardNumLength;
      // Without a key the SDK can't be asked, so the app's own rule gives the length.
      if (!rzpKeyId) return getCardNetworkLength(network);
      try {
        const { data } = await RazorpaySdk.getCardNetworkLength(network);
        // An answer of 1 or less is no usable length and gives way to the default; 15 is returned
        // as it is.
        return data > 1 ? data : fieldLengths.defaultCardNumLength;
      } catch (error) {
        report('RZP card number length error', error, { network });
        return fieldLengths.defaultCardNumLength;
      }
    },
    /** On iOS the app judges by itself. On Android, when nobody can tell, the gateway will. */
    getIsValidCardNumber: async (number: string): Promise<boolean> => {
      // The app's rule also serves Android for as long as the SDK isn't ready.
      if (isIos() || !sdkReady) return isValidCardNumber(number);
      try {
        return (await RazorpaySdk.isValidCardNumber(number)).data;
      } catch (error) {
        report('RZP card number validation error', error);
        return true;
      }
    },
    /** 0: there is none to show. */
    getMonthlyInstalment: async (amount: number, duration: number, interestRate: number): Promise<number> => {
      try {
        return (await RazorpaySdk.calculateEmi(amount, duration, interestRate)).data;
      } catch (error) {
        report('RZP EMI calculation Error', error, { amount, duration, interestRate });
        return 0;
      }
    },
  };
};
