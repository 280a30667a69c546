/*
 * Shows the two ways to verify a listing as rows of one card, and passes the choice on through
 * callbacks. The rows are built as data first and then drawn by the same markup, so a change to
 * the layout reaches both. How many visits are left comes from useDCAvailability and affects the
 * text alone.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';
import { useDCAvailability } from './useDCAvailability';

interface VerificationOptionsProps {
  onSelfVerify: () => void;
  /**
   * Means that the row was pressed, not that a visit is booked: the flow may still put its form in
   * between.
   */
  onRequestDCVerification: () => void;
}

/** By the seller themselves, or by somebody who comes. */
export const VerificationOptions = ({ onSelfVerify, onRequestDCVerification }: VerificationOptionsProps) => {
  const { isUnlimited, left, allowed } = useDCAvailability();
  const { SELF_VERIFY, SELF_VERIFY_TAT, DC_VERIFY, DC_VERIFY_TAT, REQUEST_AVAILABLE } = VERIFY_CHOICES;
  // With 2 left of 5 allowed, the line ends in 2/5. An empty array, spread into the texts below,
  // leaves no blank line for unlimited sellers.
  const count = isUnlimited ? [] : [`${REQUEST_AVAILABLE} ${left}/${allowed}`];
  // Titles serve as React keys for the rows, and texts as keys within a row, so they must differ
  // from each other there. The row for a visit stays pressable even when none is left.
  const rows = [
    { title: SELF_VERIFY, texts: [SELF_VERIFY_TAT], onPress: onSelfVerify, testID: 'selfVerify' },
    {
      title: DC_VERIFY,
      texts: [...count, DC_VERIFY_TAT],
      onPress: onRequestDCVerification,
      testID: 'dcVerify',
    },
  ];
  return (
    <View>
      <RoleText kind="heading" style={styles.header}>
        {VERIFY_CHOICES.VERIFY_OPTIONS_HEADER}
      </RoleText>
      <View style={styles.card}>
        {rows.map(({ title, texts, onPress, testID }) => (
          <Fragment key={title}>
            <View style={styles.line} />
            <PressArea activeOpacity={1} onPress={onPress} style={styles.row} testID={testID}>
              <View style={styles.texts}>
                <RoleText kind="button">{title}</RoleText>
                {texts.map((text) => (
                  <RoleText key={text} kind="note" tone="quiet">
                    {text}
                  </RoleText>
                ))}
              </View>
              <ChevronRight color={ROLES.light.quiet} size={20} />
            </PressArea>
          </Fragment>
        ))}
      </View>
    </View>
  );
};

/**
 * The texts take the free width, which keeps the chevron at the right edge. A line is drawn above
 * each row, the first included, so it also parts the card from the heading.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 16, textAlign: 'center' },
  card: { borderRadius: 8, backgroundColor: ROLES.light.card },
  line: { height: 1, backgroundColor: ROLES.light.line },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 16 },
  texts: { flex: 1, rowGap: 4 },
});
