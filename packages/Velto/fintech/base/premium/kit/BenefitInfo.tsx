/*
 * Renders rows of an icon, a header and a line of text, then a link to the terms if it has a
 * label. Both inputs are untyped, so their fields pass through fieldsOf and textOf before anything
 * is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';

/** What is in something that is sold with the plan, and its terms. Both come from the plan's settings. */
export const BenefitInfo = ({
  infoIcon,
  termsAndConditions,
}: {
  /**
   * Has to be an array to show rows; anything else, also undefined, counts as an empty one.
   */
  infoIcon?: unknown;
  termsAndConditions?: unknown;
}) => {
  // The label and the address work separately. Without a label there is no link at all, and a
  // label without an address is shown but can’t be pressed.
  const { ctaText, link } = fieldsOf(termsAndConditions);
  const address = textOf(link);
  // A row without an id takes its position as its key, so the second gets '1'. An id of 0 is kept,
  // since `??` passes over only null and undefined.
  return (
    <>
      {(Array.isArray(infoIcon) ? infoIcon : [])
        .map(fieldsOf)
        .map(({ id, icon, header, subHeader }, index) => (
          <View key={String(id ?? index)} style={styles.row}>
            <KitImage resizeMode="contain" source={textOf(icon)} style={styles.icon} />
            <View style={styles.texts}>
              <BaseText look={styles.header}>{textOf(header)}</BaseText>
              <BaseText look={styles.text}>{textOf(subHeader)}</BaseText>
            </View>
          </View>
        ))}
      {textOf(ctaText) !== '' && (
        <PressArea
          disabled={!address}
          hitSlop={10}
          onPress={() => void openInBrowser(address)}
          role="link"
          style={styles.terms}
        >
          <BaseText look={styles.link}>{textOf(ctaText)}</BaseText>
        </PressArea>
      )}
    </>
  );
};

/**
 * The texts take the width that the icon leaves, so long ones wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 18 },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  header: { ...Titles.t14_500, color: COLORS.white },
  text: { ...SubTitles.s12_400, lineHeight: 16, color: Generic.white80 },
  terms: { alignSelf: 'center', marginTop: 4 },
  link: { ...Buttons.b12_400_u, color: Generic.white80 },
});
