/*
 * Follows a partner's offer from the answer to the selectors: first through a store with the epic
 * in it, then by calling the parser alone, with a card made up here and with data that lacks what
 * it looks for.
 */
import { startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { sellerSlices } from '../../slices';
import { fetchSellerAllianceCardData } from './allianceActions';
import { allianceEpic, parseAllianceCardData } from './allianceEpic';
import { BrokerSelectors } from './brokerHome';

test.each([
  ['Broker', true],
  ['Builder', false],
])('a partner’s offer for brokers is kept for a %s: %s', async (userType, isKept) => {
  const { send, getState } = await startStore({
    slices: sellerSlices,
    epics: [allianceEpic],
    person: 'farah-siddiqui',
  });
  // The type of user goes first, since the epic's `done` reads it from the state to decide whether
  // the slot is kept.
  await send(setTypeOfUser({ userType }), fetchSellerAllianceCardData());
  expect(BrokerSelectors.shouldShowAlianceSlot(getState())).toBe(isKept);
});

test('the banner is the picture that is called so', () => {
  // The address repeats the title, so the expected text tells which card was picked.
  const picture = (title: string) => ({ title, card_images_info: { banner_image_url: title } });
  const entity = {
    slot_product_mappings: { ad_slot_seller_type: 'broker' },
    card_details: [picture('Logo'), picture('Banner image')],
  };
  expect(parseAllianceCardData([{ entity_details: [entity] }], 'Broker').allianceSlotImgURL).toBe(
    'Banner image',
  );
});

test.each([undefined, [null], [{ entity_details: [{ slot_product_mappings: null, card_details: 'x' }] }]])(
  'nothing is read where nothing is: %j',
  (data) => {
    expect(parseAllianceCardData(data, 'Broker')).toEqual({
      allianceSlotRedirectionURL: '',
      allianceSlotImgURL: '',
    });
  },
);
