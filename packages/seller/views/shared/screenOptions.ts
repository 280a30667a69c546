import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import { isAndroid, isIos } from '@tavreno/common/platform/platform';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FIRST_METRICS } from '@tavreno/common/ui/theme/FIRST_METRICS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

// How the seller app's pages are presented, for the rows of the navigator.

/** For a page without a header of its own. */
const header = (backgroundColor: string): StackNavigationOptions => ({
  headerShown: true,
  headerStyle: { backgroundColor },
  headerTintColor: COLORS.white,
  headerBackButtonDisplayMode: 'minimal',
});

export const leadsScreenOptions: StackNavigationOptions = header(COLORS.black);
export const rewardsScreenOptions: StackNavigationOptions = {
  ...header(COLORS.black),
  headerTitleStyle: { fontSize: 16 },
};
export const profileScreenOptions: StackNavigationOptions = {
  ...header(COLORS.grey7),
  headerStyle: { backgroundColor: COLORS.grey7, height: isIos() ? 90 : 40 + FIRST_METRICS.insets.top },
  headerTitleStyle: { fontSize: 18, fontFamily: FONTS.appFont },
};
export const listingScreenOptions: StackNavigationOptions = {
  ...header(COLORS.grey7),
  headerTitleAlign: 'left',
};

export const uploadScreenOptions: StackNavigationOptions = {
  headerShown: false,
  ...TransitionPresets.SlideFromRightIOS,
  presentation: 'modal',
  gestureEnabled: false,
};
export const uploadScreenStackOptions: StackNavigationOptions = {
  ...uploadScreenOptions,
  presentation: isIos() ? 'card' : 'modal',
};

const animation = isAndroid() ? 'none' : 'slide_from_bottom';

export const generalCitySelectionScreenOptions: StackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  animation,
};

export const transparentModalScreenOption: StackNavigationOptions = {
  headerShown: false,
  ...TransitionPresets.ModalTransition,
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
  gestureEnabled: false,
};
export const defaultModalScreenOption: StackNavigationOptions = {
  ...transparentModalScreenOption,
  animation,
};

export const npPinningScreenOptions: StackNavigationOptions = {
  ...header(COLORS.white),
  headerShown: false,
};
