/*
 * Runs the three link readers through one table: each row holds a call still to be made and the
 * record it has to give.
 */
import { getParamsFromDeeplink, getPayRentParamsDeeplink, getTpParams } from './linkParams';

const site = 'https://www.tavreno.example';
const bare = { coupon: '', premiumFilter: false, initBuyFlow: false, allPlans: false };

test.each([
  [
    () => getParamsFromDeeplink('type%3Drent%26city_uuid%3Dabc%26foo%3D1', false),
    { type: 'rent', city_uuid: 'abc' },
  ],
  [() => getParamsFromDeeplink('type=rent&poly=x&latitude', true), { type: 'rent', poly: 'x' }],
  [() => getParamsFromDeeplink(undefined, true), {}],

  [
    () => getPayRentParamsDeeplink(`${site}/pay-rent?phone=98&next=/pay-rent?ref=ABC123/`),
    { phone: '98', orderId: 'ABC123' },
  ],
  [
    () => getPayRentParamsDeeplink(`${site}/velto/pay-rent/x?next=%2Fpay-rent%3Fref%3DA%2FB12&phone=98`),
    { phone: '98', orderId: 'A/B12' },
  ],
  [() => getPayRentParamsDeeplink(`${site}/pay-rent?next=/pay-rent?ref=ABC123`), {}],
  [() => getPayRentParamsDeeplink('https://elsewhere.example/pay-rent?phone=98&next=?ref=A'), {}],

  [
    () => getTpParams(`${site}/premium/plan-42?couponCode=SAVE&initBuyFlow=true`),
    { ...bare, pkgId: '42', couponCode: 'SAVE', coupon: 'SAVE', initBuyFlow: true },
  ],
  [
    () => getTpParams('tavreno://premium/plan?coupon=A&coupon=B&initBuyFlow=true&premiumFilter=false'),
    { ...bare, coupon: 'A', premiumFilter: true },
  ],
  [() => getTpParams(), bare],
])('%s', (read, params) => {
  expect(read()).toEqual(params);
});
