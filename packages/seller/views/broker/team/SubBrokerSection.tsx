/*
 * Shows the broker's team in a card: links to add somebody or manage listing caps, then the active
 * people and the removed ones. On mount it requests the first page of both lists, and the answers
 * are read from the store. Both links open the same CreateSubBrokerModal, whose step and
 * visibility are held here; the store's sub-broker data is reset on opening and closing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ActiveSubBrokers } from './ActiveSubBrokers';
import { CreateSubBrokerModal } from './CreateSubBrokerModal';
import { InactiveSubBrokers } from './InactiveSubBrokers';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { fetchSubBrokerList, resetSubBrokerData } from './teamActions';

const { ADD_SUB_BROKER, MANAGE_LISTING_CAP, SUB_BROKERS } = SELLER_CONSTANTS;

/** Where the sheet begins. */
const ADD = 1;
/**
 * The step at which the link for the caps opens the same modal.
 */
const MANAGE_CAPS = 6;

/** The people who work for a broker, and those who did. */
export const SubBrokerSection = () => {
  const dispatch = useSellerDispatch();
  // False both before the list has come and when it is empty, so the link for the caps stays away
  // until there is somebody to manage.
  const hasTeam = Boolean(
    useSellerSelector(SubBrokerManagementSelectors.getActiveSubBrokerList)?.sub_brokers.length,
  );
  // opening counts the openings and is the modal's key, so each one mounts it anew. If something
  // begun in opening 1 calls its goTo after the sheet was opened again, it finds 2 against its own
  // 1 and changes nothing.
  const [sheet, setSheet] = useState({ isOpen: false, step: ADD, opening: 0 });
  useEffect(() => {
    dispatch(fetchSubBrokerList({ page: 1 }));
    dispatch(fetchSubBrokerList({ page: 1, status: 'inactive' }));
  }, [dispatch]);

  const open = (step: number): void => {
    dispatch(resetSubBrokerData());
    setSheet(({ opening }) => ({ isOpen: true, step, opening: opening + 1 }));
  };
  // Step and opening stay as they are, so the modal keeps its key and isn't mounted anew by
  // closing.
  const close = (): void => {
    dispatch(resetSubBrokerData());
    setSheet((now) => ({ ...now, isOpen: false }));
  };
  // What an earlier opening has begun doesn't move this one.
  const goTo = (step: number): void =>
    setSheet((now) => (now.opening === sheet.opening ? { ...now, step } : now));

  return (
    <Card testID="subBrokers" title={SUB_BROKERS}>
      <View style={styles.links}>
        <PressArea hitSlop={10} onPress={() => open(ADD)} testID="addSubBroker">
          <RoleText tone="accent">{ADD_SUB_BROKER}</RoleText>
        </PressArea>
        {hasTeam && (
          <PressArea hitSlop={10} onPress={() => open(MANAGE_CAPS)} testID="manageCaps">
            <RoleText tone="accent">{MANAGE_LISTING_CAP}</RoleText>
          </PressArea>
        )}
      </View>
      <ActiveSubBrokers />
      <InactiveSubBrokers />
      <CreateSubBrokerModal
        key={sheet.opening}
        childIndex={sheet.step}
        isASBVisible={sheet.isOpen}
        onClose={close}
        setChildIndex={goTo}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16, marginBottom: 8 },
});
