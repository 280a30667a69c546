/*
 * Draws one suggested lead as a card: who they are and how long ago they came, a line of home
 * facts, and below it the buttons that SuggestedLeadWays picks. The card holds no state and
 * dispatches nothing itself; the lead arrives with its texts ready. Without created_at the age
 * stays blank. Blank facts are dropped before joining, so bhkInfo '2 BHK', an empty price and
 * address 'Near the park' read '2 BHK  |  Near the park' with no stray separator.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadAvatar } from '../../listings/leadRow/LeadAvatar';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { getTitle } from '../../shared/leadTexts';
import { getTimePeriod } from '../../shared/sellerDates';
import { SUGGESTED } from './SUGGESTED';
import type { SuggestedLeadCard } from './SuggestedLead';
import { SuggestedLeadWays } from './SuggestedLeadWays';

interface BonusLeadCardProps {
  lead: SuggestedLeadCard;
  /** On top of a list: it shows the way. */
  isFirst?: boolean;
}

/** Somebody whom a home may suit, and the way to ask them. */
export const BonusLeadCard = ({ lead, isFirst = false }: BonusLeadCardProps) => (
  <View style={styles.card} testID="bonusLead">
    <View style={styles.head}>
      <LeadAvatar leadId={numberOf(lead.lead_id)} />
      <View style={styles.person}>
        <RoleText kind="heading" numberOfLines={2} style={styles.name}>
          {getTitle(lead.buyer_name, lead.lead_id)}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {SUGGESTED.NOTE}
        </RoleText>
      </View>
      <RoleText kind="note" tone="quiet">
        {lead.created_at ? getTimePeriod(lead.created_at, true) : ''}
      </RoleText>
      <InfoTooltip content={SUGGESTED.INFO} label="What is a bonus lead?">
        <Info color={ROLES.light.quiet} size={18} />
      </InfoTooltip>
    </View>
    <RoleText numberOfLines={2}>
      {[lead.bhkInfo, lead.price, lead.address].filter(Boolean).join('  |  ')}
    </RoleText>
    <SuggestedLeadWays drawsAttention={isFirst} lead={lead} />
  </View>
);

/**
 * The person column takes the free width, so the age and the info icon stay at the right edge
 * while a long name wraps.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  head: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 8 },
  person: { flex: 1, rowGap: 2 },
  name: { fontSize: 18, lineHeight: 24 },
});
