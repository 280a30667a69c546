/*
 * Loads the team's slots on opening and shows a retry, a spinner, a note that there is nothing to
 * share, or the editable table. The table works on its own copy of the rows, and the stored ones
 * stay as the measure of what each person had before. Edits go from a cell up to that copy and
 * down again into the rows and the summary. Saving sends the caps of the whole team at once and
 * then either moves on a step or closes.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SubBrokerManagementSelectors } from '../subBrokerManagement';
import type { SubBrokerSlots } from '../SubBrokerSlots';
import { fetchSubBrokerSlots, updateSubBrokerSlots } from '../teamActions';
import { getCapColumns, isBroughtToZero, sharedOut } from './capColumns';
import { CapSummaryRow } from './CapSummaryRow';
import { ListingCapTable } from './ListingCapTable';

const { CAPS_EXCEEDED, CAPS_SAVED, DONE, LISTING_CANNOT_BE_ZERO, NO_CAPS, SAVE_CAPS } = SELLER_CONSTANTS;

/**
 * Where onValidate leads while somebody joins and there are no caps to save.
 */
const CREATED_STEP = 5;

interface ListingCapStepProps {
  onValidate: (step: number) => void;
  /** False while somebody joins. */
  isManageListingTrue: boolean;
  onClose: () => void;
}

/**
 * Apart from ListingCapStep so that its state can start from loaded slots: it is mounted once they
 * are there, and hooks couldn't follow the early returns.
 */
const SharingOut = ({
  slots,
  onValidate,
  isManageListingTrue,
  onClose,
}: ListingCapStepProps & { slots: SubBrokerSlots }) => {
  const dispatch = useSellerDispatch();
  // slots.rows is read on mounting alone. Later edits replace this copy and leave slots.rows as it
  // was, which isBroughtToZero needs for comparison.
  const [rows, setRows] = useState(slots.rows);
  const [isBusy, setBusy] = useState(false);
  const [refusal, setRefusal] = useState('');
  const people = Object.entries(rows);
  // The first column given out beyond its total, so one is named even if several are. With a total
  // of 10, 6 + 4 passes and 6 + 5 is reported.
  const exceeded = getCapColumns(slots.meta).find(
    (column) => sharedOut(Object.values(rows), column) > column.total,
  );
  // find gives an entry of id and row, of which the row is wanted for its name.
  const leftWithout = people.find(([id, row]) => isBroughtToZero(slots.rows[id], row))?.[1];
  const zeroText = leftWithout && `${leftWithout.name}: ${LISTING_CANNOT_BE_ZERO}`;
  // A broken limit comes before somebody left without listings, and both before a refusal from the
  // last save. zeroText is undefined and not empty when nobody is affected, so ?? lets the refusal
  // through. A refusal doesn't turn the button off, so the same caps can be sent again.
  const problem = exceeded ? `${exceeded.name}: ${CAPS_EXCEEDED}` : (zeroText ?? refusal);

  const save = (): void => {
    Keyboard.dismiss();
    setBusy(true);
    setRefusal('');
    dispatch(
      updateSubBrokerSlots({
        body: { slot_caps: Object.fromEntries(people.map(([id, row]) => [id, row.slot_caps])) },
        isManageListingTrue,
        callback: (step) => {
          // A step means that the flow goes on, and nothing is closed or announced here.
          if (step !== undefined) return onValidate(step);
          onClose();
          dispatch(showNewToast(CAPS_SAVED));
        },
        onRefused: (message) => {
          // The edits stay in rows, so they can be corrected and sent again.
          setBusy(false);
          setRefusal(message);
        },
      }),
    );
  };

  return (
    <View style={styles.step}>
      <ListingCapTable
        data={{ ...slots, rows }}
        saved={slots}
        updateSubbrokers={(changed) => {
          setRows(changed);
          // The refusal was about the numbers as they stood before this change.
          setRefusal('');
        }}
      >
        <CapSummaryRow meta={slots.meta} rows={rows} />
      </ListingCapTable>
      {problem !== '' && (
        <RoleText accessibilityLiveRegion="polite" accessibilityRole="alert" kind="note" tone="danger">
          {problem}
        </RoleText>
      )}
      <PrimaryButton
        disabled={exceeded !== undefined || leftWithout !== undefined}
        isBusy={isBusy}
        onPress={save}
        testID="saveCaps"
        title={SAVE_CAPS}
      />
    </View>
  );
};

/** Shares what the package gives among the team. */
export const ListingCapStep = (props: ListingCapStepProps) => {
  const { onValidate, isManageListingTrue, onClose } = props;
  const dispatch = useSellerDispatch();
  const { meta, rows, order } = useSellerSelector(SubBrokerManagementSelectors.getSubBrokerSlots);
  const { status } = useSellerSelector(SubBrokerManagementSelectors.getRequests).slots;
  // void keeps the result of dispatch from being returned, as React would take it for a cleanup
  // function.
  useEffect(() => void dispatch(fetchSubBrokerSlots()), [dispatch]);

  if (status === 'error')
    return <TryAgain onPress={() => dispatch(fetchSubBrokerSlots())} style={styles.problem} />;
  // Also covers the first render, before the effect has asked for anything, and a success that
  // lacks one of the three parts.
  if (status !== 'success' || !meta || !rows || !order)
    return (
      <Loading style={styles.problem}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  // A table needs at least one person and one column; otherwise the note below is shown.
  if (order.length && getCapColumns(meta).length)
    return <SharingOut {...props} slots={{ meta, rows, order }} />;
  return (
    <View style={styles.step}>
      <RoleText tone="quiet">{NO_CAPS}</RoleText>
      <PrimaryButton
        onPress={() => (isManageListingTrue ? onClose() : onValidate(CREATED_STEP))}
        testID="noCaps"
        title={DONE}
      />
    </View>
  );
};

const styles = StyleSheet.create({ step: { rowGap: 12, padding: 16 }, problem: { margin: 16 } });
