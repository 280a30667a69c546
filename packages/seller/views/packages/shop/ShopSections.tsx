/*
 * Holds three blocks for the page beneath the plans: the benefits, the questions, and a bottom
 * block with the terms. The first two share the card style, the Head above their rows and the
 * useSeen hook, which reports to analytics that they were mounted. The bottom block reports
 * nothing here and opens the terms of the given shelf in a modal.
 */
import { useEffect, type ReactNode } from 'react';
import ChartNoAxes from 'lucide-react-native/icons/chart-no-axes-column-increasing';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { showModal } from '../../shared/modalBox';
import { SCREENS } from '../../shared/SCREENS';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { TalkToExpertRow } from '../home/TalkToExpertRow';
import { PackageTermsView } from './PackageTermsView';
import type { Shelf } from './plansOnShelf';
import { OwnerPackagesFAQs, SHOP_TEXTS } from './SHOP_TEXTS';

/**
 * Sends one event when the block that calls it mounts, and another only if the action changes.
 */
const useSeen = (action: string): void => {
  // The store is taken instead of a selector, so the user’s id is read at the moment of the event.
  // A later change of the profile neither redraws the card nor sends the event again.
  const { getState } = useStore<SellerState>();
  useEffect(
    () =>
      trackEvent(EC.OWNER_PAYMENT, action, {
        user_id: UserSelectors.getProfileUuid(getState()),
        screen: SCREENS.OWNER_PACKAGE_INFO_SCREEN,
      }),
    [action, getState],
  );
};

/**
 * Both texts are required; the small accent line stands above the larger one.
 */
const Head = ({ title, text }: { title: string; text: string }) => (
  <View>
    <RoleText kind="note" style={styles.small} tone="accent">
      {title}
    </RoleText>
    <RoleText kind="heading" style={styles.centred}>
      {text}
    </RoleText>
  </View>
);

/**
 * Spread into the three icons below, so that they keep one colour and size.
 */
const look = { color: ROLES.light.accent, size: 32 };
/**
 * The icons are created once, when the module loads, and reused at each drawing. The message
 * doubles as the React key of its row, so two benefits must not have the same text.
 */
const BENEFITS: readonly { icon: ReactNode; msg: string }[] = [
  { icon: <ChartNoAxes {...look} />, msg: 'Your listing stands where most people look' },
  { icon: <PhoneCall {...look} />, msg: 'You talk to them directly, without a broker’s fee' },
  { icon: <ShieldCheck {...look} />, msg: 'You see only numbers that are verified' },
];

export const PackageBenefitsCard = () => {
  useSeen(EA.BENEFIT_SEEN);
  return (
    <View style={styles.card} testID="packageBenefits">
      <Head text={SHOP_TEXTS.BENEFIT_SUB_TEXT} title={SHOP_TEXTS.BENEFIT} />
      {BENEFITS.map(({ icon, msg }) => (
        <View key={msg} style={styles.benefit}>
          <View style={styles.picture}>{icon}</View>
          <RoleText style={styles.text}>{msg}</RoleText>
        </View>
      ))}
    </View>
  );
};

/**
 * Rows are keyed by the id of the question, while the index tells FaqAccordionItem its place. The
 * divider is left out under the last one: with five questions, indexes 0 to 3 have it and 4 does
 * not.
 */
export const PackageFaqCard = () => {
  useSeen(EA.FAQ_SEEN);
  return (
    <View style={styles.card} testID="packageFaqs">
      <Head text={SHOP_TEXTS.FAQ_SUB_TEXT} title={SHOP_TEXTS.FAQ} />
      <View>
        {OwnerPackagesFAQs.map((item, index) => (
          <FaqAccordionItem
            key={item.id}
            faqTabName="packages"
            index={index}
            item={item}
            showDivider={index < OwnerPackagesFAQs.length - 1}
          />
        ))}
      </View>
    </View>
  );
};

/** For who can’t decide, or wants to read everything first. */
export const PackageBottomSection = ({ shelf, isLoggedIn }: { shelf: Shelf; isLoggedIn: boolean }) => {
  // The view is made inside a function that closes over the shelf, so the terms shown belong to
  // the shelf for which the link was drawn.
  const readTerms = (): void =>
    showModal({ disableSafeArea: true, renderedComponent: () => <PackageTermsView shelf={shelf} /> });
  return (
    <View testID="packageBottom">
      {isLoggedIn && <TalkToExpertRow />}
      <PressArea onPress={readTerms} style={styles.terms} testID="packageTerms">
        <RoleText tone="accent">{SHOP_TEXTS.READ_TNC}</RoleText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    rowGap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  small: { letterSpacing: 0.9, textAlign: 'center' },
  centred: { fontFamily: FONTS.appFontMedium, textAlign: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
  terms: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
