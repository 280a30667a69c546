/*
 * Merges a ready look with the caller's properties and shares the result out: margins to the outer
 * `PressArea`, box properties to the inner `Button`, and what remains, such as `disabled` and
 * `onPress`, to the `PressArea` again. A label made of text alone is drawn by the look's
 * `renderText`, and other children are shown as they are.
 */
import { Children } from 'react';
import { StyleSheet } from 'react-native';
import { splitProps } from '../style/splitProps';
import { BOX_KEYS, Button } from './Button';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import type { TypedButtonLook } from './TYPED_BUTTON_PRESETS';
import { MARGIN_KEYS, TYPED_BUTTON_PRESETS } from './TYPED_BUTTON_PRESETS';

interface TypedButtonProps
  extends
    Omit<PressAreaProps, 'children' | 'disabled' | 'hitSlop' | 'style'>,
    Partial<Omit<TypedButtonLook, 'padding'>> {
  type?: keyof typeof TYPED_BUTTON_PRESETS;
}

/** What was left empty stays with the look. */
const filled = <Props extends object>(given: Props): Props =>
  Object.fromEntries(
    Object.entries(given).filter(([, value]) => value !== undefined && value !== ''),
  ) as Props;

const isText = (part: unknown): boolean => typeof part === 'string' || typeof part === 'number';

/** A button in one of the ready looks. Each property given takes the place of the look's own. */
export const TypedButton = ({ type = 'generic', ...given }: TypedButtonProps) => {
  const look: TypedButtonLook = TYPED_BUTTON_PRESETS[type];
  // The order matters: the caller's values cover the look's. `filled` first drops undefined ones,
  // or a `marginTop={undefined}` would wipe out the look's 16.
  const { children, renderText, ...props } = { ...look, ...filled(given) };
  const [margins, inner] = splitProps(props, MARGIN_KEYS);
  const [box, press] = splitProps(inner, BOX_KEYS);
  // `Pay {2}` arrives as two children, 'Pay ' and 2; both count as text and are joined to 'Pay 2'.
  const label = Children.toArray(children);
  return (
    <PressArea {...press} hitSlop={0} style={[styles.stretched, margins]}>
      <Button {...box}>
        {label.length > 0 && label.every(isText) ? renderText(label.join('')) : children}
      </Button>
    </PressArea>
  );
};

const styles = StyleSheet.create({ stretched: { alignSelf: 'stretch' } });
