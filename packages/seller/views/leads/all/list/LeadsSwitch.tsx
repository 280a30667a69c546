/*
 * Lets the seller switch between leads by service and all leads together. The choice lives in the
 * store under allLeadsChoice, so a press only dispatches and the switch redraws from there.
 */
import { StyleSheet, View } from 'react-native';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { bringAllLeadsToFront } from './allLeadsChoice';

/**
 * Used both as labels and as the values compared on a change, so the two must differ.
 */
const [SERVICES, ALL] = ['Services', 'All'] as const;

/** Leads from the lists of each service to the one of all, and back. */
export const LeadsSwitch = () => {
  const dispatch = useSellerDispatch();
  const isAll = useSellerSelector(({ allLeadsChoice }) => allLeadsChoice.isInFront);
  return (
    <View style={styles.place}>
      <Choice
        label="Leads by service, or all together"
        onChange={(option) => dispatch(bringAllLeadsToFront(option === ALL))}
        options={[SERVICES, ALL]}
        testID="leadsSwitch"
        value={isAll ? ALL : SERVICES}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flexBasis: 150, flexShrink: 1, marginRight: 'auto', marginLeft: 16 },
});
