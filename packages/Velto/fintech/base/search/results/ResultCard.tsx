/*
 * Draws one search hit by filling the slots of SeekerPropertyCard: gender badges in the corner,
 * the contact and save buttons below, a request slot where there is no picture, and the seller row
 * as children. What it shows comes from the hit itself and from the suite state, where the
 * selectors look up whether this home was contacted before. The button and the picture slot share
 * one contact function, so both start the same flow with the same home and source. Opening the
 * home is left to the parent through onOpen.
 */
import { genders } from '@tavreno/common/domain/listings/card/cardTexts';
import { GenderBadge } from '@tavreno/common/domain/listings/card/GenderBadge';
import { RequestImageSlot } from '@tavreno/common/domain/listings/card/RequestImageSlot';
import { SeekerPropertyCard } from '@tavreno/common/domain/listings/card/SeekerPropertyCard';
import { getContactButtonTitle, sortSellers } from '@tavreno/common/domain/listings/card/sellerLabels';
import { SellerInfoRow } from '@tavreno/common/domain/listings/card/SellerInfoRow';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { getIsXDays } from '@tavreno/common/shared/dates/dateDifferences';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { contactSeller } from '../contact/contactSeller';
import { getFlatState, isPropertyStateContacted } from '../contact/flatState';
import { useSavedHome } from '../saved/useSavedHome';

/**
 * Serves both as the default source and as a marker: a card that stands in the search results
 * passes undefined to SeekerPropertyCard as its source, while contactSeller and RequestImageSlot
 * still receive 'serp'.
 */
const SOURCE = 'serp';
const FRESH_DAYS = 30;
/** Which of `genders` a PG takes, by the back end's id. */
const TAKES = [[genders[0]], [genders[1]], genders];

/**
 * The id is an index into TAKES, so 0 and 1 give one badge each and 2 gives the whole list.
 * Another service, an id that isn't a number, or one outside the table, such as 3, gives an empty
 * list, and the card then has no corner.
 */
const gendersOf = ({ type, gender_ids: id }: ListingHit) =>
  type === SERVICE_TYPE.PG_LC && typeof id === 'number' ? (TAKES[id] ?? []) : [];

interface ResultCardProps {
  item: ListingHit;
  onOpen: () => void;
  /** Where the card stands. */
  source?: string;
}

/** A home that a search has found, with its seller, whom one can contact. */
export const ResultCard = ({ item, onOpen, source = SOURCE }: ResultCardProps) => {
  const { id, type, isProjectListing, projectListingId, isComm } = item;
  const saved = useSavedHome(item);
  // Only a project listing has a second id to look up; for other homes null is passed, so that a
  // stray projectListingId can't count as contacted.
  const contactId = isProjectListing ? projectListingId : null;
  const status = useSuiteSelector(({ flatState }) =>
    getFlatState({ id, flatState, isProjectListing, projectListingId }),
  );
  const isContacted = useSuiteSelector(({ flatState }) => isPropertyStateContacted(flatState, id, contactId));
  // The date counts only when is_verified is exactly true. Otherwise it becomes 0, which switches
  // off isFresh and is also what SellerInfoRow gets as verifiedAt.
  const verifiedAt = item.is_verified === true ? numberOf(item.verified_at) : 0;
  // Chooses the date in the seller row: a verification that passes the check with 30 days shows
  // its own date, and without one the row falls back to updated_at.
  const isFresh = verifiedAt > 0 && getIsXDays(verifiedAt, FRESH_DAYS);
  const takes = gendersOf(item);

  const contact = (): void => contactSeller({ home: item, source });

  // The heart is drawn only when useSavedHome returns something, so a home without that state has
  // the contact button alone, which then takes the full width.
  return (
    <SeekerPropertyCard
      actions={
        <View style={styles.actions}>
          <View style={styles.contact}>
            <ActionButton
              activeOpacity={0.6}
              backgroundColor={COLORS.purple3}
              containerStyle={styles.button}
              debounceTime={1000}
              onPress={contact}
              testID="resultContact"
              title={isContacted ? 'View contact' : getContactButtonTitle(item)}
              titleColor={COLORS.purple}
              titleStyle={TEXT_STYLES.button}
            />
          </View>
          {saved && (
            <PressArea
              accessibilityLabel={saved.isSaved ? 'Remove from saved homes' : 'Save this home'}
              accessibilityState={{ selected: saved.isSaved }}
              onPress={saved.toggle}
              style={styles.save}
              testID="resultSave"
            >
              <Heart color={COLORS.purple} fill={saved.isSaved ? COLORS.purple : 'none'} size={22} />
            </PressArea>
          )}
        </View>
      }
      corner={
        takes.length > 0 && (
          <View style={styles.genders}>
            {takes.map((gender) => (
              <GenderBadge key={gender} type={gender} />
            ))}
          </View>
        )
      }
      item={item}
      noPicture={
        <RequestImageSlot
          handleRequestImageCTA={contact}
          id={id}
          property={item}
          serviceName={type}
          showNewReqBtn
          source={source}
          type={type}
        />
      }
      onPress={onOpen}
      source={source === SOURCE ? undefined : source}
      status={status}
      testID={`result-${id}`}
    >
      <View style={styles.seller}>
        <SellerInfoRow
          displayDate={isFresh ? verifiedAt : numberOf(item.updated_at)}
          info={sortSellers(item.sellers_info)}
          isCommercial={Boolean(isComm)}
          pgSellerLabel={textOf(item.property_manager_type_display)}
          showDate
          verifiedAt={verifiedAt}
        />
      </View>
    </SeekerPropertyCard>
  );
};

/**
 * The heart keeps its 44 points and the contact button takes the rest: on a card 320 wide, 320
 * less 32 of padding, 12 of gap and 44 leaves 232.
 */
const styles = StyleSheet.create({
  seller: { paddingHorizontal: 16, paddingTop: 4 },
  genders: { flexDirection: 'row', gap: 4 },
  actions: { flexDirection: 'row', gap: 12, padding: 16, paddingTop: 12 },
  contact: { flex: 1 },
  button: { height: 44, borderRadius: 8 },
  save: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.whiteGrey,
  },
});
