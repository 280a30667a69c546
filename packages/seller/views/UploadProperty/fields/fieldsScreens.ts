/*
 * Maps the route names of the form's fields to their screens. The two sheets open with the
 * transparent modal options, while the amenities list sets none.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { AmenitiesListScreen } from './amenities/AmenitiesListScreen';
import type { FieldsRoutes } from './fieldsRoutes';
import { AreaUnitSheet } from './sheets/AreaUnitSheet';
import { ChooseBhkSheet } from './sheets/ChooseBhkSheet';

/**
 * Shared by both sheets, and each call returns the same options object.
 */
const options = () => transparentModalScreenOption;

export const fieldsScreens: ScreenRows<FieldsRoutes> = {
  AMENITIES_LIST_SCREEN: { getComponent: () => AmenitiesListScreen },
  CHOOSE_AREA_UNIT_SCREEN: { getComponent: () => AreaUnitSheet, options },
  CHOOSE_BHK_SCREEN: { getComponent: () => ChooseBhkSheet, options },
};
