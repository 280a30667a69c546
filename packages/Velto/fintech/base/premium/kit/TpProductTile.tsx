/*
 * Draws one choice as a card: picture, title, description, price and a mark that shows whether it
 * is taken. The tile remembers nothing; a press calls `onPress`, and the look changes once the
 * caller passes another `isActive`. `isAddOn` switches between one of several and any number: it
 * sets the role, the shape of the mark, the place of the price and the fill. That only one plain
 * tile is active at a time is up to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BackgroundWrapper } from '@tavreno/common/ui/surfaces/BackgroundWrapper';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { GRAD_COLORS, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpProductTileProps {
  isActive?: boolean;
  title?: string;
  description?: string;
  /** In rupees, as it is shown. */
  price?: string;
  image?: KitImageSource;
  /** Several of them can be taken. The price then stands below, and what is taken glows. */
  isAddOn?: boolean;
  /**
   * Belongs to the whole tile. The check box inside gets no handler and just shows `isActive`.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const { coord3, coord9 } = gradientCoords;

/** Something to buy, taken or not. */
export const TpProductTile = ({
  isActive = false,
  title = '',
  description = '',
  price = '',
  image = '',
  isAddOn = false,
  onPress,
  style,
  testID,
}: TpProductTileProps) => {
  // Built once and put into one of two places: beside the title, or under the description for an
  // add-on. An empty price makes this `false`, which React doesn't draw, while '0' still gives "₹
  // 0".
  const cost = price !== '' && <BaseText look={styles.price}>{`₹ ${price}`}</BaseText>;
  // An active tile changes its border in both kinds, but its fill changes only for an add-on. The
  // checked state is given to the press area, since that is what a screen reader lands on.
  return (
    <PressArea
      accessibilityState={{ checked: isActive }}
      activeOpacity={0.8}
      onPress={onPress}
      role={isAddOn ? 'checkbox' : 'radio'}
      style={[styles.tile, style]}
      testID={testID}
    >
      <BackgroundWrapper
        borderColors={
          isActive ? GRAD_COLORS.mediumImpactBorderGradient2 : GRAD_COLORS.tpProductBorderGradient
        }
        borderGradientStart={coord9.start}
        borderGradientStartEnd={coord9.end}
        borderStyles={styles.border}
        contentGradientColors={
          isAddOn && isActive ? GRAD_COLORS.tpProductAddonCardGradient : GRAD_COLORS.mediumImpactBgGradient2
        }
        contentGradientEnd={coord3.end}
        contentGradientStart={coord3.start}
        contentStyle={styles.content}
      >
        <KitImage resizeMode="contain" source={image} style={styles.image} />
        <View style={styles.texts}>
          <View style={styles.first}>
            <BaseText look={styles.title}>{title}</BaseText>
            {!isAddOn && cost}
          </View>
          {description !== '' && <BaseText look={styles.description}>{description}</BaseText>}
          {isAddOn && cost}
        </View>
        <CheckBox isActive={isActive} theme="fuchsia" type={isAddOn ? 'primary' : 'circle'} />
      </BackgroundWrapper>
    </PressArea>
  );
};

const RADIUS = 16;

/**
 * The title's `flex: 1` takes the free width of the first line and so pushes the price to its end.
 */
const styles = StyleSheet.create({
  tile: { marginBottom: 8 },
  border: { borderWidth: 1, borderRadius: RADIUS, overflow: 'hidden' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: RADIUS,
    overflow: 'hidden',
  },
  image: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Titles.t12_500, flex: 1, color: COLORS.white },
  price: { ...SubTitles.s12_400, color: Generic.white80 },
  description: { ...SubTitles.s12_400, color: Generic.white60 },
});
