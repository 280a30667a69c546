/*
 * Draws the firm’s card on the profile page: logo, name, the cities it works in and a pencil that
 * opens `CompanyProfileEdit`. The small selectors give plain texts, and `isCompanyInfoPresent`
 * uses the same two to tell whether there is a firm to show. The card doesn’t ask that itself; it
 * copes with a missing name, logo or city list by leaving that part out or drawing an icon.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getFirm } from './getFirm';
import type { ProfileSectionProps } from './ProfileSection';

const getFirmName = (state: State): string => textOf(getFirm(state).firm_name);
/**
 * The logo’s address is a field of the profile, while the name is one of the firm.
 */
const getFirmLogo = (state: State): string => textOf(UserSelectors.getProfile(state).firm_logo_url);

/** Owners have none. */
export const isCompanyInfoPresent = (state: State): boolean =>
  Boolean(getFirmName(state) || getFirmLogo(state));

export const CompanyCard = ({ navigation }: ProfileSectionProps) => {
  const name = useSellerSelector(getFirmName);
  // The address has the word 'version' where a size belongs: 'a/version/b.png' becomes
  // 'a/medium/b.png'. An empty address stays empty, and the building icon is drawn instead.
  const logo = useSellerSelector(getFirmLogo).replace('version', 'medium');
  // The fallback stands outside the selector on purpose: a new array returned from inside it would
  // look like a change at every store update.
  const cities = useSellerSelector(UserSelectors.getOperatingCities) ?? [];
  // Cities without a name are filtered out before the join, so 'Pune', '' and 'Thane' read 'Pune,
  // Thane' with no stray comma.
  const places = cities.map((city) => textOf(fieldsOf(city).name)).filter(Boolean);
  return (
    <Card testID="companyCard" title={SELLER_CONSTANTS.COMPANY_CARD_TITLE}>
      <View style={styles.row}>
        <View style={styles.logo}>
          {logo ? (
            <KitImage resizeMode="cover" source={logo} style={styles.picture} />
          ) : (
            <Building2 color={ROLES.light.quiet} size={28} strokeWidth={1.5} />
          )}
        </View>
        <View style={styles.words}>
          {name !== '' && (
            <RoleText numberOfLines={2} style={styles.name}>
              {name}
            </RoleText>
          )}
          {places.length > 0 && <RoleText style={styles.cities}>{places.join(', ')}</RoleText>}
        </View>
        <PressArea
          accessibilityLabel="Edit your company"
          hitSlop={12}
          onPress={() => navigation.navigate('CompanyProfileEdit')}
          testID="editCompany"
        >
          <Pencil color={ROLES.light.accent} size={18} />
        </PressArea>
      </View>
    </Card>
  );
};

/**
 * The picture and its box are both 56 by 56. `overflow: 'hidden'` on the box is what gives the
 * picture its rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  logo: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.page,
  },
  picture: { width: 56, height: 56 },
  words: { flex: 1, rowGap: 2 },
  name: { ...FONTS.getFontStyle('500'), fontSize: 18, lineHeight: 23 },
  cities: { lineHeight: 23 },
});
