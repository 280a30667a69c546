/** A package that an owner has bought and not yet put on a listing. The back end's other fields pass through. */
export interface BoughtPackage {
  readonly packageName?: string;
  /** "SELL", "RENT" or "PG". */
  readonly service?: string;
  readonly opportunityProductMappingId?: number | string;
  readonly opportunityPackageMappingId?: number | string;
  readonly packageId?: number | string;
  readonly addOns?: readonly { readonly packageName?: string; readonly [field: string]: unknown }[] | null;
  readonly [field: string]: unknown;
}
