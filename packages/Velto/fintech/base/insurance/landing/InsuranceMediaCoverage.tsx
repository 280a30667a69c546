/*
 * Shows articles of the press as a horizontal strip of cards, each with a logo, a date, a headline
 * and a link that opens in the browser. The entries come through useLoadedList as loosely typed
 * fields of an answer, and each card reads its own out of them. The section adds only the heading
 * and the strip, and leaves both out when the list is empty.
 */
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getMonthDateString } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { InsuranceActions } from '../InsuranceActions';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { sectionStyles } from './sectionStyles';
import { keyOfEntry, useLoadedList } from './useLoadedList';

interface MediaCoverageCardProps {
  data: AnswerFields;
  /**
   * Comes after the card's own style, so a caller can replace the width of 255.
   */
  style?: StyleProp<ViewStyle>;
}

/** An article of the press. */
export const MediaCoverageCard = ({ data, style }: MediaCoverageCardProps) => {
  const { card, inset, accent } = useRoles();
  // Nothing ensures the types of these fields, so textOf reads those that are drawn or opened as
  // text. featuredOn is only cast: the date helper gets whatever the answer holds.
  const { publicationLogo, featuredOn, headline, link } = data;
  return (
    <Gradient colors={[inset, card]} style={[styles.card, style]}>
      <View style={styles.row}>
        <KitImage resizeMode="stretch" source={textOf(publicationLogo)} style={styles.logo} />
        <RoleText kind="note" tone="quiet">
          {getMonthDateString(featuredOn as OptionalTime)}
        </RoleText>
      </View>
      <RoleText style={styles.headline}>{textOf(headline)}</RoleText>
      <PressArea
        accessibilityRole="link"
        hitSlop={12}
        onPress={() => void openInBrowser(textOf(link))}
        style={styles.more}
      >
        <RoleText style={sectionStyles.underlined} tone="accent">
          {BUTTONS_TXT.READ_MORE}
        </RoleText>
        <ArrowUpRight color={accent} size={16} />
      </PressArea>
    </Gradient>
  );
};

/** What the press writes about the protections. Without an article there is nothing to show. */
export const InsuranceMediaCoverage = () => {
  // The action has to load what the selector reads, or the section stays empty.
  const articles = useLoadedList(
    InsuranceSelectors.getInsuranceMediaCoverageData,
    InsuranceActions.getInsuranceMediaCoverage,
  );
  if (!articles.length) return null;
  return (
    <View style={sectionStyles.section}>
      <RoleText kind="heading" style={[sectionStyles.heading, styles.heading]}>
        {otherServicesStrings.tavrenoProtect}
      </RoleText>
      <FlatList
        contentContainerStyle={styles.list}
        data={articles}
        horizontal
        keyExtractor={keyOfEntry}
        renderItem={({ item }) => <MediaCoverageCard data={item} />}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
};

/**
 * Shared by the heading and the list, so that the first card begins below the heading's edge. In
 * the list it pads the content, which lets the cards scroll through to the edges.
 */
const SIDE = 20;

/**
 * The headline takes the height that is left, which keeps the link at the foot of a card stretched
 * higher than its text.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: SIDE },
  list: { gap: 15, paddingHorizontal: SIDE },
  card: { width: 255, gap: 12, padding: 16, borderRadius: 15 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  logo: { width: 80, height: 30 },
  headline: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' },
});
