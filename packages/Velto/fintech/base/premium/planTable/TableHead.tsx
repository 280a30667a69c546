import { StyleSheet, View } from 'react-native';
import { PAGE_COLOUR } from '../kit/TpCommonPageStyles';
import { PlanValidityRow } from './PlanValidityRow';
import { TableTop } from './TableTop';
import { TimerWrapper } from './TimerWrapper';

/** Stays in sight while the rows of the table scroll. */
export const TableHead = () => (
  <View style={styles.head} testID="tpTableHead">
    <PlanValidityRow />
    <TimerWrapper />
    <View style={styles.tags} />
    <TableTop />
  </View>
);

const styles = StyleSheet.create({
  head: { backgroundColor: PAGE_COLOUR },
  /** The plans' tags reach up to here. */
  tags: { height: 18 },
});
