import Gauge from 'lucide-react-native/icons/gauge';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PromptsFrame } from './PromptsFrame';

/** Stands above the listings with a low quality score. */
export const LqsIntroView = () => (
  <PromptsFrame
    description={SELLER_CONSTANTS.LQS_DESCRIPTION}
    testID="lqsIntro"
    title={SELLER_CONSTANTS.LQS_TITLE}
  >
    <Gauge color={ROLES.light.accent} size={32} />
  </PromptsFrame>
);
