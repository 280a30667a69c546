/*
 * Draws one instalment plan as a checkbox row and, while it is chosen, its conditions below on a
 * gradient. The choice lives in the store, not here: a press dispatches the plan or null, and the
 * rows render anew from the selected plan. Since the store holds a single plan, choosing another
 * one replaces it. The optional callbacks let the parent react after the store has changed.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import type { EmiPlan } from './checkoutTypes';

interface EmiPlanItemProps {
  item: EmiPlan;
  selectPlan?: () => void;
  unselectPlan?: () => void;
}

/** One way to pay in instalments. Chosen, it tells its conditions; a second press takes it back. */
export const EmiPlanItem = ({ item, selectPlan, unselectPlan }: EmiPlanItemProps) => {
  const dispatch = useDispatch();
  const { line } = useRoles();
  // Plans are matched by duration, not by object, so a choice survives when the same plans are
  // loaded again as new objects. Durations must therefore differ within a list, or two rows would
  // show as chosen. With no plan selected, the comparison is with undefined and fails.
  const isSelected = useSuiteSelector(
    (state) => CheckoutSelectors.getSelectedEmiPlan(state)?.duration === item.duration,
  );
  const toggle = (): void => {
    dispatch(CheckoutActions.setSelectedEmiPlan(isSelected ? null : item));
    // The value of isSelected is still that of the last render, even after the dispatch, so the
    // callback matches the action: pressing the chosen plan stores null and calls unselectPlan,
    // pressing another stores it and calls selectPlan.
    (isSelected ? unselectPlan : selectPlan)?.();
  };

  // Built once and used in both forms below, so the row looks and acts the same whether or not the
  // conditions are open.
  const header = (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={toggle}
      style={styles.header}
    >
      <View style={styles.texts}>
        <RoleText kind="heading">{item.title}</RoleText>
        <RoleText kind="note" tone="quiet">
          {item.subTitle}
        </RoleText>
      </View>
      <CheckBox isActive={isSelected} />
    </PressArea>
  );
  if (!isSelected) return header;
  // The first colour holds over the first 40% of the gradient before it blends into the second.
  // Each condition's text is its own key, so the texts of one plan must differ.
  return (
    <Gradient
      colors={[VELTO_COLORS.darkPurple_3d, VELTO_COLORS.purple]}
      end={{ x: 1, y: 1 }}
      locations={[0.4, 1]}
      start={{ x: 0, y: 0 }}
    >
      {header}
      <View style={[styles.conditions, { borderColor: line }]}>
        {item.description?.map((condition) => (
          <View key={condition} style={styles.condition}>
            <View style={styles.dot} />
            <RoleText kind="note" style={styles.texts}>
              {condition}
            </RoleText>
          </View>
        ))}
      </View>
    </Gradient>
  );
};

/**
 * The flexible texts style serves both the header and the conditions, so long text wraps beside
 * the checkbox or the dot instead of pushing it out.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64, padding: 12 },
  texts: { flex: 1 },
  conditions: { marginHorizontal: 12, paddingVertical: 12, gap: 8, borderTopWidth: StyleSheet.hairlineWidth },
  condition: { flexDirection: 'row', gap: 8 },
  dot: { width: 4, height: 4, marginTop: 6, borderRadius: 2, backgroundColor: VELTO_COLORS.white },
});
