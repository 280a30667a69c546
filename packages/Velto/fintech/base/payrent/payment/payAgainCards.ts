import { orderPayoutStatus } from '@tavreno/common/shared/constants/orderTypes';
import { instant } from '@tavreno/common/shared/dates/instant';
import { getNosOfDaysBetweenTwoDates } from '@tavreno/common/shared/dates/relativeLabels';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { accountType } from '../state/accountType';
import type {
  ConvFeeAnswer,
  ConvFeeRequest,
  LastTranPayload,
  LandlordBankAccount,
  PocOrderDetail,
} from '../state/pocTypes';
import { MAX_NAME_LENGTH } from '../state/SelectorsUtils';

type Optional<Value> = Value | undefined;

// A field that isn't what it should be reads as missing.
const text = (value: unknown): Optional<string> =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
const amount = (value: unknown): Optional<number> => {
  const number = typeof value === 'string' && value !== '' ? Number(value) : value;
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined;
};
const id = (value: unknown): Optional<number | string> =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;
const record = (value: unknown): Optional<AnswerFields> => (isEmpty(value) ? undefined : fieldsOf(value));

const readAccount = (value: unknown): LandlordBankAccount => {
  const account = fieldsOf(value);
  return {
    ...account,
    ifscCode: text(account.ifscCode),
    accountNumber: text(account.accountNumber),
    upi: text(account.upi),
  };
};

const daysAgo = (time: Optional<number | string>): string =>
  time === undefined ? '' : getNosOfDaysBetweenTwoDates(Date.now(), instant(time).valueOf());

/** An order of the back end as a payment that can be repeated. */
const readOrder = (order: AnswerFields): PocOrderDetail => {
  const landLordbankAccounts = readAccount(order.landLordbankAccounts);
  const orderCreatedAt = id(order.createdAt);
  return {
    landlordName: textOf(order.landlordName),
    amount: amount(order.amount) ?? '',
    rentTypeId: amount(order.rentTypeId) ?? 0,
    receiptUrl: text(order.receiptUrl),
    conveniencefees: amount(order.conveniencefees),
    tenantName: text(order.tenantName),
    tenantEmail: text(order.tenantEmail),
    totalAmount: amount(order.totalAmount),
    paymentModeId: amount(order.paymentModeId),
    landLordbankAccounts,
    userDto: record(order.userDto),
    isUpi: !isEmpty(landLordbankAccounts.upi),
    landlordContactNumber: text(order.landlordContactNumber),
    orderId: id(order.orderId),
    recentConvFees: null,
    rentProtect: record(order.rentProtect),
    rentProtectFee: null,
    paidDaysAgo: daysAgo(orderCreatedAt),
    orderCreatedAt,
  };
};

interface InsuranceOffers {
  isRentProtectEligibile?: boolean;
  isRentProtectFlowAbTest?: boolean;
  isCyberInsuranceEligible?: boolean;
  /** The cyber cover takes the place of the rent protection. */
  isCyberToBeSelectedShown?: boolean;
}

interface PayAgainCards extends InsuranceOffers {
  data?: readonly unknown[] | null;
  /** Whether an offered insurance is ticked from the start. */
  isInsuranceCheckbox?: boolean;
}

/** At most one insurance rides on a card. */
const insuranceOf = ({
  isRentProtectEligibile,
  isRentProtectFlowAbTest,
  isCyberInsuranceEligible,
  isCyberToBeSelectedShown,
  isInsuranceCheckbox = false,
}: PayAgainCards): Partial<PocOrderDetail> => {
  if (isCyberToBeSelectedShown)
    return isCyberInsuranceEligible
      ? { isCyberInsuranceApplied: isInsuranceCheckbox, isCyberToBeShown: true }
      : {};
  return isRentProtectEligibile && isRentProtectFlowAbTest
    ? { isRentProtectApplied: isInsuranceCheckbox, isRPToBeShown: true }
    : {};
};

/** The payments that the profile's answer offers to repeat. */
export const parseLastTransactionsData = (
  cards: PayAgainCards,
): { orderParsedData?: PocOrderDetail[]; isAnyOrderInPayoutSuccessState: boolean } => {
  const insurance = insuranceOf(cards);
  const orderParsedData = cards.data?.map((card) => {
    const order = fieldsOf(card);
    return {
      ...readOrder(order),
      ...insurance,
      orderType: text(order.orderType),
      status: text(order.status),
    };
  });
  return {
    orderParsedData,
    isAnyOrderInPayoutSuccessState:
      orderParsedData?.some(({ status }) => status === orderPayoutStatus.PAYOUT_SUCCESSFUL) ?? false,
  };
};

const isRental = ({ rentTypeId }: PocOrderDetail): boolean => rentTypeId === 1 || rentTypeId === 2;

/** The same of the list of last orders, where each order lies one level deeper. */
export const parseFendlowLastOrdersData = ({
  data,
  isRentProtectEligibile,
  isRentProtectFlowAbTest,
  isRpRepeatUserOptInExp = false,
  isCyberInsuranceEligible,
  isCyberToBeSelectedShown = false,
}: InsuranceOffers & {
  data?: readonly unknown[] | null;
  isRpRepeatUserOptInExp?: boolean;
}): PocOrderDetail[] =>
  (data ?? []).map((entry) => {
    const order = readOrder(fieldsOf(fieldsOf(entry).order));
    return {
      ...order,
      ...(isRental(order) &&
        isRentProtectEligibile &&
        isRentProtectFlowAbTest && {
          isRentProtectApplied: isRpRepeatUserOptInExp && !isCyberToBeSelectedShown,
        }),
      ...(isCyberInsuranceEligible && { isCyberInsuranceApplied: isCyberToBeSelectedShown }),
    };
  });

/** A payment to nobody yet, in a category that a link names. */
export const blankOrderDetail = (rentTypeId: number): PocOrderDetail => ({
  landlordName: '',
  tenantName: '',
  amount: '',
  landlordContactNumber: '',
  landLordbankAccounts: { ifscCode: '', accountNumber: '', upi: '' },
  rentTypeId,
});

/** The payee of an earlier payment, as fee and order requests name whom they pay. */
export const landlordInformationOf = ({
  landlordName,
  landLordbankAccounts: { upi, ifscCode, accountNumber },
}: PocOrderDetail) => ({
  name: landlordName.slice(0, MAX_NAME_LENGTH),
  accountInformation: isEmpty(upi)
    ? { ifscCode, accountNumber, accountType: accountType.bankTransfer }
    : { upi, accountType: accountType.upi },
});

/** What a request for the fee says of a payment that is repeated. */
export const orderPayload = (order: PocOrderDetail): ConvFeeRequest => ({
  amount: order.amount,
  rentTypeId: order.rentTypeId,
  tenantName: order.tenantName,
  landlordDetails: landlordInformationOf(order),
  isRentProtectApplied: order.isRentProtectApplied === true,
  isCyberInsuranceApplied: order.isCyberInsuranceApplied === true,
  isDuruvoZivoApplied: order.isDuruvoZivoApplied === true,
});

/** What a new fee changes on the card that it was asked for. */
export const updateLastTranPayload = (
  { pocFee, rpFee }: ConvFeeAnswer = {},
  order: PocOrderDetail,
): LastTranPayload => ({
  convFees: pocFee ?? order.recentConvFees,
  rentProtectFee: order.isRentProtectApplied ? (rpFee ?? null) : null,
  orderToBeModified: order.orderId,
  isRentProtectApplied: order.isRentProtectApplied,
  isCyberInsuranceApplied: order.isCyberInsuranceApplied,
  isDuruvoZivoApplied: order.isDuruvoZivoApplied,
});

/** The payment that is being made, with a new fee. An add-on that the fee doesn't hold is off. */
export const updateCurrentPaymentData = (order: PocOrderDetail, payload: LastTranPayload): PocOrderDetail => {
  const isRentProtectApplied = payload.isRentProtectApplied === true;
  return {
    ...order,
    recentConvFees: payload.convFees ?? null,
    rentProtectFee: isRentProtectApplied ? payload.rentProtectFee : null,
    isRentProtectApplied,
    isCyberInsuranceApplied: payload.isCyberInsuranceApplied === true,
    isDuruvoZivoApplied: payload.isDuruvoZivoApplied === true,
  };
};
