/*
 * Shows a press mention as a card: the publication's logo and the date on top, the headline below,
 * and a link that opens the article in the browser. The fields come from a loosely typed answer,
 * so each is read as text before use. A missing logo gives way to a newspaper icon, and without a
 * link the read button is left out.
 */
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, Captions, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../kit/strings';
import { PraiseCard } from './PraiseCard';

/** What a newspaper writes. */
export const PressCard = ({ item }: { item: AnswerFields }) => {
  // May be a number or something else. A number goes to the date formatter unchanged, and the rest
  // is read as text first.
  const { featuredOn } = item;
  // Asks for the small version of the picture, as it is drawn at only 60 by 22.
  const logo = getImageUrlWithSize(textOf(item.publicationLogo), IMAGE_VERSIONS.SMALL);
  // Read once, so the test for an empty link and the press use the same value.
  const link = textOf(item.link);
  return (
    <PraiseCard>
      <View style={styles.head}>
        <View style={styles.logo}>
          {logo ? (
            <KitImage resizeMode="contain" source={logo} style={styles.picture} />
          ) : (
            <Newspaper color={COLORS.grey43} size={18} />
          )}
        </View>
        <BaseText look={styles.date}>
          {getFromattedDate(typeof featuredOn === 'number' ? featuredOn : textOf(featuredOn))}
        </BaseText>
      </View>
      <BaseText look={styles.headline}>{textOf(item.headline)}</BaseText>
      {link !== '' && (
        <PressArea
          accessibilityLabel={`${strings.READ_NOW}: ${textOf(item.headline)}`}
          activeOpacity={1}
          hitSlop={12}
          onPress={() => void openInBrowser(link)}
          role="link"
          style={styles.link}
        >
          <BaseText look={styles.linkText}>{strings.READ_NOW}</BaseText>
        </PressArea>
      )}
    </PraiseCard>
  );
};

/**
 * The headline grows to take the spare height, which holds the link at the bottom of the card when
 * cards of unequal text are stretched to one height. The logo's white box keeps its size for
 * picture and icon alike, so the header doesn't shift between them.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  logo: {
    width: 72,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  picture: { width: 60, height: 22 },
  date: { ...Captions.c10_400, color: Generic.white60 },
  headline: { ...Titles.t14_500, flexGrow: 1, lineHeight: 20, color: COLORS.white },
  link: { alignSelf: 'flex-start' },
  linkText: { ...Buttons.b12_500_u, color: COLORS.royalPink },
});
