/*
 * Fills the place of a broken page with a back button and a notice that offers another try.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackButton } from '../images/HeaderBackButton';
import { Notice } from '../notices/Notice';
import { useRoles } from '../theme/DarkLook';

interface PageFailureProps {
  /**
   * The pager's own `goBack`. Once the broken page is unmounted, its `usePageBack` entry is
   * deleted and this falls to the stack.
   */
  onBack: () => void;
  onTryAgain: () => void;
}

/** Stands in place of a page that broke, with the way out that the page had. */
export const PageFailure = ({ onBack, onTryAgain }: PageFailureProps) => {
  const { top } = useSafeAreaInsets();
  const { card, text } = useRoles();
  // The background has to be painted here, or the page beneath would show through.
  return (
    <View style={[styles.page, { paddingTop: top + 16, backgroundColor: card }]}>
      <HeaderBackButton color={text} onPress={onBack} />
      <View style={styles.middle}>
        <Notice onPress={onTryAgain} text="Please try again." title="This page didn’t load" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center' },
});
