/*
 * Draws one article card from a record of loosely typed answer fields: the logo and the date on
 * top, the headline below, and a link that opens in the browser. Text fields go through textOf
 * before they are shown, and an empty result decides what is left out or replaced. The card keeps
 * no state, so what it shows follows from item alone.
 */
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { getMonthDayAndYear } from '@tavreno/common/shared/dates/formatDate';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, Captions, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { STRINGS } from '../state/STRINGS';
import { TpProductBg } from './TpProductBg';

/** What a newspaper wrote of the plan. */
export const FeaturedCard = ({ item }: { item: AnswerFields }) => {
  // Taken out on its own because its type steers the date: a number goes to getMonthDayAndYear as
  // it is, while other values are turned into text by textOf first.
  const { featuredOn } = item;
  // The result is tested below: when it is falsy, the Newspaper icon takes the place of KitImage,
  // so the logo box does not stay blank.
  const logo = getImageUrlWithSize(textOf(item.publicationLogo), IMAGE_VERSIONS.LOGO);
  // One value serves as both the test and the target. When it is '' the press area is not
  // rendered, so openInBrowser is not called with an empty address.
  const link = textOf(item.link);
  return (
    <TpProductBg>
      <View style={styles.card}>
        <View style={styles.top}>
          <View style={styles.logo}>
            {logo ? (
              <KitImage resizeMode="contain" source={logo} style={styles.picture} />
            ) : (
              <Newspaper color={COLORS.grey43} size={18} />
            )}
          </View>
          <BaseText look={styles.date}>
            {getMonthDayAndYear(typeof featuredOn === 'number' ? featuredOn : textOf(featuredOn))}
          </BaseText>
        </View>
        <BaseText look={styles.headline} numberOfLines={2}>
          {textOf(item.headline)}
        </BaseText>
        {link !== '' && (
          <PressArea hitSlop={12} onPress={() => void openInBrowser(link)} role="link" style={styles.link}>
            <BaseText look={styles.linkText}>{textOf(item.linKText) || STRINGS.READ_NOW}</BaseText>
            <BaseText look={styles.arrow}>{STRINGS.GREATER_SIGN}</BaseText>
          </PressArea>
        )}
      </View>
    </TpProductBg>
  );
};

/**
 * The card takes 68% of the window, rounded: a window 390 wide gives 265.2, so 265. The logo box
 * of 59 by 28 holds a picture of 51 by 22, which leaves 4 on either side and 3 above and below.
 * The minHeight of the headline keeps a one-line headline from making the card lower than a
 * 32-high text block would.
 */
const styles = StyleSheet.create({
  card: { width: Math.round(0.68 * WINDOW_WIDTH), gap: 12, padding: 16 },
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
  headline: { ...SubTitles.s12_400, minHeight: 32, color: Generic.white100 },
  link: { flexDirection: 'row', alignSelf: 'flex-start', gap: 4 },
  linkText: { ...Buttons.b12_500_u, color: Generic.white80 },
  arrow: { ...Buttons.b12_500, color: Generic.white80 },
});
