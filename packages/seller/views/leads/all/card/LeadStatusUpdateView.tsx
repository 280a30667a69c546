/*
 * Lets a seller choose a status on two levels: the main ones, and below them those that belong to
 * the main one chosen. A single id in local state holds the choice, and everything else is derived
 * from it and the list of statuses at each render. Update sends that id with the lead's and the
 * seller's, and is enabled only for a known status that differs from the stored one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FilterTagGroup } from '../../../shared/FilterTagGroup';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { fetchLeadStatusMasterList } from '../../leadActions';
import { LEAD_STATUSES } from '../../LEAD_STATUSES';
import { LeadOptionSelectors } from '../../options/leadOptions';
import { parseStatusTagsWithColor, type StatusTag } from '../../options/parseStatusTagsWithColor';
import { getAllLeadRows } from '../list/allLeads';
import { updateLeadStatus } from '../marks/leadMarkActions';
import { trackLeadPress } from './trackLeadPress';
import { useWhileThere } from './useWhileThere';
import { ViewTitle } from './ViewTitle';

/** Until the back end has told its own. */
const KNOWN = parseStatusTagsWithColor(LEAD_STATUSES);

interface StatusGroupProps {
  statuses: readonly StatusTag[];
  chosen: StatusTag | undefined;
  onChange: (id: number) => void;
}

/**
 * Adapts one choice to a tag group that works with arrays: the chosen status goes in as a list of
 * one id or none, and the first id of what comes back is the new choice. Ids and names are two
 * lists in the same order.
 */
const StatusGroup = ({ statuses, chosen, onChange }: StatusGroupProps) => (
  <FilterTagGroup
    displayTags={statuses.map(({ name }) => name)}
    selectedTagStyle={
      chosen && { backgroundColor: COLORS[chosen.bgColor], borderColor: COLORS[chosen.borderColor] }
    }
    selectedTags={chosen ? [chosen.id] : []}
    selectedTextColor={COLORS.black2}
    setSelectedTags={([id]) => {
      // An empty selection is ignored, so a status can be replaced by another but not cleared. The
      // test is for undefined, which lets an id of 0 through.
      if (id !== undefined) onChange(id);
    }}
    tagType={SELLER_CONSTANTS.TAG_TYPE_RADIO}
    tags={statuses.map(({ id }) => id)}
    unselectedTagStyle={styles.unselected}
  />
);

interface LeadStatusUpdateViewProps {
  onStatusBackButtonClick: () => void;
  demandUserId: string;
  sellerProfileUuid: string;
}

/** Tells how far a seller has got with a lead. */
export const LeadStatusUpdateView = ({
  onStatusBackButtonClick,
  demandUserId,
  sellerProfileUuid,
}: LeadStatusUpdateViewProps) => {
  const dispatch = useSellerDispatch();
  const whileThere = useWhileThere();
  const told = useSellerSelector(LeadOptionSelectors.getLeadStatuses);
  // The status now in the store, or undefined for a lead without one. It is the measure of whether
  // there is anything to update.
  const current = useSellerSelector(
    (state) => getAllLeadRows(state).statusInfoLeads[demandUserId]?.status_id,
  );
  // Starts from the stored status and then follows the seller's presses; a later change in the
  // store moves current but not id.
  const [id, setId] = useState(current);
  const [isBusy, setBusy] = useState(false);
  // Runs each time the view is opened. The void keeps the result of dispatch from being returned,
  // since an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(fetchLeadStatusMasterList()), [dispatch]);

  const statuses = told.length ? told : KNOWN;
  const chosen = statuses.find((status) => status.id === id);
  // Say status 3 has no parent and 7 has parent 3. With id 7, chosen is 7 and main is 3; with id
  // 3, the parent is null, so ?? falls back to the id, and chosen and main are the same.
  const main = statuses.find((status) => status.id === (chosen?.parent_id ?? id));
  // The statuses below the main one. They stay in sight when one of them is chosen, because main
  // is then still their parent.
  const more = statuses.filter(({ parent_id: parent }) => parent !== null && parent === main?.id);

  const update = (): void => {
    if (!chosen) return;
    setBusy(true);
    dispatch(
      updateLeadStatus({
        body: {
          lead_demand_user_id: demandUserId,
          seller_profile_uuid: sellerProfileUuid,
          status_id: chosen.id,
        },
        callback: whileThere(onStatusBackButtonClick),
        // Handed over as a function, so the tracking happens when the receiver calls it, not at
        // the press.
        statusGAEvent: () =>
          trackLeadPress(`status_${chosen.name}`, {
            leadId: demandUserId,
            isBonusLead: false,
            sellerUuid: sellerProfileUuid,
          }),
        onEnded: () => setBusy(false),
      }),
    );
  };
  // The second group marks nothing while the main status itself is the choice. That can be saved
  // as it is, without a finer one.
  return (
    <View style={styles.view} testID="leadStatusView">
      <ViewTitle onBack={onStatusBackButtonClick} title="How far have you got?" />
      <StatusGroup
        chosen={main}
        onChange={setId}
        statuses={statuses.filter(({ parent_id: parent }) => parent === null)}
      />
      {more.length > 0 && (
        <>
          <View style={styles.line} />
          <StatusGroup chosen={chosen === main ? undefined : chosen} onChange={setId} statuses={more} />
        </>
      )}
      <PrimaryButton
        disabled={!chosen || id === current}
        isBusy={isBusy}
        onPress={update}
        testID="updateStatus"
        title="Update"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { rowGap: 20 },
  unselected: { borderColor: COLORS.cream91 },
  line: { height: 1, backgroundColor: COLORS.cream91 },
});
