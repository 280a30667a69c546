/*
 * Checks when an interest in a package is sent to the sales team and where the seller is taken
 * afterwards. The packages and profile epics run together on a real store, with requests gathered
 * in sent and navigation in a mock. The second test depends on its order: the user record is
 * stored, then the packages are fetched, and then the interest is sent.
 */
import { startStore } from 'test-kit';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { profileEditEpics } from '../../accounts/profile/profileEditEpics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import { sellerSlices } from '../../slices';
import { createOpportunityPartnerPage } from './opportunityActions';
import { fetchBrokerPackagesData } from '../packageActions';
import { packagesEpics } from '../packagesEpics';

const { DISCOUNT_BANNER_CAMPAIGN_NAME, SOURCE_RENEW_PACKAGE } = SELLER_CONSTANTS;

const start = async (person: string) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, ...profileEditEpics],
    person,
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  const navigate = jest.fn();
  // The mock has navigate but no dispatch, so it serves sources that navigate, not
  // SOURCE_FEATURE_DETAILS, which replaces the page through dispatch.
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: { navigate } } as never);
  return { ...store, navigate };
};

test('who wants a package is called, with what the sales team needs', async () => {
  const { send, sent, navigate } = await start('farah-siddiqui');
  const body = { text: 'Prime', campaign_name: 'renewal' };
  await send(createOpportunityPartnerPage({ body, source: SOURCE_RENEW_PACKAGE, locality: 'Madhapur' }));
  // The payload names no utm_source, so 'seller_dashboard' shows the default at work. Fields that
  // aren't listed here, such as phone and email, go unchecked.
  expect(JSON.parse(sent[0]?.body ?? '')).toMatchObject({
    ...body,
    name: 'Farah Siddiqui',
    city: 'Hyderabad',
    locality: 'Madhapur',
    utm_source: 'seller_dashboard',
  });
  expect(navigate).toHaveBeenCalledWith('interestRecorded');
});

test('who has just paid isn’t called for another package, but for a discount', async () => {
  const { send, sent, getState, navigate } = await start('farah-siddiqui');
  const { profile, ...user } = UserSelectors.getUserData(getState());
  // A package is bought, and hasn’t begun.
  await send(storeUserRecord({ ...user, profile: { ...profile, profile_details: { name: 'Farah' } } }));
  await send(fetchBrokerPackagesData());
  // This isn't the selector that the epic decides by: it reads getCheckPaidProfile, along with the
  // upcoming packages.
  expect(UserSelectors.getIsPaidProfile(getState())).toBe(true);
  // Empties the array in place, so that the counts below leave out the requests made while setting
  // up.
  sent.length = 0;
  await send(createOpportunityPartnerPage({ body: {}, source: SOURCE_RENEW_PACKAGE }));
  // No request, yet one navigation: skipped leads on to the same page as a recorded interest.
  expect([sent.length, navigate.mock.calls.length]).toEqual([0, 1]);
  const onSuccess = jest.fn();
  // The name is needed twice: in the body it lets the request past isKnown, and as the source it
  // makes goOn call onSuccess.
  const campaign = { campaign_name: DISCOUNT_BANNER_CAMPAIGN_NAME };
  await send(
    createOpportunityPartnerPage({ body: campaign, source: DISCOUNT_BANNER_CAMPAIGN_NAME, onSuccess }),
  );
  expect([sent.length, onSuccess.mock.calls.length]).toEqual([1, 1]);
});
