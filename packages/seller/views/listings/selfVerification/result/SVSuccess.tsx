/*
 * Shows that the photos were accepted, then the credits unlocked and other listings to go on with.
 * Mounting the screen dispatches a fetch, whose reducer case empties the former list; the section
 * appears when the store holds at least one listing. The footer button and the back action both
 * end in `onFinish`, while a press on a listing hands that whole listing to `onNext`.
 */
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { ZigZag } from '../../../packages/brokerShop/ZigZag';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVHelpline } from '../reminder/SVHelpline';
import { SVSelector } from '../selfVerification';
import { fetchNearbySVProperties, type SVNearbyListing } from '../selfVerificationActions';
import { StepFooter } from '../StepFooter';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { SVResultView } from './SVResultView';

interface SVSuccessProps extends Pick<SVStepProps, 'id' | 'service'> {
  onFinish: () => void;
  /** Begins with another listing. */
  onNext: (listing: SVNearbyListing) => void;
}

/**
 * Draws nothing for a count of zero or below. The note on an unpaid listing sits inside the same
 * block, so it can't appear without credits above it.
 */
const Credits = () => {
  // The answer's fields are loosely typed, so the count goes through `numberOf` and the flag is
  // compared with `true` itself: a 1 or a 'true' doesn't bring up the note.
  const { unlocked, is_unpaid_listing: isUnpaid } = useSellerSelector(SVSelector.getCreditCountData);
  const count = numberOf(unlocked);
  if (count <= 0) return null;
  return (
    <View style={styles.credits} testID="svCredits">
      <View style={styles.line}>
        <Coins color={ROLES.light.success} size={24} />
        <RoleText style={styles.strong}>{SV_TEXTS.CREDITS(count)}</RoleText>
      </View>
      {isUnpaid === true && (
        <View style={styles.line}>
          <Clock color={ROLES.light.quiet} size={16} />
          <RoleText kind="note" style={styles.texts} tone="quiet">
            {SV_TEXTS.UNPAID}
          </RoleText>
        </View>
      )}
    </View>
  );
};

/**
 * One pressable row. Price and address are joined after empty ones are dropped, so with both the
 * line reads "price · address", and with one of them it stands alone without a stray dot.
 */
const Nearby = ({ listing, onPress }: { listing: SVNearbyListing; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.listing} testID={`svNearby_${listing.id}`}>
    <KitImage resizeMode="cover" source={listing.imageUrl} style={styles.picture} />
    <View style={styles.texts}>
      <RoleText numberOfLines={2} style={styles.strong}>
        {listing.title}
      </RoleText>
      <RoleText kind="note" numberOfLines={1} tone="quiet">
        {[listing.price, listing.address].filter(Boolean).join(' · ')}
      </RoleText>
    </View>
    <RoleText tone="accent">{SV_TEXTS.VERIFY}</RoleText>
  </PressArea>
);

/** The photos are taken. Other listings of the seller may be close by. */
export const SVSuccess = ({ id, service, onFinish, onNext }: SVSuccessProps) => {
  const dispatch = useSellerDispatch();
  // The stored object has no `listings` before an answer and again right after each fetch begins.
  // The default covers that, so the length check and the map below have an array to work on.
  const { listings = [] } = useSellerSelector(SVSelector.getSVNearbyPropertiesData);
  // Runs on mount and again when `id` or `service` changes. As the dispatch clears the stored list
  // first, listings found for another property don't linger while the new answer is on its way.
  useEffect(() => {
    dispatch(fetchNearbySVProperties({ id, service }));
  }, [dispatch, id, service]);
  // The row keys join id and service, so the same id under two services gives two distinct keys
  // and React keeps the rows apart.
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <StepFooter id={id} service={service}>
          <PrimaryButton onPress={onFinish} testID="svFinish" title={SV_TEXTS.FINISH} />
        </StepFooter>
      }
      onBack={onFinish}
      testID="svSuccess"
      title={SV_TEXTS.TITLE}
    >
      <SVResultView
        Icon={Hourglass}
        testID="svAccepted"
        text={SV_TEXTS.SUCCESS_TEXT}
        title={SV_TEXTS.SUCCESS}
        tone="success"
      >
        <ZigZag />
      </SVResultView>
      <Credits />
      {listings.length > 0 && (
        <View style={styles.nearby}>
          <RoleText kind="heading">{SV_TEXTS.NEARBY}</RoleText>
          <RoleText tone="quiet">{SV_TEXTS.NEARBY_TEXT}</RoleText>
          {listings.map((listing) => (
            <Nearby
              key={`${listing.id}_${listing.service}`}
              listing={listing}
              onPress={() => onNext(listing)}
            />
          ))}
        </View>
      )}
      <SVHelpline />
    </Screen>
  );
};

/**
 * `strong` may shrink, so a long credit line wraps beside its icon instead of running out of the
 * row. `texts` takes the width left between the picture and the label at the end.
 */
const styles = StyleSheet.create({
  page: { rowGap: 20 },
  credits: { rowGap: 8, padding: 16, backgroundColor: ROLES.light.tint },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  strong: { flexShrink: 1, fontFamily: FONTS.appFontMedium },
  nearby: { rowGap: 8, paddingHorizontal: 16 },
  listing: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 64 },
  picture: { width: 64, height: 48, borderRadius: 6, backgroundColor: ROLES.light.inset },
  texts: { flex: 1, rowGap: 2 },
});
