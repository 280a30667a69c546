/*
 * Holds the looks that a `TypedButton` chooses from by its type: measures and colours of the box,
 * margins, and a function that draws a textual label. Every look starts from `generic` and
 * overrides some of it, so a change there reaches all the others that don't set the same property.
 * The label functions are built from `labelled`, and `social` adds a logo to it.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import type { AppTextProps } from '../text/AppText';
import { AppText, snugStyle } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import type { ButtonBox } from './Button';
import { CardCTAView, RightArrow, SocialCTAView, SocialLogo } from './ctaViews';

/**
 * Kept apart because `TypedButton` puts the margins on the press area and not on the box inside
 * it.
 */
export const MARGIN_KEYS = ['marginTop', 'marginRight', 'marginBottom', 'marginLeft'] as const;

/**
 * A look may bring its own `children`, which serve as the label when the caller gives none.
 */
export interface TypedButtonLook extends ButtonBox, Pick<ViewStyle, (typeof MARGIN_KEYS)[number]> {
  disabled?: boolean;
  /** The label. */
  children?: ReactNode;
  /** Draws a label that is a text. */
  renderText: (label: string) => ReactNode;
}

const fitting = { ...snugStyle, flexShrink: 1 };

/**
 * `look` is spread last, so a `style` in it replaces `fitting` entirely. That is why `inset`
 * repeats what `fitting` holds.
 */
const labelled = (look: AppTextProps) => (label: string) => (
  <AppText ellipsizeMode="tail" numberOfLines={1} style={fitting} {...look}>
    {label}
  </AppText>
);

// Nothing else keeps a long label off the sides of its button.
const inset = { ...fitting, marginHorizontal: 12 };
const bold = { weight: '500', size: 18, lineHeight: 21, style: inset } as const;
const even = { size: 16, lineHeight: 19 } as const;

const social = (logo: number) => (label: string) => (
  <SocialCTAView>
    <SocialLogo source={logo} />
    {labelled({ ...even, color: COLORS.white, align: 'center' })(label)}
  </SocialCTAView>
);

/**
 * It lists zeros and `false` too, so each look is complete before the caller's properties are laid
 * over it.
 */
const generic: TypedButtonLook = {
  height: 48,
  justifyContent: 'center',
  borderWidth: 0,
  borderRadius: 2,
  backgroundColor: COLORS.black,
  borderColor: COLORS.purple,
  marginTop: 16,
  marginRight: 16,
  marginBottom: 16,
  marginLeft: 16,
  paddingTop: 0,
  paddingRight: 0,
  paddingBottom: 0,
  paddingLeft: 0,
  disabled: false,
  // Unlike `labelled`, this sets no line limit and no shrinking.
  renderText: (label) => <AppText color={COLORS.white}>{label}</AppText>,
};

/** The ready looks of a `TypedButton`. */
export const TYPED_BUTTON_PRESETS = {
  generic,
  primary: {
    ...generic,
    backgroundColor: COLORS.green,
    renderText: labelled({ ...bold, color: COLORS.white }),
  },
  secondary: {
    ...generic,
    borderWidth: 1,
    backgroundColor: 'transparent',
    renderText: labelled({ ...bold, color: COLORS.purple }),
  },
  disabled: {
    ...generic,
    disabled: true,
    backgroundColor: COLORS.grey,
    renderText: labelled({ ...bold, color: COLORS.white }),
  },
  card: {
    ...generic,
    height: 56,
    backgroundColor: COLORS.white,
    borderRadius: 0,
    renderText: (label) => (
      <CardCTAView>
        <RightArrow source={COMMON_ICONS.forwardArrow} />
        {labelled({ ...even, color: COLORS.purple, align: 'left' })(label)}
      </CardCTAView>
    ),
  },
  google: {
    ...generic,
    backgroundColor: COLORS.googleBlue,
    children: 'Google',
    // The logo is looked up when the label is drawn, not when this module loads.
    renderText: (label) => social(COMMON_ICONS.googleLogo)(label),
  },
  facebook: {
    ...generic,
    backgroundColor: COLORS.facebookBlue,
    children: 'Facebook',
    renderText: (label) => social(COMMON_ICONS.facebookLogo)(label),
  },
} satisfies Record<string, TypedButtonLook>;
