/*
 * Draws one message as a bubble: what was said, the time, then whatever the caller adds as
 * children. ThreadMessage picks out plain text and draws it itself; Content takes attachments and
 * stickers. The two have to agree on what counts as which, since Content returns null for anything
 * else.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import type { ShownMessage } from '../text/parseDialogMessages';
import { ChatImageAttachment } from './ChatImageAttachment';
import { isSticker, STICKER_NAMES, STICKERS_LIST } from './STICKERS_LIST';
import { WORDLESS } from './THREAD_TEXTS';

interface ThreadMessageProps {
  message: ShownMessage;
  isMine: boolean;
  /** Its place from the newest. */
  index: number;
  /** What can be answered to it at once. */
  children?: ReactNode;
}

const Content = ({ attachments = [], body = '', properties }: ShownMessage): ReactNode => {
  const stickerId = properties?.stickerId;
  // Attachments win over a sticker id. The body “Photo” is the word sent along with a wordless
  // photo, so it isn't drawn as a caption; other bodies are.
  if (attachments.length)
    return (
      <>
        {attachments.map(({ id, type }) => (
          <ChatImageAttachment key={id} attachmentId={id} attachmentType={type} />
        ))}
        {body !== WORDLESS.PHOTO && <BaseText look={[styles.text, styles.under]}>{body}</BaseText>}
      </>
    );
  // The check also narrows the id to StickerId, which lets it index both lists.
  if (isSticker(stickerId))
    return (
      <KitImage
        accessibilityLabel={`Sticker: ${STICKER_NAMES[stickerId]}`}
        source={STICKERS_LIST[stickerId]}
        style={styles.sticker}
      />
    );
  return null;
};

/** What somebody has said, on the side of whoever said it. */
export const ThreadMessage = ({ message, isMine, index, children }: ThreadMessageProps) => {
  const hasPhoto = Boolean(message.attachments?.length);
  // A sticker that this phone doesn't know counts as text, so the bubble shows its body, “Sticker”
  // when sendChatMessage sent it, instead of staying empty.
  const isText = !hasPhoto && !isSticker(message.properties?.stickerId);
  // ownText has the same colour as the background of a photo's bubble, so the time would vanish
  // there.
  const tone = isMine && !hasPhoto && styles.ownText;
  return (
    <View
      style={[
        styles.bubble,
        isMine ? styles.own : styles.other,
        hasPhoto ? styles.photo : isMine ? styles.ownTail : styles.otherTail,
      ]}
      testID={`${isMine ? 'my' : 'opponent'}-message-${index}`}
    >
      {isText ? (
        <BaseText look={[styles.text, tone]} selectable>
          {message.body}
        </BaseText>
      ) : (
        <Content {...message} />
      )}
      <BaseText look={[styles.time, tone]}>{message.timeSent}</BaseText>
      {children}
    </View>
  );
};

/**
 * photo is applied after own or other, so its background and padding replace theirs.
 */
const styles = StyleSheet.create({
  bubble: {
    maxWidth: '82%',
    marginVertical: 3,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
  },
  own: { alignSelf: 'flex-end', backgroundColor: ROLES.light.accent },
  other: { alignSelf: 'flex-start', backgroundColor: ROLES.light.card },
  ownTail: { borderBottomRightRadius: 2 },
  otherTail: { borderBottomLeftRadius: 2 },
  photo: { paddingHorizontal: 6, paddingTop: 6, backgroundColor: ROLES.light.card },
  text: { ...TEXT_STYLES.body, fontSize: 15, color: ROLES.light.text },
  under: { marginTop: 6 },
  time: { ...TEXT_STYLES.note, fontSize: 11, marginTop: 2, textAlign: 'right', color: ROLES.light.quiet },
  ownText: { color: ROLES.light.card },
  sticker: { width: 120, height: 120 },
});
