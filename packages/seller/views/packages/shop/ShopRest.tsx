/*
 * Lays out the blocks that follow the plans, wrapped in sections that have their own name and
 * waiting height. Which ones appear depends on whether somebody is logged in, on isForMore, and on
 * whether the bottom block is due for this shelf. The last of these also decides where a logged-in
 * owner finds the row that leads to an expert.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@tavreno/common/ui/screens/Section';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { dashboardData } from '../../shared/homeCards/dashboardData';
import { OwnerTestimonials } from '../../shared/homeCards/OwnerTestimonials';
import { getPackageUIExpValue } from '../../shared/remoteSwitches';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { NumberedSteps } from '../../shared/widgets/NumberedSteps';
import { TalkToExpertRow } from '../home/TalkToExpertRow';
import { TenXLeadsCard } from './GuestCards';
import type { Shelf } from './plansOnShelf';
import { SHOP_TEXTS } from './SHOP_TEXTS';
import { PackageBenefitsCard, PackageBottomSection, PackageFaqCard } from './ShopSections';

interface ShopRestProps {
  shelf: Shelf;
  /** What is said of packages at large is left out. */
  isForMore: boolean;
}

/** What stands beneath the plans, for who reads on. */
export const ShopRest = ({ shelf, isForMore }: ShopRestProps) => {
  // Only the presence of a token counts, so an empty one reads as a guest.
  const isLoggedIn = Boolean(useSellerSelector(UserSelectors.getLoginAuthToken));
  const hasOldLook = useSellerSelector(getPackageUIExpValue) === 'default';
  // PG and commercial shelves get the block with the terms, unless the remote switch says
  // 'default'. PackageBottomSection brings the expert row itself, so the last section below tests
  // the opposite of this flag: were the two to overlap, a logged-in owner would see that row
  // twice. For a home to sell the flag is false, and the row comes at the very end.
  const hasBottomSection = (shelf.service === 'PG' || shelf.isCommercial) && !hasOldLook;
  return (
    <>
      {!isLoggedIn && (
        <Section name="packages: seekers" waitsWithHeight={360}>
          <TenXLeadsCard />
        </Section>
      )}
      {!isForMore && (
        <Section name="packages: steps" waitsWithHeight={200}>
          <View style={styles.steps}>
            <NumberedSteps steps={SHOP_TEXTS.STEPS} title={SHOP_TEXTS.HOW_IT_WORKS} />
          </View>
        </Section>
      )}
      {hasBottomSection && (
        <Section name="packages: help" waitsWithHeight={100}>
          <PackageBottomSection isLoggedIn={isLoggedIn} shelf={shelf} />
        </Section>
      )}
      {!isForMore && (
        <>
          <Section name="packages: testimonials" waitsWithHeight={300}>
            <OwnerTestimonials data={dashboardData} isPackageFlow />
          </Section>
          <Section name="packages: benefits" waitsWithHeight={300}>
            <PackageBenefitsCard />
          </Section>
          <Section name="packages: questions" waitsWithHeight={300}>
            <PackageFaqCard />
          </Section>
        </>
      )}
      {isLoggedIn && !hasBottomSection && (
        <Section name="packages: expert" waitsWithHeight={48}>
          <TalkToExpertRow />
        </Section>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  steps: { marginHorizontal: 16, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.card },
});
