/*
 * Shows a status sheet as a screen, with texts, icon and callback that the route’s params may
 * bring. The button only closes the sheet; once that has closed, onClosed leaves the screen and
 * tells the caller.
 */
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { OverlayRoutes } from './overlayRoutes';

const { INTEREST_RECORDED_SCREEN_TITLE, INTEREST_RECORDED_SCREEN_SUBTITLE2, DONE } = SELLER_CONSTANTS;

/** Thanks a seller who wants to hear more: somebody will call them. Others tell by it how a request has ended. */
export const InterestRecordedScreen = ({
  route: { params = {} },
}: {
  route: { params?: OverlayRoutes['interestRecorded'] };
}) => {
  // A route without params counts as an empty object: the button then says DONE and the icon is
  // the green tick.
  const { title, subTitle, buttonText = DONE, isSuccess = true, onInterestRecorded } = params;
  const navigation = useSellerNavigation();
  // Leaves first and calls back second, so a callback that navigates isn’t followed by the leaving
  // of this screen.
  const close = (): void => {
    leaveScreen(navigation);
    onInterestRecorded?.();
  };
  const sheet = useSheet({ isOpen: true, onClosed: close });
  return (
    <Sheet dim={0.8} sheet={sheet}>
      <StatusBottomSheet
        buttonText={buttonText}
        headerText={title ?? INTEREST_RECORDED_SCREEN_TITLE}
        onButtonPress={() => sheet.close('button')}
        statusIcon={isSuccess ? COMMON_ICONS.verifiedGreenTick : COMMON_ICONS.redCircleExclamationMark}
        subHeaderText={subTitle ?? INTEREST_RECORDED_SCREEN_SUBTITLE2}
      />
    </Sheet>
  );
};
