/*
 * Lays out one listing’s leads under up to three tabs and decides which of them is open. The open
 * tab is a number that picks the page, and it comes either from the route or from a press. A
 * listing that buyers aren’t looked for gets no tabs and starts on its enquiries.
 */
import { useState } from 'react';
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PillTabs } from '../../shared/tabs/PillTabs';
import { BonusLeadsOfListing } from '../suggested/BonusLeadsOfListing';
import { AllEnquiries } from './AllEnquiries';
import { OwnerLeadSelectors } from './ownerListingLeads';
import { PotentialLeadsList } from './PotentialLeadsList';
import type { OwnerListing } from './useOwnerListing';

const { LEAD_TABS, SERVICE_PG } = SELLER_CONSTANTS;
/**
 * In the order of LEAD_TABS, for the number of a tab picks its page. Number 1 is also the one that
 * a route can ask for and that shows the credits, so moving a page means changing those too.
 */
const PAGES = [AllEnquiries, PotentialLeadsList, BonusLeadsOfListing];

const Credits = () => {
  // Neither 0 nor an unknown count draws the badge.
  const credits = useSellerSelector(OwnerLeadSelectors.getCredits);
  return (
    Boolean(credits) && (
      <View
        accessible
        accessibilityLabel={credits === 1 ? '1 credit left' : `${credits} credits left`}
        style={styles.badge}
        testID="credits"
      >
        <BaseText look={styles.caption} maxFontSizeMultiplier={1}>
          Credits
        </BaseText>
        <BaseText look={styles.count}>{credits}</BaseText>
      </View>
    )
  );
};

/** A card may lead to those whom the listing would suit. Each time it does, their tab opens anew. */
const useOpenTab = (hasBuyers: boolean) => {
  const { params } = useRoute();
  const wanted = hasBuyers && fieldsOf(params).filter === 'matching_buyers' ? 1 : 0;
  // The params are kept beside the tab, to tell a new visit from a mere redraw.
  const [tab, setTab] = useState({ params, open: wanted });
  // Compared by identity: new params open their tab even if they say the same as before. Setting
  // state while rendering makes React render again at once, before the old tab is drawn.
  if (tab.params !== params) setTab({ params, open: wanted });
  return [tab.open, (open: number): void => setTab({ params, open })] as const;
};

/** All that an owner’s listing has brought. Buyers are looked for only for homes. */
export const OwnerLeadsList = ({ selected }: { selected: OwnerListing }) => {
  const { asked, slotId } = selected;
  const hasBuyers = !asked.isCommercial && asked.type !== SERVICE_PG;
  const [open, setOpen] = useOpenTab(hasBuyers);
  // A title beyond the last page falls back to the enquiries.
  const Page = PAGES[open] ?? AllEnquiries;
  return (
    <View style={styles.page}>
      {hasBuyers && (
        <PillTabs
          initialIndex={open}
          onTabPress={setOpen}
          tabContents={LEAD_TABS.map((title) => ({ title, key: title }))}
        />
      )}
      <Page key={open} selected={selected} />
      {open === 1 && slotId !== undefined && <Credits />}
    </View>
  );
};

/**
 * The badge floats over the list, and without pointerEvents 'none' it would catch presses meant
 * for the cards beneath.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  badge: {
    position: 'absolute',
    right: 12,
    bottom: 24,
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 27,
    backgroundColor: COLORS.black,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  caption: { ...TEXT_STYLES.note, color: 'rgba(255, 255, 255, 0.7)' },
  count: { ...TEXT_STYLES.heading, lineHeight: 18, color: COLORS.white },
});
