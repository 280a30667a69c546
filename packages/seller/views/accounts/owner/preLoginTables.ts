import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { LANDING_IMAGES } from './LANDING_IMAGES';

const { COMMERCIAL_LC, OWNER, RESIDENTIAL_LC, SERVICE_BUY, SERVICE_PG, SERVICE_RENT, TYPE_BROKER } =
  SELLER_CONSTANTS;

export interface Option {
  readonly id: string;
  readonly title: string;
}

/** Who posts: a tab for each. */
export const profileTypeInfo = [{ id: OWNER }, { id: TYPE_BROKER }] as const;
export const brokerInfos = { owner: 'Owner', brokerBuilder: 'Broker / Builder' } as const;

export const propertyCategoryInfo: readonly Option[] = [
  { id: RESIDENTIAL_LC, title: 'Residential' },
  { id: COMMERCIAL_LC, title: 'Commercial' },
];

/** What an owner wants to do with a home … */
export const propertyTypeInfo: readonly Option[] = [
  { id: SERVICE_RENT, title: 'Rent out' },
  { id: SERVICE_BUY, title: 'Sell' },
  { id: SERVICE_PG, title: 'List as PG' },
];
/** … in short, where all stand in one row … */
export const residentialPropertyTypeInfo: readonly Option[] = [
  { id: SERVICE_RENT, title: 'Rent' },
  { id: SERVICE_BUY, title: 'Sell' },
  { id: SERVICE_PG, title: 'PG' },
];
/** … and with an office or a shop. */
export const commProprtyType: readonly Option[] = [
  { id: SERVICE_RENT, title: 'Rent out' },
  { id: SERVICE_BUY, title: 'Sell' },
];

/** Kinds of commercial property, by the back end's numbers. */
export const propertyTypesOptions = [
  { id: 46, title: 'Showroom', image: LANDING_IMAGES.showroom },
  { id: 40, title: 'Office space', image: LANDING_IMAGES.office },
  { id: 39, title: 'Shop', image: LANDING_IMAGES.shop },
  { id: 48, title: 'Warehouse', image: LANDING_IMAGES.warehouse },
  { id: 47, title: 'Plot', image: LANDING_IMAGES.plot },
  { id: 49, title: 'Others', image: LANDING_IMAGES.others },
] as const;

export const citySelectConst = { PLACEHOLDER: 'Search city', SEARCH_CITY: 'Choose your city' } as const;
