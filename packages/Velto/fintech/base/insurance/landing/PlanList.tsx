/*
 * Lists the plans from the store in a horizontal row and leaves their look to the Item it is
 * given. The handlers aren't used here but collected and passed on to each Item with its plan.
 * Nothing is requested here, so the plans have to be loaded elsewhere.
 */
import type { ComponentType } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getInsurancePlans } from '../insurancePlans';
import type { PlanHandlers, PlanItemProps } from './planHandlers';

interface PlanListProps extends PlanHandlers {
  Item: ComponentType<PlanItemProps>;
  /** More plans than these don't fit. By itself the list always scrolls. */
  fitting?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The margin counts on both sides, so two plans are 16 apart.
 */
const Spacer = () => <View style={styles.spacer} />;

/** All plans, side by side. */
export const PlanList = ({ Item, fitting = 0, style, testID, ...handlers }: PlanListProps) => {
  // With fitting at 2, two plans stand still and a third makes the row scroll.
  const plans = useSuiteSelector(getInsurancePlans);
  return (
    <FlatList
      ItemSeparatorComponent={Spacer}
      contentContainerStyle={[styles.list, style]}
      data={plans}
      horizontal
      keyExtractor={({ tileTitleText }, index) => tileTitleText || String(index)}
      renderItem={({ item }) => <Item {...handlers} plan={item} />}
      scrollEnabled={plans.length > fitting}
      showsHorizontalScrollIndicator={false}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 24 },
  spacer: { margin: 8 },
});
