/*
 * Lays out one press article: a logo and a date on top, a headline below and a link that opens the
 * article in the browser. The fields come from a loosely typed answer, so `textOf` reads the texts
 * before they are drawn. Each gap has its own way out: an icon for the logo, a standard wording
 * for the link's text, and no link at all without an address. The result is a fragment, so the
 * caller's container decides how the parts are stacked.
 */
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, Captions, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from './strings';

interface FeaturedArticleProps {
  item: AnswerFields;
  /**
   * The caller words the date. It gets a number unchanged, and anything else as the text that
   * `textOf` makes of it.
   */
  writeDate: (time: OptionalTime) => string;
}

/** What a newspaper wrote of the plan. Whoever shows it gives it a card to lie on. */
export const FeaturedArticle = ({ item, writeDate }: FeaturedArticleProps) => {
  const { featuredOn } = item;
  // An empty result counts as no logo, and the newspaper icon is drawn in its place.
  const logo = getImageUrlWithSize(textOf(item.publicationLogo), IMAGE_VERSIONS.SMALL);
  const [headline, link] = [textOf(item.headline), textOf(item.link)];
  // The answer's key is read with a capital K, exactly as written here. `||` makes an empty text
  // fall back to the standard wording too, which `??` would not.
  const linkText = textOf(item.linKText) || strings.READ_NOW;
  return (
    <>
      <View style={styles.top}>
        <View style={styles.logo}>
          {logo ? (
            <KitImage resizeMode="contain" source={logo} style={styles.picture} />
          ) : (
            <Newspaper color={COLORS.grey43} size={18} />
          )}
        </View>
        <BaseText look={styles.date}>
          {writeDate(typeof featuredOn === 'number' ? featuredOn : textOf(featuredOn))}
        </BaseText>
      </View>
      <BaseText look={styles.headline} numberOfLines={2}>
        {headline}
      </BaseText>
      {link !== '' && (
        <PressArea
          accessibilityLabel={`${linkText}: ${headline}`}
          activeOpacity={1}
          hitSlop={12}
          onPress={() => void openInBrowser(link)}
          role="link"
          style={styles.link}
        >
          <BaseText look={styles.linkText}>{linkText}</BaseText>
          <BaseText look={styles.arrow}>{'>'}</BaseText>
        </PressArea>
      )}
    </>
  );
};

/**
 * The picture of 51 by 22 leaves 4 at each side and 3 above and below in its white box of 59 by
 * 28. The headline grows into spare height, so in a column taller than its content the link moves
 * to the bottom.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  logo: {
    width: 59,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  picture: { width: 51, height: 22 },
  date: { ...Captions.c10_400, color: Generic.white60 },
  headline: { ...SubTitles.s12_400, flexGrow: 1, minHeight: 32, color: Generic.white100 },
  link: { flexDirection: 'row', alignSelf: 'flex-start', gap: 4 },
  linkText: { ...Buttons.b12_500_u, color: Generic.white80 },
  arrow: { ...Buttons.b12_500, color: Generic.white80 },
});
