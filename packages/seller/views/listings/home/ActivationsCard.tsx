/*
 * Shows how many activations are left to a broker who hasn't paid, as a circle, a title and a
 * label, and leads to the packages. All its numbers come from one record in the store, the
 * activations cap. hasLimitedActivations looks at the same record and tells whether there is
 * anything to show, so it belongs before the card is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getEnableActivationsFlow } from '../../shared/remoteSwitches';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { ProgressCircle } from '../../shared/widgets/ProgressCircle';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { UtilisationLabel } from '../../shared/widgets/UtilisationLabel';
import { ListingExtraSelectors } from '../extras/listingExtras';

const { getListingActivationsCap } = ListingExtraSelectors;

/** Who hasn’t paid can only put so many listings online. */
export const hasLimitedActivations = (state: SellerState): boolean =>
  !UserSelectors.getIsPaidProfile(state) &&
  getEnableActivationsFlow(state) &&
  !isEmpty(getListingActivationsCap(state));

/**
 * Takes a number that is already held at 0 or above, so a negative one needs no words.
 */
const titleOf = (left: number): string => {
  if (left === 0) return 'No activations left';
  return left === 1 ? '1 activation left' : `${left} activations left`;
};

/** How many more listings a broker can put online before paying. */
export const ActivationsCard = () => {
  const navigation = useSellerNavigation();
  const activations = useSellerSelector(getListingActivationsCap);
  const total = numberOf(activations.total_activations);
  // More may be used than the total allows. With a total of 5 and 7 used, left is 0 instead of -2,
  // and used, worked out from left, becomes 5: the label says 5 of 5 and the circle stops at 100
  // percent. A total of 0 would divide by zero, so the circle is then simply full.
  const left = Math.max(0, total - numberOf(activations.used_activations));
  const used = total - left;
  return (
    <TeaserCard
      onPress={() => navigation.navigate('MY_PACKAGES_SCREEN')}
      picture={
        <ProgressCircle
          pgColor={left ? ROLES.light.accent : ROLES.light.danger}
          progressPercent={total ? (100 * used) / total : 100}
          size={56}
          strokeWidth={6}
          text={String(left)}
          textSize="16"
        />
      }
      style={styles.card}
      testID="activationsCard"
      text="Each listing that goes online takes one. With a package you get more."
      title={titleOf(left)}
    >
      <View style={styles.label}>
        <UtilisationLabel label="Used" value={`${used} of ${total}`} />
      </View>
    </TeaserCard>
  );
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 }, label: { marginTop: 6 } });
