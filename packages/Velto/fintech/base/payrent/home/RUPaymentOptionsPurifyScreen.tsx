/*
 * Lets a payer choose a payment's category from tiles under a header. The parent passes the
 * sections and hears of a choice through onPaymentCategoryPress, while the used-up ids and the
 * current choice come from the store. A press on a used-up category doesn't reach the parent: it
 * sets refused, which replaces the header's quiet text with a red alert. With everything used up,
 * the sections are flattened into one horizontal line.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import type { CategorySection } from './categorySections';
import { ExhaustedPill } from './ExhaustedPill';
import { homeStrings } from './homeStrings';
import { SectionTitle } from './OptionList';
import { OptionTile, TILE_GAP } from './OptionTile';
import { optionListTestIds, PURIFY_SHEET_TEST_IDS as IDS } from './paymentOptionTestIds';
import { PopIn } from './PopIn';

/**
 * In milliseconds, and the same for each tile, so tiles drawn together spring up together and not
 * one after another.
 */
const TILE_DELAY = 100;

interface PaymentOptionsProps {
  data: {
    readonly title: string;
    readonly text?: string;
    readonly sections: readonly CategorySection[];
    /** No category is left for this month. */
    readonly isAllUsedUp: boolean;
  };
  onPaymentCategoryPress: (category: CategoryOption) => void;
}

/** The categories, for a payment that begins. What is used up this month is red, and says so. */
export const RUPaymentOptionsPurifyScreen = ({ data, onPaymentCategoryPress }: PaymentOptionsProps) => {
  const { title, text, sections, isAllUsedUp } = data;
  const exhausted = useSuiteSelector(POCSelectors.getExhaustedCategory);
  const selectedId = useSuiteSelector(POCSelectors.getRentTypeId);
  // The rentType of the used-up category that was pressed last. Another such press replaces it and
  // nothing here clears it, so the alert stays after the payer turns to an open category. It goes
  // unshown while isAllUsedUp holds.
  const [refused, setRefused] = useState<string>();

  // Serves both layouts. isAllUsedUp wins over the exhausted ids, so every category is then a
  // pill, even one whose id isn't among them. The key sits on the outermost element of either
  // branch, where React looks for it in a mapped list; inside PopIn it would do nothing.
  const renderTile = (item: CategoryOption) =>
    isAllUsedUp || exhausted.has(item.id) ? (
      <ExhaustedPill
        key={item.id}
        item={item}
        onExhaustedCategoryClick={({ rentType }) => setRefused(rentType)}
      />
    ) : (
      <PopIn key={item.id} delay={TILE_DELAY}>
        <OptionTile
          isSelected={item.id === selectedId}
          onPress={() => onPaymentCategoryPress(item)}
          option={item}
          testID={optionListTestIds.OPTION_LIST_ITEM(item.id)}
        />
      </PopIn>
    );

  return (
    <View style={styles.sheet} testID={IDS.RU_PAYMENT_OPTIONS_SCREEN}>
      <View style={styles.header} testID={IDS.RU_PAYMENT_OPTIONS_HEADER}>
        <RoleText kind="heading" testID={IDS.HEADER_TEXT} tone={isAllUsedUp ? 'danger' : 'text'}>
          {title}
        </RoleText>
        {refused && !isAllUsedUp ? (
          <RoleText accessibilityRole="alert" testID={IDS.EXHAUSTED_CATEGORY_BANNER} tone="danger">
            {homeStrings.usedUp(refused)}
          </RoleText>
        ) : (
          text && <RoleText tone="quiet">{text}</RoleText>
        )}
      </View>
      {isAllUsedUp ? (
        <ScrollView contentContainerStyle={styles.line} horizontal showsHorizontalScrollIndicator={false}>
          {sections.flatMap(({ options }) => options).map(renderTile)}
        </ScrollView>
      ) : (
        <ScrollView contentContainerStyle={styles.sections} testID={IDS.RU_PAYMENT_OPTIONS_SECTION_LIST}>
          {sections.map(({ id, label, options }) => (
            <View key={id} style={styles.section}>
              <SectionTitle label={label} />
              <View style={styles.grid}>{options.map(renderTile)}</View>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  header: { gap: 4, paddingHorizontal: 24, paddingBottom: 16 },
  line: { gap: TILE_GAP, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 },
  sections: { gap: 24, paddingHorizontal: 24, paddingBottom: 75 },
  section: { gap: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP },
});
