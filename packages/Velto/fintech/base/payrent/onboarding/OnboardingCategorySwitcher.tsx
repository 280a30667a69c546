/*
 * Lays a dark area with the category list over the page, starting just below the header. Whether
 * it is drawn depends on a flag in the store, not on local state. Pressing outside the list and
 * picking a category both go through changeCategory, which gets the current flag and dispatch.
 */
import { StyleSheet, View } from 'react-native';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useDispatch, useStore } from 'react-redux';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CategoryDropdownList } from '../categories/CategoryDropdownList';
import { POCSelectors } from '../state/POCSelectors';
import { onChangeCategory, onSelectAvailableCategory } from './changeCategory';
import { ONBOARDING_HEADER_HEIGHT } from './OnboardingHeader';
import { onboardingHeaderTestIds } from './onboardingTestIds';
import { PocOnboardingSelectors } from './PocOnboardingSelectors';

/** The list of categories under the header. While the chosen one is used up, only another choice closes it. */
export const OnboardingCategorySwitcher = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<SuiteState>();
  const { top, bottom } = useDeviceInsets();
  const showAllCategories = useSuiteSelector(PocOnboardingSelectors.getShowAllCategories);
  // This return has to stay below the hooks, since React needs the same hooks to run on each
  // render.
  if (!showAllCategories) return null;

  const close = (): void => {
    // Read at the press, so a category that ran out after the last render still keeps the list
    // open.
    if (!POCSelectors.isSelectedCategoryExhausted(getState()))
      onChangeCategory({ showAllCategories, dispatch });
  };
  // With a top inset of 44 the area starts at 44 + 56 = 100, leaving the header uncovered and its
  // title within reach.
  return (
    <View
      style={[styles.area, { top: top + ONBOARDING_HEADER_HEIGHT, paddingBottom: bottom }]}
      testID={onboardingHeaderTestIds.allCategoriesContainer}
    >
      <CloseArea onPress={close} />
      <CategoryDropdownList
        onSelectAvailableCategory={(_id, item) => () => {
          // The list expects a function that returns the press handler. Reading the state in the
          // inner one takes the amount and options as they are at the press.
          const state = getState();
          const amount = POCSelectors.getAmount(state);
          const fendlowOptions = POCSelectors.getFendlowOptions(state);
          onSelectAvailableCategory({ item, amount, fendlowOptions, showAllCategories, dispatch });
        }}
        showExhaustedWarningOnFirstItem
      />
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: VELTO_COLORS.black75,
  },
});
