/*
 * Draws two cards of the shop: a welcome for guests and the reasons to buy a package. Both ways
 * out of the welcome card lead to ONBOARDING and differ in the fromPackagePage flag, while its
 * third press is left to the parent, which knows where the plans are. The reasons card takes no
 * props and reads no state: its content comes from SHOP_TEXTS, laid out through one small helper.
 * Both share the styles at the end.
 */
import type { ReactNode } from 'react';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Eye from 'lucide-react-native/icons/eye';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LANDING_IMAGES } from '../../accounts/owner/LANDING_IMAGES';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { SHOP_TEXTS } from './SHOP_TEXTS';

/**
 * hitSlop lets a press count up to 12 points outside the text, which by itself is a low target.
 */
const HeadButton = (props: { title: string; onPress: () => void; testID: string }) => (
  <PressArea hitSlop={12} onPress={props.onPress} testID={props.testID}>
    <RoleText style={styles.white}>{props.title}</RoleText>
  </PressArea>
);

/** Welcomes a guest, who may log in first or look around. */
export const PreLoginPackageCard = ({ onRecommendedClick }: { onRecommendedClick?: () => void }) => {
  const navigation = useSellerNavigation();
  // The event goes out before the navigation, so it is reported from this page. The button to post
  // sends no event of its own and passes fromPackagePage as false, which is how ONBOARDING can
  // tell the two apart.
  const logIn = (): void => {
    trackEvent(EC.OWNER_PAYMENT, EA.LOGIN);
    navigation.navigate('ONBOARDING', { fromPackagePage: true });
  };
  // onRecommendedClick is optional and goes on to the press area as it is. OwnerPackagePage hands
  // in its scroll to the plans here.
  return (
    <View style={styles.welcome} testID="preLoginPackages">
      <View style={styles.bar}>
        <KitImage
          accessibilityLabel="Tavreno"
          resizeMode="contain"
          source={COMMON_ICONS.tavrenoLogo}
          style={styles.logo}
        />
        <HeadButton onPress={logIn} testID="packagesLogin" title={SHOP_TEXTS.LOGIN} />
        <HeadButton
          onPress={() => navigation.navigate('ONBOARDING', { fromPackagePage: false })}
          testID="packagesPost"
          title={SHOP_TEXTS.POST_PROPERTY}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <RoleText kind="heading" style={styles.white}>
            {SHOP_TEXTS.SELL_RENT_PROPERTY}
          </RoleText>
          <RoleText kind="note" style={styles.white}>
            {SHOP_TEXTS.PLATFORM_FOR_SELL_RENT}
          </RoleText>
          <PressArea onPress={onRecommendedClick} style={styles.explore} testID="explorePackages">
            <RoleText style={styles.strong} tone="accent">
              {SHOP_TEXTS.EXPLORE_OWNER_PLAN}
            </RoleText>
          </PressArea>
        </View>
        <KitImage resizeMode="contain" source={LANDING_IMAGES.property} style={styles.picture} />
      </View>
    </View>
  );
};

/**
 * isSmall adds flex: 1, so two reasons in one row get equal widths whatever the length of their
 * texts. Without it the card takes the full width of its column. When it is left out, the style
 * list holds undefined, which React Native skips.
 */
const Reason = (props: { icon: ReactNode; title: string; text: string; isSmall?: boolean }) => (
  <View style={[styles.reason, props.isSmall && styles.small]}>
    {props.icon}
    <RoleText style={styles.strong}>{props.title}</RoleText>
    <RoleText kind="note" tone="quiet">
      {props.text}
    </RoleText>
  </View>
);

/** Who looks for a home here. */
export const TenXLeadsCard = () => {
  // The sentence comes in three parts so that the middle one can be set in a stronger font. The
  // spaces between them belong to the strings ('Every month ', ' look here…'), since JSX drops the
  // line breaks between the parts. A translation must keep three parts in this order.
  const [before, many, after] = SHOP_TEXTS.SEEKERS;
  const look = { color: ROLES.light.accent, size: 28 };
  // The strong text is nested in another text, so it flows and wraps within the sentence. Side by
  // side in a View, the three parts would become separate blocks.
  return (
    <View style={styles.reasons} testID="tenXLeads">
      <RoleText kind="heading">{SHOP_TEXTS.GET_TENX_LEADS_HEADING}</RoleText>
      <RoleText tone="quiet">
        {before}
        <RoleText style={styles.strong}>{many}</RoleText>
        {after}
      </RoleText>
      <Reason
        icon={<BadgeCheck {...look} />}
        text={SHOP_TEXTS.BRING_BUYERS_RENTERS_TO_YOU}
        title={SHOP_TEXTS.VERIFIED_SEEKERS}
      />
      <View style={styles.pair}>
        <Reason
          icon={<Eye {...look} />}
          isSmall
          text={SHOP_TEXTS.SHOWCASE_PROPERTY}
          title={SHOP_TEXTS.MAXIMUM_VISIBILITY}
        />
        <Reason
          icon={<Sparkles {...look} />}
          isSmall
          text={SHOP_TEXTS.SMART_EASY_TOOLS}
          title={SHOP_TEXTS.SMART_TOOLS}
        />
      </View>
    </View>
  );
};

/**
 * The logo's automatic right margin takes up the free width of the bar and so pushes both buttons
 * to the right edge. In the row below, the picture keeps its 104 points and the texts, with flex:
 * 1, wrap in what remains.
 */
const styles = StyleSheet.create({
  welcome: { rowGap: 12, padding: 16, backgroundColor: COLORS.darkPurple },
  bar: { flexDirection: 'row', alignItems: 'center', columnGap: 20, minHeight: 32 },
  logo: { width: 88, height: 24, marginRight: 'auto' },
  white: { color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  texts: { flex: 1, alignItems: 'flex-start', rowGap: 6 },
  explore: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 6,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  strong: { fontFamily: FONTS.appFontMedium },
  picture: { width: 104, height: 104 },
  reasons: { rowGap: 12, paddingHorizontal: 16 },
  reason: { rowGap: 4, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.card },
  small: { flex: 1 },
  pair: { flexDirection: 'row', columnGap: 12 },
});
