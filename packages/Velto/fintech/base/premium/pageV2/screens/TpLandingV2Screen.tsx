import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useTpTeleCrmApi } from '../flow/useTpTeleCrmApi';
import type { PageV2Routes } from '../pageV2Routes';
import { getDefaultSelectedProduct } from '../state/tpV2Selectors';
import { TpV2MainPage } from './TpV2MainPage';

interface TpLandingV2ScreenProps {
  route: RouteProp<PageV2Routes, 'TP_LANDING_V2' | 'TP_COMBO_LBD_V1'>;
}

/** Sells the plan to who came for it. The sales team hears of the first plan that they look at. */
export const TpLandingV2Screen = ({ route: { params } }: TpLandingV2ScreenProps) => {
  const product = useSuiteSelector(getDefaultSelectedProduct);
  const sendLead = useTpTeleCrmApi();
  const tell = useEffectEvent(() =>
    sendLead(SOURCES.LANDING_PAGE_OPEN, { hookName: params?.fromPage ?? '' }),
  );
  useEffect(() => {
    if (product) tell();
  }, [product]);
  return <TpV2MainPage params={params} />;
};
