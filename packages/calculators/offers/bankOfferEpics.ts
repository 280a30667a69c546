/*
 * Asks the bank offers service for its list when bankEmiRequestSubmit is dispatched, and hands
 * what it can read to the store as bankEmiData. The body counts as unknown: each detail that the
 * calculators use is read anew before it gets there. A request that fails for good leaves the list
 * alone and shows a toast.
 */
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { productionHost } from '@tavreno/common/shared/utilities/productionHost';
import { showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { bankEmiData, bankEmiRequestSubmit, type BankOffer } from './bankOffers';

const BANK_OFFERS_URL = `${productionHost('rentpay')}/brantis/v1/bank-offers?nofilter=true`;

/** A list that isn't there holds nothing. */
const listOf = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/**
 * The spread comes first, so that the details read here replace the raw ones. A rate of '8.5%'
 * becomes 8.5, while 'x' becomes NaN, which is not above 0 and drops out as a rate of 0 does.
 */
const readOffer = (sent: AnswerFields): BankOffer => ({
  ...sent,
  bank: textOf(sent.bank),
  bank_logo: textOf(sent.bank_logo),
  interest_rates: listOf(sent.interest_rates)
    .map(({ interest_rate }) => ({ interest_rate: Number.parseFloat(String(interest_rate)) }))
    .filter(({ interest_rate }) => interest_rate > 0),
});

/** Leaves out banks without a name and rates that are no numbers. */
const readOffers = (body: unknown): BankOffer[] =>
  listOf(fieldsOf(body).data)
    .map(readOffer)
    .filter(({ bank }) => bank !== '');

export const getBankEmiData = requestEpic({
  on: bankEmiRequestSubmit,
  public: true,
  retry: { times: 3, delay: 500 },
  request: (_action, _state, { ajax }) =>
    ajax.post<unknown>(BANK_OFFERS_URL, {}, { 'Content-Type': 'application/json' }),
  done: (body) => bankEmiData({ loanOffer: readOffers(body) }),
  failed: () => showNewAdvancedToast({ message: CALCULATOR_CONSTANTS.ERR_MSG }),
});

export const bankOfferEpics = [getBankEmiData];
