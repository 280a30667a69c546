/*
 * Shows a made-up bonus lead with an answer text below it. Everything on the card is fixed; the
 * store is asked only whether the service has suggested leads. If it has, the card can be pressed
 * and the answer may end in a link, both going to the bonus leads screen. Nothing is fetched here,
 * so the leads must be loaded by whoever shows the card, as BonusLeadsFaqScreen does.
 */
import Hand from 'lucide-react-native/icons/hand';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadAvatar } from '../../listings/leadRow/LeadAvatar';
import type { ListingService } from '../../listings/listingKeys';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { LeadsSelector } from '../lists/LeadSelectors';
import { SUGGESTED } from './SUGGESTED';

/**
 * Here created_at is a finished text and is shown as it stands, whereas BonusLeadCard passes a
 * lead's created_at through getTimePeriod first.
 */
const SAMPLE = {
  buyer_name: 'Asha Rao',
  created_at: '2h ago',
  requirement: '2 BHK Apartment  |  ₹ 85 L  |  Near your home',
} as const;

/**
 * Set at most one of the two highlight flags. Each fades the part that the other one keeps, so
 * with both set the whole card is faded and nothing stands out.
 */
interface BonusLeadSampleCardProps {
  ans?: string;
  /** Leads to the bonus leads, if there are any … */
  clickableText?: string;
  /** … and what follows it. */
  clickableTextSuffix?: string;
  /** Everything else fades. */
  highlightSayHi?: boolean;
  /**
   * Leaves the expiry at full strength and fades the head, the requirement line and the greeting.
   */
  highlightExpiryDate?: boolean;
  /** Whose bonus leads they are. */
  serviceName: ListingService;
}

/** Explains bonus leads by one that isn’t real. */
export const BonusLeadSampleCard = ({
  ans = '',
  clickableText = '',
  clickableTextSuffix = '',
  highlightSayHi = false,
  highlightExpiryDate = false,
  serviceName,
}: BonusLeadSampleCardProps) => {
  const navigation = useSellerNavigation();
  // The selector gives a boolean, so a change in the store redraws this card only when the answer
  // flips, not whenever the leads change. A service without an entry gives false.
  const hasLeads = useSellerSelector((state) =>
    Boolean(LeadsSelector.getSuggestedLeads(state)?.[serviceName]?.data.length),
  );
  // Shared by the card and the link. BonusLeadsScreen reads serviceName when its params have no
  // service, and so opens on the same service.
  const open = (): void => navigation.navigate('BONUS_LEADS_SCREEN', { serviceName });
  // With neither flag set this is false, which React Native skips as a style.
  const others = (highlightSayHi || highlightExpiryDate) && styles.faded;
  // Built apart from its frame, so that the pressable and the plain version below show the same
  // content.
  const card = (
    <>
      <View style={[styles.row, others]}>
        <LeadAvatar leadId={0} />
        <View style={styles.person}>
          <RoleText kind="heading" numberOfLines={2} style={styles.name}>
            {SAMPLE.buyer_name}
          </RoleText>
          <RoleText kind="note" tone="quiet">
            {SUGGESTED.NOTE}
          </RoleText>
        </View>
        <RoleText kind="note" tone="quiet">
          {SAMPLE.created_at}
        </RoleText>
      </View>
      <RoleText style={others}>{SAMPLE.requirement}</RoleText>
      <View style={styles.row}>
        <View style={[styles.expiry, highlightSayHi && styles.faded]} testID="sampleExpiry">
          <Info color={ROLES.light.quiet} size={16} />
          <RoleText kind="note">Expires in 3 Days</RoleText>
        </View>
        <View style={[styles.greeting, highlightExpiryDate && styles.faded]} testID="sampleGreeting">
          <Hand color={ROLES.light.accent} size={16} />
          <RoleText tone="accent">{SUGGESTED.SAY_HI}</RoleText>
        </View>
      </View>
    </>
  );
  // The link needs both leads and a clickableText, while the card turns pressable with leads
  // alone. The suffix belongs to the link and disappears with it, so ans has to read well by
  // itself.
  return (
    <View style={styles.answer}>
      {hasLeads ? (
        <PressTarget accessible={false} onPress={open} style={styles.card} tabIndex={-1} testID="sampleLead">
          {card}
        </PressTarget>
      ) : (
        <View style={styles.card} testID="sampleLead">
          {card}
        </View>
      )}
      <RoleText>
        {ans}
        {hasLeads && clickableText !== '' && (
          <>
            {' '}
            <RoleText accessibilityRole="link" onPress={open} tone="accent">
              {clickableText}
            </RoleText>
            {clickableTextSuffix}
          </>
        )}
      </RoleText>
    </View>
  );
};

/**
 * The expiry grows to fill its row, which keeps the greeting at the right end.
 */
const styles = StyleSheet.create({
  answer: { rowGap: 12 },
  card: {
    rowGap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  person: { flex: 1, rowGap: 2 },
  name: { fontSize: 16, lineHeight: 20 },
  expiry: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  greeting: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
  faded: { opacity: 0.25 },
});
