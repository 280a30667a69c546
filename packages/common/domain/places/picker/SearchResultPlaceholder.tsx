import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Stub } from '../../../ui/loaders/Stub';
import { useRoles } from '../../../ui/theme/DarkLook';

const ROWS = 8;
/**
 * In milliseconds: the first row comes after 700, the eighth after 700 + 7 × 100 = 1400.
 */
const FIRST = 700;
const NEXT = 100;

/** Grey rows, one after the other: what comes at once is never announced by them. */
export const SearchResultPlaceholder = () => {
  const { inset, line } = useRoles();
  const [shown, setShown] = useState(0);
  useEffect(() => {
    if (shown === ROWS) return undefined;
    const timer = setTimeout(() => setShown(shown + 1), shown ? NEXT : FIRST);
    // Leaving before the timer fires cancels it, so a quick answer shows no grey row.
    return () => clearTimeout(timer);
  }, [shown]);
  return (
    <Stub>
      {Array.from({ length: shown }, (_row, index) => (
        <View key={index} style={[styles.row, { borderBottomColor: line }]}>
          <View style={[styles.bar, { backgroundColor: inset }]} />
        </View>
      ))}
    </Stub>
  );
};

const styles = StyleSheet.create({
  row: { height: 47, justifyContent: 'center', borderBottomWidth: StyleSheet.hairlineWidth },
  bar: { width: '60%', height: 14, borderRadius: 7 },
});
