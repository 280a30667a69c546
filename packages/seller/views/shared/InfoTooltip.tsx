/*
 * Shows an explanation in a small window beside the thing that was pressed. The pressed area is
 * held by a ref, by which the window gets its anchor, and one flag decides whether the window
 * exists at all. A press on the bubble and the window's own `onClose` both clear that flag.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, type View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { AnchoredWindow } from './AnchoredWindow';

interface InfoTooltipProps {
  content: string;
  /** What a screen reader says of the button. */
  label: string;
  /**
   * Runs on the press that opens the text, not while rendering, so it suits an event that counts
   * how often it was read.
   */
  onShow?: () => void;
  /** What is pressed to read it. */
  children: ReactNode;
  /**
   * The text inside gets the same ID with 'Text' at its end: 'info' gives 'infoText'. Without an
   * ID neither has one.
   */
  testID?: string;
}

/** A small picture that says more when it is pressed. */
export const InfoTooltip = ({ content, label, onShow, children, testID }: InfoTooltipProps) => {
  // Given to the window as the ref itself, not as its current view, which is still null during the
  // first render.
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const close = (): void => setOpen(false);
  const open = (): void => {
    setOpen(true);
    onShow?.();
  };
  return (
    <>
      <PressArea ref={anchor} accessibilityLabel={label} hitSlop={12} onPress={open} testID={testID}>
        {children}
      </PressArea>
      {isOpen && (
        <AnchoredWindow anchor={anchor} onClose={close}>
          <PressTarget onPress={close} style={styles.bubble}>
            <BaseText look={styles.text} testID={testID && `${testID}Text`}>
              {content}
            </BaseText>
          </PressTarget>
        </AnchoredWindow>
      )}
    </>
  );
};

/**
 * The bubble uses the dark palette for both background and text, so the two have to change
 * together to stay readable.
 */
const styles = StyleSheet.create({
  bubble: { maxWidth: 260, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: ROLES.dark.card },
  text: { ...TEXT_STYLES.note, color: ROLES.dark.text },
});
