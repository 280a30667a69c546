/*
 * Renders a plan's name as a header and one ticked row for each benefit record. `benefits` arrives
 * untyped, so `recordsIn` turns it into records first and `textOf` reads their fields.
 * `mobileText` is preferred and `text` steps in when it comes out empty; likewise a record without
 * a usable `key` takes its index as React key.
 */
import { StyleSheet, View } from 'react-native';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { TpTickItem } from '../../kit/TpTickItem';

/** A plan, and all that it brings. */
export const TickList = ({ benefits, planName = '' }: { benefits?: unknown; planName?: string }) => (
  <View style={styles.list}>
    <BaseText accessibilityRole="header" look={styles.name}>
      {planName}
    </BaseText>
    {recordsIn(benefits).map(({ key, mobileText, text }, index) => (
      <TpTickItem key={textOf(key) || index} title={textOf(mobileText) || textOf(text)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  name: { ...Headings.h22_500, color: COLORS.white },
});
