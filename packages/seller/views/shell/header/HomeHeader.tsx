/*
 * Draws a bar with an optional drawer button, a greeting and the overflow menu. The button is
 * there only if the parent passes onOpenDrawer, which is also its press handler, so a parent
 * without a drawer just leaves the prop out.
 */
import Menu from 'lucide-react-native/icons/menu';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { SellerHeaderMenu } from './SellerHeaderMenu';

interface HomeHeaderProps {
  /** For those who have a drawer. */
  onOpenDrawer?: () => void;
}

/** Stands above the first tab. */
export const HomeHeader = ({ onOpenDrawer }: HomeHeaderProps) => {
  // Read from the store, so the greeting follows a change of name. An empty or missing name gives
  // a bare 'Hello' without the comma.
  const name = useSellerSelector(UserSelectors.getUserName);
  return (
    <View style={styles.header}>
      {onOpenDrawer && (
        <PressArea accessibilityLabel="Menu" hitSlop={12} onPress={onOpenDrawer} testID="openDrawer">
          <Menu color={ROLES.light.text} size={24} />
        </PressArea>
      )}
      <RoleText kind="heading" numberOfLines={1} style={styles.title}>
        {name ? `Hello, ${name}` : 'Hello'}
      </RoleText>
      <SellerHeaderMenu />
    </View>
  );
};

/**
 * The title's flex of 1 takes the width left over, which keeps the menu at the far edge whether or
 * not the drawer button is drawn.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    height: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ROLES.light.line,
  },
  title: { flex: 1, fontSize: 18 },
});
