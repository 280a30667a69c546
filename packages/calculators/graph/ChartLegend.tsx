/*
 * Lists the parts of a loan's cost beside the chart, each with its pattern, name, share and
 * amount. Order, names and fills come from SLICES, which the chart uses too, so the two can't
 * disagree.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SLICES, SLICE_NAMES, SlicePatterns, type SliceName } from './SLICES';

interface ChartLegendProps {
  amounts: Record<SliceName, number>;
  /**
   * Finished texts such as "<1%", printed as they are.
   */
  shares: Record<SliceName, string>;
}

/**
 * A part that costs nothing, such as a fee of 0, gets no entry. Each mark is a drawing of its own
 * and so carries its own patterns.
 */
export const ChartLegend = ({ amounts, shares }: ChartLegendProps) => (
  <View style={styles.legend}>
    {SLICE_NAMES.filter((name) => amounts[name] > 0).map((name) => (
      <View key={name}>
        <View style={styles.title}>
          <Svg aria-hidden height={14} style={styles.mark} width={14}>
            <SlicePatterns />
            <Rect fill={SLICES[name].fill} height={14} rx={3} width={14} />
          </Svg>
          <SimpleText style={styles.label}>{`${SLICES[name].label} · ${shares[name]}`}</SimpleText>
        </View>
        <SimpleText fontType="medium" style={styles.value} testID={`legend_${name}`} type={textTypes.regular}>
          {getFormattedPrice(amounts[name])}
        </SimpleText>
      </View>
    ))}
  </View>
);

/**
 * The value's left margin of 20 is the mark's width of 14 plus its gap of 6, which lines the
 * amount up with the label.
 */
const styles = StyleSheet.create({
  legend: { flex: 1, gap: 14, marginLeft: 16 },
  title: { flexDirection: 'row', alignItems: 'center' },
  mark: { marginRight: 6 },
  label: { flex: 1, color: COLORS.grey10 },
  value: { marginTop: 3, marginLeft: 20 },
});
