/*
 * Draws a back button with one line of text beside it. The text is the given title or else a
 * greeting made from the user's name in the store; the button runs the given handler or else
 * backPress on the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';

interface PocLandingHeaderProps {
  /** By itself it greets the payer. */
  title?: string;
  /** Takes the place of going back one page. */
  onBackPress?: () => void;
}

/** The header over all tabs of paying rent. */
export const PocLandingHeader = ({ title, onBackPress }: PocLandingHeaderProps) => {
  const navigation = useSuiteNavigation();
  const name = useSuiteSelector(UserSelectors.getUserName) ?? '';
  // Trimmed first, because a leading space would make the first piece empty: " First Last" gives
  // "First". An empty name splits into one empty string, which leaves the plain "Hello".
  const [firstName] = name.trim().split(/\s+/);
  return (
    <View style={styles.row}>
      <HeaderBackButton color={COLORS.white} onPress={onBackPress ?? (() => backPress(navigation))} />
      <RoleText kind="heading" numberOfLines={1} style={styles.title}>
        {title ?? (firstName ? `Hello, ${firstName}` : 'Hello')}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 16 },
  title: { flex: 1 },
});
