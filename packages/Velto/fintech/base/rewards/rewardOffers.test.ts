/*
 * Checks that a second page joins the years of the first, that coupons and null entries are left
 * out, and that the list passed in stays unchanged.
 */
import { parseRewardsHistoryData } from './rewardOffers';

test('rewards are kept by year, over several pages', () => {
  const reward = (createdAt: string, rewardType = 'COIN') => ({ reward: { createdAt, rewardType } });
  const first = parseRewardsHistoryData([
    reward('2024-05-01'),
    reward('2023-05-01'),
    reward('2024-01-01', 'COUPON'),
  ]);
  const both = parseRewardsHistoryData([reward('2024-02-01'), null], first);
  expect(both.map(({ title, data }) => [title, data.length])).toEqual([
    [2024, 2],
    [2023, 1],
  ]);
  expect(first[0]?.data).toHaveLength(1);
});
