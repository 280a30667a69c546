/*
 * Posts an empty object to the bank offers service for a bank EMI request, and reads the banks out
 * of the answer. A missing body or a missing list counts as no banks. When the request has failed,
 * a toast says so.
 */
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { productionHost } from '@tavreno/common/shared/utilities/productionHost';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { bankEmiData, type BankOffer } from './bankOffers';

const BANK_OFFERS_URL = `${productionHost('rentpay')}/brantis/v1/bank-offers?nofilter=true`;

/**
 * What the service may send: each detail can be missing, and a rate can be a number, text or null.
 */
type Sent = Partial<Omit<BankOffer, 'interest_rates'>> & {
  interest_rates?: readonly { interest_rate?: number | string | null }[] | null;
};

/** Leaves out banks without a name and rates that are no numbers. */
const readOffers = (body: { data?: readonly Sent[] | null } | null): BankOffer[] =>
  (body?.data ?? []).flatMap((sent) => {
    // In flatMap an empty array drops the bank and an array of one keeps it, so choosing and
    // reshaping are one step.
    if (!sent.bank) return [];
    // '8.5%' becomes 8.5; null turns into NaN, which fails the comparison with 0.
    const rates = (sent.interest_rates ?? [])
      .map(({ interest_rate }) => Number.parseFloat(String(interest_rate)))
      .filter((rate) => rate > 0);
    return [
      {
        ...sent,
        bank: sent.bank,
        bank_logo: sent.bank_logo ?? '',
        interest_rates: rates.map((rate) => ({ interest_rate: rate })),
      },
    ];
  });

export const getBankEmiData = requestEpic<unknown, Parameters<typeof readOffers>[0]>({
  on: CALCULATOR_CONSTANTS.BANK_EMI_REQUEST,
  retry: { times: 3, delay: 500 },
  request: (_action, _state, { ajax }) =>
    ajax.post(BANK_OFFERS_URL, {}, { 'Content-Type': 'application/json' }),
  done: (body) => bankEmiData(readOffers(body)),
  failed: () => showNewAdvancedToast({ message: CALCULATOR_CONSTANTS.ERR_MSG }),
});
