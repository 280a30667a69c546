/*
 * Draws the list from which a payer changes the category. The entries come from the store through
 * getCategoryEntries, already in order, and each becomes a row with an icon and a name. A row
 * whose entry is disabled is greyed, can't be pressed and says for which month its limit is used
 * up. The caller supplies what a press does.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Months } from '@tavreno/common/shared/dates/dateNames';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { changeCategoryHeaderTestIds, onboardingHeaderTestIds } from '../onboarding/onboardingTestIds';
import { CategoryIcon } from './CategoryIcon';
import { ExhaustedCategoryWarning } from './ExhaustedCategoryWarning';
import { getCategoryEntries, type CategoryEntry } from './getCategoryEntries';

interface CategoryRowProps {
  category: CategoryEntry;
  onPress: () => void;
}

/**
 * `getMonth` counts from 0, so January is the first name. It is read on each render from the
 * device's clock, and the fallback is there for the type, as the index stays within 0 to 11.
 */
const month = (): string => Months[new Date().getMonth()] ?? '';

const CategoryRow = ({ category, onPress }: CategoryRowProps) => {
  // This one flag steers the press, the test id, the icon, the tone and the note, so they can't
  // disagree. An entry that lacks it counts as available.
  const { id, type, rentType, disabled = false } = category;
  // The test id is one of these prefixes with the category's id behind it, so tests can tell a
  // used-up row by its id alone.
  const { DISABLE_CATEGORY, PAYMENT_CATEGORY } = changeCategoryHeaderTestIds;
  return (
    <PressArea
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      testID={`${disabled ? DISABLE_CATEGORY : PAYMENT_CATEGORY}${id}`}
    >
      <CategoryIcon id={id} isExhausted={disabled} type={type} />
      <View style={styles.texts}>
        <RoleText tone={disabled ? 'quiet' : 'text'}>{type ?? rentType}</RoleText>
        {disabled && (
          <RoleText kind="note" tone="danger">
            {otherServicesStrings.exhaustedFor(month())}
          </RoleText>
        )}
      </View>
    </PressArea>
  );
};

/**
 * The handler is asked for while the list renders, once for each row. It must therefore only
 * return a function; anything it did itself would happen without a press.
 */
interface CategoryDropdownListProps {
  /** Gives what a press on that category does. */
  onSelectAvailableCategory: (id: number, category: CategoryEntry) => () => void;
  /**
   * Puts the warning above all rows, inside the scrolled content, so it moves away with them.
   */
  showExhaustedWarningOnFirstItem?: boolean;
}

/** The categories to change to. Those that are used up come last, and can't be pressed. */
export const CategoryDropdownList = ({
  onSelectAvailableCategory,
  showExhaustedWarningOnFirstItem = false,
}: CategoryDropdownListProps) => {
  // The order is kept as it comes. A line is drawn before each row but the first, so three entries
  // have two lines.
  const entries = useSuiteSelector(getCategoryEntries);
  const { card, line } = useRoles();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={[styles.list, { backgroundColor: card }]}
      testID={onboardingHeaderTestIds.categoryList}
    >
      {showExhaustedWarningOnFirstItem && (
        <View style={styles.warning}>
          <ExhaustedCategoryWarning />
        </View>
      )}
      {entries.map((category, index) => (
        <Fragment key={category.id}>
          {index > 0 && <View style={[styles.separator, { backgroundColor: line }]} />}
          <CategoryRow category={category} onPress={onSelectAvailableCategory(category.id, category)} />
        </Fragment>
      ))}
    </ScrollView>
  );
};

/**
 * The list is only as tall as its rows, and shrinks and scrolls when there is less room.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, borderBottomLeftRadius: 24, borderBottomRightRadius: 24 },
  warning: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52, paddingHorizontal: 16 },
  texts: { flex: 1, paddingVertical: 8 },
  separator: { height: 1, marginHorizontal: 16 },
});
