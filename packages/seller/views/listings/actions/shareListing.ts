import { share } from '@tavreno/common/platform/share';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { UserSelectors } from '../../shared/UserSelectors';
import { getAddressInfo, getPrice, getTitle } from '../card/listingNames';
import { getShareURL } from '../card/listingPages';
import type { ListingStore, ListingTarget } from './ListingAction';

const cityOf = ({ listing, isCommercial }: ListingTarget): string =>
  textOf(isCommercial ? fieldsOf(listing.bounding_box).url_name : listing.city_name);

/** Sends somebody the page on which seekers see it. Owners tell where it is, others what it costs. */
export const shareListing = (target: ListingTarget, { getState }: ListingStore): void => {
  const { listing, service, isCommercial } = target;
  const title = getTitle(listing, { isCommercial });
  const more = UserSelectors.getIsOwner(getState())
    ? getAddressInfo(listing)
    : getPrice(listing, service, { isCommercial });
  const url = getShareURL(listing.id, service, cityOf(target), { isCommercial });
  void share({ title, message: [title, more].filter(Boolean).join(', '), url });
};
