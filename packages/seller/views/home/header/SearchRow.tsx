/*
 * Draws a row with a button that looks like a search field and the profile picture beside it. The
 * button takes no text: a press calls navigateToBuyer, while the picture goes to the profile tab.
 * Two facts from the store change the looks: a paid profile gets lighter colours, and a missing
 * e-mail gets a badge.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { ProfilePicture } from '../../shared/ProfilePicture';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { TabRoutes } from '../../shell/shellRoutes';

interface SearchRowProps {
  navigateToBuyer: () => void;
  /**
   * The first "version" in it is replaced by "thumb_large" before the picture is loaded; an
   * address without that word is used as it is.
   */
  profileImgUrl: string;
}

const PICTURE = 24;

/** The way to the search for a home, and to one’s own profile. */
export const SearchRow = ({ navigateToBuyer, profileImgUrl }: SearchRowProps) => {
  const { navigate } = useNavigation<NavigationProp<TabRoutes>>();
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  // An empty address counts as missing too. The badge only shows it to the eye, so the label of
  // the button says it in words as well.
  const hasEmail = Boolean(useSellerSelector(UserSelectors.getEmail));
  // The icon and the text share this colour, so that both stay readable when the paid style
  // changes the field behind them.
  const color = isPaid ? COLORS.white : ROLES.light.quiet;
  return (
    <View style={styles.row}>
      <PressArea
        accessibilityRole="button"
        activeOpacity={1}
        onPress={navigateToBuyer}
        style={[styles.search, isPaid && styles.paidSearch]}
        testID="homeSearch"
      >
        <Search color={color} size={18} />
        <BaseText look={[styles.text, { color }]} numberOfLines={1}>
          {SELLER_CONSTANTS.HOME_SEARCH}
        </BaseText>
      </PressArea>
      <PressArea
        accessibilityLabel={
          hasEmail ? SELLER_CONSTANTS.PROFILE_PAGE : `${SELLER_CONSTANTS.PROFILE_PAGE}, e-mail missing`
        }
        onPress={() => navigate(SCREENS.PROFILE_TAB)}
        style={styles.profile}
        testID="homeProfile"
      >
        <ProfilePicture picUrl={profileImgUrl.replace('version', 'thumb_large')} size={PICTURE} />
        {!hasEmail && <View style={styles.badge} testID="emailMissing" />}
      </PressArea>
    </View>
  );
};

/**
 * The profile button is 44 wide and high around a picture of 24, which leaves 10 on each side. The
 * badge reaches from 26 to 36 across and from 8 to 18 down, and so lies over the picture's upper
 * right corner, which is at 34 and 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: ROLES.light.inset,
  },
  paidSearch: { backgroundColor: '#ffffff2e' },
  text: { ...TEXT_STYLES.body, flex: 1 },
  profile: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 10,
    height: 10,
    borderWidth: 1.5,
    borderRadius: 5,
    borderColor: COLORS.white,
    backgroundColor: ROLES.light.danger,
  },
});
