/*
 * Draws a link that starts a WhatsApp message through useOwnerWhatsApp, and reports how it is
 * used. That it was seen is tracked on mount wherever it stands, but a press is sent to
 * sendGAEvents for one source alone.
 */
import { useEffect } from 'react';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { CTAs, sendGAEvents } from './sendGAEvents';
import { useOwnerWhatsApp } from './useOwnerWhatsApp';

const { BASIC_LC, POST_VIA_WA } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

interface PostViaWhatsAppLinkProps {
  /**
   * Colours the words only; the icon keeps the success colour.
   */
  textColor?: string;
  /** Where it stands. */
  source?: string;
}

/** For owners who would rather write than fill in a form. */
export const PostViaWhatsAppLink = ({
  textColor = COLORS.black00,
  source = '',
}: PostViaWhatsAppLinkProps) => {
  const write = useOwnerWhatsApp();
  // The empty dependency list keeps a re-render, for instance with another textColor, from
  // counting the link as seen again.
  useEffect(() => trackEvent(EVENT_CATEGORY.OWNER_LISTING, EVENT_ACTION.POST_VIA_WA_SEEN), []);
  const press = (): void => {
    write();
    // With the default source, or one other than BASIC_LC, the press still writes but sends no
    // event from here.
    if (source === BASIC_LC) sendGAEvents({ cta: CTAs.POST_VIA_WA_CLICKED });
  };
  return (
    <PressArea hitSlop={12} onPress={press} style={styles.link} testID="postViaWhatsApp">
      <BaseText look={[styles.text, { color: textColor }]}>{POST_VIA_WA}</BaseText>
      <MessageCircle color={ROLES.light.success} size={16} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  text: { ...FONTS.getFontStyle('500'), fontSize: moderateScale(12), lineHeight: moderateScale(16) },
});
