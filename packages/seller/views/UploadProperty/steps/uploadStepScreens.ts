/*
 * Maps the pages inside the form’s own stack, the loader and the three steps, to their components,
 * with the same options for each.
 */
import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BasicDetailsStep } from './BasicDetailsStep';
import { PriceDetailsStep } from './PriceDetailsStep';
import { PropertyDetailsStep } from './PropertyDetailsStep';
import type { UploadStepRoutes } from './stepsRoutes';
import { UploadPropertyLoader } from './UploadPropertyLoader';

/**
 * Pages slide in from the right on Android too. With the gesture off, a swipe can’t pop a step.
 */
const options = (): StackNavigationOptions => ({
  ...TransitionPresets.SlideFromRightIOS,
  gestureEnabled: false,
});

export const uploadStepScreens: ScreenRows<UploadStepRoutes> = {
  UPLOAD_PROPERTY_LOADER: { getComponent: () => UploadPropertyLoader, options },
  BASIC_DETAILS: { getComponent: () => BasicDetailsStep, options },
  PROPERTY_DETAILS: { getComponent: () => PropertyDetailsStep, options },
  PRICE_DETAILS: { getComponent: () => PriceDetailsStep, options },
};
