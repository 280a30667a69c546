import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { OwnerLeadCard } from './OwnerLeadCard';

interface BoughtContactSheetProps {
  lead: LeadRecord;
  listing: AskedEnquiries;
}

/** The number that an owner has just paid for: in the list it may stand out of sight. */
export const BoughtContactSheet = ({ lead, listing }: BoughtContactSheetProps) => (
  <View style={styles.content} testID="boughtContact">
    <RoleText selectable kind="title" style={styles.number}>
      {lead.phone_number}
    </RoleText>
    {/* Their page and their chat would open beneath the sheet: the list has the ways there. */}
    <OwnerLeadCard lead={{ ...lead, lead_demand_user_id: '', profile_uuid: undefined }} listing={listing} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingTop: 28, paddingHorizontal: 4, paddingBottom: 16 },
  number: { textAlign: 'center' },
});
