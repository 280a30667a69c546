/*
 * Joins KitButton to the styles of createButtonStyles and adds two shorter ways to set its look. A
 * fontWeight is turned into a font family and iconTintColor into tintColor, each only when the
 * prop that it stands in for is undefined.
 */
import type { ComponentProps } from 'react';
import { withStyles } from '../style/withStyles';
import { FONTS } from '../theme/FONTS';
import { LOOK_KEYS, SAMPLE_ITEMS, createButtonStyles } from './createButtonStyles';
import { KitButton } from './KitButton';

/**
 * Made once, outside the component: made during a render, it would be a new type each time, and
 * React would drop the state inside, such as an open list.
 */
const StyledButton = withStyles(createButtonStyles, { propKeys: LOOK_KEYS })(KitButton);

interface AppButtonProps extends ComponentProps<typeof StyledButton> {
  fontWeight?: 'normal' | 'medium' | 'bold';
  iconTintColor?: string;
}

/** `ActionButton` in the look of the suite and the seller app. */
export const AppButton = ({
  dropDownList = SAMPLE_ITEMS,
  fontWeight,
  fontFamily = fontWeight && FONTS.getFontStyle(fontWeight).fontFamily,
  iconTintColor,
  tintColor = iconTintColor,
  ...rest
}: AppButtonProps) => (
  <StyledButton {...rest} dropDownList={dropDownList} fontFamily={fontFamily} tintColor={tintColor} />
);
