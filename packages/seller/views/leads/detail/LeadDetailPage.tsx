/*
 * Loads one lead when the page opens and shows their wishes, the homes they asked about and the
 * matching ones, which can be shared by SMS or WhatsApp. The details live in the store under
 * leadDemandUserId and service; the page itself holds only the choice of homes and the state of a
 * share. The choice is checked against the matching homes on each render, and what remains is
 * counted, shown and shared. Refs carry what a running share must know at once, without waiting
 * for a render.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LucideIcon } from 'lucide-react-native';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getLeadExtraData } from '../../listings/leadRow/leadFacts';
import { openUserInfoDeleted } from '../../listings/leadRow/UserInfoDeletedSheet';
import type { ListingRecord } from '../../listings/ListingRecord';
import { onBlockLeadCTAClick } from '../../shared/onBlockLeadCTAClick';
import { getShowRatingModal } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { shouldShowRatingModal } from '../../shared/shouldShowRatingModal';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { HomesRow } from './HomesRow';
import { fetchLeadDetailPage } from './leadDetailActions';
import { getLeadDetails } from './leadDetailPage';
import type { LeadDetailRoutes } from './leadDetailRoutes';
import { LeadIntro } from './LeadIntro';
import { LeadRequirements } from './LeadRequirements';
import { shareHomes, type ShareChannel } from './shareHomes';

const { SERVICE_RENT } = SELLER_CONSTANTS;

const CHANNELS: readonly { channel: ShareChannel; title: string; Icon: LucideIcon }[] = [
  { channel: 'sms', title: 'SMS', Icon: Mail },
  { channel: 'whatsapp', title: 'WHATSAPP', Icon: MessageCircle },
];

/**
 * Either sign is enough. The category is turned into text first, because a number would never
 * strictly equal the id, which is compared as text.
 */
const isCommercialHome = ({ is_commercial: isCommercial, property_category_id: category }: ListingRecord) =>
  isCommercial === true || String(category) === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id;

/** Somebody who asked about a seller’s homes: what they want, and which others fit. */
export const LeadDetailPage = ({
  route: { params },
}: {
  route: { params: LeadDetailRoutes['LEAD_DETAIL'] };
}) => {
  const { service = '', leadDemandUserId = '', isBlocked, extraData } = params;
  const { dispatch: send, getState } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  // Both parts are needed: the same key selects the details, loads them and goes along with a
  // share, so all three mean the same entry.
  const key = { leadDemandUserId, service };
  const {
    leads,
    blocked,
    matchingProperties: matching = [],
    interestedProperties: interested = [],
    hasFailed = false,
  } = useSellerSelector((state) => getLeadDetails(state, key));
  // May still hold ids of homes that no longer match after a new load; use chosen below instead.
  const [selected, setSelected] = useState<readonly ListingRecord['id'][]>([]);
  const [sharing, setSharing] = useState<ShareChannel>();
  // Kept beside the sharing state, which only changes with the next render. Two quick presses
  // would both find the state unset, while the ref stops the second one.
  const isSharing = useRef(false);
  // Tells a share that is still running that the page has gone.
  const hasLeft = useRef(false);

  const load = (): void => void dispatch(fetchLeadDetailPage({ ...key, isBlocked }));
  // As an effect event it sees the current values without being a dependency, so the effect below
  // runs on mount only and doesn't load again with each render.
  const begin = useEffectEvent(() => {
    load();
    if (getShowRatingModal(getState())) dispatch(shouldShowRatingModal());
  });
  useEffect(() => {
    // Refs outlive an effect that is cleaned up and run again, as React's strict mode does in
    // development. Without this line the page would then count as left while it is still open.
    hasLeft.current = false;
    begin();
    return () => {
      hasLeft.current = true;
    };
  }, []);

  // An empty list of leads gives undefined here, which later shows the notice. A blocked flag kept
  // beside the leads wins over the one in the record, even when it is false: blocked false over a
  // record with true gives false, and only undefined or null lets the record decide.
  const lead = leads?.[0] && { ...leads[0], is_blocked: blocked ?? leads[0].is_blocked };
  // Who comes by a link knows no more than the answer tells.
  const isCommercial = extraData?.isCommercial ?? interested.some(isCommercialHome);
  const chosen = selected.filter((id) => matching.some((home) => home.id === id));
  // Also true with nothing to match, 0 of 0, but the button that reads it is only drawn when there
  // are matching homes.
  const hasAll = chosen.length === matching.length;
  // Starts from chosen, so outdated ids drop out with the next press. If 1, 2 and 9 are selected
  // but only 1, 2 and 3 match, pressing 3 leaves 1, 2 and 3.
  const toggle = (id: ListingRecord['id']): void =>
    setSelected(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  const share = async (channel: ShareChannel): Promise<void> => {
    if (!lead || isSharing.current) return;
    // The order decides which message is seen: for somebody both deleted and blocked it is the one
    // about deletion. Both checks come before the share is marked as running, so leaving here
    // needs no clearing up.
    if (lead.user_deleted) return openUserInfoDeleted();
    if (lead.is_blocked)
      return onBlockLeadCTAClick(
        UserSelectors.getUserType(getState()),
        isCommercial,
        lead.service_type_group,
      );
    isSharing.current = true;
    setSharing(channel);
    // A function and not a value, so that shareHomes learns whether the page has been left at the
    // moment it asks, not when the share began.
    const isDropped = (): boolean => hasLeft.current;
    // Both marks are cleared in finally, because a share that failed would otherwise lock both
    // buttons for as long as the page is open.
    await dispatch(shareHomes({ key, lead, homes: chosen, channel, isDropped })).finally(() => {
      isSharing.current = false;
      setSharing(undefined);
    });
  };

  // The buttons aren't disabled during a share; the ref in share ignores the press. The spinner
  // replaces the icon of the channel in use only.
  const renderShareBar = () => (
    <View style={styles.bar}>
      <RoleText kind="note" tone="quiet">
        {`SHARE ${chosen.length}/${matching.length} PROPERTIES VIA`}
      </RoleText>
      <View style={styles.channels}>
        {CHANNELS.map(({ channel, title, Icon }) => (
          <PressArea
            key={channel}
            onPress={() => void share(channel)}
            style={styles.channel}
            testID={`share_${channel}`}
          >
            {sharing === channel ? (
              <ActivityIndicator color={ROLES.light.accent} size={18} />
            ) : (
              <Icon color={ROLES.light.accent} size={18} />
            )}
            <RoleText kind="button" tone="accent">
              {title}
            </RoleText>
          </PressArea>
        ))}
      </View>
    </View>
  );
  // Three cases hang on leads. Undefined means loading, or failed with load as the way to try
  // again. An empty list means the lead is gone, and the notice says so. Otherwise the page is
  // drawn, and a later load that fails doesn't take it away.
  return (
    <Screen
      contentStyle={styles.content}
      failed={!leads && hasFailed && load}
      footer={lead && matching.length > 0 && renderShareBar()}
      loading={!leads}
      style={styles.page}
      testID="leadDetail"
      title={service === SERVICE_RENT ? 'Tenant Details' : 'Buyer Details'}
    >
      {lead ? (
        <>
          <View style={styles.intro}>
            <LeadIntro
              extraData={extraData ?? getLeadExtraData(getState(), lead, isCommercial)}
              lead={lead}
            />
          </View>
          <LeadRequirements lead={lead} service={service} />
          {interested.length > 0 && (
            <HomesRow homes={interested} service={service} title="Interested Properties" />
          )}
          {matching.length > 0 && (
            <HomesRow
              extra={
                <PressArea
                  hitSlop={12}
                  onPress={() => setSelected(hasAll ? [] : matching.map(({ id }) => id))}
                  testID="selectAllHomes"
                >
                  <RoleText tone="accent">{hasAll ? 'Clear all' : 'Select all'}</RoleText>
                </PressArea>
              }
              homes={matching}
              onToggle={toggle}
              selected={chosen}
              service={service}
              title="Matching Properties"
            />
          )}
        </>
      ) : (
        <Notice text="It may have been taken back." title="This lead isn’t there any more" />
      )}
    </Screen>
  );
};

/**
 * The content has no side padding, so that the rows of homes can scroll to the screen's edges; the
 * intro and the bar bring their own.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 24, paddingTop: 16 },
  intro: { paddingHorizontal: 16 },
  bar: {
    rowGap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  channels: { flexDirection: 'row', columnGap: 12 },
  channel: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
});
