/*
 * Renders a thin strip that names the work under way: a lead text with a colon, then an icon and a
 * label for each flag that is set. The flags are independent of each other, so both labels can
 * follow.
 */
import Camera from 'lucide-react-native/icons/camera';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { IN_PROGRESS_UPPER, DATA_COLLECTOR_VERIFICATION, SHORTS } = SELLER_CONSTANTS;

interface ListingInProgressBarProps {
  /**
   * With neither flag set the bar still draws its lead text and colon, so it is for the caller to
   * decide whether to render it at all.
   */
  isDcInProgress?: boolean;
  shortsInProgress?: boolean;
}

/** What others are doing for the listing now. */
export const ListingInProgressBar = ({
  isDcInProgress = false,
  shortsInProgress = false,
}: ListingInProgressBarProps) => (
  <View style={styles.bar}>
    <BaseText look={[styles.text, styles.first]}>{IN_PROGRESS_UPPER}:</BaseText>
    {isDcInProgress && (
      <>
        <Camera color={ROLES.light.text} size={12} />
        <BaseText look={styles.text}>{DATA_COLLECTOR_VERIFICATION}</BaseText>
      </>
    )}
    {shortsInProgress && (
      <>
        <CirclePlay color={ROLES.light.accent} size={12} />
        <BaseText look={styles.text}>{SHORTS}</BaseText>
      </>
    )}
  </View>
);

/**
 * The height is fixed and nothing wraps, so both entries share one line. The fragments add no view
 * of their own, which is why the gap of 6 separates icons and texts alike.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    height: 24,
    paddingHorizontal: 12,
    backgroundColor: VELTO_COLORS.paleYellow,
  },
  text: { fontFamily: FONTS.appFont, fontSize: 10, lineHeight: 12, color: ROLES.light.text },
  first: { fontFamily: FONTS.appFontMedium },
});
