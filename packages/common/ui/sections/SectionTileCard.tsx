/*
 * Draws a pressable card of fixed height with an optional picture, a title and an optional
 * subtitle, and hands its tile back when pressed. `source` switches to a tighter onboarding
 * layout, and `isFetched` is passed to both texts, which keep the card's shape while data is on
 * its way. Without `data` a sample tile fills the card, so it can be drawn before there is
 * anything to show.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SECTIONS_HEADER } from '../../shared/strings/SECTIONS_HEADER';
import { ScaleAnimate } from '../buttons/ScaleAnimate';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import type { KitImageSource } from '../images/KitImage';
import { KitImage } from '../images/KitImage';
import { WINDOW_WIDTH } from '../theme/dimensions';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { moderateScale, scale, verticalScale } from '../theme/wholeScaling';
import { NEW_ONBOARDING, TextWrapper } from './TextWrapper';

export interface SectionTile {
  id?: string;
  image: KitImageSource;
  content: { title: string; subtitle: string };
}

/**
 * Generic so that `onPress` gets the caller's own tile type back, with any fields it has beyond
 * `SectionTile`.
 */
interface SectionTileCardProps<Tile extends SectionTile> {
  data?: Tile;
  /** While false, grey bars stand in for the texts. */
  isFetched?: boolean;
  /** Lays the subtitle beside the title. */
  horizontal?: boolean;
  showImage?: boolean;
  showSubtitle?: boolean;
  /** Gets `data` back. */
  onPress?: (data: Tile) => void;
  /**
   * Comes after the card's own style, so it can replace the width, the height or the padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The width is set after this one and can't be changed from here; the other title styles can.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Comes last for the picture, so it may also override the right margin that depends on `source`.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Compared with `NEW_ONBOARDING` only. Any other value, or none, gives the ordinary layout.
   */
  source?: string;
}

/**
 * Stands in only when `data` is undefined; null isn't replaced. It has no fields beyond those of
 * `SectionTile`, and a press hands it to `onPress` like any other tile.
 */
const sampleTile = (): SectionTile => ({
  id: 'slot',
  image: KIT_IMAGES.homeSearchV1,
  content: SECTIONS_HEADER.DEFAULT,
});

/** A card that leads to a section: a small picture, a title and a subtitle. */
export const SectionTileCard = <Tile extends SectionTile = SectionTile>({
  data = sampleTile() as Tile,
  isFetched = true,
  horizontal = false,
  showImage = true,
  showSubtitle = true,
  onPress,
  containerStyle,
  titleStyle,
  imageStyle,
  source,
}: SectionTileCardProps<Tile>) => {
  // Onboarding halves the gap beside the picture, from `scale(20)` to `scale(10)`, and holds the
  // title to one line in a width of `scale(80)`, where it otherwise has two lines and its natural
  // width.
  const isOnboarding = source === NEW_ONBOARDING;
  // The card keeps its height whatever its texts do.
  const text = { isFetched, maxFontSizeMultiplier: 1.2 };
  // While the bars stand in for the texts there is nothing to read out, so the card is labelled as
  // loading. Once fetched, the label is left undefined.
  return (
    <ScaleAnimate accessibilityLabel={isFetched ? undefined : 'Loading'} onPress={() => onPress?.(data)}>
      <View style={[styles.card, containerStyle]}>
        {showImage && (
          <KitImage
            resizeMode="contain"
            source={data.image}
            style={[styles.image, { marginRight: scale(isOnboarding ? 10 : 20) }, imageStyle]}
          />
        )}
        <View style={horizontal ? styles.row : styles.column}>
          <TextWrapper
            {...text}
            numberOfLines={isOnboarding ? 1 : 2}
            placeholderStyle={styles.titlePlaceholder}
            style={[styles.title, titleStyle, { width: isOnboarding ? scale(80) : 'auto' }]}
          >
            {data.content.title}
          </TextWrapper>
          {showSubtitle && (
            <TextWrapper
              {...text}
              numberOfLines={2}
              placeholderStyle={styles.subtitlePlaceholder}
              style={[styles.subtitle, !horizontal && styles.below]}
            >
              {data.content.subtitle}
            </TextWrapper>
          )}
        </View>
      </View>
    </ScaleAnimate>
  );
};

/**
 * Sizes are worked out once, when the module loads. The card is centred and leaves `scale(24)`
 * free on either side. `column` may shrink, so a long title wraps beside the picture instead of
 * running out of the card, whose height is fixed and whose overflow is cut off. `below` applies
 * only when the subtitle stands under the title.
 */
const styles = StyleSheet.create({
  card: {
    width: WINDOW_WIDTH - scale(48),
    height: verticalScale(62),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    padding: 16,
    borderRadius: 8,
    backgroundColor: VELTO_COLORS.white,
    overflow: 'hidden',
  },
  image: { width: moderateScale(30), height: moderateScale(30) },
  column: { flexShrink: 1 },
  row: {
    width: scale(100),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: {
    marginRight: moderateScale(20),
    fontFamily: FONTS.appFontMedium,
    fontSize: moderateScale(12.5),
    lineHeight: moderateScale(14),
    color: VELTO_COLORS.grey20,
  },
  titlePlaceholder: { width: 140, height: 20 },
  subtitle: {
    fontFamily: FONTS.appFont,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(14),
    color: VELTO_COLORS.grey5,
  },
  below: { marginTop: moderateScale(6) },
  subtitlePlaceholder: { width: 100, height: 20 },
});
