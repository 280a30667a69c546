/*
 * Shows the articles as a row of cards that scrolls sideways. The list comes from the store, while
 * LandingPart draws the title, the stub and the failure notice, and asks again when the person
 * wants to retry. A card opens its article in the browser; the button beside the title leaves for
 * the news through the native bridge.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { LandingPart } from '../parts/LandingPart';
import { getContent } from '../VeltoLandingSelector';

/**
 * Made once, outside the component, so that each render uses the same selector.
 */
const getArticles = getContent('articles');
/** All articles are in the bundle of the news. */
const openNews = (): void => NewBridgeModule.sendNavigationEvent({ action: 'navigateToTavrenoNews' });

export const Articles = () => {
  // Once there are articles, LandingPart shows them whatever the state of the request, so a later
  // failure doesn't take them away. An empty list after a success removes the whole part, title
  // included.
  const articles = useSuiteSelector(getArticles);
  return (
    <LandingPart
      isEmpty={!articles.length}
      onSeeAll={openNews}
      request="articles"
      stub={
        <View style={styles.row}>
          <StubBlock height={HEIGHT} radius={16} width={WIDTH} />
          <StubBlock height={HEIGHT} radius={16} width={WIDTH} />
        </View>
      }
      title="Good to know"
    >
      <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
        {articles.map(({ id, title, category, imageUrl, url }) => (
          <PressArea
            key={id}
            activeOpacity={0.8}
            debounceTime={500}
            onPress={() => openInBrowser(url)}
            role="link"
            style={styles.card}
            testID={`article-${id}`}
          >
            <KitImage cacheImage resizeMode="cover" source={imageUrl} style={styles.picture} />
            <BaseText look={styles.category} numberOfLines={1}>
              {category}
            </BaseText>
            <BaseText look={styles.title} numberOfLines={3}>
              {title}
            </BaseText>
          </PressArea>
        ))}
      </ScrollView>
    </LandingPart>
  );
};

const WIDTH = 208;
/**
 * Fits a title of three lines at normal text size: 116 for the picture, 10 + 16 for the category
 * and 2 + 57 for the title make 201. Shorter titles get the same height as a minimum, so the cards
 * match each other and their stubs.
 */
const HEIGHT = 202;

/**
 * The stub and the loaded cards share `row`, so the cards appear just where the blocks stood.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 24 },
  card: { width: WIDTH, minHeight: HEIGHT },
  picture: { width: WIDTH, height: 116, borderRadius: 16, backgroundColor: VELTO_COLORS.paleGrey },
  category: {
    marginTop: 10,
    fontFamily: FONTS.appFont,
    fontSize: 12,
    lineHeight: 16,
    color: VELTO_COLORS.grey5,
  },
  title: {
    ...FONTS.getFontStyle('500'),
    marginTop: 2,
    fontSize: 14,
    lineHeight: 19,
    color: VELTO_COLORS.grey20,
  },
});
