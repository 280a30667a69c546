import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { OverlayRoutes } from './overlayRoutes';

const { INTEREST_RECORDED_SCREEN_TITLE, INTEREST_RECORDED_SCREEN_SUBTITLE2, DONE } = SELLER_CONSTANTS;

/** Thanks a seller who wants to hear more: somebody will call them. */
export const InterestRecordedScreen = ({
  route: { params },
}: {
  route: { params?: OverlayRoutes['interestRecorded'] };
}) => {
  const navigation = useSellerNavigation();
  const sheet = useSheet({ isOpen: true, onClosed: () => leaveScreen(navigation) });
  return (
    <Sheet dim={0.8} sheet={sheet}>
      <StatusBottomSheet
        buttonText={params?.buttonText ?? DONE}
        headerText={params?.title ?? INTEREST_RECORDED_SCREEN_TITLE}
        onButtonPress={() => sheet.close('button')}
        statusIcon={COMMON_ICONS.verifiedGreenTick}
        subHeaderText={params?.subTitle ?? INTEREST_RECORDED_SCREEN_SUBTITLE2}
      />
    </Sheet>
  );
};
