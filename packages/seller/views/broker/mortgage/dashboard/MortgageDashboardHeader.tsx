/*
 * Draws the gradient band at the top of a partner's page: the mark, the brand name, an optional
 * role line and an optional piece on the right, with the children below that row. It holds no
 * state, and colours and content come from the page that uses it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import type { GradientPair } from '@tavreno/common/ui/theme/gradient';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/**
 * Both ends are the same colour, so without gradientColors the band is plain.
 */
const BLACK: GradientPair = [VELTO_COLORS.black2, VELTO_COLORS.black2];

interface MortgageDashboardHeaderProps {
  gradientColors?: GradientPair;
  showSellerLogo?: boolean;
  /**
   * Called as a function while the header renders, not mounted as a component. It may return false
   * or null to leave the right side empty.
   */
  renderRightComponent?: () => ReactNode;
  children?: ReactNode;
}

/** Heads a partner’s page. What follows lies over its lower end. */
export const MortgageDashboardHeader = ({
  gradientColors = BLACK,
  showSellerLogo = true,
  renderRightComponent,
  children,
}: MortgageDashboardHeaderProps) => (
  <Gradient colors={gradientColors} end={{ x: 1, y: 1 }} start={{ x: 0, y: 0 }} style={styles.header}>
    <View style={styles.top}>
      <KitImage source={COMMON_ICONS.TavrenoIcon} style={styles.mark} />
      <View style={styles.brand}>
        <BaseText look={styles.name}>Tavreno</BaseText>
        {showSellerLogo && <BaseText look={styles.role}>{USER_TYPE.SELLER_PC}</BaseText>}
      </View>
      {renderRightComponent?.()}
    </View>
    {children}
  </Gradient>
);

/**
 * The deep bottom padding leaves room for the part that is pulled up over the band. The
 * dashboard's panel moves up by 30, so 26 of the 56 stay free under the children.
 */
const styles = StyleSheet.create({
  header: { rowGap: 16, padding: 16, paddingBottom: 56 },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  mark: { width: 32, height: 32, borderRadius: 8 },
  brand: { flex: 1 },
  name: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 20, color: VELTO_COLORS.white },
  role: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 14, color: '#ffffffcc' },
});
