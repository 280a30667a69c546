/** What a listing’s own page tells in rows, each by its key. */
export const PROPERTY_FIELDS = {
  CONFIGURATIONS: 'configurations',
  PRICE_RATE: 'priceRate',
  POSSESSION_DATE: 'possessionDate',
  PROJECT_AREA: 'projectArea',
  PROJECT_SIZE: 'projectSize',
  RERA_ID: 'reraId',
  CARPET_AREA: 'carpetArea',
  BUILDING_NAME: 'buildingName',
  ADDED_ON: 'addedOn',
  PROPERTY_AGE: 'propertyAge',
  FLOOR: 'floor',
  AVAILABLE_FROM: 'availableFrom',
  POWER_BACKUP: 'powerBackup',
  SERVANT_ROOM: 'servantRoom',
  RATE: 'rate',
  BALCONIES: 'balconies',
  BATHROOMS_COUNT: 'bathroomsCount',
  PARKING_COUNT: 'parkingCount',
  FACING: 'facing',
  BROKERAGE: 'brokerage',
  BUILT_UP_AREA: 'builtUpArea',
  BEDROOMS_COUNT: 'bedroomsCount',
  LOCK_IN_PERIOD: 'lockInPeriod',
  LEASE_TYPE: 'leaseType',
  PRICE: 'price',
  SECURITY_DEPOSIT: 'securityDeposit',
  MAINTENANCE_CHARGE: 'maintenanceCharge',
  PARKING_CHARGES: 'parkingCharges',
  PAINTING_CHARGES: 'paintingCharges',
  LOCK_IN_DURATION: 'lockInDuration',
  CORNER_PLOT: 'cornerPlot',
  BOUNDARY_WALL: 'boundaryWall',
  OPEN_SIDES: 'openSides',
  LENGTH: 'length',
  WIDTH: 'width',
  CONSTRUCTION_STARTED: 'constructionStarted',
  FLOORS_ALLOWED: 'floorsAllowed',
  WATER_SUPPLY: 'waterSupply',
} as const;

/** Who may rent a home, from id 1 on. */
export const LEASE_TYPE_LIST = ['Family', 'Company', 'Bachelor'] as const;

/** How the back end calls units of an area, with those of the area’s sides. */
export const DIMENSION_UNITS: Readonly<Record<string, string>> = {
  square_feet: 'ft.',
  square_yard: 'yd.',
  square_meters: 'm',
};

export const PRICE_BREAKUP = {
  INCLUDED_IN_RENT: 'Included in rent',
  /** As the back end says it. */
  AS_COST: 'As cost',
  AS_PER_COST: 'As per cost',
} as const;
