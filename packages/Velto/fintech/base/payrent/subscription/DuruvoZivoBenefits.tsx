/*
 * Draws a heading and then one row for each entry of subscriptionTexts.purifyBenefits, with its
 * icon and words. A dotted line goes in front of each row but the first, so three entries get two
 * lines, and an empty list leaves the heading alone. The id of an entry is the React key, so ids
 * must not repeat within the list.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DottedLine } from '../../shared/DottedLine';
import { subscriptionTexts } from './subscriptionTexts';

/** What the subscription brings. */
export const DuruvoZivoBenefits = () => (
  <View>
    <SimpleText
      accessibilityRole="header"
      fontType="medium"
      style={styles.text}
      text={otherServicesStrings.benefits}
      type={textTypes.large}
    />
    {subscriptionTexts.purifyBenefits.map(({ id, icon, text }, index) => (
      <Fragment key={id}>
        {index > 0 && (
          <DottedLine
            dotColor={COLORS.white40}
            dotStyle={styles.dot}
            numberOfDotes={100}
            wrapperStyle={styles.line}
          />
        )}
        <View style={styles.row}>
          <KitImage source={icon} style={styles.icon} />
          <SimpleText style={[styles.text, styles.words]} text={text} type={textTypes.regular} />
        </View>
      </Fragment>
    ))}
  </View>
);

/**
 * Without flex 1 on words, a long text could run past the edge of the row instead of wrapping
 * beside the icon.
 */
const styles = StyleSheet.create({
  text: { color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12 },
  icon: { width: 48, height: 48 },
  words: { flex: 1 },
  line: { justifyContent: 'flex-start' },
  dot: { width: 2 },
});
