/** The steps of the form, by the names of their routes. */
export const UPLOAD_PROPERTY_SCREENS = {
  BASIC_DETAILS: 'BASIC_DETAILS',
  PROPERTY_DETAILS: 'PROPERTY_DETAILS',
  PRICE_DETAILS: 'PRICE_DETAILS',
} as const;

export type UploadScreen = keyof typeof UPLOAD_PROPERTY_SCREENS;

export const UPLOAD_PROPERTY_SEQUENCE: readonly UploadScreen[] = [
  'BASIC_DETAILS',
  'PROPERTY_DETAILS',
  'PRICE_DETAILS',
];
