import { useEffect, useEffectEvent, useRef } from 'react';
import { VpaCheck } from '@tavreno/common/domain/checkout/pages/VpaCheck';
import { checkVpaValidation } from '@tavreno/common/domain/checkout/variant/checkVpaValidation';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { usePageBack } from '@tavreno/common/ui/pager/PageFocus';

interface VpaParams {
  vpa: string;
  /** The merchant's, at the gateway. */
  apiKey: string;
  success: (verdict: { success: boolean }) => void;
  /** Without a reason, when the payer didn't wait. */
  error: (reason?: unknown) => void;
}

/** Asks the gateway whether somebody has a UPI id. Whoever opened it hears one of the two, once it has gone. */
export const VpaValidatePage = ({ navigation, routes: { params } }: PageProps) => {
  const { vpa, apiKey, success, error } = params as unknown as VpaParams;
  const hasEnded = useRef(false);
  const end = (tell: () => void): void => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    navigation.goBack();
    tell();
  };
  usePageBack(() => end(error));

  const check = useEffectEvent(() =>
    checkVpaValidation(vpa, apiKey).then(
      (verdict) => end(() => success(verdict)),
      (reason: unknown) => end(() => error(reason)),
    ),
  );
  useEffect(() => void check(), []);

  return <VpaCheck vpa={vpa} />;
};
