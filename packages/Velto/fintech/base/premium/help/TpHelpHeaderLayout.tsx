/*
 * Draws a dark page with a gradient header, a back button and two fixed lines of text, and puts
 * the children it is given beneath. It keeps no state: the caller supplies the navigation, which
 * is handed to backPress when the button is pressed. The styles are created after the component in
 * the module, which works because they are read only when it renders.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../kit/planGradients';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';

interface TpHelpHeaderLayoutProps {
  /**
   * Taken from backPress itself, so a change to what that accepts shows up here when types are
   * checked.
   */
  navigation: Parameters<typeof backPress>[0];
  children: ReactNode;
}

/** The page on which a plan’s buyer looks for help. */
export const TpHelpHeaderLayout = ({ navigation, children }: TpHelpHeaderLayoutProps) => (
  <Screen
    contentStyle={styles.content}
    dark
    header={
      <Gradient
        colors={COLUMN_GRADIENT.MODAL_COLORS}
        end={GRADIENT_CONST.XY_10}
        start={GRADIENT_CONST.XY_00}
        style={styles.header}
      >
        <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={styles.curve} />
        <HeaderBackButton
          color={setAlpha(COLORS.white, 50)}
          onPress={() => backPress(navigation)}
          resourceID="tpHelpBack"
          style={styles.back}
        />
        <View style={styles.titles}>
          <RoleText kind="title">{payRentStrings.helpAndSupport}</RoleText>
          <RoleText style={styles.subtitle}>{payRentStrings.getAllYourIssuesResolvedHere}</RoleText>
        </View>
      </Gradient>
    }
    style={styles.screen}
  >
    {children}
  </Screen>
);

const CORNER = 16;

/**
 * The curve is 350 square and starts 180 above the header and 145 beyond its right edge, so at
 * most 170 of its height and 205 of its width can show. The header’s hidden overflow cuts off the
 * rest. Being absolute, the curve takes no room in the row.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.black },
  content: { rowGap: 12, padding: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 20,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    overflow: 'hidden',
  },
  curve: { position: 'absolute', top: -180, right: -145, width: 350, height: 350 },
  back: { alignSelf: 'flex-start' },
  titles: { flex: 1, rowGap: 2, paddingHorizontal: 16 },
  subtitle: { color: setAlpha(COLORS.white, 70) },
});
