/*
 * Draws two centred lines: a dimmed upper one, which can have a "Trial" label before it, and a
 * larger lower one in which given words are set in a heavier weight. It only lays out what it is
 * handed: without a text the line stays in the tree, empty.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpPlanCellProps {
  /**
   * Stands in the same row as the trial label, which is drawn before it.
   */
  topTitle?: string;
  bottomTitle?: string;
  /** What stands out of the bottom title. */
  hightlightText?: string | readonly string[];
  /** Marks the plan as a trial. */
  isTag?: boolean;
}

/** A plan in two lines. */
export const TpPlanCell = ({
  topTitle = '',
  bottomTitle = '',
  hightlightText = '',
  isTag = false,
}: TpPlanCellProps) => (
  <View style={styles.cell}>
    <View style={styles.row}>
      {isTag && (
        <View style={styles.tag}>
          <BaseText look={styles.tagText}>Trial</BaseText>
        </View>
      )}
      <BaseText look={styles.top}>{topTitle}</BaseText>
    </View>
    <HighlightedText
      highlightStyle={styles.strong}
      style={styles.bottom}
      text={bottomTitle}
      wordsToHighlight={typeof hightlightText === 'string' ? [hightlightText] : hightlightText}
    />
  </View>
);

/**
 * The tokens are spread before `color` and `textAlign`, so a colour inside a token can't replace
 * the one chosen here. `strong` changes only the weight, for the words picked out of `bottom`.
 */
const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: COLORS.royalPink },
  tagText: { ...Captions.c10_500, color: COLORS.white },
  top: { ...SubTitles.s12_400, color: Generic.white50 },
  bottom: { ...SubTitles.s16_400, color: COLORS.white, textAlign: 'center' },
  strong: { fontWeight: '600' },
});
