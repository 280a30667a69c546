/*
 * Frames the upload step with title, footer and helpline, and leaves the middle to
 * `SVUploadResult`. It takes the verdict from the store and passes it down with its own props,
 * except `onBack`, which the screen frame uses.
 */
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVHelpline } from '../reminder/SVHelpline';
import { SVProgressSelectors } from '../selfVerification';
import { StepFooter } from '../StepFooter';
import { SV_TEXTS } from '../SV_TEXTS';
import type { SVStepProps } from '../SVStepProps';
import { SVUploadResult } from './SVUploadResult';

interface SVUploadProps extends SVStepProps {
  onRetry: () => void;
  isLocationMocked?: boolean;
}

/** The photos on their way, and the verdict on them. */
export const SVUpload = ({ onBack, ...rest }: SVUploadProps) => {
  const { status } = useSellerSelector(SVProgressSelectors.getUpload);
  // Read from `rest` and not split off in the parameters, so that both still reach
  // `SVUploadResult` through the spread.
  const { id, service } = rest;
  return (
    <Screen
      footer={<StepFooter id={id} service={service} />}
      onBack={onBack}
      testID="svUploadStep"
      title={SV_TEXTS.TITLE}
    >
      <SVUploadResult {...rest} status={status} />
      <SVHelpline />
    </Screen>
  );
};
