/** The sellers’ services number their kinds of property unlike those for seekers. */
export const RESIDENTIAL_TYPES: Readonly<Record<number, number>> = {
  1: 1,
  2: 2,
  6: 35,
  15: 37,
  38: 38,
  // Only owners in the app tell these apart.
  50: 50,
  51: 51,
  52: 52,
  53: 53,
  54: 54,
};
export const PROPERTY_NAMES: Readonly<Record<number, string>> = {
  1: 'Apartment',
  2: 'Independent House',
  15: 'Agriculture Land',
  35: 'Independent Floor',
  37: 'Plot',
  38: 'Villa',
  39: 'Shop',
  40: 'Office Space',
  46: 'Showroom',
  47: 'Commercial Plot',
  48: 'Warehouse',
  49: 'Others',
  50: 'Agricultural Land',
  51: 'Duplex',
  52: 'Penthouse',
  53: 'Studio',
  54: 'Farm House',
};
export const COMMERCIAL_TYPES = [40, 39, 46, 48, 47, 49, 40] as const;

export const SIZE_NAMES = ['', '1 RK', '1 BHK', '2 BHK', '3 BHK', '4 BHK'] as const;
export const FURNISHINGS = ['', 'Fully Furnished', 'Semi Furnished', 'Unfurnished'] as const;

export const CATEGORIES = { residential: 1, commercial: 2, pg: 3 } as const;
