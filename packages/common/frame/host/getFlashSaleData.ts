import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { boolenChecker } from '../../shared/utilities/valueChecks';
import { readHostAnswer } from './readHostAnswer';

export interface FlashSale {
  flashSaleTime: number;
  flashSale: boolean;
}

const readFlashSale = (answer: unknown): FlashSale | undefined => {
  try {
    const { flashSaleTime, isFlashSale } = readHostAnswer(answer) as Record<string, unknown>;
    return {
      flashSaleTime: Number.parseInt(String(flashSaleTime), 10) || 0,
      flashSale: boolenChecker(isFlashSale),
    };
  } catch {
    return undefined;
  }
};

/** Asks the host for the timer of the premium plan's flash sale. An answer that can't be read is dropped. */
export const getFlashSaleData = (callback: (sale: FlashSale) => void): void =>
  NewBridgeModule.getTpLandingPageTimer((answer) => {
    const sale = readFlashSale(answer);
    if (sale) callback(sale);
  });
