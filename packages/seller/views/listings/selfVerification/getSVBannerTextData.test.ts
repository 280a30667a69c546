/*
 * Checks which heading and subheading a broker gets for a row of numbers, each row being spread
 * into the positional parameters. A short row leaves the rest at their default of 0.
 */
import { getSVBannerTextData } from './getSVBannerTextData';

// Index 0 is the leads multiple, 3 the rewards, 4 the verified listings and 6 those verified once.
test.each<[string, number[], string, string]>([
  ['nothing yet', [], 'Self Verify', 'Get up to 3X more leads'],
  [
    'rewards, which count first',
    [4, 0, 0, 2, 3],
    'Congrats! You’re getting 4x more leads on verified listings',
    'Verified listings get more enquiries than the others',
  ],
  ['rewards without a multiple', [0, 0, 0, 1], 'Self Verify', 'Get upto 3X more leads'],
  [
    'verified listings',
    [0, 0, 0, 0, 3],
    'Self Verified',
    'Get a ‘Verified’ tag & higher visibility in searches',
  ],
  [
    'one that was verified once',
    [2, 0, 0, 0, 0, 0, 1],
    'You’re missing out on leads',
    'Your verified listing got 3X more leads than unverified',
  ],
  [
    'none that was ever verified',
    [2],
    'You’re missing out on leads',
    'Your listings could be getting 4x leads if verified',
  ],
])('a broker with %s', (_what, numbers, heading, subHeading) => {
  // The two smaller texts aren’t compared.
  expect(getSVBannerTextData(...numbers)).toMatchObject({ heading, subHeading });
});
