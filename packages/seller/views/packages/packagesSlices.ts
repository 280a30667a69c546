import { adProducts } from './broker/adProducts';
import { brokerPackages } from './broker/brokerPackages';
import { brokerShop } from './brokerShop/brokerShop';
import { ownerOrderReview } from './owner/ownerOrderReview';
import { packagePrices } from './owner/packagePrices';

export const packagesSlices = { adProducts, brokerPackages, brokerShop, ownerOrderReview, packagePrices };
