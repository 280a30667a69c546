import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { getSellerNavigator } from '../../../shared/getSellerNavigator';
import { hideModal } from '../../../shared/modalBox';

/** Closes the bottom panel, and then the flow under it. */
export const leaveFlow = (): void => hideModal({ whenGone: () => leaveScreen(getSellerNavigator()) });
