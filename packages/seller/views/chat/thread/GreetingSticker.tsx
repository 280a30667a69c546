/*
 * Draws a pressable sticker with a hint beneath it; the press only calls onPress, so the sending
 * is the caller's work. The same markup serves two layouts: large and centred in the free space of
 * an empty thread, small once something has been written.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { GREETING, STICKER_NAMES, STICKERS_LIST } from './STICKERS_LIST';
import { THREAD_TEXTS } from './THREAD_TEXTS';

interface GreetingStickerProps {
  /** Nobody has written yet. */
  isThreadEmpty: boolean;
  onPress: () => void;
}

/** One press greets the other side. */
export const GreetingSticker = ({ isThreadEmpty, onPress }: GreetingStickerProps) => (
  <View style={[styles.greeting, isThreadEmpty && styles.alone]}>
    <PressArea
      accessibilityLabel={`Send the sticker “${STICKER_NAMES[GREETING]}”`}
      debounceTime={1000}
      onPress={onPress}
      testID="greetingSticker"
    >
      <KitImage source={STICKERS_LIST[GREETING]} style={isThreadEmpty ? styles.large : styles.small} />
    </PressArea>
    <RoleText kind="note" tone="quiet">
      {THREAD_TEXTS.SEND_HI_MESSAGE}
    </RoleText>
  </View>
);

/**
 * alone comes after greeting in the style array, so its rowGap of 12 replaces the 4, while
 * alignItems and paddingVertical stay.
 */
const styles = StyleSheet.create({
  greeting: { alignItems: 'center', rowGap: 4, paddingVertical: 8 },
  alone: { flex: 1, justifyContent: 'center', rowGap: 12 },
  small: { width: 72, height: 72 },
  large: { width: 140, height: 140 },
});
