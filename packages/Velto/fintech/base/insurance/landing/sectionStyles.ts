import { StyleSheet } from 'react-native';

/** What the sections of the insurance page have in common. */
export const sectionStyles = StyleSheet.create({
  section: { gap: 16 },
  heading: { fontSize: 18 },
  underlined: { textDecorationLine: 'underline' },
});
