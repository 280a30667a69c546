/*
 * Shows how many credits are left, in a ring and in words, and opens the full credit summary in a
 * modal when pressed. Everything on the card derives from the balance and the total that one hook
 * supplies.
 */
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { usePromotionCredits } from '../../listings/promotion/usePromotionCredits';
import { showModal } from '../../shared/modalBox';
import { ProgressCircle } from '../../shared/widgets/ProgressCircle';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { UtilisationLabel } from '../../shared/widgets/UtilisationLabel';
import { CreditSummaryCard } from './CreditSummaryCard';

/** How many of a broker’s credits are in use. */
export const UsedCreditsCard = () => {
  const { balance, totalCredits } = usePromotionCredits();
  // With 20 credits in total and 5 left, 15 are used: the ring fills to 75%, its middle reads "5"
  // and the label "15 of 20". A balance of 0 turns the ring to the danger colour.
  const used = totalCredits - balance;
  return (
    <TeaserCard
      onPress={() => showModal({ renderedComponent: () => <CreditSummaryCard /> })}
      picture={
        <ProgressCircle
          pgColor={balance ? ROLES.light.accent : ROLES.light.danger}
          progressPercent={(100 * used) / totalCredits}
          size={56}
          strokeWidth={6}
          text={String(balance)}
          textSize="16"
        />
      }
      style={styles.card}
      testID="usedCreditsCard"
      text="Each lifts a listing above others in the results."
      title={balance === 1 ? '1 credit left' : `${balance} credits left`}
    >
      <View style={styles.label}>
        <UtilisationLabel label="Used" value={`${used} of ${totalCredits}`} />
      </View>
    </TeaserCard>
  );
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 }, label: { marginTop: 6 } });
