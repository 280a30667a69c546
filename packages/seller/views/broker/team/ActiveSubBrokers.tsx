/*
 * Lists the active sub-brokers and leads to the removal of one. Pressing a row first asks whether
 * that person has pinnings running. If so, a dialog warns and waits for the broker's consent; if
 * not, the way leads straight to the takeover screen. Nobody is removed here: the person is only
 * handed to that screen as `from`.
 */
import { useState } from 'react';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { SellerConfirmationDialog } from '../../shared/widgets/SellerConfirmationDialog';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { SubBrokerPages } from './SubBrokerPages';
import type { SubBrokerRecord } from './SubBrokerRecord';
import { SubBrokerRow } from './SubBrokerRow';
import { fetchNpSlotsActiveOrNot } from './teamActions';

const { HAS_PINNINGS, KEEP_SUB_BROKER, NO_SUB_BROKERS, PINNINGS_END, REMOVE_ANYWAY, REMOVE_SUB_BROKER } =
  SELLER_CONSTANTS;

export const ActiveSubBrokers = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const page = useSellerSelector(SubBrokerManagementSelectors.getActiveSubBrokerList);
  // The uuid of the person being asked about, or empty. Any uuid here makes all rows busy, not
  // just the pressed one, so both callbacks have to clear it.
  const [asked, setAsked] = useState('');
  const [warned, setWarned] = useState<SubBrokerRecord>();

  const chooseSuccessor = ({ uuid, name }: SubBrokerRecord): void =>
    navigation.navigate('TEAM_TAKEOVER', { from: { uuid, name } });

  /** Pinnings that run on would lead buyers to somebody who isn't there. */
  const remove = (person: SubBrokerRecord): void => {
    setAsked(person.uuid);
    dispatch(
      fetchNpSlotsActiveOrNot({
        uuid: person.uuid,
        onFailed: () => setAsked(''),
        onSuccess: (isActive) => {
          setAsked('');
          // The answer may come after the broker has gone to another screen, where neither a
          // warning nor a jump to the takeover should follow.
          if (!navigation.isFocused()) return;
          if (isActive) setWarned(person);
          else chooseSuccessor(person);
        },
      }),
    );
  };

  return (
    <>
      <SubBrokerPages
        empty={<RoleText tone="quiet">{NO_SUB_BROKERS}</RoleText>}
        page={page}
        renderRow={(person) => (
          <SubBrokerRow
            key={person.uuid}
            action={REMOVE_SUB_BROKER}
            isBusy={asked !== ''}
            onPress={() => remove(person)}
            person={person}
          />
        )}
        status="active"
      />
      <SellerConfirmationDialog
        cancelText={KEEP_SUB_BROKER}
        confirmationText={REMOVE_ANYWAY}
        dialogText={PINNINGS_END}
        dialogTitle={HAS_PINNINGS}
        isVisible={warned !== undefined}
        onBackdropPress={() => setWarned(undefined)}
        onCancel={() => setWarned(undefined)}
        onConfirm={() => {
          setWarned(undefined);
          // `warned` is still the person from this render, as setting the state doesn't change it
          // here, so closing the dialog first loses nothing.
          if (warned) chooseSuccessor(warned);
        }}
      />
    </>
  );
};
