type Id = number | string;

/** A city or a locality in which projects are looked for. */
export interface PinningPlace {
  readonly uuid: string;
  readonly name: string;
}

/** A kind of home in a project. What a broker changes of its price stands beside what the project says. */
export interface PinningUnit {
  readonly flatConfigId: Id;
  readonly apartmentType: string;
  readonly propertyType: string;
  readonly area: number;
  readonly selectedUnit: { readonly name: string };
  readonly price: number;
  readonly perUnitRate: number;
  readonly updatedPrice: number;
  readonly updatedPerUnitRate: number;
  readonly isSelected: boolean;
  readonly error: { readonly area?: string; readonly price?: string };
}

/** A new project that a broker can put first. */
export interface PinningProject {
  readonly id: Id;
  readonly type: string;
  readonly configTitle: string;
  readonly propertyName: string;
  readonly imageUri: { readonly uri: string };
  readonly location: string;
  readonly unitOfArea: string;
  /** Its page on the web site. */
  readonly inventoryCanonicalUrl: string;
  /** Its units, in their order … */
  readonly inventoryConfigIdsMap: readonly string[];
  /** … and by their ids. */
  readonly inventoryConfigs: Readonly<Record<string, PinningUnit>>;
  readonly developerName: string;
  readonly localityName: string;
  readonly localityUuid: string;
  readonly cityName: string;
  readonly cityUuid: string;
  readonly priceRange: string;
  readonly isFromRecommendedSection: boolean;
}

/** How many pinnings a broker has, and how many are in use. Empty until it is known. */
export interface PinningUsage {
  readonly npPinningCap?: number;
  readonly totalNpPinningSlots?: number;
}
