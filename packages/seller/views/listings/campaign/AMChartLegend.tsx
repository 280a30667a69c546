/*
 * Draws a row of three equally wide tiles, one for each line of the campaign chart, with its total
 * above its name. Nothing is kept here: the flags, the totals and the toggles come in as props. A
 * press calls the toggle of that tile, and the tile changes its look once the matching flag comes
 * back changed.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import { formatCountToKandM, type CampaignTotals } from './campaignFigures';

/**
 * These texts are both the visible names and the ends of the test ids, as in `amLegend_Clicks`, so
 * a new wording changes both.
 */
const { CLICKS, IMPRESSIONS, LEADS } = AM_CONSTANTS;

interface AMChartLegendProps {
  isImpressionsPlotVisible: boolean;
  isClicksPlotVisible: boolean;
  isLeadsPlotVisible: boolean;
  toggleImpressionsVisibility: () => void;
  toggleClicksVisibility: () => void;
  toggleLeadsVisibility: () => void;
  totalCount: CampaignTotals;
}

interface EntryProps {
  label: string;
  color: string;
  /**
   * A total may be missing, as the fields of `CampaignTotals` are optional. It then counts as 0
   * and is written "0".
   */
  count?: number;
  isShown: boolean;
  onPress: () => void;
}

const Entry = ({ label, color, count = 0, isShown, onPress }: EntryProps) => {
  // A shown series has white text on its own colour, a hidden one has coloured text on white. The
  // tick is white in both cases: on a hidden tile it blends into the background but still takes up
  // its room, so the number doesn't move when the tile is pressed.
  const look = { color: isShown ? COLORS.white : color };
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isShown }}
      onPress={onPress}
      style={[styles.entry, isShown && { backgroundColor: color, borderColor: color }]}
      testID={`amLegend_${label}`}
    >
      <View style={styles.row}>
        <CircleCheck color={COLORS.white} size={14} />
        <BaseText look={[styles.count, look]}>{formatCountToKandM(count)}</BaseText>
      </View>
      <BaseText look={[styles.label, look]} maxFontSizeMultiplier={1.1}>
        {label}
      </BaseText>
    </PressArea>
  );
};

/** What the campaign has brought in all. A press hides one of its lines, or shows it again. */
export const AMChartLegend = ({
  isImpressionsPlotVisible,
  isClicksPlotVisible,
  isLeadsPlotVisible,
  toggleImpressionsVisibility,
  toggleClicksVisibility,
  toggleLeadsVisibility,
  totalCount: { impressionCount, clickCount, leadCount },
}: AMChartLegendProps) => (
  <View style={styles.legend}>
    <Entry
      color={COLORS.purple29}
      count={impressionCount}
      isShown={isImpressionsPlotVisible}
      label={IMPRESSIONS}
      onPress={toggleImpressionsVisibility}
    />
    <Entry
      color={COLORS.green9}
      count={clickCount}
      isShown={isClicksPlotVisible}
      label={CLICKS}
      onPress={toggleClicksVisibility}
    />
    <Entry
      color={COLORS.pink7}
      count={leadCount}
      isShown={isLeadsPlotVisible}
      label={LEADS}
      onPress={toggleLeadsVisibility}
    />
  </View>
);

/**
 * The border is there in both states and only its colour is replaced, so a tile keeps its size
 * when it is pressed.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', columnGap: 8 },
  entry: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  count: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 20 },
  label: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16 },
});
