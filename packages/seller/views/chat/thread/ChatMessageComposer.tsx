/*
 * Holds the draft of a message and hands texts, stickers and photos to onSend, one at a time. All
 * of them pass through one send function, whose answer decides what happens to the input: the
 * draft is cut and the sticker tray closed only after a success. The tray, the quick replies and
 * the text field share the same small state, so what is shown above the field depends on whether
 * something is typed and whether the tray is open.
 */
import { useState } from 'react';
import Send from 'lucide-react-native/icons/send-horizontal';
import Smile from 'lucide-react-native/icons/smile';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { PhotoButton } from './PhotoButton';
import type { Outgoing } from './sendChatMessage';
import { STICKER_NAMES, STICKERS_LIST, type StickerId } from './STICKERS_LIST';

interface ChatMessageComposerProps {
  /** Answers whether it has gone out. */
  onSend: (sent: Outgoing) => Promise<boolean>;
  /** What one press says. */
  quickReplies: readonly string[];
}

/**
 * Object.keys gives plain strings, hence the cast; the order of the keys is the order in the tray.
 */
const STICKERS = Object.keys(STICKERS_LIST) as StickerId[];

/**
 * The texts serve as keys, so they have to differ from each other. With taps handled this way, a
 * reply can be pressed while the keyboard is open, without a first tap to close it.
 */
const QuickReplies = ({ texts, onPress }: { texts: readonly string[]; onPress: (text: string) => void }) => (
  <ScrollView
    contentContainerStyle={styles.tray}
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
  >
    {texts.map((text) => (
      <PressArea key={text} hitSlop={4} onPress={() => onPress(text)} style={styles.pill}>
        <RoleText tone="accent">{text}</RoleText>
      </PressArea>
    ))}
  </ScrollView>
);

const Stickers = ({ onPress }: { onPress: (id: StickerId) => void }) => (
  <View style={[styles.tray, styles.stickers]}>
    {STICKERS.map((id) => (
      <PressArea
        key={id}
        accessibilityLabel={`Send the sticker “${STICKER_NAMES[id]}”`}
        onPress={() => onPress(id)}
        testID={id}
      >
        <KitImage source={STICKERS_LIST[id]} style={styles.sticker} />
      </PressArea>
    ))}
  </View>
);

/** Writes, and sends photos, stickers and what is often said. What couldn't be sent stays. */
export const ChatMessageComposer = ({ onSend, quickReplies }: ChatMessageComposerProps) => {
  const [text, setText] = useState('');
  const [hasStickers, setStickers] = useState(false);
  const [isSending, setSending] = useState(false);
  // Blanks alone count as empty: they can't be sent, and the quick replies stay in view.
  const isEmpty = !text.trim();

  /** One at a time, so that they arrive in this order. */
  const send = async (sent: Outgoing): Promise<boolean> => {
    // Only the send button is disabled meanwhile. Quick replies, stickers and photos can still be
    // pressed, and this turns them down with false, as if they hadn't gone out.
    if (isSending) return false;
    setSending(true);
    const isSent = await onSend(sent);
    setSending(false);
    return isSent;
  };
  const sendText = async (): Promise<void> => {
    // The text that was sent is remembered by this closure, while the setter sees the newest
    // draft. If “Hello” went out and the field now holds “Hello there”, “there” is left. If the
    // beginning was changed meanwhile, the whole draft stays.
    if (isEmpty || !(await send({ text }))) return;
    // They may have written on meanwhile.
    setText((now) => (now.startsWith(text) ? now.slice(text.length).trimStart() : now));
  };
  const sendSticker = async (stickerId: StickerId): Promise<void> => {
    // The tray stays open after a failure, so the same sticker can be pressed again.
    if (await send({ stickerId })) setStickers(false);
  };

  // Stickers and quick replies never show together. A quick reply goes out directly and doesn't
  // pass through the draft, so there is nothing to clear afterwards.
  return (
    <View style={styles.composer}>
      {hasStickers && <Stickers onPress={(id) => void sendSticker(id)} />}
      {!hasStickers && isEmpty && quickReplies.length > 0 && (
        <QuickReplies onPress={(reply) => void send({ text: reply })} texts={quickReplies} />
      )}
      <View style={styles.line}>
        <PhotoButton onSend={(photo) => send({ photo })} style={styles.button} />
        <PressArea
          accessibilityLabel="Stickers"
          accessibilityState={{ expanded: hasStickers }}
          onPress={() => setStickers(!hasStickers)}
          style={styles.button}
          testID="stickers"
        >
          <Smile color={hasStickers ? ROLES.light.accent : ROLES.light.quiet} size={22} />
        </PressArea>
        <InputBox
          autoCorrect
          errorId=""
          multiline
          name="Message"
          onChangeText={setText}
          placeholder="Message"
          placeholderTextColor={ROLES.light.quiet}
          style={styles.field}
          testID="chatMessage"
          value={text}
        />
        <PressArea
          accessibilityLabel="Send"
          disabled={isEmpty || isSending}
          onPress={() => void sendText()}
          style={styles.button}
          testID="sendMessage"
        >
          {isSending ? (
            <ActivityIndicator color={ROLES.light.accent} />
          ) : (
            <Send color={isEmpty ? ROLES.light.quiet : ROLES.light.accent} size={24} />
          )}
        </PressArea>
      </View>
    </View>
  );
};

/**
 * The buttons are aligned to the bottom of the line, so they stay beside the last row when the
 * field grows from 44 towards 112.
 */
const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, borderColor: ROLES.light.line, backgroundColor: ROLES.light.card },
  line: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 4, paddingVertical: 6 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  field: {
    ...TEXT_STYLES.body,
    flex: 1,
    minHeight: 44,
    maxHeight: 112,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderRadius: 22,
    color: ROLES.light.text,
    backgroundColor: ROLES.light.inset,
  },
  tray: { flexDirection: 'row', columnGap: 8, paddingHorizontal: 12, paddingTop: 8 },
  stickers: { justifyContent: 'space-around' },
  sticker: { width: 64, height: 64 },
  pill: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ROLES.light.accent,
    borderRadius: 18,
  },
});
