/*
 * Fills the DetailsRows frame for a PG: its name as heading, then the address, a line per
 * offering, and a last row of gender badges with the preview icon. The store tells whether the
 * user is an owner, which decides what a missing name falls back to. All else comes from the
 * listing.
 */
import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet, View } from 'react-native';
import { GenderBadge } from '@tavreno/common/domain/listings/card/GenderBadge';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ListingTarget } from '../actions/ListingAction';
import type { OfferedAction } from '../actions/useListingActions';
import { getTitle } from '../card/listingNames';
import {
  formatOfferings,
  getGenderIcons,
  getPgAddress,
  getPgName,
  type PgOffering,
} from '../../shared/pgListing';
import type { ListingRecord } from '../ListingRecord';
import { CardIcon } from './CardIcon';
import { DetailsRows } from './ListingDetails';

/**
 * From the names that getGenderIcons gives to the types that GenderBadge takes.
 */
const BADGES = { boy: 'boys', girl: 'girls' } as const;

/** Owners give their PG a name. A broker’s goes by what it is until it has one. */
const titleOf = (listing: ListingRecord, isOwner: boolean): string => {
  // || and not ??, so that an empty pg_name falls through to getPgName too.
  const name = textOf(listing.pg_name) || getPgName(listing);
  // An owner’s missing name stays empty, and DetailsRows then leaves the heading out. For others
  // getTitle gets a copy with listing_type blanked, so the record itself is not changed.
  return isOwner ? name : name || getTitle({ ...listing, listing_type: '' });
};

interface PgDetailsProps {
  target: ListingTarget;
  onPress?: () => void;
  preview?: OfferedAction;
}

/** Where a PG is, what its rooms cost, and who can stay there. */
export const PgDetails = ({ target, onPress, preview }: PgDetailsProps) => {
  const { listing } = target;
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const address = getPgAddress(listing);
  // toReversed makes a new array, so the formatted list keeps its own order while the lines appear
  // last offering first. Each line is its own React key, so equal lines would clash.
  const rooms = formatOfferings(listing.flat_offerings as PgOffering[] | undefined).toReversed();
  return (
    <DetailsRows heading={titleOf(listing, isOwner)} onPress={onPress} target={target}>
      {address !== '' && (
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {address}
        </RoleText>
      )}
      {rooms.map((room) => (
        <RoleText key={room} kind="note">
          {room}
        </RoleText>
      ))}
      <View style={styles.last}>
        {getGenderIcons(listing.available_for as number[] | undefined).map((gender) => (
          <GenderBadge key={gender} type={BADGES[gender]} />
        ))}
        <CardIcon Icon={Eye} action={preview} />
      </View>
    </DetailsRows>
  );
};

const styles = StyleSheet.create({
  last: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 2 },
});
