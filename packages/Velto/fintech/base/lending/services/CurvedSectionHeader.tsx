/*
 * Draws a centred heading on a panel with round upper corners, then an optional line of small text
 * and a dividing picture. It holds no state: what shows follows from the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SERVICE_IMAGES } from './SERVICE_IMAGES';

export interface CurvedSectionHeaderProps {
  headerText: string;
  /**
   * Without this the three texts below are ignored, even when they are given.
   */
  showSubText?: boolean;
  /** One line in three parts; the middle one is stronger. */
  text1?: string;
  /**
   * The parts are joined without spaces, so the callers' texts must bring their own: "in", "3" and
   * "steps" would read "in3steps".
   */
  text2?: string;
  text3?: string;
  /**
   * The curved line from SERVICE_IMAGES stands in when this is left out.
   */
  dividerImage?: KitImageSource;
}

/** The head of a sheet, with round corners. */
export const CurvedSectionHeader = ({
  headerText,
  showSubText = false,
  text1 = '',
  text2 = '',
  text3 = '',
  dividerImage = SERVICE_IMAGES.curveLine,
}: CurvedSectionHeaderProps) => (
  <View style={styles.panel}>
    <RoleText kind="heading" style={styles.title}>
      {headerText}
    </RoleText>
    {showSubText && (
      <RoleText kind="note" style={styles.subText} tone="quiet">
        {text1}
        <RoleText kind="note" style={styles.strong} tone="quiet">
          {text2}
        </RoleText>
        {text3}
      </RoleText>
    )}
    <KitImage source={dividerImage} style={styles.divider} />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingTop: 32,
    paddingBottom: 16,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: ROLES.light.card,
  },
  title: { fontSize: 18 },
  subText: { marginTop: 4 },
  strong: FONTS.getFontStyle('500'),
  divider: { width: 19, height: 9, marginTop: 12 },
});
