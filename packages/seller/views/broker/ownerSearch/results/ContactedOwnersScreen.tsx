/*
 * Shows the owners a broker has already contacted, split into homes for sale and for rent. The
 * chosen tab picks the service, and the service picks one of two paged lists in the store, which
 * is opened when found closed and then loaded further on scrolling. Cards can report that no
 * contacts are left, which brings up the limit sheet.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PillTabs } from '../../../shared/tabs/PillTabs';
import { contactedOwnersActions, getContactedOwners, type ContactedService } from '../contactedOwners';
import { OwnerHomeCard } from './OwnerHomeCard';
import { OwnerLimitSheet } from './OwnerLimitSheet';
import { OwnerSlotBanner } from './OwnerSlotBanner';

const { BROKER_OWNER_STRINGS, OWNERS_CONTACTED } = SELLER_CONSTANTS;
/**
 * The order must match `TABS`, since the index of the pressed tab picks the service from here.
 */
const SERVICES: readonly ContactedService[] = ['buy', 'rent'];
const TABS = [
  { key: 'buy', title: 'For sale' },
  { key: 'rent', title: 'For rent' },
];

/** The owners of one service whom a broker has the number of. */
const ContactedOwners = ({ service, banner }: { service: ContactedService; banner: ReactNode }) => {
  const dispatch = useSellerDispatch();
  const list = useSellerSelector((state) => getContactedOwners(state, service));
  const [isLimitReached, setLimitReached] = useState(false);
  const isClosed = list.state === 'closed';
  // Opens the list on the first visit and again after a reset has closed it. A list that is
  // already open isn't asked for anew when the broker comes back to its tab.
  useEffect(() => {
    if (isClosed) dispatch(contactedOwnersActions.open(service, service));
  }, [dispatch, isClosed, service]);
  return (
    <>
      <PagedListView
        contentContainerStyle={styles.list}
        empty={
          <Notice
            text="Whoever you contact from “Find owners” stays here with their number."
            title="No owners yet"
          />
        }
        failureText="The owners didn’t load"
        header={banner}
        idOf={({ id }) => id}
        list={list}
        onMore={() => dispatch(contactedOwnersActions.more(service))}
        onTryAgain={() => dispatch(contactedOwnersActions.tryAgain(service))}
        renderItem={(item) => (
          <OwnerHomeCard
            item={item}
            onLimit={() => setLimitReached(true)}
            service={service}
            source={OWNERS_CONTACTED}
          />
        )}
        testID={`contactedOwners_${service}`}
      />
      {isLimitReached && <OwnerLimitSheet onClose={() => setLimitReached(false)} />}
    </>
  );
};

/** Whom a broker has contacted, by what they offer. */
export const ContactedOwnersScreen = () => {
  const [index, setIndex] = useState(0);
  // Held here and not in the list below, because the `key` there mounts a new list on each change
  // of tab and would forget that a renewal was asked for. The limit sheet's state does start
  // afresh that way.
  const [isRenewalAsked, setRenewalAsked] = useState(false);
  const service = SERVICES[index] ?? 'buy';
  return (
    <Screen
      contentStyle={styles.page}
      scroll={false}
      testID="contactedOwners"
      title={BROKER_OWNER_STRINGS.CONTACTED_OWNERS}
    >
      <PillTabs initialIndex={index} onTabPress={setIndex} tabContents={TABS} />
      <ContactedOwners
        key={service}
        banner={<OwnerSlotBanner isAsked={isRenewalAsked} onAsked={() => setRenewalAsked(true)} />}
        service={service}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  list: { gap: 12, padding: 12 },
});
