/*
 * Shows a strip with an icon and a line that says how many buyers or tenants are looking, with the
 * number and its noun highlighted. Both come from the props; the component keeps no state.
 */
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import { StyleSheet, View } from 'react-native';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';

interface LocalityBuyerCountBannerProps {
  /** Null until it is known. */
  count: number | null;
  /**
   * SERVICE_BUY gives the word for buyers, and any other value the one for tenants.
   */
  service: string;
}

const { BUYERS, LOCALITY_BUYER_COUNT, TENANTS } = uploadPropertyConstants;

/** How many look for a home where the owner’s is. It lies on what stands beneath it. */
export const LocalityBuyerCountBanner = ({ count, service }: LocalityBuyerCountBannerProps) => {
  // Only null hides the banner; a count of 0 is known and is shown.
  if (count === null) return null;
  // Kept as one string, since the same words are put in the text and looked up in it for the
  // highlight.
  const seekers = `${count} ${service === SELLER_CONSTANTS.SERVICE_BUY ? BUYERS : TENANTS}`;
  return (
    <View style={styles.banner} testID="localityBuyerCount">
      <ChartNoAxesCombined color={COLORS.orange} size={14} />
      <HighlightedText
        highlightStyle={styles.count}
        style={styles.text}
        text={`${seekers} ${LOCALITY_BUYER_COUNT}`}
        wordsToHighlight={[seekers]}
      />
    </View>
  );
};

/**
 * The negative margin pulls what follows 6 up over the banner. Of the 14 below the text 8 stay in
 * sight, as much as above it.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    columnGap: 8,
    width: WINDOW_WIDTH - 40,
    marginBottom: -6,
    paddingTop: 8,
    paddingBottom: 14,
    paddingHorizontal: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: COLORS.lightOrange6,
  },
  text: { ...TEXT_STYLES.note, flex: 1, color: ROLES.light.text },
  count: FONTS.getFontStyle('500'),
});
