/*
 * Draws a header with a reset button and, if any filter is in force, a row of chips below it. The
 * chips are worked out from appliedFilters on each render and nothing is stored here, so the
 * caller has to pass the changed filters back in for a chip to vanish.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { RemovableChip } from '../../shared/RemovableChip';
import { ResetButton } from '../../shared/ResetButton';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { takeBack, toAppliedFilterChips } from './appliedFilterChips';

interface AppliedFiltersHeaderProps<Filters> {
  onBackPress: () => void;
  onResetButtonClick: () => void;
  appliedFilters: Filters;
  /**
   * Gets the complete next filters, as takeBack returns them, and not just the field that changed.
   */
  updateAppliedFilters: (filters: Filters) => void;
}

/** A screen's header with all that is in force: a press on a cross takes one thing back. */
export const AppliedFiltersHeader = <Filters extends object>({
  onBackPress,
  onResetButtonClick,
  appliedFilters,
  updateAppliedFilters,
}: AppliedFiltersHeaderProps<Filters>) => {
  // One field may give no chip, one or several, and flatMap lays them in a single row: fields
  // giving 0, 1 and 2 chips make 3. Their order is that of the object's keys.
  const chips = Object.entries(appliedFilters).flatMap(([key, value]) => toAppliedFilterChips(key, value));
  return (
    <View>
      <ScreenHeader
        backAction={onBackPress}
        headerRight={<ResetButton onPress={onResetButtonClick} testID="resetListingFilters" />}
        headerTitle={SELLER_CONSTANTS.FILTERS_TITLE}
        headerTitleSize={18}
        headerTitleStyle={styles.title}
      />
      {chips.length > 0 && (
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          testID="appliedFilters"
        >
          {chips.map((chip, index) => (
            <RemovableChip
              key={`${index}_${chip.key}_${chip.value}`}
              label={chip.value}
              onRemove={() => updateAppliedFilters(takeBack(appliedFilters, chip))}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * The chips have a padding of 10 above and below, which would show as a gap of 20 if the row were
 * drawn without any.
 */
const styles = StyleSheet.create({
  title: FONTS.getFontStyle('500'),
  chips: { columnGap: 8, paddingHorizontal: 16, paddingVertical: 10 },
});
