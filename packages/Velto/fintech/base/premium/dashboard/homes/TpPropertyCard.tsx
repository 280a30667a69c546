/*
 * Shows one home in one of two forms. An open card leads to the home's page and has a contact
 * button; a locked one has a strip that names a better plan in its place. Whether the home was
 * contacted and what the plan is called both come from the store, so the card follows them without
 * being told.
 */
import { StyleSheet, View } from 'react-native';
import { PlanLockStrip } from '@tavreno/common/domain/listings/card/PlanLockStrip';
import {
  SeekerPropertyCard,
  type SeekerPropertyCardProps,
} from '@tavreno/common/domain/listings/card/SeekerPropertyCard';
import { getContactButtonTitle } from '@tavreno/common/domain/listings/card/sellerLabels';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { contactSeller } from '../../../search/contact/contactSeller';
import { isPropertyStateContacted } from '../../../search/contact/flatState';
import { paramsOfHome } from '../../../search/property/paramsOfHome';
import type { PremiumState } from '../../state/PremiumState';
import { TpGradientButton } from '../kit/TpGradientButton';

/**
 * What is picked here goes to `SeekerPropertyCard` as it is, except `actions`: they stand above
 * the contact button, and a locked card doesn't show them.
 */
interface TpPropertyCardProps extends Pick<
  SeekerPropertyCardProps,
  'actions' | 'primaryText' | 'isVerified' | 'children'
> {
  item: ListingHit;
  /** Where the card stands. */
  source?: string;
  /** It is alone in its row. */
  showSingleCard?: boolean;
  /** Shows pictures only. A press leads to what unlocks it. */
  isLockCard?: boolean;
  /**
   * Needed for a locked card to lead anywhere else: without it, a press opens the home as usual.
   */
  onUnlock?: () => void;
}

/** What the best plan that the buyer could have instead is called. */
const getBetterPlan = ({ tenantMonitization }: PremiumState): string =>
  textOf(tenantMonitization.upgradePackages?.products?.[0]?.product_detail?.[0]?.name);

/** A home on the dashboard: it can be opened, and its seller contacted. */
export const TpPropertyCard = ({
  item,
  source = 'contacted_list_tp',
  showSingleCard = false,
  isLockCard = false,
  onUnlock,
  actions,
  ...card
}: TpPropertyCardProps) => {
  const navigation = useSuiteNavigation();
  // The id within a project counts only for a home that is listed as part of one; for others
  // `null` is passed.
  const listingId = item.isProjectListing ? item.projectListingId : null;
  const isContacted = useSuiteSelector(({ flatState }) =>
    isPropertyStateContacted(flatState, item.id, listingId),
  );
  // Empty when no upgrade is known, and then the strip gets "a better" instead of a name.
  const betterPlan = useSuiteSelector(getBetterPlan);
  const open = (): void => navigation.navigate('dedicated', paramsOfHome(item, source));
  // Shared by the card and the lock strip, so a locked card does the same wherever it is pressed.
  const press = isLockCard && onUnlock ? onUnlock : open;
  return (
    <SeekerPropertyCard
      {...card}
      actions={
        isLockCard ? (
          <PressArea activeOpacity={1} onPress={press} style={styles.foot} testID="tpHomeUnlock">
            <PlanLockStrip tpPackageName={betterPlan || 'a better'} />
          </PressArea>
        ) : (
          <View style={styles.foot}>
            {actions}
            <TpGradientButton
              onPress={() => contactSeller({ home: item, source })}
              testID="tpHomeContact"
              title={isContacted ? 'View contact' : getContactButtonTitle(item)}
            />
          </View>
        )
      }
      isLockCard={isLockCard}
      item={item}
      onPress={press}
      source={source}
      style={[styles.card, showSingleCard && styles.single]}
      testID={`tpHome-${item.id}`}
    />
  );
};

/**
 * In a window 400 wide, a card takes 320, so that the next one peeks in, and a lone card 360.
 * `marginTop: 'auto'` pushes the foot to the bottom when cards of unequal content are stretched to
 * one height.
 */
const styles = StyleSheet.create({
  card: { width: 0.8 * WINDOW_WIDTH },
  single: { width: WINDOW_WIDTH - 40 },
  foot: { gap: 10, marginTop: 'auto', padding: 16, paddingTop: 12 },
});
