/*
 * Draws the header's overflow menu from a fixed list of item keys. A selector narrows the list to
 * what isItemShown allows in the present state, MENU_LOOKS gives each item its label and icon, and
 * a press goes to onDrawerItemPress. Brokers also get their profile page, on top and above a
 * divider.
 */
import { StyleSheet, View } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { MenuDivider } from '../../shared/MenuDivider';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { MENU_LOOKS } from '../drawer/MENU_LOOKS';
import { isItemShown, type MenuItemKey } from '../drawer/BrokerDrawerSections';
import { onDrawerItemPress } from '../drawer/onDrawerItemPress';
import { HeaderProfilePicture } from './HeaderProfilePicture';

/** What is wanted most often, and what those need who have no drawer. */
const ITEMS: readonly MenuItemKey[] = [
  'packages',
  'projects',
  'searchOwner',
  'audienceMaximizer',
  'helpCenter',
  'shareOurApp',
  'logout',
];
/**
 * Sizes that differ from the default of 18. The icons sit in a box 20 wide, so the labels line up
 * whatever the size; a larger icon would need a wider box.
 */
const SIZES: Partial<Record<MenuItemKey, number>> = { projects: 15, searchOwner: 20 };

/**
 * The colour goes to OverflowMenu alone; the icons of the rows keep the quiet role.
 */
export const SellerHeaderMenu = ({ color }: { color?: string }) => {
  const navigation = useSellerNavigation();
  const isProfileHere = isBroker(useSellerSelector(UserSelectors.getUserType));
  // Joined to a string on purpose: filter makes a new array at each run, which a comparison by
  // reference takes for a change, while equal strings count as the same. Three shown items give
  // 'packages,helpCenter,logout', which is split again below, so no key may contain a comma. If
  // nothing is shown, the split gives one empty piece that matches no key.
  const shown = useSellerSelector((state) => ITEMS.filter((item) => isItemShown(state, item)).join());
  return (
    <OverflowMenu color={color} testID="headerMenu">
      {isProfileHere && (
        <>
          <MenuItem
            extraView={
              <View style={styles.icon}>
                <HeaderProfilePicture />
              </View>
            }
            onPress={() => navigation.navigate('PROFILE')}
            style={styles.row}
            textStyle={styles.label}
          >
            {SELLER_CONSTANTS.PROFILE_PAGE}
          </MenuItem>
          <MenuDivider />
        </>
      )}
      {ITEMS.filter((item) => shown.split(',').includes(item)).map((item) => {
        const { label, Icon } = MENU_LOOKS[item];
        return (
          <MenuItem
            key={item}
            extraView={
              <View style={styles.icon}>
                <Icon color={ROLES.light.quiet} size={SIZES[item] ?? 18} />
              </View>
            }
            onPress={() => onDrawerItemPress(item, navigation)}
            style={styles.row}
            textStyle={styles.label}
          >
            {label}
          </MenuItem>
        );
      })}
    </OverflowMenu>
  );
};

const styles = StyleSheet.create({
  row: { width: 182, height: 40 },
  icon: { width: 20, alignItems: 'center' },
  label: { textAlign: 'left' },
});
