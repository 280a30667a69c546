import { useCallback, type ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { getComponentDisplayName } from '@tavreno/common/shared/utilities/getComponentDisplayName';
import { VeltoActions } from '../../landing/VeltoActions';

export interface WithWhatsAppOptIn {
  /** For somebody who wants our messages there. */
  enableWhatsAppOptIn: () => void;
}

/** Lets a screen sign its person up for messages on WhatsApp. Who gets them already is left alone. */
export const withWhatsAppOptIn = <Props extends object>(Screen: ComponentType<Props & WithWhatsAppOptIn>) => {
  const Wrapped = (props: Props) => {
    const dispatch = useDispatch();
    const enableWhatsAppOptIn = useCallback(() => {
      dispatch(
        VeltoActions.fetchTenantDetails({
          cb: (details) => {
            if (!details?.optWhatsapp) dispatch(VeltoActions.updateWhatsAppStatusReq({ status: true }));
          },
        }),
      );
    }, [dispatch]);
    return <Screen {...props} enableWhatsAppOptIn={enableWhatsAppOptIn} />;
  };
  Wrapped.displayName = `withWhatsAppOptIn(${getComponentDisplayName(Screen)})`;
  return Wrapped;
};
