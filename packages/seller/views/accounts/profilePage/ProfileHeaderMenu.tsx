/*
 * Fills the overflow menu in the header of the profile page from a table of rows. Pressing a row
 * calls its `open` with the navigation that the menu took from its hook, so the table itself can
 * stay outside the component. Three rows lead to screens and the last asks about logging out.
 */
import type { LucideIcon } from 'lucide-react-native';
import IdCard from 'lucide-react-native/icons/id-card';
import LogOut from 'lucide-react-native/icons/log-out';
import Pencil from 'lucide-react-native/icons/pencil';
import Settings from 'lucide-react-native/icons/settings';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { MenuDivider } from '../../shared/MenuDivider';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { askToLogOut } from '../logout/askToLogOut';

interface MenuRow {
  /**
   * Also serves as the React key, so no two rows may share one.
   */
  label: string;
  Icon: LucideIcon;
  /**
   * Gets the navigation at the time of the press. `askToLogOut` is put in as it is and so receives
   * it too.
   */
  open: (navigation: ReturnType<typeof useSellerNavigation>) => void;
}

/**
 * The order here is the order in the menu.
 */
const ROWS: readonly MenuRow[] = [
  { label: 'Edit profile', Icon: Pencil, open: ({ navigate }) => navigate('PersonalProfileEdit') },
  { label: 'Account details', Icon: IdCard, open: ({ navigate }) => navigate('EditProfileScreen') },
  { label: 'Account settings', Icon: Settings, open: ({ navigate }) => navigate('ACCOUNT_SETTINGS') },
  { label: 'Log out', Icon: LogOut, open: askToLogOut },
];

/** What sellers can do with their profile and their account. */
export const ProfileHeaderMenu = () => {
  const navigation = useSellerNavigation();
  // A divider goes before each row but the first, so four rows have three dividers. The key sits
  // on the `Fragment` because that is the outermost element of each turn.
  return (
    <OverflowMenu testID="profileMenu">
      {ROWS.map(({ label, Icon, open }, index) => (
        <Fragment key={label}>
          {index > 0 && <MenuDivider />}
          <MenuItem
            extraView={
              <View style={styles.icon}>
                <Icon color={ROLES.light.quiet} size={14} />
              </View>
            }
            onPress={() => open(navigation)}
            style={styles.row}
            textStyle={styles.label}
          >
            {label}
          </MenuItem>
        </Fragment>
      ))}
    </OverflowMenu>
  );
};

const styles = StyleSheet.create({
  row: { width: 182, height: 45 },
  icon: { width: 14, height: 14 },
  label: { marginLeft: 20, fontSize: 12, textAlign: 'left' },
});
