/*
 * Shows one listing and takes one of three answers: delete it for a reason, keep it as available,
 * or skip it. It is given an id and a service alone, fetches the details when it mounts, and shows
 * a spinner or a retry until they are there. The state from `useStatusReasons` is shared by the
 * list of reasons and the delete button, which stays disabled until the reason is complete. Each
 * answer goes to `onAnswer`, and what follows from it is left to the caller.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { losesPackage } from '../actions/changeListingStatus';
import { ListingCard } from '../cards/ListingCard';
import { initFetchPropertyDetails } from '../listingActions';
import { PropDetailsSelectors } from '../ownPage/propDetails';
import { StatusReasons } from '../reasons/StatusReasons';
import { useStatusReasons } from '../reasons/useStatusReasons';
import type { ReviewedListing } from './reviewedListings';

const {
  AVAILABLE,
  DELETE,
  IS_STILL_AVAILABLE,
  LISTING_TYPE_DELETED,
  REVIEW_LISTINGS,
  SINGLE_LISTING_MISSING,
  SKIP,
  WHY_DELETE,
} = SELLER_CONSTANTS;

/**
 * The type does not tie `why` to `kind`: whoever reads a deletion still has to allow for a missing
 * reason.
 */
export interface ReviewAnswer {
  kind: 'delete' | 'available' | 'skip';
  /** Only of a deletion. */
  why?: { reason_id: number; reason: string };
}

interface ReviewStepProps {
  listing: ReviewedListing;
  /**
   * Finished text such as `2 of 3`, shown as it stands.
   */
  progress: string;
  /**
   * The step does not move on by itself: the caller has to bring the next listing.
   */
  onAnswer: (answer: ReviewAnswer) => void;
}

/** One listing, and whether it is still on offer. */
export const ReviewStep = ({ listing: { id, type }, progress, onAnswer }: ReviewStepProps) => {
  const dispatch = useSellerDispatch();
  const { propertyData, error } = useSellerSelector((state) =>
    PropDetailsSelectors.getPropertyObject(state, { id, type }),
  );
  // Turns on the warning in StatusReasons. It is false while the details are missing, as the check
  // needs them.
  const isPackageLost = useSellerSelector(
    (state) => propertyData !== undefined && losesPackage(state, { listing: propertyData }),
  );
  // Missing details and a missing flag both give false, so the card and the reasons get a real
  // boolean.
  const isCommercial = propertyData?.is_commercial === true;
  // Serves the first load and the retry alike.
  const load = (): void => void dispatch(initFetchPropertyDetails({ id, type }));
  const loadAtStart = useEffectEvent(load);
  // Runs at mount only. For another listing the step has to be mounted anew, or the details of
  // that listing would not be asked for.
  useEffect(() => loadAtStart(), []);
  const chosen = useStatusReasons(LISTING_TYPE_DELETED);
  const { reason, text, isComplete } = chosen;

  // The type still allows no reason even when the button is enabled, hence the check. The text is
  // trimmed here, so spaces around what the seller typed are not passed on.
  const remove = (): void => {
    if (reason) onAnswer({ kind: 'delete', why: { reason_id: reason.id, reason: text.trim() } });
  };
  // Called only while there are no details. Without an error they count as still on their way,
  // which also covers the first render, before the effect has asked for them.
  const renderMissing = () =>
    error ? (
      <TryAgain onPress={load} text={SINGLE_LISTING_MISSING} />
    ) : (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  // Delete and available wait for the details, so nobody answers for a listing that they can’t
  // see. Skip stands in the header, outside that condition: a listing that fails to load does not
  // hold up the review.
  return (
    <Screen
      contentStyle={styles.content}
      footer={
        propertyData && (
          <View style={styles.footer}>
            <View style={styles.answer}>
              <ActionButton
                backgroundColor={ROLES.light.card}
                containerStyle={styles.delete}
                disabled={!isComplete}
                onPress={remove}
                testID="reviewDelete"
                title={DELETE}
                titleColor={isComplete ? ROLES.light.danger : ROLES.light.quiet}
                titleStyle={TEXT_STYLES.button}
              />
            </View>
            <View style={styles.answer}>
              <PrimaryButton
                onPress={() => onAnswer({ kind: 'available' })}
                testID="reviewAvailable"
                title={AVAILABLE}
              />
            </View>
          </View>
        )
      }
      headerRight={
        <PressArea onPress={() => onAnswer({ kind: 'skip' })} style={styles.skip} testID="reviewSkip">
          <RoleText kind="button" tone="accent">
            {SKIP}
          </RoleText>
        </PressArea>
      }
      style={styles.page}
      testID="listingReview"
      title={REVIEW_LISTINGS}
    >
      <View style={styles.heading}>
        <RoleText kind="heading">{IS_STILL_AVAILABLE}</RoleText>
        <RoleText kind="note" tone="quiet">
          {progress}
        </RoleText>
      </View>
      {propertyData ? (
        <>
          <ListingCard ctasVisible={false} isCommercial={isCommercial} item={propertyData} service={type} />
          <RoleText tone="quiet">{WHY_DELETE}</RoleText>
          <StatusReasons
            change={{
              statusToChange: LISTING_TYPE_DELETED,
              isDeleteListingWarningVisible: isPackageLost,
              isCommercial,
            }}
            chosen={chosen}
          />
        </>
      ) : (
        renderMissing()
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 12, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  loading: { padding: 48 },
  footer: { flexDirection: 'row', columnGap: 12, padding: 16, backgroundColor: ROLES.light.card },
  answer: { flex: 1 },
  skip: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingRight: 12 },
  delete: { height: 48, borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.line },
});
