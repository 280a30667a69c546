/*
 * Draws a banner that opens the chat inbox from a press anywhere on it or on its button. The outer
 * target is marked as not accessible and taken out of the tab order, which leaves the button as
 * the one control for screen readers and keyboards. An accessible parent could otherwise hide the
 * button inside it.
 */
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { StyleSheet, View } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { openChatInbox } from '../../chat/buttons/openChatInbox';
import { SOURCES_CHAT } from '../../chat/chatEvents';

/**
 * Shared by the banner and its button, so both name the same source to the inbox.
 */
const open = (): void => openChatInbox(SOURCES_CHAT.SELLER_BANNER);

/** Invites sellers who haven’t chatted yet. */
export const ChatPromotionBanner = () => (
  <PressTarget accessible={false} onPress={open} tabIndex={-1} testID="chatPromotion">
    <Gradient colors={['#5e23dc', '#8b5cf0']} style={styles.banner}>
      <MessagesSquare color="rgba(255, 255, 255, 0.3)" size={96} strokeWidth={1.2} />
      <View style={styles.words}>
        <BaseText look={styles.title}>{'Introducing\nTAVRENO Chat'}</BaseText>
        <BaseText look={styles.text}>{'A hassle free way to\nconvert your leads'}</BaseText>
        <PressArea activeOpacity={0.8} onPress={open} style={styles.button}>
          <BaseText look={styles.label}>My Chats</BaseText>
        </PressArea>
      </View>
    </Gradient>
  </PressTarget>
);

/**
 * Spread into the title, text and label styles. "as const" keeps 'right' a literal type; widened
 * to string it would not fit textAlign.
 */
const text = { textAlign: 'right', color: COLORS.white } as const;

/**
 * The words may shrink, since the icon beside them keeps its 96 points. Hidden overflow cuts
 * whatever is drawn inside at the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 170,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
  },
  words: { flexShrink: 1, alignItems: 'flex-end', rowGap: 8 },
  title: { ...text, fontFamily: FONTS.appFontMedium, fontSize: 16, lineHeight: 22 },
  text: { ...text, fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16 },
  button: {
    width: 100,
    height: 41,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: ROLES.light.success,
  },
  label: { ...text, fontFamily: FONTS.appFontBold, fontSize: 12, lineHeight: 16 },
});
