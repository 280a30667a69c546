/*
 * Lays out the body of a listing's large card: photos, price and title, pills, refusal reasons,
 * details, then a row for each action. All of it comes from one target, which is handed on whole
 * to the photos, the details and the action hook, while the pills get the listing alone. It keeps
 * no state of its own; an action row runs what the hook supplied.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import {
  getAdditionalInfo,
  getListingCardAddress,
  getAreaText,
  getPrice,
  getTitle,
} from '../card/listingNames';
import { LargeCardDetails } from './LargeCardDetails';
import { LargeCardPhotos } from './LargeCardPhotos';
import { LargeCardPills } from './LargeCardPills';
import { SvRejectionReasons } from './SvRejectionReasons';
import { useLargeCardActions } from './useLargeCardActions';

const { LISTING_TYPE_REJECTED, VERIFICATION_STATUS } = SELLER_CONSTANTS;
/**
 * Picked by position, so the third entry of VERIFICATION_STATUS has to stay the refused one.
 */
const [, , VERIFICATION_REJECTED] = VERIFICATION_STATUS;

/** What a seller wants to know of a listing, with all that can be done with it. */
export const LargeCard = ({ target }: { target: ListingTarget }) => {
  const { listing, service, isCommercial } = target;
  const actions = useLargeCardActions(target);
  // Blank parts are dropped before the join: with only one known there is no separator, and with
  // neither the text is empty and its line isn't drawn.
  const facts = [getAreaText(listing), getAdditionalInfo(listing, service)].filter(Boolean).join('  |  ');
  // Either check alone is enough: the listing's verification status or the status of its latest
  // self verification.
  const wasRefused =
    listing.verification_status === VERIFICATION_REJECTED ||
    listing.latest_self_verification_status === LISTING_TYPE_REJECTED;
  return (
    <>
      <LargeCardPhotos target={target} />
      <View style={styles.texts}>
        <RoleText kind="title">{getPrice(listing, service, { isCommercial })}</RoleText>
        <RoleText kind="button">{getTitle(listing, { isCommercial })}</RoleText>
        {facts !== '' && <RoleText kind="note">{facts}</RoleText>}
        <RoleText kind="note" tone="quiet">
          {getListingCardAddress(listing)}
        </RoleText>
      </View>
      <LargeCardPills listing={listing} />
      {wasRefused && <SvRejectionReasons />}
      <LargeCardDetails target={target} />
      <View>
        {actions.map(({ name, title, run }) => (
          <PressArea key={name} onPress={run} style={styles.action} testID={`card-${name}`}>
            <RoleText style={styles.title} tone="accent">
              {title}
            </RoleText>
            <ChevronRight color={ROLES.light.accent} size={18} />
          </PressArea>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  texts: { rowGap: 4 },
  action: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
  },
  title: { flex: 1 },
});
