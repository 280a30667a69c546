/*
 * Draws the head of the home: a line with logo, name and menu, and the search row under it.
 * Whether the profile is paid decides the background, the colour of the name and the colour given
 * to the menu. The props are passed on to the search row untouched.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { HomeMenu } from './HomeMenu';
import { PAID_COLOR } from './PAID_COLOR';
import { SearchRow } from './SearchRow';

interface TopSectionProps {
  navigateToBuyer: () => void;
  profileImgUrl: string;
}

/** The brand, and beneath it the ways that an owner takes most. Who has paid sees it in purple. */
export const TopSection = (ways: TopSectionProps) => {
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  // The menu comes from a context and not from a prop. Without a provider the default returns
  // null, and the line ends with the name.
  const renderMenu = use(HomeMenu);
  return (
    <View style={[styles.top, isPaid && styles.paid]}>
      <View style={styles.brand}>
        <KitImage source={COMMON_ICONS.TavrenoIcon} style={styles.logo} />
        <BaseText look={[styles.name, isPaid && styles.paidName]}>Tavreno</BaseText>
        {renderMenu(isPaid ? COLORS.white : ROLES.light.text)}
      </View>
      <SearchRow {...ways} />
    </View>
  );
};

/**
 * The right padding is smaller because the profile button below has 10 of free space around its
 * picture: 8 and 10 put the picture 18 from the edge, close to the 16 on the left.
 */
const styles = StyleSheet.create({
  top: { paddingLeft: 16, paddingRight: 8, paddingBottom: 12, backgroundColor: ROLES.light.card },
  paid: { backgroundColor: PAID_COLOR },
  brand: { flexDirection: 'row', alignItems: 'center', columnGap: 8, height: 52 },
  logo: { width: 28, height: 28 },
  name: { ...TEXT_STYLES.title, flex: 1, fontSize: 20, color: ROLES.light.text },
  paidName: { color: COLORS.white },
});
