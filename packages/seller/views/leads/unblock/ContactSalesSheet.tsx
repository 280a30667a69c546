/*
 * Shows the sales phone number and the support address in the shared modal box. Both come from the
 * build's configuration, while the titles come from the seller constants. Callers use
 * openContactSales and needn't know about the box.
 */
import type { LucideIcon } from 'lucide-react-native';
import Mail from 'lucide-react-native/icons/mail';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { CALL_US, CONTACT_SALES, EMAIL_US } = SELLER_CONSTANTS;
/**
 * The phone number has to come without a plus, as the sheet writes one in front of it.
 */
const { SELLER_SALES_PHONE, SUPPORT_EMAIL } = buildConfig;

/**
 * One row with an icon, a title and the contact itself. The row doesn't react to a press, but its
 * text is selectable, so it can be copied.
 */
const Way = ({ Icon, title, text }: { Icon: LucideIcon; title: string; text: string }) => (
  <View style={styles.way}>
    <View style={styles.icon}>
      <Icon color={ROLES.light.accent} size={20} />
    </View>
    <View style={styles.texts}>
      <RoleText style={styles.title}>{title}</RoleText>
      <RoleText selectable tone="quiet">
        {text}
      </RoleText>
    </View>
  </View>
);

/** How to reach those who sell packages. */
export const ContactSalesSheet = () => (
  <View style={styles.content} testID="contactSales">
    <RoleText kind="heading" style={styles.heading}>
      {CONTACT_SALES}
    </RoleText>
    <Way Icon={Phone} text={`+${SELLER_SALES_PHONE}`} title={CALL_US} />
    <Way Icon={Mail} text={SUPPORT_EMAIL} title={EMAIL_US} />
  </View>
);

/**
 * The box gets a function that makes the sheet, not a finished element.
 */
export const openContactSales = (): void => showModal({ renderedComponent: () => <ContactSalesSheet /> });

/**
 * The components above read these only when they render, so they may stand below them.
 */
const styles = StyleSheet.create({
  content: { rowGap: 8, paddingTop: 32, paddingHorizontal: 16, paddingBottom: 24 },
  heading: { marginBottom: 16, textAlign: 'center' },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.line,
  },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: ROLES.light.tint,
  },
  texts: { flex: 1 },
  title: { fontSize: 16 },
});
