import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CAP_WIDTH, SUM_WIDTH } from './capColumns';

const { accent, line, tint } = ROLES.light;

/** What all rows of the table have in common. */
export const capStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: {
    width: CAP_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderColor: line,
  },
  sum: { width: SUM_WIDTH },
  first: { borderLeftWidth: 1 },
  /** The broker's own row. */
  own: { borderColor: accent, backgroundColor: tint },
  text: { textAlign: 'center' },
});
