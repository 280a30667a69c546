/*
 * Shows a title, a line of text and a row of benefit chips, all taken from a loosely typed
 * back-end answer. Each field is turned into text before it is used, and the chips are left out
 * when no benefit remains.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { useFirstName } from './headerContent';
import { headerStyles } from './headerStyles';
import { TpBlockerChip } from './TpBlockerChip';

interface TpBlockerNewHeaderProps {
  data: AnswerFields;
  /** A message of the marketing has led here. */
  fromMoeDeeplink?: boolean;
}

/** For who has no free contacts left. */
export const TpBlockerNewHeader = ({ data, fromMoeDeeplink = false }: TpBlockerNewHeaderProps) => {
  const name = useFirstName();
  // Anything but an array counts as no benefits. Entries with an empty title are dropped, as the
  // title is both the label and the key of a chip.
  const benefits = (Array.isArray(data.benefit_list) ? data.benefit_list : [])
    .map(fieldsOf)
    .map(({ icon, title }) => ({ icon: textOf(icon), title: textOf(title) }))
    .filter(({ title }) => title !== '');
  return (
    <View style={styles.header}>
      {fromMoeDeeplink && <BaseText look={headerStyles.title}>{`Hey ${name || 'there'}`}</BaseText>}
      <BaseText accessibilityRole="header" look={headerStyles.title}>
        {textOf(data.header)}
      </BaseText>
      <BaseText look={headerStyles.text}>{textOf(data.subheader)}</BaseText>
      {benefits.length > 0 && (
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.list}
        >
          {benefits.map((benefit) => (
            <TpBlockerChip key={benefit.title} item={benefit} />
          ))}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * A horizontal ScrollView grows by default; flexGrow 0 keeps the list as high as its chips.
 */
const styles = StyleSheet.create({
  header: { gap: 6, paddingBottom: 16 },
  list: { flexGrow: 0, marginTop: 8 },
  chips: { paddingHorizontal: 16 },
});
