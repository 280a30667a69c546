/*
 * Shows one lead in a sheet and switches between three views: the card, the status and the date
 * with notes. The parent holds which view is current, and the views change it through
 * setChildIndexModal. A suggested lead stays on its card whatever that value says. The footer with
 * the ways to answer goes with the card alone.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import type { SheetState } from '@tavreno/common/ui/sheets/useSheet';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { getThumbImageForListing } from '../../leadActions';
import { isSuggested, type AnyLead } from '../../parseLeads';
import { getInterestedProperties } from '../card/interestedHomes';
import { LEAD_VIEW, type LeadView } from '../card/LEAD_VIEW';
import { LeadDateNotesView } from '../card/LeadDateNotesView';
import { LeadCardWays, LeadsCardModal } from '../card/LeadsCardModal';
import { LeadStatusUpdateView } from '../card/LeadStatusUpdateView';
import type { StatusInfo } from '../card/leadStatus';

/** Small pictures of the homes that a lead wants: asked for once. */
const useThumbnails = (lead: AnyLead): Readonly<Record<string, string>> => {
  const dispatch = useSellerDispatch();
  const thumbnails = useSellerSelector(({ listingThumbnails }) => listingThumbnails);
  // Being an effect event, it reads the lead and the store as they are when it runs, without
  // making them dependencies of the effect.
  const ask = useEffectEvent(() => {
    // Homes without an id and those already in the store are left out. With homes 11, 12 and one
    // without an id, and 11 in the store, only 12 is asked for; with nothing missing there is no
    // request.
    const missing = getInterestedProperties(lead)
      .map(({ propertyId }) => propertyId)
      .filter((id) => id && !(id in thumbnails));
    if (missing.length) dispatch(getThumbImageForListing({ body: { listing_ids: missing } }));
  });
  // Runs on mount only. Another lead gets its pictures because the list gives the sheet a key per
  // lead, which mounts it anew.
  useEffect(() => ask(), []);
  return thumbnails;
};

interface LeadSheetProps {
  sheet: SheetState;
  lead: AnyLead;
  statusInfo: StatusInfo;
  isCommercial: boolean;
  childIndexModal: LeadView;
  setChildIndexModal: (view: LeadView) => void;
}

/** A bonus lead has nothing to change. */
const showsCard = ({ lead, childIndexModal }: LeadSheetProps): boolean =>
  childIndexModal === LEAD_VIEW.CARD || isSuggested(lead);

const Views = (props: LeadSheetProps) => {
  const { lead, statusInfo, childIndexModal, setChildIndexModal } = props;
  const sellerUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const thumbnails = useThumbnails(lead);
  const isKeyboardOpended = useIsKeyboardVisible();
  // Set by the card and read by the notes view. It lives here because the card is unmounted when
  // the notes take its place.
  const [isNotesFlow, setIsNotesFlow] = useState(false);
  // The second test adds nothing at run time, as showsCard covers it. It tells TypeScript that
  // below this return the lead is not a suggested one, which showsCard, returning a plain boolean,
  // can't do. The hooks above must stay above, so that their order is the same in each view.
  if (showsCard(props) || isSuggested(lead))
    return (
      <LeadsCardModal
        lead={lead}
        setChildIndexModal={setChildIndexModal}
        setIsNotesFlow={setIsNotesFlow}
        statusInfo={statusInfo}
        thumbnails={thumbnails}
      />
    );
  // Any view other than CARD and STATUS ends up at the date and notes.
  return childIndexModal === LEAD_VIEW.STATUS ? (
    <LeadStatusUpdateView
      demandUserId={lead.lead_demand_user_id}
      onStatusBackButtonClick={() => setChildIndexModal(LEAD_VIEW.CARD)}
      sellerProfileUuid={sellerUuid}
    />
  ) : (
    <LeadDateNotesView
      isKeyboardOpended={isKeyboardOpended}
      isNotesFlow={isNotesFlow}
      lead={lead}
      setChildIndexModal={setChildIndexModal}
    />
  );
};

/** Over the list: a lead’s card, or what the seller changes of it. */
export const LeadSheet = (props: LeadSheetProps) => (
  <Sheet
    avoidsKeyboard
    footer={
      showsCard(props) && (
        <View style={styles.footer}>
          <LeadCardWays
            isCommercial={props.isCommercial}
            lead={props.lead}
            onLeave={() => props.sheet.close('button')}
          />
        </View>
      )
    }
    sheet={props.sheet}
  >
    <View style={styles.content} testID={SELLER_TEST_IDS.BOTTOM_SHEET_VIEW}>
      <Views {...props} />
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  footer: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
