/*
 * Plays both the rent service and the payment gateways. A rent is first quoted by `chargeFor`,
 * which stores the fee under a `convChargeId`; `/v9/orders` accepts only what matches that quote
 * and adds a payment with its parts; `/charges` marks it as paid, spends its coupons and writes
 * the ledger; the verify and status routes then read the same payment. `rentDesk(state)` holds
 * quotes, payments and charges for all of them, while orders from elsewhere come in through
 * `gatewayOrders`. Amounts are in rupees, apart from the one that the app tells `/charges`.
 */
import { createHmac, randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { saveCard } from '../data/cards';
import { couponDiscounts, spendCoupons } from '../data/coupons';
import { gatewayOrders, orderSum } from '../data/gatewayOrders';
import { mustProveIdentity } from '../data/identities';
import { uuidOf } from '../data/random';
import {
  ADD_ON_PRICES,
  branchOf,
  categoryOf,
  feeOf,
  hasPaid,
  isOwnAccount,
  leftForPayee,
  leftInCategory,
  nextId,
  rentDesk,
  type Card,
  type Part,
  type PayeeAccount,
  type RentPayment,
} from '../data/rentPayments';
import { orderOf, totalOf } from '../data/rentOrders';
import { inviteCodeOf } from '../data/referrals';
import { RENT_CATEGORIES } from '../data/rentCategories';
import { withSubscription } from '../data/subscriptions';
import { askedForStatus } from '../askedForStatus';
import { loggedIn } from '../loggedIn';
import { openSealedRequest, type SealedBody } from '../openSealedBody';
import type { State } from '../state';

export const choices: ChoiceTable = {
  upi: {
    title: 'The UPI check',
    options: { '': 'finds each id', unknown: 'finds no id', silent: 'can’t reach the bank' },
  },
  identity: { title: 'The payer’s identity', options: { '': 'is known', unknown: 'must be checked first' } },
  payout: { title: 'The payee', options: { '': 'is paid within seconds', held: 'is paid tomorrow' } },
  orderSum: {
    title: 'An order of anything',
    options: { '': 'costs what was shown', dearer: 'costs ₹100 more than was shown' },
  },
  orderStatus: {
    title: 'Whoever asks how an order stands',
    options: { '': 'gets an answer', silent: 'gets none' },
  },
  confirmation: {
    title: 'A payment of rent or subscription',
    options: {
      '': 'is confirmed',
      pending: 'is taken, and still pending',
      lost: 'is taken, and nobody answers',
      refused: 'is taken, and refused',
    },
  },
};

interface Rent extends Card {
  limitedTimeOfferDiscountApplied?: boolean;
  orderType: string;
  amount: number | string;
  rentTypeId?: number;
  referralCode?: string;
  paymentModeIds?: number[];
  /** In instalments. */
  emi?: boolean;
  selectedCouponIds?: string[];
  autoApplyCoupons?: boolean;
  iinDetails?: { issuer_code?: string };
  /** Percent, of who buys the subscription with this payment. */
  subscriptionDiscount?: number;
  /** Of who has paid before on the same day. */
  flashOfferInformation?: object;
}

interface Order extends Card {
  paymentGatewaySource?: string;
  referralCode?: string | null;
  convChargeId?: number | null;
  tenantInformation: { name?: string };
  landlordInformation: { name: string; accountInformation: PayeeAccount };
  rentInformation: {
    amount: string;
    convenienceFees: number;
    entityInformation: { rentTypeId: number };
  };
  rentProtect?: boolean;
  cyberInsurance?: boolean;
  subscription?: boolean;
  duruvoZivoSubscriptionDetails?: { amount?: number };
}

/**
 * Here `landlordInformation` is the account itself; in an `Order` the account lies one level
 * deeper, in `accountInformation`.
 */
interface Payee {
  landlordInformation: PayeeAccount;
  rentInformation: { amount: number | string; rentTypeId: number };
}

const LIMIT_EXHAUSTED = '4290';
const CASHFREE = 'CASHFREE_SPLIT';
const SUBSCRIPTION_DISCOUNT = { id: 2, displayName: 'Duruvo Zivo' };
const INVITED_DISCOUNT = { id: 3, displayName: 'Invite code', most: 100 };
const PAID_AGAIN_DISCOUNT = { id: 9, displayName: 'Paid again soon', most: 50 };
/** Of the wheel that holds who is about to leave. */
const INSTANT_DISCOUNT = { id: 10, displayName: 'Instant discount', most: 100 };
const WALLET_MODE = 8;
/** Rupees that a bank takes for turning a payment into instalments. */
const EMI_FEE = 199;

/**
 * Text such as `3,00,000` becomes 300000, and text that isn’t a number becomes `NaN`.
 */
const rupees = (amount: number | string): number => Number(String(amount).replaceAll(',', ''));
const refused = (c: Context, data: string, more = {}) =>
  c.json({ statusCode: '4XX', message: data, data, ...more }, 400);

const opened = async <Body>(c: Context) => openSealedRequest<Body>(await c.req.json<SealedBody>());

/**
 * Works out the fee of one rent and stores it as a quote, so each success leaves a new
 * `convChargeId` behind. Gives `undefined`, and stores nothing, where the category is unknown or
 * the amount is outside its limits.
 */
const chargeFor = (state: State, person: State['people'][number], rent: Rent) => {
  const category = categoryOf(rent.rentTypeId ?? 1);
  const amount = rupees(rent.amount);
  // Written as a negation so that `NaN` is refused too: both comparisons are false for it.
  if (!category || !(amount >= category.least && amount <= category.most)) return undefined;
  const isByWallet = rent.paymentModeIds?.includes(WALLET_MODE) === true;
  // For a wallet the card isn’t passed on, so it has no say in the fee. The fee for instalments is
  // added before the discounts, which can therefore lower it as well.
  const full = feeOf(category, amount, isByWallet ? { isByWallet } : rent) + (rent.emi ? EMI_FEE : 0);
  const usual = withSubscription(state, person, full, rent.subscriptionDiscount);
  const isInvited = state.people.some(
    (one) => one !== person && inviteCodeOf(one) === rent.referralCode?.toUpperCase(),
  );
  // These discounts are taken one after another, each from what the former has left, so none of
  // them brings the fee below zero. Of a usual fee of 180, the invitation takes 100, paying again
  // 50 and the instant discount the last 30; coupons then start from 0.
  const invited = isInvited ? Math.min(usual, INVITED_DISCOUNT.most) : 0;
  const again = rent.flashOfferInformation ? Math.min(usual - invited, PAID_AGAIN_DISCOUNT.most) : 0;
  const before = usual - invited - again;
  const instant = rent.limitedTimeOfferDiscountApplied ? Math.min(before, INSTANT_DISCOUNT.most) : 0;
  // `amount` and `fee` stand after the spread: the coupons get the amount as a number, and the fee
  // that the other discounts have left.
  const coupons = couponDiscounts(state, person, { ...rent, amount, fee: before - instant });
  const codes = coupons.map(({ code }) => code);
  const discounted = coupons.reduce((left, coupon) => left - coupon.amount, before - instant);
  // Rounded to paise, because subtracting fractions can leave something like 249.99999999999997.
  // `/v9/orders` compares the fee exactly, so the stored and the told one must be this same
  // number.
  const fee = Math.round(discounted * 100) / 100;
  const convChargeId = nextId(state);
  // The coupons are only noted here; they are spent when the order is charged, so asking for a fee
  // costs none.
  rentDesk(state).quotes.set(convChargeId, {
    payer: person.id,
    categoryId: category.id,
    amount,
    fee,
    coupons: codes,
  });
  const { id, displayName } = INVITED_DISCOUNT;
  // `convenienceFees` is the fee before the discounts and `totalConvFees` after them. The order
  // has to send the latter, although its own field is called `convenienceFees`.
  return {
    orderType: rent.orderType,
    rentTypeId: category.id,
    amount,
    convChargeId,
    convenienceFees: full,
    totalConvFees: fee,
    discounts: {
      appliedDiscounts: [
        ...(usual < full
          ? [{ ...SUBSCRIPTION_DISCOUNT, amount: Math.round((full - usual) * 100) / 100 }]
          : []),
        ...(invited ? [{ id, displayName, amount: invited }] : []),
        ...(again ? [{ ...PAID_AGAIN_DISCOUNT, amount: again }] : []),
        ...(instant ? [{ ...INSTANT_DISCOUNT, amount: instant }] : []),
        ...coupons.map(({ code, ...coupon }) => ({ ...coupon, displayName: `Coupon ${code}` })),
      ],
    },
    appliedRUCouponCodes: codes,
  };
};

/**
 * The rent comes first and carries the fee, so a rent of 10,000 with a fee of 100 makes a part of
 * 10,100. `orderSum` applies to that part alone: an order with add-ons grows dearer once, not once
 * for each.
 */
const partsOf = (state: State, order: Order): Part[] => {
  const { amount, convenienceFees } = order.rentInformation;
  const part = (entityType: string, price: number): Part => ({
    entityId: nextId(state),
    entityType,
    amount: price,
  });
  return [
    part('TAVRENO_RENT', orderSum(state, rupees(amount) + convenienceFees)),
    ...(order.rentProtect ? [part('RENT_PROTECT', ADD_ON_PRICES.RENT_PROTECT)] : []),
    ...(order.cyberInsurance ? [part('CYBER_INSURANCE', ADD_ON_PRICES.CYBER_INSURANCE)] : []),
    ...(order.subscription
      ? [part('CREDIT_PLUS_SUBSCRIPTION', order.duruvoZivoSubscriptionDetails?.amount ?? 0)]
      : []),
  ];
};

/**
 * Used on both sides: `/charges` signs with it, and the Razorpay check computes it again and
 * compares, so the two can’t drift apart.
 */
const signatureOf = (orderId: string, paymentId: string): string =>
  createHmac('sha256', 'the stand-in gateway').update(`${orderId}|${paymentId}`).digest('hex');

/** Checks who is paid, tells the fee, takes the order, and follows the money to the payee. */
const castrel = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  const paymentFor = (orderId: string | undefined) =>
    rentDesk(state).payments.find(({ gatewayOrderId }) => gatewayOrderId === orderId);
  const confirm = (c: Context, payment: RentPayment | undefined) => {
    // `lost` and `refused` answer before the payment is looked at, so they also hit one that has
    // been charged, and its `paidAt` stays.
    const choice = state.choice('confirmation');
    if (choice === 'lost') return c.json({ message: 'The gateway can’t be reached' }, 504);
    if (choice === 'refused') return refused(c, 'This payment isn’t valid');
    // Nothing while the gateway has taken nothing: then the payment is pending.
    const isPending = !payment?.paidAt || choice === 'pending';
    const status = 'SUCCESS';
    return c.json({
      data: isPending
        ? null
        : payment.parts.map((part) => ({ ...part, gatewayOrderId: payment.gatewayOrderId, status })),
    });
  };

  return new Hono()
    .get('/v1/ifsc/:code', (c) => c.json({ data: branchOf(c.req.param('code').toUpperCase()) ?? null }))
    .post('/v1/upi/validate', async (c) => {
      const { vpa = '' } = await c.req.json<{ vpa?: string }>();
      const choice = state.choice('upi');
      if (!c.req.header('encrypteddata')) return refused(c, 'The request tells no time');
      if (choice === 'silent')
        return c.json({ statusCode: 420, message: 'The bank doesn’t answer' }, 420 as 400);
      const [name = ''] = vpa.split('@');
      // `arjun.mehta@upi` looks for the person `arjun-mehta`; only the first dot becomes a hyphen.
      // Strangers get a name made from their id: `ravi_k.22` becomes `RAVI K`.
      const known = state.people.find(({ id }) => id === name.replace('.', '-'))?.name;
      const customerName =
        known ??
        name
          .replace(/[._\d]+/g, ' ')
          .trim()
          .toUpperCase();
      return c.json({
        data: choice === 'unknown' ? { success: false } : { success: true, vpa, customerName },
      });
    })

    .post('/v9/convenience-charge', auth, async (c) => {
      const { body, seal } = await opened<Rent[]>(c);
      // Only the first rent is priced. A line for protection just tells that it was chosen: its
      // price comes from `ADD_ON_PRICES`, whatever amount the request named.
      const rent = body.find(({ orderType }) => orderType === 'TAVRENO_RENT');
      const charge = rent && chargeFor(state, c.var.person, rent);
      if (!charge) return refused(c, 'This amount can’t be paid in this category');
      const isProtected = body.some(({ orderType }) => orderType === 'RENT_PROTECT');
      const premium = ADD_ON_PRICES.RENT_PROTECT;
      return c.json({
        data: {
          data: seal({
            charges: [
              charge,
              ...(isProtected ? [{ orderType: 'RENT_PROTECT', amount: premium, totalAmount: premium }] : []),
            ],
          }),
        },
      });
    })
    .post('/v1/kyc-eligibility', auth, (c) =>
      c.json({
        data: {
          kycVerificationStatus: mustProveIdentity(state, c.var.person),
          kycRequestId: nextId(state),
          userType: hasPaid(state, c.var.person) ? 'RETURNING' : 'NEW',
          delayPayout: state.choice('payout') === 'held',
        },
      }),
    )
    .post('/v1/self-transfer', auth, async (c) => {
      const { body } = await opened<{ landlordInformation: { accountInformation: PayeeAccount } }>(c);
      // The flag is negative: true, for the payer’s own account, means that the transfer is
      // disabled.
      const isOwn = isOwnAccount(c.var.person, body.landlordInformation.accountInformation);
      return c.json({ data: { selfTransferDisabled: isOwn } });
    })
    .post('/v1/beneficiary-limit', auth, async (c) => {
      // A reached limit is told with HTTP 200 and a `responseCode`, not as a refusal. The category
      // is checked before the payee.
      const { landlordInformation: payee, rentInformation } = (await opened<Payee>(c)).body;
      const amount = rupees(rentInformation.amount);
      const category = categoryOf(rentInformation.rentTypeId);
      const { person } = c.var;
      // An amount that uses up the limit exactly still passes. With an unknown category this check
      // is skipped and only the payee’s limit counts.
      if (category && leftInCategory(state, person, category) < amount) {
        // Suggests the first other category, in the list’s order, with room for the whole amount.
        // If there is none, `rentTypeId` drops out of the JSON.
        const next = RENT_CATEGORIES.find(
          (one) => one !== category && leftInCategory(state, person, one) >= amount,
        );
        const responseMessage = `You have reached this month’s limit for ${category.name}`;
        return c.json({ data: { rentTypeId: next?.id, responseCode: LIMIT_EXHAUSTED, responseMessage } });
      }
      // This limit isn’t asked for by category, so no other one is suggested.
      if (leftForPayee(state, person, payee) < amount) {
        const responseMessage = 'This payee has reached the limit for this month';
        return c.json({ data: { rentTypeId: null, responseCode: LIMIT_EXHAUSTED, responseMessage } });
      }
      return c.json({ data: { rentTypeId: null, responseCode: '200', responseMessage: '' } });
    })

    .post('/v9/orders', auth, async (c) => {
      const { body, seal } = await opened<{ details: Order }>(c);
      const { person } = c.var;
      const { details: order } = body;
      const { amount: text, convenienceFees: fee, entityInformation } = order.rentInformation;
      const amount = rupees(text);
      const quote = rentDesk(state).quotes.get(order.convChargeId ?? 0);
      // The first comparison also covers a missing quote; after it `quote` is known to exist.
      // Another amount, fee or category needs a new quote, since the payer would otherwise pay
      // something that wasn’t worked out for them.
      if (
        quote?.payer !== person.id ||
        quote.amount !== amount ||
        quote.fee !== fee ||
        quote.categoryId !== entityInformation.rentTypeId
      )
        return refused(c, 'The fee has changed. Please try again.');
      const category = categoryOf(quote.categoryId);
      // Checked here as well, because other rents may have been paid since the quote. The amount
      // is compared without its fee.
      if (category && leftInCategory(state, person, category) < amount)
        return refused(c, `You have reached this month’s limit for ${category.name}`, {
          responseCode: LIMIT_EXHAUSTED,
          extraInfo: { category: 'category_limit' },
        });

      const gateway = order.paymentGatewaySource === CASHFREE ? CASHFREE : 'RAZORPAY';
      // Has no `paidAt` yet, and that absence is what makes it open: `/charges` fills it in on
      // this same object.
      const payment: RentPayment = {
        payer: person.id,
        payeeName: order.landlordInformation.name,
        payeeAccount: order.landlordInformation.accountInformation,
        payerName: order.tenantInformation.name ?? person.name,
        categoryId: quote.categoryId,
        amount,
        fee,
        coupons: quote.coupons,
        parts: partsOf(state, order),
        gateway,
        gatewayOrderId: `order_${randomUUID()}`,
      };
      rentDesk(state).payments.push(payment);
      // One entry for each part, with its own price, but all with the same `orderId`: a single
      // charge pays them together.
      return c.json({
        data: {
          data: seal({
            responseDtos: payment.parts.map(({ entityId, entityType, amount: price }) => ({
              entityId,
              entityType,
              initiatePaymentResponse: {
                amount: price,
                apiKeyId: 'stand_in_key',
                orderId: payment.gatewayOrderId,
                sessionId: `session_${payment.gatewayOrderId}`,
                payerDetail: { phone: person.phone, email: person.email },
              },
            })),
            customerId: `customer_${uuidOf('customer', person.id)}`,
            tokens: { count: 0, items: [] },
            isEligibleForTransientDiscount: false,
          }),
        },
      });
    })
    .post('/v1/cashfree-session', auth, (c) => c.json({ data: { sessionId: `session_${randomUUID()}` } }))
    .post('/v1/payments/verify-razorpay', async (c) => {
      const result = await c.req.json<Record<string, string | undefined>>();
      const { razorpay_order_id: orderId = '', razorpay_payment_id: paymentId = '' } = result;
      if (result.razorpay_signature !== signatureOf(orderId, paymentId))
        return refused(c, 'This payment is not the gateway’s');
      return confirm(c, paymentFor(orderId));
    })
    .post('/v1/payments/verify-cashfree', async (c) => {
      const { cf_order_id: orderId } = await c.req.json<{ cf_order_id?: string }>();
      return confirm(c, paymentFor(orderId));
    })
    .get('/v1/payments/gateway-drop-off', auth, (c) => c.json({ message: 'Noted' }))
    .post('/v1/payments/report', auth, (c) => c.json({ message: 'Noted' }))

    .get('/v1/orders/:id/status', auth, askedForStatus(state), (c) => {
      const id = Number(c.req.param('id'));
      const isAsked = ({ entityId }: Part): boolean => entityId === id;
      // Not even its buyer finds a subscription that was bought alone.
      const payment = rentDesk(state).payments.find(
        ({ payer, parts }) => payer === c.var.person.id && parts.some(isAsked),
      );
      const part = payment?.parts.find(isAsked);
      // Somebody else’s order is answered like an unknown one, with an empty list.
      if (!payment || !part) return c.json({ data: [] });
      const order = orderOf(state, c.var.person, payment, part);
      return c.json({ data: [{ order, orderStatus: order.orderStatus }] });
    })
    .get('/v1/orders/:id/payout-time', auth, (c) =>
      c.json({ data: { estimatedPayoutTime: state.choice('payout') === 'held' ? 24 * 60 : 1 } }),
    );
};

/** What the phone's SDKs ask of both gateways, once the payer has agreed there. */
const gateways = (state: State) =>
  new Hono().post('/charges', async (c) => {
    const {
      orderId = '',
      amount,
      card = '',
      save = false,
    } = await c.req.json<{ orderId?: string; amount?: number; card?: string; save?: boolean }>();
    const { payments, charges } = rentDesk(state);
    // A rent is looked for first, then the orders of other services. Both have `payer` and
    // `paidAt`, so what follows works on either.
    const rent = payments.find(({ gatewayOrderId }) => gatewayOrderId === orderId);
    const order = rent ?? gatewayOrders(state).get(orderId);
    if (!order) return c.json({ message: 'There is no such order' }, 404);
    // Nothing is awaited between this check and setting `paidAt`, so two charges arriving together
    // can’t both pass. An `await` in between would break that.
    if (order.paidAt) return c.json({ message: 'This order has been paid' }, 409);
    const total = rent ? totalOf(rent) : order.amount;
    // The app may tell the amount, in paise. Then it is the one that the payer was shown.
    if (amount !== undefined && amount !== Math.round(total * 100))
      return c.json({ message: 'The amount is not that of the order' }, 400);

    const paidAt = Date.now();
    // Changes the object that the other services hold too; that is how they learn of the payment.
    order.paidAt = paidAt;
    const { payer } = order;
    const gateway = rent?.gateway ?? 'RAZORPAY';
    // Only a charge uses up the coupons, so an abandoned order leaves them.
    if (rent) spendCoupons(state, payer, rent.coupons);
    if (save && card) saveCard(state, payer, card);
    const paymentId = `pay_${randomUUID()}`;
    // The ledger gets just the last four characters of the card, or an empty text if none was
    // told.
    charges.push({
      gateway,
      gatewayOrderId: orderId,
      paymentId,
      payer,
      card: card.slice(-4),
      amount: total,
      at: paidAt,
    });
    // Each gateway answers in its own shape, which the app passes on: Cashfree’s to
    // `/verify-cashfree`, the other with its signature to `/verify-razorpay`.
    return c.json(
      gateway === CASHFREE
        ? { cf_order_id: orderId }
        : {
            razorpay_payment_id: paymentId,
            razorpay_order_id: orderId,
            razorpay_signature: signatureOf(orderId, paymentId),
          },
    );
  });

/** Paying rent: from the payee's check to the payee's account. */
export const payments = (state: State) =>
  new Hono()
    .route('/rentpay/castrel', castrel(state))
    .route('/gateways', gateways(state))
    .get('/_control/ledger', (c) => c.json(rentDesk(state).charges));
