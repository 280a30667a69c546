/*
 * Tells somebody whose account is blocked about the unusual activity and offers two ways to get
 * help. One link opens the support page in a web view on the modal route, the other starts an
 * email with the address and subject filled in. Short texts and links are laid out as separate
 * items that wrap, so together they read like one sentence.
 */
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { launchEmail } from '@tavreno/common/shared/utilities/contactLinks';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

const {
  ASSISTANCE_REQUIRED_SUBJECT,
  CONTACT_CUSTOMER_SUPPORT,
  HERE,
  OR_DROP_AN_EMAIL_AT,
  UNUSUAL_ACTIVITY,
  YOU_CAN_CONTACT_CUSTOMER_SUPPORT,
} = SELLER_CONSTANTS;
const { SUPPORT_EMAIL } = buildConfig;

/**
 * The hit area reaches 8 beyond the text on each side, as a single word is a small target.
 */
const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <PressArea accessibilityRole="link" hitSlop={8} onPress={onPress}>
    <RoleText kind="note" style={styles.link} tone="accent">
      {title}
    </RoleText>
  </PressArea>
);

/** Tells why somebody can't log in, and who can help. */
export const BlockedAccountNotice = () => {
  const navigation = useSellerNavigation();
  // The route gets the finished element as a parameter, so the support page needs no route of its
  // own.
  const openSupport = (): void =>
    navigation.navigate('modal', {
      title: CONTACT_CUSTOMER_SUPPORT,
      view: <WebPage url={SELLER_URLS.tavrenoSupport} />,
      screenName: 'web_view',
    });
  // The polite live region lets a screen reader announce the notice when it appears, without
  // cutting off what is being read.
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice} testID="blockedAccount">
      <RoleText style={styles.first}>{UNUSUAL_ACTIVITY}</RoleText>
      <RoleText kind="note">{YOU_CAN_CONTACT_CUSTOMER_SUPPORT}</RoleText>
      <Link onPress={openSupport} title={HERE} />
      <RoleText kind="note">{OR_DROP_AN_EMAIL_AT}</RoleText>
      <Link
        onPress={() => void launchEmail(SUPPORT_EMAIL, ASSISTANCE_REQUIRED_SUBJECT)}
        title={SUPPORT_EMAIL}
      />
    </View>
  );
};

/**
 * A full width gives the first text a row to itself; everything after it flows on below.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 4,
    rowGap: 4,
    paddingHorizontal: 25,
    paddingBottom: 25,
  },
  first: { width: '100%', fontSize: 16, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
