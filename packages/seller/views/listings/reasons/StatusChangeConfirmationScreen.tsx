/*
 * Puts the confirmation of a finished status change on a route of its own. The route's params are
 * handed on as the modal's props, and closing the dialog leaves the route, since `visible` itself
 * stays true here.
 */
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ReasonsRoutes } from './reasonsRoutes';
import { StatusChangeConfirmationModal } from './StatusChangeConfirmationModal';

/** Over whichever page the change began on. */
export const StatusChangeConfirmationScreen = ({
  route: { params },
}: {
  route: { params: ReasonsRoutes['LISTING_STATUS_CHANGED'] };
}) => {
  const navigation = useSellerNavigation();
  return (
    <StatusChangeConfirmationModal
      {...params}
      closeStatusChangeConfirmationDialog={() => leaveScreen(navigation)}
      visible
    />
  );
};
