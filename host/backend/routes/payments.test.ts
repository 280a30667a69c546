import { createBackend } from '../createBackend';

test('a card is charged once for an order, and a category takes only so much a month', async () => {
  const backend = createBackend();
  const ask = async (path: string, body?: unknown, token = '') => {
    const headers = { 'content-type': 'application/json', 'tavreno-auth-token': token };
    const sent = body === undefined ? { headers } : { method: 'POST', headers, body: JSON.stringify(body) };
    const answer = await backend.request(`/api/${path}`, sent);
    return { status: answer.status, body: await answer.json() };
  };
  const { body: user } = await ask('_control/people/arjun-mehta/login', {});
  const sealed = async (path: string, body: unknown) => {
    const plain = { data: JSON.stringify(body), key: '', isDecrypted: true };
    const answer = await ask(`rentpay/castrel/v9/${path}`, plain, user.data.login_auth_token);
    return answer.status === 200 ? JSON.parse(answer.body.data.data) : answer.body;
  };

  const order = async (convenienceFees?: number) => {
    const amount = 300_000;
    const { charges } = await sealed('convenience-charge', [
      { orderType: 'TAVRENO_RENT', amount, rentTypeId: 1 },
    ]);
    return sealed('orders', {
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
  const charge = async ({ responseDtos }: Awaited<ReturnType<typeof order>>) =>
    (await ask('gateways/charges', { orderId: responseDtos[0].initiatePaymentResponse.orderId })).status;

  expect(await order(1)).toMatchObject({ statusCode: '4XX' });
  const first = await order();
  expect([await charge(first), await charge(first), await charge(await order())]).toEqual([200, 409, 200]);
  expect(await order()).toMatchObject({ responseCode: '4290' });
  expect((await ask('_control/ledger')).body).toMatchObject([{ amount: 303_000 }, { amount: 303_000 }]);
});
