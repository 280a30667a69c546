/*
 * Shows the leads of one push or of one listing, depending on which params the route brings. Both
 * kinds load when they mount, read their leads from the store and hand them to the same list view.
 * A push's leads come whole in one request, and its ids must be in the store before that request
 * is sent. A listing's leads come page by page from the list kept for that enquiry.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NoLeadsView } from '../../listings/leadRow/NoLeadsView';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  readPropertyLeads,
  updateLeadsInitialTab,
  updateLeadsInitialTabRevamp,
  type AskedEnquiries,
} from '../leadActions';
import { getEnquiries } from '../ofListing/listingEnquiries';
import {
  fetchNotificationLeads,
  getNotificationLeads,
  resetNotificationLeads,
  setNotificationLeadIds,
} from './notificationLeads';
import { NotificationLeadsList } from './NotificationLeadsList';
import type { NotificationLeadsParams } from './notificationRoutes';

/**
 * The member of the union that carries leadUserIds, which is what remains once the params have no
 * id.
 */
type Pushed = Extract<NotificationLeadsParams, { leadUserIds: unknown }>;

/**
 * Nothing has been asked for at the first render, so init counts as loading and not as an empty
 * list.
 */
const SHOWN = { init: 'loading', pending: 'loading', success: 'here', error: 'failed' } as const;

/** The tab with all leads takes the place of this page. */
const useShowAllLeads = (service: string): (() => void) => {
  const dispatch = useSellerDispatch();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Owners and other sellers have different lead tabs, each with its own action.
  const openTab = isOwner ? updateLeadsInitialTab : updateLeadsInitialTabRevamp;
  return () => void dispatch(openTab({ service, resetTabAction: true }));
};

const PushedLeads = ({ service, leadUserIds }: Pushed) => {
  const dispatch = useSellerDispatch();
  const leads = useSellerSelector(getNotificationLeads);
  const { status } = useSellerSelector(({ notificationLeads }) => notificationLeads.requests.leads);
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  // The ids go first because the request reads them from the store. They are set again on each
  // try, since both an answer and a failure empty them there.
  const load = (): void => {
    dispatch(setNotificationLeadIds({ uniqueLeadUserIds: leadUserIds }));
    dispatch(fetchNotificationLeads({ service }));
  };
  // Nobody else knows any more whom to ask for.
  const resume = useEffectEvent(() => {
    // A request that is still running or has succeeded is left alone when the connection returns.
    if (status === 'error') load();
  });
  useEffect(() => {
    if (isOnline) resume();
  }, [isOnline]);
  const loadAtStart = useEffectEvent(() => {
    // Those of an earlier push.
    dispatch(resetNotificationLeads());
    // Must follow the reset, which would otherwise drop the request just sent.
    load();
  });
  useEffect(() => loadAtStart(), []);
  return (
    <NotificationLeadsList
      empty={<Notice text="They may have been taken back." title="These leads aren’t there any more" />}
      list={wholeList(leads, SHOWN[status])}
      onShowLeadsClick={useShowAllLeads(service)}
      onTryAgain={load}
    />
  );
};

const LeadsOfListing = ({ asked }: { asked: AskedEnquiries }) => {
  const dispatch = useSellerDispatch();
  const list = useSellerSelector((state) => getEnquiries(state, asked));
  const read = (page: number): void => void dispatch(readPropertyLeads({ ...asked, page }));
  const readAtStart = useEffectEvent(() => read(1));
  useEffect(() => readAtStart(), []);
  // A list that is still closed is passed on as loading, because its first page is asked for in
  // the effect, after this render.
  return (
    <NotificationLeadsList
      empty={<NoLeadsView />}
      isCommercial={asked.isCommercial}
      list={list.state === 'closed' ? { ...list, state: 'loading' } : list}
      onMore={() => read(list.page)}
      onShowLeadsClick={useShowAllLeads(asked.type)}
      onTryAgain={() => read(list.page)}
    />
  );
};

/** A few of a seller’s leads, as a push or a listing brings them. */
export const NotificationLeadsScreen = ({
  route: { params },
}: {
  route: { params: NotificationLeadsParams };
}) => (
  <Screen contentStyle={styles.page} scroll={false} title={SELLER_CONSTANTS.LEADS_PC}>
    {'id' in params ? (
      <LeadsOfListing asked={{ id: params.id, type: params.type, isCommercial: params.isCommercial }} />
    ) : (
      <PushedLeads {...params} />
    )}
  </Screen>
);

const styles = StyleSheet.create({ page: { backgroundColor: ROLES.light.page } });
