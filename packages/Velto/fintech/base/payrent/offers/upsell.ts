import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';

/** What a payment offers beside itself. */
export const upsellServices = {
  /** No experiment: the usual offers. */
  default: 'default',
  rentProtect: 'rentProtect',
  duruvoZivo: 'duruvoZivo',
  none: 'none',
} as const;

export type UpsellService = keyof typeof upsellServices;

/** What an earlier payment offered, and whether it was bought with it. */
export type UpsellRecord = {
  readonly service: UpsellService;
  readonly orderId?: number | string | null;
  readonly variant: number;
  /** When it was written down, in milliseconds. */
  readonly date: number;
  readonly rentTypeId?: number;
  readonly purchased: boolean;
};

type UpsellChoice = Pick<UpsellRecord, 'service' | 'purchased'>;

interface PastTransactions {
  readonly rentalTransaction?: readonly UpsellChoice[];
  readonly nonRentalTransaction?: readonly UpsellChoice[];
}

const { rentProtect, duruvoZivo, none } = upsellServices;

const of = (past: readonly UpsellChoice[], service: UpsellService): readonly UpsellChoice[] =>
  past.filter((record) => record.service === service);
const isBought = ({ purchased }: UpsellChoice): boolean => purchased;

/** The two take turns. Who was shown both and bought neither is left alone. */
const forRent = (
  past: readonly UpsellChoice[],
  isRentProtectAllowed: boolean,
  isSubscriptionAllowed: boolean,
  /** Who bought the protection is offered it again. */
  repeatsProtection: boolean,
): UpsellService => {
  const protection = isRentProtectAllowed ? rentProtect : none;
  const subscription = isSubscriptionAllowed ? duruvoZivo : none;
  const protections = of(past, rentProtect);
  const subscriptions = of(past, duruvoZivo);

  if (protections.length === 0 && subscriptions.length === 0)
    return isSubscriptionAllowed ? duruvoZivo : protection;
  if (protections.length > 0 && subscriptions.length > 0 && !past.some(isBought)) return none;

  const last = past.at(-1);
  const lastOffer =
    last?.service === none
      ? past.findLast(({ service }) => service === rentProtect || service === duruvoZivo)
      : last;
  if (lastOffer?.service === duruvoZivo) return protection;
  if (lastOffer?.service !== rentProtect) return none;
  return repeatsProtection && lastOffer === last && last.purchased ? protection : subscription;
};

/** Twice, and then only to those who have bought it. */
const forOthers = (past: readonly UpsellChoice[], isSubscriptionAllowed: boolean): UpsellService => {
  const subscriptions = of(past, duruvoZivo);
  return isSubscriptionAllowed && (subscriptions.length < 2 || subscriptions.some(isBought))
    ? duruvoZivo
    : none;
};

export const isRentalPayment = (rentTypeId: number | undefined): boolean =>
  rentTypeId === 1 || rentTypeId === 2;

/** Chooses between the fee subscription and the rent protection, by the variant of the experiment. */
export const getServiceToShow = (
  { rentalTransaction = [], nonRentalTransaction = [] }: PastTransactions,
  rentTypeId: number | undefined,
  variant: number,
  isRentProtectAllowed: boolean,
  isCreditPlusRuledOut: boolean,
): UpsellService => {
  if (variant === 1) return upsellServices.default;
  if (variant !== 2 && variant !== 3) return none;
  return isRentalPayment(rentTypeId)
    ? forRent(rentalTransaction, isRentProtectAllowed, !isCreditPlusRuledOut, variant === 3)
    : forOthers(nonRentalTransaction, !isCreditPlusRuledOut);
};

const rentTypeIdOf = (rentInfo: unknown): number | undefined => {
  const { rentTypeId } = fieldsOf(fieldsOf(fieldsOf(rentInfo).rentInformation).entityInformation);
  return numberIn(rentTypeId);
};

interface PaidOrder {
  visibleService: UpsellService;
  rpPurchased?: boolean;
  cpPurchased?: boolean;
  /** The order's details. */
  rentInfo: unknown;
  /** The state as epics have it. */
  store: { readonly value: { readonly rentPay: { readonly entityId: number | string | null } } };
}

/** What to remember of the offer that stood beside a payment. */
export const getCpRpExperimentData = ({
  visibleService,
  rpPurchased = false,
  cpPurchased = false,
  rentInfo,
  store,
}: PaidOrder): UpsellRecord => ({
  service: visibleService,
  orderId: store.value.rentPay.entityId,
  variant: 1,
  date: Date.now(),
  rentTypeId: rentTypeIdOf(rentInfo),
  purchased:
    (visibleService === rentProtect && rpPurchased) || (visibleService === duruvoZivo && cpPurchased),
});

/** The same of a payment from the wallet, whose order tells what was bought. */
export const getCpRpExperimentDataForWalletPayment = ({
  visibleService,
  orderId,
  initiateReqBody,
}: {
  visibleService: UpsellService;
  orderId?: number | string;
  initiateReqBody: unknown;
}): UpsellRecord => {
  const details = fieldsOf(fieldsOf(initiateReqBody).details);
  return {
    service: visibleService,
    orderId,
    variant: 1,
    date: Date.now(),
    rentTypeId: rentTypeIdOf(details) ?? 1,
    purchased:
      (visibleService === rentProtect && Boolean(details.rentProtect)) ||
      (visibleService === duruvoZivo && Boolean(details.subscription)),
  };
};
