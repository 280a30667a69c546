/*
 * Draws the text part of a listing's card: the title with small icons for its tags, the address,
 * and pills with the price and a second label. The tags are worked out from the record alone, and
 * each icon explains itself through a tooltip. Pressing the area or the heading calls the same
 * function, which the card passes in. Parts without text are left out.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Mars from 'lucide-react-native/icons/mars';
import Rocket from 'lucide-react-native/icons/rocket';
import Venus from 'lucide-react-native/icons/venus';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isPropertyBoosted } from '../card/listingFacts';
import { getListingCardAddress, getPriceLabel, getSecondLabel, getTitle } from '../card/listingNames';
import type { ListingRecord } from '../ListingRecord';

const {
  BOYS_ONLY,
  GIRLS_ONLY,
  LISTING_IS_VERIFIED,
  LISTING_IS_PROMOTED,
  SELF_VERIFICATION_IN_PROGRESS_LC,
  DC_VERIFICATION_IN_PROGRESS_LC,
  VERIFICATION_STATUS,
} = SELLER_CONSTANTS;
/**
 * Takes the sixth and seventh entries, so the order of that list matters here. Were it shorter,
 * one of these would be undefined and would match every listing without a status.
 */
const [BY_THEMSELVES, BY_VISIT] = VERIFICATION_STATUS.slice(5);

interface Tag {
  Icon: LucideIcon;
  text: string;
}

/**
 * The texts serve as React keys where the tags are drawn, so no two tags of one listing may share
 * a text.
 */
const tagsOf = (listing: ListingRecord): Tag[] => {
  const { gender_keys: genders, verification_status: status } = listing;
  const [gender, ...others] = Array.isArray(genders) ? (genders as unknown[]) : [undefined, undefined];
  // A gender tag needs exactly one entry: [1] gives GIRLS_ONLY, [0] gives BOYS_ONLY and [0, 1]
  // gives none. The test is against undefined because 0 is a real value here. A status can equal
  // only one of two differing values, so the two hourglasses don't appear together.
  return [
    ...(others.length || gender === undefined
      ? []
      : [gender ? { Icon: Venus, text: GIRLS_ONLY } : { Icon: Mars, text: BOYS_ONLY }]),
    ...(listing.is_verified ? [{ Icon: BadgeCheck, text: LISTING_IS_VERIFIED }] : []),
    ...(status === BY_THEMSELVES ? [{ Icon: Hourglass, text: SELF_VERIFICATION_IN_PROGRESS_LC }] : []),
    ...(status === BY_VISIT ? [{ Icon: Hourglass, text: DC_VERIFICATION_IN_PROGRESS_LC }] : []),
    ...(isPropertyBoosted(listing) ? [{ Icon: Rocket, text: LISTING_IS_PROMOTED }] : []),
  ];
};

interface ListingCardTitleProps {
  listing: ListingRecord;
  openListingModal: () => void;
}

/** What is offered, where and for how much. To a screen reader the heading is what opens the listing. */
export const ListingCardTitle = ({ listing, openListingModal }: ListingCardTitleProps) => {
  const address = getListingCardAddress(listing);
  // An empty label is dropped here, or it would be drawn as an empty pill.
  const pills = [getPriceLabel(listing), getSecondLabel(listing)].filter(Boolean);
  return (
    <PressTarget accessible={false} onPress={openListingModal} style={styles.title} tabIndex={-1}>
      <View style={styles.line}>
        <RoleText
          accessibilityRole="button"
          kind="heading"
          numberOfLines={3}
          onPress={openListingModal}
          style={styles.heading}
          testID="listingHeading"
        >
          {getTitle(listing)}
        </RoleText>
        {tagsOf(listing).map(({ Icon, text }) => (
          <InfoTooltip key={text} content={text} label={text}>
            <Icon color={ROLES.light.accent} size={16} />
          </InfoTooltip>
        ))}
      </View>
      {address !== '' && (
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {address}
        </RoleText>
      )}
      <View style={styles.pills}>
        {pills.map((pill) => (
          <RoleText key={pill} kind="note" style={styles.pill}>
            {pill}
          </RoleText>
        ))}
      </View>
    </PressTarget>
  );
};

/**
 * The heading may shrink, so a long title wraps within the row instead of running out of it, and
 * icons that don't fit move to the next line.
 */
const styles = StyleSheet.create({
  title: { flex: 1, rowGap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  heading: { flexShrink: 1, lineHeight: 20 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
});
