import type { ComponentProps } from 'react';
import { withStyles } from '../style/withStyles';
import { LOOK_KEYS, SAMPLE_ITEMS, createActionButtonStyles } from './createButtonStyles';
import { KitButton } from './KitButton';

const StyledButton = withStyles(createActionButtonStyles, { propKeys: LOOK_KEYS })(KitButton);

/** The general button: filled, outlined, a bare text, an icon, or one with a list of options. */
export const ActionButton = ({
  dropDownList = SAMPLE_ITEMS,
  ...rest
}: ComponentProps<typeof StyledButton>) => <StyledButton {...rest} dropDownList={dropDownList} />;
