/** What the back end calls a place, in people’s words. */
export const PLACE_KINDS: Readonly<Record<string, string>> = {
  building: 'Building',
  project: 'Project',
  commercial: 'Project',
  locality: 'Locality',
  sublocality: 'Sub-locality',
  neighbourhood: 'Sub-locality',
  establishment: 'Landmark',
};
