/*
 * Builds a pressable button out of marked children. The slot components draw nothing and only
 * carry props: `slotOf` finds each by its type, and `ButtonSkeleton` puts the slot's style and
 * children into a `View` of its own. Children outside a slot are dropped, and a slot that isn't
 * given leaves no `View` behind. The order in which the caller writes the slots doesn't matter,
 * since the drawing order is fixed.
 */
import type { ReactElement, ReactNode } from 'react';
import { Children, isValidElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { Generic } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';

interface SlotProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

type Slot = (props: SlotProps) => null;

// The skeleton draws what stands in them; by themselves they are nothing.
const BgContent: Slot = () => null;
const Content: Slot = () => null;
const ExtraInfo: Slot = () => null;

/**
 * Takes the first child whose type is the very function `slot`. `Children.toArray` flattens arrays
 * and drops null and booleans, so a conditional slot works, but a slot inside a fragment or a
 * wrapper component isn't found.
 */
const slotOf = (children: ReactNode, slot: Slot): SlotProps | undefined =>
  Children.toArray(children).find(
    (child): child is ReactElement<SlotProps> => isValidElement(child) && child.type === slot,
  )?.props;

interface ButtonSkeletonProps {
  children?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** For a screen reader, when the content has no text. */
  accessibilityLabel?: string;
}

/** Lays out a button: a background, the content on it, and a strip of extra information that looks out above. */
export const ButtonSkeleton = ({ children, onPress, style, testID = '', ...rest }: ButtonSkeletonProps) => {
  // Drawn first, so that the background and the content lie over the part of the strip that
  // reaches down into the button.
  const extraInfo = slotOf(children, ExtraInfo);
  const background = slotOf(children, BgContent);
  const content = slotOf(children, Content);
  return (
    <PressArea {...rest} activeOpacity={0.7} onPress={onPress} style={[styles.button, style]} testID={testID}>
      {extraInfo && <View style={[styles.extraInfo, extraInfo.style]}>{extraInfo.children}</View>}
      {background && <View style={[Layouts.over, background.style]}>{background.children}</View>}
      {content && <View style={[styles.content, content.style]}>{content.children}</View>}
    </PressArea>
  );
};
// These must be the same functions that `slotOf` compares with; a wrapped copy would never match.
ButtonSkeleton.BgContent = BgContent;
ButtonSkeleton.Content = Content;
ButtonSkeleton.ExtraInfo = ExtraInfo;

/**
 * The button doesn't clip its overflow, because the strip begins above its top edge and would be
 * cut off.
 */
const styles = StyleSheet.create({
  button: { borderRadius: Size.size_8 },
  content: { flex: 1 },
  extraInfo: {
    position: 'absolute',
    top: -Size.size_32,
    left: 0,
    right: 0,
    borderRadius: Size.size_8,
    paddingBottom: Size.size_20,
    backgroundColor: Generic.bgNotSelected,
  },
});
