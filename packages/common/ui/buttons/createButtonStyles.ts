/*
 * Turns what a caller asks of a button into the full set of styles for its parts.
 * `createStyleFactory` is called once for each family with its colours, scaling and outline rules,
 * and gives back a function from a `ButtonLook` to styles. That function picks a base container
 * and title by button type, then flattens the caller's styles over them, so that later entries
 * win. Nothing is kept between calls: each builds new objects, and `LOOK_KEYS` names the
 * properties that make a new call necessary.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';
import { scale } from '../theme/scaling';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { scale as wholeScale } from '../theme/wholeScaling';

export const BUTTON_TYPE = {
  TEXT: 'TEXT',
  ICON: 'ICON',
  RAISED: 'RAISED',
  OUTLINE: 'OUTLINE',
  DROP_DOWN: 'DROP_DOWN',
} as const;
/**
 * Each key equals its value, so the union of keys also fits the values, as in
 * `BUTTON_TYPE.RAISED`.
 */
export type ButtonType = keyof typeof BUTTON_TYPE;

export interface DropDownItem {
  id: string;
  label: string;
}

/** What a drop-down button offers until it is given its options. */
export const SAMPLE_ITEMS: readonly DropDownItem[] = ['1', '2', '3'].map((id) => ({
  id,
  label: `Item${id}`,
}));

/** What a button looks like, as its caller asks for it. */
export interface ButtonLook {
  buttonType?: ButtonType;
  /** "#rrggbb": its tints are made from it. */
  outlineBtnColor?: string;
  /**
   * Halves the opacity, unless `containerStyle` sets one, which is laid over it. It changes the
   * look alone and holds back no press.
   */
  disabledWithOpacity?: boolean;
  /**
   * Laid over everything else, so it beats the type's own fill and a `backgroundColor` in
   * `containerStyle`.
   */
  backgroundColor?: string;
  /**
   * Colours both titles, and beats a `color` in `titleStyle` or `secondTitleStyle`.
   */
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Starts from the same base as the first title. `titleStyle` has no effect on it.
   */
  secondTitleStyle?: StyleProp<TextStyle>;
  fontFamily?: string;
  iconStyle?: StyleProp<ImageStyle>;
  leftIconStyle?: StyleProp<ImageStyle>;
  /**
   * Beats a `tintColor` in `leftIconStyle`, as it is laid on last.
   */
  leftIconTintColor?: string;
  rightIconStyle?: StyleProp<ImageStyle>;
  rightIconTintColor?: string;
  /** Of the tag's pill. */
  tagStyle?: StyleProp<ViewStyle>;
  /**
   * Its height and width also place the drop-down list: with a height of 60 the list begins at 60,
   * otherwise at `HEIGHT`.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * A factor, not a size in points: 1 makes the loader 160 high and 210 wide, 2 makes it 180 by
   * 240.
   */
  loaderSize?: number;
  /**
   * Only its length matters to the styles: three options make a list 120 high, and none a list of
   * height 0.
   */
  dropDownList?: readonly DropDownItem[];
}

/** The properties that the styles depend on: a new title or handler leaves them as they are. */
export const LOOK_KEYS = Object.keys({
  buttonType: true,
  outlineBtnColor: true,
  disabledWithOpacity: true,
  backgroundColor: true,
  titleColor: true,
  titleStyle: true,
  secondTitleStyle: true,
  fontFamily: true,
  iconStyle: true,
  leftIconStyle: true,
  leftIconTintColor: true,
  rightIconStyle: true,
  rightIconTintColor: true,
  tagStyle: true,
  containerStyle: true,
  loaderSize: true,
  dropDownList: true,
} satisfies Record<keyof ButtonLook, true>) as (keyof ButtonLook)[];

interface ButtonFamily {
  colors: Record<'green' | 'grey5' | 'grey_ea' | 'white' | 'purple10' | 'black0' | 'pink_ec', string>;
  scale(size: number): number;
  /** The alpha digits that turn an outline's colour into its fill. */
  outlineTint: string;
  /** Whether the title takes the outline's colour. */
  outlinesTitle: boolean;
}

/**
 * Both the height of a boxed button and the place where its list begins, so the list hangs right
 * below a button that has no height of its own.
 */
const HEIGHT = 46;
/**
 * Used for each option and, times their number, for the whole list. The two must stay equal, or
 * the options would no longer fill the list exactly.
 */
const OPTION_HEIGHT = 40;
const LIST_WIDTH = 120;

/**
 * The `scale` taken from the family hides the imported one of the same name, so everything inside
 * is sized by the family's own function.
 */
const createStyleFactory = ({ colors, scale, outlineTint, outlinesTitle }: ButtonFamily) => {
  const boxed = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    borderRadius: 10,
    paddingHorizontal: 12,
  } as const;
  // The tint is joined on as text: "#112233" and "18" give "#11223318". A colour that isn't in the
  // six-digit form, such as a name, would give no valid fill.
  const outlined = (color: string, tint: string): ViewStyle => ({
    ...boxed,
    borderWidth: 1,
    borderColor: color,
    backgroundColor: color + tint,
  });
  // Functions, because the outline's colour is known only when a look comes in. Only `OUTLINE`
  // reads it. The `Record` type makes a new button type fail to compile until it has an entry here
  // and in `titles`.
  const containers: Record<ButtonType, (outline: string) => ViewStyle> = {
    TEXT: () => ({ flexDirection: 'row' }),
    ICON: () => ({ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }),
    RAISED: () => ({ ...boxed, backgroundColor: colors.green }),
    OUTLINE: (outline) => outlined(outline, outlineTint),
    DROP_DOWN: () => outlined(colors.purple10, '22'),
  };

  const centred = { fontSize: 14, fontFamily: FONTS.appFontMedium, textAlign: 'center' } as const;
  // `ICON` brings no title style, so there only the caller's styles and overrides apply.
  const titles: Record<ButtonType, (outline: string) => TextStyle> = {
    TEXT: () => ({ fontSize: 14, fontFamily: FONTS.appFont, color: colors.grey5 }),
    ICON: () => ({}),
    RAISED: () => ({ ...centred, color: colors.white }),
    OUTLINE: (outline) => ({ ...centred, color: outlinesTitle ? outline : colors.purple10 }),
    DROP_DOWN: () => ({ ...centred, color: colors.purple10 }),
  };

  // The gap comes before the caller's style, which can therefore change the margin as well as the
  // size. A separate tint comes last.
  const sideIcon = (gap: ImageStyle, style: StyleProp<ImageStyle>, tintColor?: string): ImageStyle =>
    StyleSheet.flatten([
      { width: scale(16), height: scale(16) },
      gap,
      style,
      tintColor ? { tintColor } : null,
    ]);

  return ({
    buttonType = 'RAISED',
    outlineBtnColor = colors.purple10,
    disabledWithOpacity = false,
    backgroundColor,
    titleColor,
    titleStyle,
    secondTitleStyle,
    fontFamily,
    iconStyle,
    leftIconStyle,
    leftIconTintColor,
    rightIconStyle,
    rightIconTintColor,
    tagStyle,
    containerStyle,
    loaderSize = 1,
    dropDownList = [],
  }: ButtonLook) => {
    // Flattened here because the list below needs to read the height and width. It is undefined
    // when no style was given, hence the `?.` there.
    const box = StyleSheet.flatten(containerStyle);
    const title = (own: StyleProp<TextStyle>): TextStyle =>
      StyleSheet.flatten([
        titles[buttonType](outlineBtnColor),
        own,
        titleColor ? { color: titleColor } : null,
        fontFamily ? { fontFamily } : null,
      ]);

    return {
      container: StyleSheet.flatten<ViewStyle>([
        containers[buttonType](outlineBtnColor),
        disabledWithOpacity && { opacity: 0.5 },
        box,
        backgroundColor ? { backgroundColor } : null,
      ]),
      title: title(titleStyle),
      secondTitle: title(secondTitleStyle),
      loader: { height: 140 + 20 * loaderSize, width: 180 + 30 * loaderSize },
      iconBtn: StyleSheet.flatten<ImageStyle>([{ width: 22, height: 22 }, iconStyle]),
      lefticon: sideIcon({ marginRight: scale(6) }, leftIconStyle, leftIconTintColor),
      righticon: sideIcon({ marginLeft: scale(6) }, rightIconStyle, rightIconTintColor),
      dropDownContainer: {
        position: 'absolute',
        top: box?.height || HEIGHT,
        right: 2,
        width: box?.width || LIST_WIDTH,
        height: OPTION_HEIGHT * dropDownList.length,
        backgroundColor: colors.white,
        borderRadius: 4,
        zIndex: 999,
        elevation: 4,
        shadowColor: colors.black0,
        shadowOffset: { width: 0, height: 5 },
        shadowOpacity: 0.16,
        shadowRadius: 2.66,
      } as ViewStyle,
      option: {
        height: OPTION_HEIGHT,
        borderBottomWidth: 1,
        borderColor: colors.grey_ea,
        alignItems: 'center',
        justifyContent: 'center',
      } as ViewStyle,
      buttonTitleContainer: {
        flexShrink: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
      } as ViewStyle,
      tag: StyleSheet.flatten<ViewStyle>([{ top: -6 }, tagStyle]),
      circularDot: {
        position: 'absolute',
        top: scale(2),
        right: scale(6),
        width: scale(6),
        height: scale(6),
        borderRadius: scale(30),
        backgroundColor: colors.pink_ec,
      } as ViewStyle,
    };
  };
};

/**
 * Here the title follows the outline's colour, and the fill is fainter: hex 18 is 24 of 255, about
 * 9% opaque, against 34 of 255, about 13%, for "22". A drop-down button has "22" in both families.
 */
export const createActionButtonStyles = createStyleFactory({
  colors: COLORS,
  scale,
  outlineTint: '18',
  outlinesTitle: true,
});

/** The suite's and the seller app's: it keeps its purple title whatever the outline. */
export const createButtonStyles = createStyleFactory({
  colors: VELTO_COLORS,
  scale: wholeScale,
  outlineTint: '22',
  outlinesTitle: false,
});

/**
 * Fits the result of `createActionButtonStyles` too, since both functions come from the same
 * factory.
 */
export type ButtonStyles = ReturnType<typeof createButtonStyles>;
