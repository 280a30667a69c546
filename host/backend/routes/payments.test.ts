/*
 * Runs orders of a rent, a subscription, a protection and a premium plan through the backend, from
 * the order to the charge and the question afterwards. `start` builds a fresh backend for each
 * test, logs one payer in and returns the helpers that act for the app, the gateway and the
 * controls. Tests set a choice with `decide`, act, and then compare the answers or the ledger, so
 * the order of the calls is part of what they check.
 */
import { createBackend } from '../createBackend';

/** A payer, and what their phone and their bank ask of the services. */
const start = async () => {
  const backend = createBackend();
  const ask = async (path: string, body?: unknown, token = '') => {
    const headers = { 'content-type': 'application/json', 'tavreno-auth-token': token };
    // Without a body it is a GET. An empty object already makes it a POST, which is why the login
    // sends `{}`.
    const sent = body === undefined ? { headers } : { method: 'POST', headers, body: JSON.stringify(body) };
    const answer = await backend.request(`/api/${path}`, sent);
    return { status: answer.status, body: await answer.json() };
  };
  const { body: user } = await ask('_control/people/arjun-mehta/login', {});
  const castrel = (path: string, body?: unknown) =>
    ask(`rentpay/castrel/${path}`, body, user.data.login_auth_token);
  const sealed = (path: string, body: unknown) =>
    castrel(path, { data: JSON.stringify(body), key: '', isDecrypted: true });
  // Unpacks a success only. A refusal is returned as it is, so that tests can match its
  // `statusCode`.
  const opened = async (path: string, body: unknown) => {
    const answer = await sealed(path, body);
    return answer.status === 200 ? JSON.parse(answer.body.data.data) : answer.body;
  };

  // Asks for a quote first, because an order needs its `convChargeId` and exactly its fee.
  // `convenienceFees` replaces that fee to provoke a refusal.
  const orderRent = async (amount = 300_000, convenienceFees?: number) => {
    const { charges } = await opened('v9/convenience-charge', [
      { orderType: 'TAVRENO_RENT', amount, rentTypeId: 1 },
    ]);
    return opened('v9/orders', {
      details: {
        convChargeId: charges[0].convChargeId,
        tenantInformation: {},
        landlordInformation: { name: 'Ravi', accountInformation: { accountType: 'UPI', upi: 'ravi@upi' } },
        rentInformation: {
          amount: String(amount),
          convenienceFees: convenienceFees ?? charges[0].totalConvFees,
          entityInformation: { rentTypeId: 1 },
        },
      },
    });
  };

  return {
    castrel,
    sealed,
    orderRent,
    charge: (orderId: string, amount?: number) => ask('gateways/charges', { orderId, amount }),
    decide: (name: string, value: string) => ask('_control/choices', { name, value }),
    ledger: async () => (await ask('_control/ledger')).body,
  };
};
type Services = Awaited<ReturnType<typeof start>>;

test('a card is charged once for an order, and a category takes only so much a month', async () => {
  const { orderRent, charge, ledger } = await start();
  const pay = async ({ responseDtos }: Awaited<ReturnType<typeof orderRent>>) =>
    (await charge(responseDtos[0].initiatePaymentResponse.orderId)).status;

  expect(await orderRent(300_000, 1)).toMatchObject({ statusCode: '4XX' });
  const first = await orderRent();
  // Array items run from left to right: the first order is paid, then refused with 409, and after
  // that a new order is made and paid.
  expect([await pay(first), await pay(first), await pay(await orderRent())]).toEqual([200, 409, 200]);
  expect(await orderRent()).toMatchObject({ responseCode: '4290' });
  // Each charge is 300,000 plus a fee of 3,000, and the refused one has left no entry.
  expect(await ledger()).toMatchObject([{ amount: 303_000 }, { amount: 303_000 }]);
});

interface Ordered {
  entityId: number;
  initiatePaymentResponse: { orderId: string; amount: number };
}

type Order = (services: Services) => Promise<Ordered>;

// `ID` in the question stands for the order’s `entityId`. `open` and `paid` are the statuses
// before and after the charge; a subscription bought alone has neither, since its question finds
// no order.
test.each<[thing: string, price: number, order: Order, question: string, open?: string, paid?: string]>([
  [
    'a rent',
    10_100,
    async ({ orderRent }) => (await orderRent(10_000)).responseDtos[0],
    'v1/orders/ID/status?orderType=TAVRENO_RENT',
    'PAYMENT_INITIATED',
    'PAYOUT_INITIATED',
  ],
  [
    'a subscription',
    299,
    async ({ castrel }) => (await castrel('v1/subscription/orders', {})).body.data.responseDtos[0],
    'v1/orders/ID/status?orderType=CREDIT_PLUS_SUBSCRIPTION',
    undefined,
    undefined,
  ],
  [
    'a protection',
    199,
    async ({ sealed }) =>
      (await sealed('v1/insurance/orders', { orderType: 'CYBER_INSURANCE', amount: 199 })).body.data,
    'v1/insurance/orders/ID/status',
    'PAYMENT_INITIATED',
    'PAYMENT_SUCCESSFUL',
  ],
  [
    'a premium plan',
    3539,
    async ({ sealed }) => (await sealed('v1/premium/orders', { productId: 9 })).body.data,
    'data/v1/entity/order/selector?filters=id==ID',
    'PAYMENT_INITIATED',
    'SUCCESS',
  ],
])(
  '%s costs %i, or more, and its order can be asked about',
  async (_thing, price, order, question, open, paid) => {
    const services = await start();
    const { castrel, charge, decide, ledger } = services;
    // This first order stays unpaid; it only shows the usual price before `orderSum` is changed.
    expect((await order(services)).initiatePaymentResponse.amount).toBe(price);
    await decide('orderSum', 'dearer');
    const { entityId, initiatePaymentResponse } = await order(services);

    const askHowItStands = () => castrel(question.replace('ID', String(entityId)));
    // The routes answer in two shapes, a list in `data` or one in `data.content`, and a rent’s
    // status sits one level deeper, in `order`.
    const statusOf = async () => {
      const { data } = (await askHowItStands()).body;
      const [told] = Array.isArray(data) ? data : data.content;
      return (told?.order ?? told)?.status;
    };
    expect(await statusOf()).toBe(open);
    const { orderId } = initiatePaymentResponse;
    // `charge` takes paise: a rent of 10,100 now costs 10,200, so 1,010,000 is refused and
    // 1,020,000 is taken.
    expect((await charge(orderId, price * 100)).status).toBe(400);
    expect((await charge(orderId, (price + 100) * 100)).status).toBe(200);
    expect(await ledger()).toMatchObject([{ amount: price + 100 }]);
    expect([await statusOf(), await statusOf()]).toEqual([paid, paid]);
    await decide('orderStatus', 'silent');
    expect((await askHowItStands()).status).toBe(504);
  },
);

test.each([
  ['', { status: 200, body: { data: [{ status: 'SUCCESS' }] } }],
  ['pending', { status: 200, body: { data: null } }],
  ['lost', { status: 504 }],
  ['refused', { status: 400 }],
])('the confirmation of a paid rent, decided as "%s"', async (choice, answer) => {
  const { castrel, charge, decide, orderRent } = await start();
  const { responseDtos } = await orderRent(10_000);
  const { body } = await charge(responseDtos[0].initiatePaymentResponse.orderId);
  // Decided after the charge, so the money has been taken in each of the four cases.
  await decide('confirmation', choice);
  expect(await castrel('v1/payments/verify-razorpay', body)).toMatchObject(answer);
});
