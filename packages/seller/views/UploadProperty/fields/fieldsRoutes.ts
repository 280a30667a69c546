/** What the fields of the form open. */
export interface FieldsRoutes {
  AMENITIES_LIST_SCREEN: undefined;
  CHOOSE_AREA_UNIT_SCREEN: { onAreaUnitSelection?: (unit: number) => void } | undefined;
  CHOOSE_BHK_SCREEN: undefined;
}
