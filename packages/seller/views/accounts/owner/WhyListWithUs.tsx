/*
 * Turns the header data of the landing page into a section with one large reason, a row of smaller
 * ones to scroll sideways, and a footnote. landingContentOf does the reading of the raw fields, so
 * the drawing below deals with named parts only.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { landingContentOf } from './landingContent';

/** What an owner has of it. */
export const WhyListWithUs = ({ headerData }: { headerData: AnswerFields }) => {
  // Without data the whole section is left out, heading included.
  if (isEmpty(headerData)) return null;
  // The header of a reason is also the key of its card, so no two reasons should share one. An
  // empty downloadsInsight leaves the footnote out.
  const { topReason, reasons, downloadsInsight } = landingContentOf(headerData);
  return (
    <View style={styles.section}>
      <RoleText kind="heading">Why should you list with us</RoleText>
      <View style={styles.top}>
        <KitImage resizeMode="cover" source={topReason.imageUrl} style={styles.picture} />
        <RoleText kind="heading">{topReason.header}</RoleText>
        <RoleText tone="quiet">{topReason.subHeader}</RoleText>
      </View>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
      >
        {reasons.map(({ imageUrl, header, subHeader }) => (
          <View key={header} style={styles.card}>
            <KitImage resizeMode="contain" source={imageUrl} style={styles.icon} />
            <RoleText numberOfLines={2} style={styles.strong}>
              {header}
            </RoleText>
            <RoleText kind="note" numberOfLines={4} tone="quiet">
              {subHeader}
            </RoleText>
          </View>
        ))}
      </ScrollView>
      {downloadsInsight !== '' && (
        <RoleText style={styles.footnote} tone="quiet">
          {downloadsInsight}
        </RoleText>
      )}
    </View>
  );
};

/**
 * Spread into both the large card and the small ones, so a change here reaches them all.
 */
const frame = { borderWidth: 1, borderRadius: 12, borderColor: ROLES.light.line };

/**
 * The row reaches 16 past the section on either side, and its content is padded by the same 16:
 * the first card lines up with the heading, yet the cards scroll on to the outer edge. The picture
 * follows the window: at a width of 390 it is 348 wide.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  top: { ...frame, rowGap: 4, padding: 4, paddingBottom: 12 },
  picture: { width: WINDOW_WIDTH - 42, height: 119, marginBottom: 6, borderRadius: 9 },
  row: { marginHorizontal: -16 },
  cards: { columnGap: 12, paddingHorizontal: 16 },
  card: { ...frame, width: 152, height: 240, rowGap: 4, padding: 12 },
  icon: { width: 100, height: 100, marginBottom: 8 },
  strong: { ...FONTS.getFontStyle('500') },
  footnote: { fontSize: 8, lineHeight: 11 },
});
