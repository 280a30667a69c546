/*
 * Maps category names to their edit pictures, once for the normal look and once for the used-up
 * one, both built from the same table.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { CATEGORY_IMAGES } from './CATEGORY_IMAGES';

/**
 * "Rent" and "House Rent" share a picture. `as const` keeps the values literal, so the names
 * joined below are checked against CATEGORY_IMAGES.
 */
const ICONS = {
  Rent: 'houseRentEditFlow',
  'House Rent': 'houseRentEditFlow',
  'Office Rent': 'officeRentEditFlow',
  'Security Deposit': 'securityDepositEditFlow',
  'Booking Token': 'bookingTokenEditFlow',
  Maintenance: 'maintenanceEditFlow',
  Brokerage: 'brokerageEditFlow',
  'Education Fees': 'educationFeeEditFlow',
  'Tuition Fees': 'tuitionFeeEditFlow',
  'College Fees': 'collegeFeeEditFlow',
  Painting: 'paintingEditFlow',
  Repairs: 'repairsEditFlow',
} as const;

/**
 * For Painting and "Exhausted" the name becomes paintingEditFlowExhausted; with an empty look it
 * stays paintingEditFlow.
 */
const iconsFor = (look: '' | 'Exhausted'): Readonly<Partial<Record<string, number>>> =>
  imageRegistry(
    Object.fromEntries(
      Object.entries(ICONS).map(([category, icon]) => [category, () => CATEGORY_IMAGES[`${icon}${look}`]]),
    ),
  );

/** The pictures of the edit screen by the category's name. */
export const EditUtils = {
  categoryIconImageMapper: iconsFor(''),
  exhaustedCategoryIconImageMapper: iconsFor('Exhausted'),
};
