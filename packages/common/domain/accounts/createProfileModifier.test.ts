/*
 * Runs one account through two differently configured modifiers, to show that the options decide
 * which profile counts, under which id and whether it is paid. It also holds that a second pass
 * over a result changes nothing.
 */
import type { UserRecord } from '../../frame/state/common/userActions';
import { createProfileModifier } from './createProfileModifier';

const forTenants = createProfileModifier({ order: ['User', 'Builder', 'Broker'] });
const forSellers = createProfileModifier({
  order: ['Builder', 'Broker', 'User'],
  namesUserType: true,
  trustsRecentPayments: true,
});

/**
 * Broker stands first in profile_types, so a tenant's 'User' can only come from the order option.
 * The broker's profile is unpaid but has a recent payment, which lets the payment rule show.
 */
const both = {
  profile_uuid: 'u1',
  broker_profile_uuid: 'b1',
  profile_types: ['Broker', 'User'],
  profiles: [
    { profile_type: 'User', profile_details: { is_tp_paid_profile: true } },
    {
      profile_type: 'Broker',
      profile_details: { is_paid_profile: false },
      recent_payment_status: { has_recent_payment: true },
    },
  ],
};

test('who has two profiles is a tenant here and a broker there', () => {
  const tenant = forTenants(both);
  expect(tenant).toMatchObject({
    userType: 'User',
    profileTypesArray: ['Broker', 'User'],
    response: { profile_uuid: 'u1', user_profile_uuid: 'u1', profile_type: 'User', isTMPremiumUser: true },
  });
  // Builder is not among the types, so Broker is next. The payment turns is_paid_profile to true,
  // and the false that it had moves to check_is_paid_profile.
  const broker = forSellers(both);
  expect(broker).toMatchObject({
    userType: 'Broker',
    response: {
      profile_uuid: 'b1',
      user_profile_uuid: 'u1',
      userType: 'Broker',
      profile: { profile_details: { is_paid_profile: true, check_is_paid_profile: false } },
    },
  });
  expect(broker.response).not.toHaveProperty('profile_types');
  // A result has isTMPremiumUser and no profiles, and so comes back untouched. A full second pass
  // on the broker's would copy 'b1' over the 'u1' in user_profile_uuid.
  expect(forTenants(tenant.response).response).toEqual(tenant.response);
  expect(forSellers(broker.response).response).toEqual(broker.response);
  // The host hears of all their types, also after a change that was answered in part.
  expect(forSellers({ ...broker.response, name: 'Farah' }).profileTypesArray).toEqual(['Broker', 'User']);
});

// The owner has no profile_uuid, so 'o1' steps in. 'Agent' is in no order, so that record keeps
// its profiles.
test.each<[string, UserRecord, object]>([
  [
    'an owner without an id of their own',
    { profile_types: ['User'], is_owner: true, owner_profile_uuid: 'o1', profiles: [] },
    { userType: 'Owner', response: { profile_uuid: 'o1', isTMPremiumUser: false } },
  ],
  [
    'a profile of another kind',
    { profile_types: ['Agent'], profile_type: 'Agent', profiles: [{}] },
    { userType: 'Agent', response: { profiles: [{}] } },
  ],
])('%s', (_case, profile, expected) => {
  expect(forTenants(profile)).toMatchObject(expected);
});
