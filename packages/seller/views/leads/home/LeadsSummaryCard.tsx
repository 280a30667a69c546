/*
 * Shows the number of leads for each service in a card, once for homes and once for commercial
 * property. Both exported cards only choose a selector, a title and the commercial flag, and
 * `LeadsSummaryCard` does the rest. The flag travels along into the captions, the analytics event
 * and the action, so that a press opens the same kind of leads as was counted.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingService } from '../../listings/listingKeys';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { serviceTitle } from '../../shared/tabs/ServiceTabs';
import { LeadCountSelectors } from '../counts/leadCounts';
import { updateLeadsInitialTabRevamp } from '../leadActions';
import type { ServiceCounts } from './homeConditions';

const { HOME_COMMERCIAL_LEADS_CARD_TITLE, HOME_LEADS_CARD_TITLE, SERVICE_BUY, SERVICE_PG, SERVICE_RENT } =
  SELLER_CONSTANTS;
const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

interface LeadsSummaryCardProps {
  title: string;
  leads: ServiceCounts;
  isCommercial?: boolean;
}

/** How many leads each service has brought. A press leads to them. */
const LeadsSummaryCard = ({ title, leads, isCommercial = false }: LeadsSummaryCardProps) => {
  const dispatch = useSellerDispatch();
  // Passes on the service together with the commercial flag. The service alone would not tell the
  // two cards apart, since both can count leads for the same one.
  const open = (service: ListingService): void => {
    trackEvent(EVENT_CATEGORY.DASHBOARD, EVENT_ACTION.VIEWED_LEADS, {
      service_type: service,
      is_commercial: isCommercial,
    });
    dispatch(updateLeadsInitialTabRevamp({ service, isCommercial }));
  };
  // The fixed list sets the order, whatever the order of the keys in `leads`. What counts is
  // whether the key is there, not its value: `{ rent: 0, buy: 3 }` shows buy with 3 and then rent
  // with 0, and leaves out PG.
  const services = ([SERVICE_BUY, SERVICE_RENT, SERVICE_PG] as const).filter((service) => service in leads);
  return (
    <Card style={styles.card} title={title}>
      <View style={styles.counts}>
        {services.map((service) => (
          <PressArea
            key={service}
            accessibilityRole="link"
            onPress={() => open(service)}
            style={styles.count}
            testID={`leadsOf_${service}`}
          >
            <RoleText accessibilityRole="text" kind="title" tone="accent">
              {leads[service] ?? 0}
            </RoleText>
            <RoleText kind="note" tone="quiet">
              {serviceTitle(service, undefined, isCommercial)}
            </RoleText>
          </PressArea>
        ))}
      </View>
    </Card>
  );
};

/**
 * The hook is called while the props are built, so it belongs to this component and runs on each
 * of its renders. It must not be moved behind a condition.
 */
export const HomesLeadsCard = () => (
  <LeadsSummaryCard
    leads={useSellerSelector(LeadCountSelectors.getResidentialLeadsCount)}
    title={HOME_LEADS_CARD_TITLE}
  />
);

/**
 * `isCommercial` has to go with the commercial selector. Without it the flag falls back to
 * `false`, and a press would lead to the leads of homes.
 */
export const CommercialLeadsCard = () => (
  <LeadsSummaryCard
    isCommercial
    leads={useSellerSelector(LeadCountSelectors.getCommercialLeadsCount)}
    title={HOME_COMMERCIAL_LEADS_CARD_TITLE}
  />
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  counts: { flexDirection: 'row', columnGap: 8 },
  count: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
});
