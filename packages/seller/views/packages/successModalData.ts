/*
 * Picks the picture, heading and text shown after a purchase, from the product's name alone. Only
 * the audience product has its own set; any other name, or none, gets that of a boost. The user's
 * name goes into the text, empty if absent.
 */
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const {
  ACTIVATION_REQUEST_SUCCESSFUL,
  AUDIENCE_MAXIMIZER_SUCCESSFUL_INFO,
  BOOST_SUCCESSFUL,
  BOOST_SUCCESSFUL_INFO,
  packageTypes: { AUDIENCE_MAXIMIZER, BOOST_LISTING },
} = SELLER_CONSTANTS;

interface Purchase {
  productName?: string;
  userName?: string;
}

/** What an owner reads once they have bought something for a listing. */
export const successModalData = ({ productName = BOOST_LISTING, userName = '' }: Purchase) =>
  productName === AUDIENCE_MAXIMIZER
    ? {
        image: require('../assets/img/purchases/audience.webp') as number,
        heading: ACTIVATION_REQUEST_SUCCESSFUL,
        info: AUDIENCE_MAXIMIZER_SUCCESSFUL_INFO(userName),
      }
    : {
        image: require('../assets/img/purchases/boost.webp') as number,
        heading: BOOST_SUCCESSFUL,
        info: BOOST_SUCCESSFUL_INFO(userName),
      };
