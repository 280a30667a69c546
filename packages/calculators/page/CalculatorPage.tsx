import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@tavreno/common/platform/platform';
import { ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface CalculatorPageProps {
  title: string;
  hasShadow?: boolean;
  scrollView?: Ref<ScrollView>;
  children: ReactNode;
}

/** Every calculator: a header with the way back, and cards that scroll above the keyboard. */
export const CalculatorPage = ({ title, hasShadow = false, scrollView, children }: CalculatorPageProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    // iOS moves a scroll view by itself, see below.
    <KeyboardAvoidingView behavior={isAndroid() ? 'padding' : undefined} style={styles.page}>
      <ScreenHeader
        headerStyle={[styles.header, hasShadow && styles.shadow]}
        headerTintColor={COLORS.black2}
        headerTitle={title}
        headerTitleSize={18}
        headerTitleStyle={styles.title}
        statusBarColor={COLORS.white}
        statusBarStyle="dark-content"
      />
      <ScrollView
        ref={scrollView}
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.content, { paddingBottom: 16 + bottom }]}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.paleGrey },
  header: { backgroundColor: COLORS.white },
  shadow: { boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.16)' },
  title: FONTS.getFontStyle('500'),
  scroll: { flex: 1, zIndex: -1 },
  content: { gap: 12, paddingTop: 12 },
});
