/*
 * Asks the advert service for partners' slots in the seller's cities and turns the answer into an
 * `AllianceSlot`. The epic builds the query from the state, `parseAllianceCardData` picks the link
 * and the banner out of the answer, and `saveAllianceCardData` takes the result to the store.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../../shared/loginHeader';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchSellerAllianceCardData, saveAllianceCardData, type AllianceSlot } from './allianceActions';

/** As the service knows sellers’ homes, and the place on them. */
const PLACE = { domain: 5, placeholder_ids: 72 };
/** What the banner is called among a card's details. */
const BANNER_IMAGE = 'Banner image';

/**
 * Two empty texts stand for no offer; the card and the selectors of the broker's home look for
 * just that.
 */
const NO_SLOT: AllianceSlot = { allianceSlotRedirectionURL: '', allianceSlotImgURL: '' };

/**
 * Takes one text or a list, and seeks 'Broker' as 'broker'. In a text a part is enough, in a list
 * an entry has to match whole. Another kind of value, such as a missing field, matches nobody.
 */
const isFor = (sellers: unknown, userType: string): boolean =>
  (typeof sellers === 'string' || Array.isArray(sellers)) && sellers.includes(userType.toLowerCase());

/** The first slot, if it is for sellers like this one. */
export const parseAllianceCardData = (data: unknown, userType: string): AllianceSlot => {
  const [entity] = recordsIn(recordsIn(data)[0]?.entity_details);
  const { redirection_url, ad_slot_seller_type: sellers } = fieldsOf(entity?.slot_product_mappings);
  if (!isFor(sellers, userType)) return NO_SLOT;
  const banner = recordsIn(entity?.card_details).find(({ title }) => title === BANNER_IMAGE);
  return {
    allianceSlotRedirectionURL: textOf(redirection_url),
    allianceSlotImgURL: textOf(fieldsOf(banner?.card_images_info).banner_image_url),
  };
};

export const allianceEpic = sellerRequest({
  on: fetchSellerAllianceCardData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => {
    const cities = UserSelectors.getOperatingCities(state) ?? [];
    const poly = cities.map((city) => textOf(fieldsOf(city).uuid)).join();
    return ajax.get(
      getAPIUrl('advert', 'alliance-slots') + queryOf({ source: phoneOS(), ...PLACE, poly }),
      loginHeader(state),
    );
  },
  // An empty answer leaves the stored slot as it is, while a slot meant for other sellers
  // overwrites it with empty texts.
  done: (answer, _action, state) => {
    const { data } = fieldsOf(answer);
    return isEmpty(data)
      ? undefined
      : saveAllianceCardData(parseAllianceCardData(data, UserSelectors.getUserType(state) ?? ''));
  },
});
