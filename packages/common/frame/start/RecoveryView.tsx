/*
 * Shows a full page with a message and two ways on when the saved state can't be read. It keeps no
 * state and does no recovery itself: each button calls a function of the `Recovery` that it is
 * given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressTarget } from '../../ui/buttons/PressTarget';
import type { Recovery } from './useBundleRehydration';

/**
 * Colours, sizes and fonts are written out here, so that the page needs no theme from the store.
 * Both buttons are at least 48 high, which keeps them easy to hit; only the first is filled, so
 * that starting afresh, which costs the login, draws less attention.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '#ffffff' },
  title: { fontFamily: 'Rubik-Medium', fontSize: 18, color: '#222222', textAlign: 'center' },
  text: {
    fontFamily: 'Rubik-Regular',
    fontSize: 14,
    lineHeight: 20,
    color: '#666666',
    textAlign: 'center',
    marginTop: 8,
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 24,
    marginTop: 24,
    borderRadius: 8,
    backgroundColor: '#5e23dc',
  },
  buttonText: { fontFamily: 'Rubik-Medium', fontSize: 16, color: '#ffffff' },
  quiet: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24, marginTop: 8 },
  quietText: { fontFamily: 'Rubik-Regular', fontSize: 14, color: '#5e23dc' },
});

/** The phone's storage can't be read. It draws without the looks of the kit, which may need what isn't there. */
export const RecoveryView = ({ tryAgain, startClean }: Recovery) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      We couldn’t open your saved data
    </Text>
    <Text style={styles.text}>
      Please try again. If it keeps happening, start afresh: you’ll have to log in again.
    </Text>
    <PressTarget accessibilityRole="button" onPress={tryAgain} style={styles.button}>
      <Text style={styles.buttonText}>Try again</Text>
    </PressTarget>
    <PressTarget accessibilityRole="button" onPress={startClean} style={styles.quiet}>
      <Text style={styles.quietText}>Start afresh</Text>
    </PressTarget>
  </View>
);
