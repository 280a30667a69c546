export interface PickerRoutes {
  /**
   * The city of the search. From "homeScreen" the pick leads on to its places, from anywhere else back to who asked;
   * `onCitySelect` runs before.
   */
  citySelect: { source?: string; onCitySelect?: () => void } | undefined;
  /** The places of the search. It leads on to the results; as a modal it goes back to who opened it. */
  localitySelect: { from?: string; source?: string; isModal?: boolean } | undefined;
}
