/*
 * Runs nextStatusStep through a table of cases and checks the single step that each one leads to.
 * All cases start from the same wanted change, a paid broker's repost below the cap, and each row
 * names just the fields in which it differs. The merge is shallow, so a row that gives a listing
 * replaces the whole listing.
 */
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { nextStatusStep } from './nextStatusStep';

const { BROKER_PC: BROKER, BUILDER_PC: BUILDER, OWNER_PC: OWNER } = USER_TYPE;

/**
 * Unchanged, this gives 'repost': 4 of 5 places are taken, and a repost_count of 1 rules out
 * verification.
 */
const repost = {
  listing: { repost_count: 1 },
  service: 'buy',
  currentStatus: 'INACTIVE',
  newStatus: 'ACTIVE',
  whoVerifies: 'brokers',
  userType: BROKER as string,
  isPaidSeller: true,
  activeCount: 4,
  listingCap: 5,
  activations: {},
  isActivationsFlowOn: false,
} as const;
type Wanted = Parameters<typeof nextStatusStep>[0];

const FIRST = { repost_count: 0 };
const DELETION = { currentStatus: 'ACTIVE', newStatus: 'DELETED' };
const FULL = { activeCount: 5 };
const UNPAID = { isPaidSeller: false, isActivationsFlowOn: true };
/**
 * 3 activations less 2 used leave 1. The row that sets used_activations to 3 leaves none and
 * expects 'blocker', although its 4 live listings are still below the cap of 5.
 */
const ONE_LEFT = { total_activations: 3, used_activations: 2 };

test.each<[string, Partial<Wanted>, string]>([
  ['a broker’s second repost', {}, 'repost'],
  ['a broker’s first repost', { listing: FIRST }, 'verification'],
  ['… of a plot', { listing: { ...FIRST, property_type_id: 37 } }, 'repost'],
  ['… of a PG', { listing: FIRST, service: 'pg' }, 'reasons'],
  ['… where nobody verifies', { listing: FIRST, whoVerifies: 'nobody' }, 'repost'],
  ['an owner’s first repost', { listing: FIRST, userType: OWNER }, 'autoReactivate'],
  ['… where everyone verifies', { listing: FIRST, userType: OWNER, whoVerifies: 'everyone' }, 'verification'],
  ['a builder’s first repost', { listing: FIRST, userType: BUILDER }, 'repost'],
  ['an owner’s deletion', { ...DELETION, userType: OWNER }, 'reasons'],
  ['a deletion at the cap', { ...DELETION, ...FULL }, 'reasons'],
  [
    'a deletion of what was never reposted',
    { ...DELETION, listing: FIRST, whoVerifies: 'everyone' },
    'reasons',
  ],
  ['a repost at the cap', FULL, 'upgrade'],
  [
    '… by a broker who hasn’t paid, with an activation left',
    { ...FULL, ...UNPAID, activations: ONE_LEFT },
    'repost',
  ],
  ['… by one without any', { ...UNPAID, activations: { ...ONE_LEFT, used_activations: 3 } }, 'blocker'],
  ['… by an owner meanwhile', { ...FULL, ...UNPAID, userType: OWNER }, 'upgrade'],
])('%s', (_what, change, step) => {
  expect(nextStatusStep({ ...repost, ...change })).toBe(step);
});
