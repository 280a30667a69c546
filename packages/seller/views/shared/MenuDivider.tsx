import { StyleSheet, View } from 'react-native';

/** Parts the groups of an `OverflowMenu`. */
export const MenuDivider = ({ color = 'rgba(0,0,0,0.12)' }: { color?: string }) => (
  <View style={{ borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color }} />
);
